/*
 * Runs whole songs headless and checks notes, points and the ending. Notes carry their arrival in
 * beats, compared with currentBeat, and FirstNote finds a red one that is still far enough away to
 * act on. Scores are sometimes set directly, so that an ending can be tested without playing for
 * it.
 */
using Doravix.Engine;
using Harrowmint.Doravix.DiscoDance;

namespace Doravix.Games.Duels.Tests;

public sealed class DiscoTests
{
    private readonly MatchTable table = new(DiscoGame.Gioco);

    [Fact]
    public void Notes_lie_on_their_pads_on_the_beat_at_every_tempo()
    {
        ControllerDiscoDance game = Begin();
        foreach (float tempo in new[] { 0, .5f, 1 })
        {
            game.ImpostaRitmo(tempo);
            table.Wait(3);
            NotaDiscoDance note = FirstNote(game, out PedanaDiscoDance pad);
            // The wait ends on the first step at or past the arrival, so the note may have slid a
            // little beyond the pad, hence the tolerance of .3 below.
            table.Until(() => game.currentBeat >= note.arrival);
            Assert.Equal(MathF.Round(note.arrival), note.arrival);
            Assert.InRange(MathF.Abs(note.Transform.Position.Y - pad.Transform.Position.Y), 0, .3f);
        }
    }

    [Fact]
    public void A_caught_note_is_a_point_and_a_press_beside_one_costs_it_but_never_more()
    {
        ControllerDiscoDance game = Begin();
        NotaDiscoDance note = FirstNote(game, out PedanaDiscoDance pad);
        // No note is near yet, so this press is a miss, and at 0 points it must not go negative.
        pad.Premi();
        Assert.Equal(0, game.punteggioRosso);
        table.Until(() => pad.IsNotaInRange(note));
        table.World.Input.Release(table.Press(pad.Transform.Position2));
        table.Wait(.1f);
        Assert.Equal((1, false), (game.punteggioRosso, note.attivo));
        // The caught note is no longer active, so this press is a miss and takes the point back: 1
        // becomes 0.
        pad.Premi();
        Assert.Equal(0, game.punteggioRosso);
    }

    [Fact]
    public void A_tie_plays_the_song_again_and_the_next_lead_decides()
    {
        ControllerDiscoDance game = Begin();
        table.Wait(60);
        table.Until(() => game.isCanzoneFinita);
        // Nobody has pressed, so it stands 0 to 0, and the flag falling again means that the song
        // has restarted.
        table.Until(() => !game.isCanzoneFinita);
        Assert.Equal((true, 1f), (game.musica.Time < 1, game.ritmo));
        game.punteggioBlu = 1;
        table.Wait(60);
        table.Until(() => table.Match.winner == Giocatore.BLU);
    }

    [Fact]
    public void A_press_after_the_song_cannot_turn_the_result()
    {
        ControllerDiscoDance game = Begin();
        game.punteggioRosso = 1;
        game.musica.Stop();
        table.Until(() => game.isCanzoneFinita);
        // A miss during the song would cost the only point. Here it must stay at 1.
        game.giocatoreRosso.pedanaSinistra.Premi();
        // Nor does anybody leave before it is told.
        Assert.Equal((1, true), (game.punteggioRosso, game.vinto));
        table.Until(() => table.Match.winner == Giocatore.ROSSO);
    }

    [Fact]
    public void The_song_waits_under_a_page_and_the_bot_with_it()
    {
        ControllerDiscoDance game = Begin(Difficolta.Hard);
        table.Until(() => game.punteggioBlu > 0);
        UiBox page = table.Match.Overlay.Pages.Open("question");
        // The page gets a moment to take effect before the values are noted, since they are
        // compared exactly after ten more seconds.
        table.Wait(.1f);
        (float beat, int points) = (game.currentBeat, game.punteggioBlu);
        table.Wait(10);
        Assert.Equal((beat, points, false), (game.currentBeat, game.punteggioBlu, game.isCanzoneFinita));
        table.Match.Overlay.Pages.Close(page);
        table.Until(() => game.punteggioBlu > points);
    }

    private ControllerDiscoDance Begin(Difficolta? against = null)
    {
        ControllerDiscoDance game = table.Open<ControllerDiscoDance>(against);
        table.Until(() => game.canTap);
        return game;
    }

    /// <summary>The red note that is next to arrive, and its pad.</summary>
    private NotaDiscoDance FirstNote(ControllerDiscoDance game, out PedanaDiscoDance pad)
    {
        NotaDiscoDance? found = null;
        PedanaDiscoDance[] pads = [game.giocatoreRosso.pedanaSinistra, game.giocatoreRosso.pedanaDestra];
        // MinBy gives null for an empty sequence, so the wait goes on until some note qualifies.
        // The half beat of lead leaves the caller time before it arrives.
        table.Until(() => (found = pads.SelectMany(p => p.noteInCuiCercare).Where(n => n.attivo && n.arrival > game.currentBeat + .5f).MinBy(n => n.arrival)) is not null);
        pad = pads.First(p => p.noteInCuiCercare.Contains(found!));
        return found!;
    }
}
