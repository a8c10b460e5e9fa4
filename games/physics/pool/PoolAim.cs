/*
 * Ranks pulls by geometry in the constructor, then corrects that ranking with one simulated shot
 * for each call of Think. Best can be read at once and holds the geometric favourite until Think
 * has judged something. The caller repeats Think until it gives false, as PoolPerson does once a
 * frame. The balls are read only once, so an object serves just the position it was built in.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Pool;

/// <summary>
/// Looks for a good shot, for the bot and for whoever tries the game: lists the ways into pockets that lie best, and plays the first of them on
/// a copy of the table.
/// </summary>
internal sealed class PoolAim
{
    private const int Tries = 8;
    private const float Blocked = 1.5f, Far = 60, ThinnestCut = .25f, Margin = 1.3f;
    private readonly ControllerPool level;
    private readonly Trial trial;
    private readonly List<(float Value, Vector2 Pull)> ideas = [];
    private int tried;
    private float best = float.NegativeInfinity;

    public PoolAim(ControllerPool level)
    {
        this.level = level;
        trial = PoolTemplate.TrialOf(level);
        Collect();
        ideas.Sort(static (a, b) => b.Value.CompareTo(a.Value));
        Best = ideas.Count > 0 ? ideas[0].Pull : Vector2.One;
    }

    public Vector2 Best { get; private set; }

    /// <summary>Tries one more shot. False when there is nothing left to find out.</summary>
    public bool Think()
    {
        // At most eight ideas are simulated, best ranked first; the rest are dropped.
        if (tried >= Math.Min(ideas.Count, Tries)) return false;
        (float value, Vector2 pull) = ideas[tried++];
        value += Judge(trial.Shoot(level.WhiteBall, pull * level.potenzaLancio));
        if (value > best) (best, Best) = (value, pull);
        return true;
    }

    private void Collect()
    {
        Vector2 white = level.WhiteBall.Position;
        foreach (TagPallaBiliardo ball in level.listaPalle)
        {
            if (ball.tipoPalla != level.Target || ball.myRigidbody.Kind != BodyKind.Dynamic) continue;
            Vector2 place = ball.myRigidbody.Position;
            // A plain hit on the ball, so that a target without any open pocket still yields an
            // idea. It starts at -1.5 and so ranks below a clear pocket shot.
            Add(-Blocked - Vector2.Distance(place, white) / Far, place - white, level.potenzaMassima * .6f);
            foreach (Vector2 pocket in PoolTable.Pockets)
            {
                // The white ball's middle must arrive one ball's width behind the target, on the
                // line from the pocket through it.
                Vector2 on = Vector2.Normalize(pocket - place), to = place - on * (PoolTable.BallRadius * 2) - white;
                float cut = Vector2.Dot(Vector2.Normalize(to), on), length = Vector2.Distance(place, pocket), way = length + to.Length();
                // The cut is a cosine: 1 is a straight shot, and below .25, about 75 degrees, too
                // little speed is handed on.
                if (cut < ThinnestCut) continue;
                float value = cut - way / Far - (IsBlocked(white, to) ? Blocked : 0) - (IsBlocked(place, on * length) ? Blocked : 0);
                // With 10 units to the ball, 10 to the pocket and a cut of 1, PullFor gives (14 /
                // .975 + 5) / 9, about 2.15, and the margin makes it 2.8.
                Add(value, to, PoolTemplate.PullFor(to.Length(), length, cut) * Margin);
            }
        }
    }

    private void Add(float value, Vector2 to, float pull) => ideas.Add((value, Vector2.Normalize(to) * MathF.Min(pull, level.potenzaMassima)));

    /// <summary>
    /// The cast is a little thinner than a ball, so that it does not catch the target it stops
    /// beside. A hit without a body, such as a cushion, does not block.
    /// </summary>
    private bool IsBlocked(Vector2 from, Vector2 way) =>
        level.World.Physics2D.CircleCast(from, PoolTable.BallRadius * .95f, way, way.Length(), trial.Mask, ignoreInside: true) is { Body: not null };

    private float Judge(in Trial.Outcome end)
    {
        TipoPallaBiliardo wanted = level.Target;
        float value = end.First is { } first && Kind(first) == wanted ? 0 : -2;
        foreach (Body2D sunk in end.Sunk)
        {
            TipoPallaBiliardo kind = Kind(sunk);
            value += kind == wanted ? 3 : kind switch { TipoPallaBiliardo.NERA => -20, TipoPallaBiliardo.BIANCA => wanted == TipoPallaBiliardo.NERA ? -20 : -3, _ => -2 };
        }
        return value;
    }

    private static TipoPallaBiliardo Kind(Body2D body) => body.GameObject.Need<TagPallaBiliardo>().tipoPalla;
}
