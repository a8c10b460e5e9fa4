/*
 * Runs a match between the rules in Match, the turns and the pictures on the sheet. BeginTurn lets
 * the bot think or offers the free lines to a finger, and both ways end in Draw. Show then
 * sketches the line, waits, hands over the boxes taken and decides: finish, go on with the same
 * player, or change turns. While a chain is being completed, Complete and Show call each other
 * without a new choice. Started has to come before Initialize, which already uses Match.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>A match of dots and boxes: lines by hand, chains that fill by themselves, and whose pencil is next.</summary>
public sealed class DotsBoxesController : LevelController
{
    private const int LineOrder = 10, BoxOrder = 5;
    private const float FaceSize = 1.36f, Hint = .45f;
    private static readonly Color lineStaticColor = Palette.Ink.Tint(.12f);
    /// <summary>
    /// Remembers the sprite of each drawn line, so that Draw can repaint the older ones.
    /// </summary>
    private readonly Dictionary<Line, SpriteRenderer> drawn = [];
    private readonly List<(Player Owner, Figure Face)> faces = [];
    private SpriteRenderer hint = null!;
    private DotsBoxesChances chances;
    /// <summary>
    /// Boxes taken since the last BeginTurn. It raises the step of the point sound from box to box
    /// along a chain.
    /// </summary>
    private int takenInRow;

    /// <summary>Seconds until the turn passes, between the lines of a chain, and until the result.</summary>
    public float turnChangeDelay { get; init; } = .3f;
    public float delayBetweenPlays { get; init; } = .25f;
    public float victoryScreenDelay { get; init; } = 1.4f;
    public required Turns turns { get; init; }
    public required Grid griglia { get; init; }
    public required Places<Line> lines { get; init; }
    internal IReadOnlyDictionary<Player, Pencil> pencils { get; init; } = null!;

    public DotsBoxesMatch Match { get; private set; } = null!;

    /// <summary>
    /// Whoever lets the time run out loses: the win goes to the other player.
    /// </summary>
    public override void TurnTimerCompleted() => GameFinished(Match.CurrentPlayer.Invert(), victoryScreenDelay);

    protected override void Started()
    {
        base.Started();
        Match = new(griglia, Player.RED);
        chances = DotsBoxesChances.For(difficultySetting, difficultyCalculated);
        // The first line only gives the sketch a place to start from; ShowHint moves it to the
        // line pointed at.
        hint = Sketch(griglia.Lines[0], Color.White);
        hint.GameObject.SetActive(false);
        lines.Pointed += ShowHint;
        lines.Strayed += () => hint.GameObject.SetActive(false);
        lines.Released += Tap;
        turns.TimeRanOut += TurnTimerCompleted;
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Match begins with RED, so a start by BLUE is one change of turn. Against the computer
        // RED always begins.
        if (!isVsComputer && gameView!.GetNextStartingPlayer() == Player.BLUE) Match.ChangeTurn();
        BeginTurn();
    }

    private void BeginTurn()
    {
        takenInRow = 0;
        turns.Give(Match.CurrentPlayer);
        pencils[Match.CurrentPlayer].Ready();
        // The bot's path does not call turns.Open, so ShowHint and Tap, which ask turns.IsOpen,
        // are meant for a human turn.
        if (turns.IsBots) turns.Think((random, _) => DotsBoxesBot.ChooseLine(griglia, chances, random), Draw);
        else
        {
            lines.Offer(griglia.Lines.Where(line => !line.IsDrawn));
            turns.Open();
        }
    }

    /// <summary>The line under the finger, as it would be drawn.</summary>
    private void ShowHint(Line line)
    {
        hint.GameObject.SetActive(turns.IsOpen && !line.IsDrawn);
        hint.Color = Match.CurrentPlayer.GetColor().WithAlpha(Hint);
        Place(hint, line);
    }

    private void Tap(Line line)
    {
        hint.GameObject.SetActive(false);
        // Checked again at release, because the turn may have closed or the line been drawn since
        // it was pointed at.
        if (turns.IsOpen && !line.IsDrawn) Draw(line);
    }

    private void Draw(Line line)
    {
        // Closed before anything is shown, so a second tap during the delay cannot draw another
        // line.
        turns.Close();
        // Runs before Show adds the new line, so the latest keeps the player's colour. Lines of a
        // chain do not pass through here and stay coloured until the next choice.
        foreach (SpriteRenderer old in drawn.Values) old.Color = lineStaticColor;
        Sounds.Paper.Play(Match.CurrentPlayer == Player.RED ? 1 : 1.15f);
        Show(line, Match.DrawByHand(line));
    }

    private void Complete()
    {
        (Line? line, IReadOnlyList<Box> taken) = Match.CompleteNext();
        // With no line there is nothing to sketch or wait for, so GoOn decides at once.
        if (line is null) GoOn();
        else Show(line, taken);
    }

    private void Show(Line line, IReadOnlyList<Box> taken)
    {
        // Kept for the delayed part below, so that the boxes go to the one who drew the line.
        Player player = Match.CurrentPlayer;
        drawn[line] = Sketch(line, player.GetColor());
        // Half a cell in world units: 152 / 200 = .76. A horizontal line is drawn from left to
        // right, a vertical one from .76 above its middle to .76 below.
        Vector3 middle = lines[line], half = (line.IsVertical ? -Vector3.UnitY : Vector3.UnitX) * (DotsBoxesArt.Cell / 200);
        pencils[player].Draw(drawn[line], middle - half, middle + half);
        turns.After(delayBetweenPlays, () =>
        {
            foreach (Box box in taken) Take(box, player);
            // The end is checked first: the last line also takes a box, and going on would then
            // start a turn with no line left.
            if (Match.IsOver) Finish();
            else if (taken.Count > 0 || Match.IsCompletingChain) GoOn();
            else turns.After(turnChangeDelay, () =>
            {
                Match.ChangeTurn();
                BeginTurn();
            });
        });
    }

    /// <summary>The same player goes on, after the boxes that fill by themselves.</summary>
    private void GoOn()
    {
        if (Match.IsCompletingChain) Complete();
        else BeginTurn();
    }

    private void Take(Box box, Player player)
    {
        GameObject place = lines.GameObject.Child("Box");
        place.Transform.LocalPosition = new(DotsBoxesTemplate.Middle(box), 0);
        VelmaroTween.Scala(place, 1, .26f).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        Figure face = Figure.Add(place, mood => DotsBoxesArt.Face(player, mood), FaceSize, BoxOrder);
        face.Feel(Mood.Joy, 1);
        faces.Add((player, face));
        Sounds.Point.PlayStep(takenInRow++);
        // Finish ends the match itself, after the faces have reacted, so the score must not set
        // off the victory here.
        IncreasePlayerScore(player, 1, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
    }

    private void Finish()
    {
        foreach ((Player owner, Figure face) in faces)
        {
            if (owner == Match.Winner) face.Cheer();
            else face.Sulk();
        }
        GameFinished(Match.Winner, victoryScreenDelay);
    }

    private SpriteRenderer Sketch(Line line, Color color)
    {
        SpriteRenderer sketch = lines.GameObject.Child("Line").Add(new SpriteRenderer { Picture = DotsBoxesArt.Line, Size = 1, Order = LineOrder, Color = color });
        Place(sketch, line);
        return sketch;
    }

    private void Place(SpriteRenderer sketch, Line line)
    {
        sketch.Transform.LocalPosition = lines[line];
        // The picture lies flat. Turned by -90 its left end comes to the top, which matches the
        // pencil's way down in Show.
        sketch.Transform.LocalAngle = line.IsVertical ? -90 : 0;
    }
}
