/*
 * Draws the standing of a tournament: a pillar with a figure for each side, and between them a
 * rung with a number and two bars for each game. Build lays everything out once and so fixes how
 * many games fit. Rest shows a score without movement, while FillCo plays one further game on top
 * of what is shown, using Over for its timing. The figure, the height and the count of a side
 * belong to its StageSide, which the indexer picks. Numbers, Bars and Sparks share one index, the
 * game's, counted from 0.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Screens;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>Where a tournament stands, to be seen at once: both sides on pillars as high as their wins, and a bar for each game between them.</summary>
internal sealed class TournamentStage : Component
{
    public const float FigureSize = 410;

    // Places from the middle of the stage.
    private const float PillarX = 345, TrophyY = 200, PillarTop = -70, RungTop = -50, RungStep = 76;

    public required StageSide Red { get; init; }
    public required StageSide Blue { get; init; }
    /// <summary>
    /// One for each game in playing order; its length is the number of games the stage can show.
    /// </summary>
    public required IReadOnlyList<Image> Numbers { get; init; }

    public StageSide this[Giocatore side] => side == Giocatore.ROSSO ? Red : Blue;

    /// <summary>Shows a score at rest.</summary>
    public void Rest(IReadOnlyList<Giocatore> score, bool againstBot)
    {
        Blue.IsBot = againstBot;
        Red.Rest(score);
        Blue.Rest(score);
        // Marks the game that comes next: after 2 games the index 2 matches, which is the number
        // 3. When the score is as long as the list, no number is marked.
        for (int i = 0; i < Numbers.Count; i++) Numbers[i].Picture = TournamentArt.Number(i + 1, isNext: i == score.Count);
    }

    /// <summary>Fills the winner's bar of a game and lifts the winner. The number changes when that is done.</summary>
    public IEnumerator FillCo(int game, Giocatore winner, int wins, float seconds)
    {
        StageSide side = this[winner];
        side.Sparks[game].Play();
        yield return Over(seconds, share =>
        {
            side.Bars[game].Fill = share;
            side.Height = wins - 1 + CurvaAnimazione.BackOut().At(share);
        });
        side.Count(wins);
        VelmaroTween.Punch(side.Wins.GameObject, 1.5f).SetIgnoreTimeScale(true);
    }

    /// <summary>Calls a step in every frame with the share of the time that has passed, at last with 1.</summary>
    public IEnumerator Over(float seconds, Action<float> step)
    {
        // Runs on unscaled time, so a changed time scale does not alter its length. The share that
        // reaches 1 ends the loop without a call, hence the last step below. With .5 seconds and
        // frames of .2 the step gets 0, .4, .8 and then 1.
        for (float share = 0; share < 1; share += World.Clock.UnscaledDeltaTime / seconds)
        {
            step(share);
            yield return null;
        }
        step(1);
    }

    public static TournamentStage Build(UiBox column, Vector2 place, int games)
    {
        UiBox stage = column.Child("stage", new() { Size = Vector2.Zero, Offset = place });
        ResultParts.Show(stage, "glow", VictoryArt.Glow, new(0, TrophyY), 62);
        ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(0, TrophyY), 300).GameObject.Add(new Hop { Height = 20, Period = 1.5f, Tips = 4 });
        var (numbers, red, blue) = (new List<Image>(), new List<Image>(), new List<Image>());
        for (int i = 0; i < games; i++)
        {
            // Rungs go downwards from -50 in steps of 76, so the third lies at -202.
            UiBox rung = ResultParts.Show(stage, "game", TournamentArt.Rung, new(0, RungTop - i * RungStep), 100).Get<UiBox>()!;
            red.Add(AddBar(rung, Giocatore.ROSSO));
            blue.Add(AddBar(rung, Giocatore.BLU));
            numbers.Add(ResultParts.Show(rung, "number", TournamentArt.Number(i + 1, false), Vector2.Zero, 82));
        }
        // Both lists of bars must be full by now, since AddSide makes one emitter for each bar it
        // finds in them.
        return stage.GameObject.Add(new TournamentStage { Red = AddSide(stage, Giocatore.ROSSO, red), Blue = AddSide(stage, Giocatore.BLU, blue), Numbers = numbers });
    }

    private static Image AddBar(UiBox rung, Giocatore side)
    {
        Picture picture = TournamentArt.Bar(side);
        // Shifted by half its own width, so that the bar starts at the middle of the rung and not
        // across it.
        Image bar = ResultParts.Show(rung, $"{side}", picture, new(-side.ToForward() * picture.Width / 2, 0), 100);
        // From the middle outwards.
        (bar.Fill, bar.FillsBackwards) = (0, side == Giocatore.ROSSO);
        return bar;
    }

    private static StageSide AddSide(UiBox stage, Giocatore side, IReadOnlyList<Image> bars)
    {
        float x = -side.ToForward() * PillarX;
        UiBox pillar = stage.Child($"{side}", new() { Size = Vector2.Zero, Offset = new(x, PillarTop) });
        // Moved down by half its height, which puts the top edge at the origin of the box. The
        // figure and the count are placed from that edge.
        ResultParts.Show(pillar, "pillar", TournamentArt.Pillar(side), new(0, -TournamentArt.PillarHeight / 2), 100);
        Label wins = MenuKit.Title(pillar, new() { Size = new(220, 170), Offset = new(0, -150) }, "0", 150, Palette.White);
        UiBox body = pillar.Child("body", new() { Size = Vector2.Zero, Offset = new(0, -26) });
        Image figure = ResultParts.Show(body, "figure", VictoryArt.Actor(side, false, Mood.Happy), new(0, FigureSize * .47f), FigureSize);
        // Different leads keep the two figures from breathing in step.
        figure.GameObject.Add(new Breath { Lead = side == Giocatore.ROSSO ? 0 : .8f });
        Image crown = ResultParts.Show(body, "crown", VictoryArt.Crown, new(0, FigureSize * 1.02f), 180);
        return pillar.GameObject.Add(new StageSide
        {
            Side = side,
            Body = body.Transform,
            Figure = figure,
            Crown = crown.Transform,
            Wins = wins,
            Bars = bars,
            Sparks = [.. bars.Select(AddSparks)],
        });
    }

    /// <summary>
    /// Hangs on the rung beside the bar, not on the bar itself, whose fill changes while the sparks
    /// fly.
    /// </summary>
    private static ParticleEmitter AddSparks(Image bar) => bar.GameObject.Parent!.Child("sparks").Add(new ParticleEmitter { Particles = TournamentArt.Sparks });
}
