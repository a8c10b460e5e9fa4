/*
 * Keeps the score and decides the end of the match. Mallets and discs are added while the table is
 * built; Seat then looks up a mallet among them and gives it a TableHand. When a disc calls
 * Concede, the other seat gets the point, moods and score texts change, and shake, sound and a
 * word follow. The seventh point sets IsOver and Winner and announces the winner instead of a
 * cheer.
 */
using System.Collections;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Toys;

/// <summary>Counts what falls into the goals. Seven points win.</summary>
internal sealed class TableMatch : Component, IMatch
{
    private const int PointsToWin = 7;
    private static readonly string[] cheers = ["GOAL!", "BINGO!", "ZACK!", "PLOP!"];
    private readonly List<(TableMallet Mallet, TextRenderer Score)> sides = [];
    private readonly List<TableDisc> discs = [];
    /// <summary>
    /// Indexed by the numeric value of Seat, so a seat that scores needs a value from 0 to 2.
    /// </summary>
    private readonly int[] points = new int[3];

    public required TableShake Shake { get; init; }
    public required TableShout Shout { get; init; }

    public IReadOnlyList<TableDisc> Discs => discs;
    public bool IsOver { get; private set; }
    public Seat Winner { get; private set; }

    public int PointsOf(Seat seat) => points[(int)seat];

    public void Add(TableMallet mallet, TextRenderer score) => sides.Add((mallet, score));
    public void Add(TableDisc disc) => discs.Add(disc);

    public void Seat(Seat seat, int seed) => Seat(seat, new TableSkill(Speed: 10.5f, Delay: .2f, Error: .6f), seed);
    /// <summary>
    /// The seat's mallet must have been added before: Find returns a default pair when nothing
    /// matches, and its mallet is null.
    /// </summary>
    public void Seat(Seat seat, TableSkill skill, int seed = 0) =>
        GameObject.Child($"{seat} hand").Add(new TableHand(seed) { Match = this, Mallet = sides.Find(s => s.Mallet.Seat == seat).Mallet, Skill = skill });

    /// <summary>A disc fell into this seat's goal.</summary>
    public void Concede(Seat seat)
    {
        // Discs go on sliding after the last point, and a late goal must change neither the score
        // nor the winner.
        if (IsOver) return;
        Seat scorer = TableShape.Other(seat);
        points[(int)scorer]++;
        foreach ((TableMallet mallet, TextRenderer score) in sides)
        {
            mallet.Feel(mallet.Seat == scorer ? Mood.Joy : Mood.Shocked);
            score.Text = PointsOf(mallet.Seat).ToString(System.Globalization.CultureInfo.InvariantCulture);
        }
        Shake.Hit(.25f);
        if (PointsOf(scorer) < PointsToWin)
        {
            World.Audio.Play(Sounds.Point);
            Shout.Say(cheers[World.Random.Next(cheers.Length)]);
            return;
        }
        (IsOver, Winner) = (true, scorer);
        World.Audio.Play(Sounds.Victory);
        // The full name is needed because within this class the plain name Seat, used as an
        // expression, means the methods above.
        Shout.Say(scorer == Doravix.Engine.Seat.Red ? "RED WINS!" : "BLUE WINS!", stays: true);
    }

    protected override void Started() => Run(Begin());

    private IEnumerator Begin()
    {
        yield return Wait.Seconds(.3f);
        World.Audio.Play(Sounds.Go);
        Shout.Say("GO!");
    }
}
