/*
 * Plays Ludo through taps on a MatchTable and compares what is on screen and audible with the
 * rules. Each test loops between open turns, tapping one of the offered choices until the event it
 * needs has happened.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.NPlayers.Ludo;

namespace Doravix.Games.Grid.Tests;

/// <summary>Ludo as fingers meet it.</summary>
public class LudoMatchTests
{
    private readonly MatchTable table = new(LudoGame.Gioco);

    [Fact]
    public void Everybody_stands_where_the_rules_say_also_after_being_sent_back_to_bed()
    {
        var game = table.Open<LudoController>(game => game.turns.IsOpen);
        var board = game.Match.Board;
        Pawn[] pawns = [.. board.GetPawns(Player.RED), .. board.GetPawns(Player.BLUE)];
        // Zip pairs pieces with pawns by position, so both must list red before blue.
        var pieces = game.pawns.GameObject.AllInChildren<Piece>();
        var random = new Random(1);
        int sentHome = 0, abed = pawns.Length;

        while (!game.gameWon)
        {
            foreach (var (pawn, piece) in pawns.Zip(pieces))
                Assert.InRange(Vector2.Distance(game.pawns.PlaceOf(pawn), piece.Transform.LocalPosition.AsVector2()), 0, .3f);
            var locked = pawns.Count(pawn => pawn.IsLocked);
            // More locked pawns than at the previous turn means that a capture sent one back.
            if (locked > abed) sentHome++;
            abed = locked;

            int[] choices = [.. game.Choices];
            table.Tap(game.places.InWorld(choices[random.Next(choices.Length)]));
            // Waiting for the turn to close first keeps the next wait from being met by the turn
            // just tapped.
            table.Until(() => !game.turns.IsOpen);
            table.Until(() => game.turns.IsOpen || game.gameWon);
            table.Wait(.2f);
        }

        // Without a capture the loop would never have tested the return to bed.
        Assert.True(sentHome > 0);
        Assert.NotNull(game.Match.Winner);
    }

    [Fact]
    public void A_six_that_is_one_too_many_is_not_cheered()
    {
        // The bot throws many sixes.
        var game = table.Open<LudoController>(game => game.turns.IsOpen, Difficolta.Hard);
        while (!Heard().Contains(Sounds.Locked))
        {
            if (game.turns.IsOpen) table.Tap(game.places.InWorld(game.Choices.First()));
            table.Wait(.05f);
        }

        Assert.DoesNotContain(Sounds.Star, Heard());

        // Only sounds begun within the last .4 seconds count. Polling every .05 seconds cannot
        // step over that window, and older cheers stay out of it.
        IEnumerable<Sound> Heard() => table.World.FindAll<AudioSource>().Where(source => source is { IsPlaying: true, Time: < .4f }).Select(source => source.Sound!);
    }
}
