using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>Somebody at the edge of a game who may follow it with the eyes, and leaps at every point.</summary>
public sealed class Onlooker : ScoreFollower
{
    private const float JoySeconds = .9f, GriefSeconds = .7f, HopSeconds = .26f, HopHeight = .28f;
    private static readonly Mood[] moods = [Mood.Happy, Mood.Joy, Mood.Shocked, Mood.Sleepy];
    private Eyes? eyes;

    public required Figure Figure { get; init; }

    /// <summary>Whose fan it is; nobody's is glad for both.</summary>
    public Giocatore? Side { get; init; }

    /// <param name="size">World units that 100 art units take.</param>
    public static Onlooker Add(GameObject game, Vector2 place, Func<Mood, Picture> art, float size, int order, Giocatore? side = null)
    {
        GameObject thing = game.Child("Onlooker");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new Onlooker { Figure = Figure.Add(thing, art, size, order, moods: moods), Side = side });
    }

    /// <summary>Gives eyes that follow something to one whose art has none.</summary>
    /// <param name="place">From the middle of its picture, in world units.</param>
    public void Watch(Transform target, Vector2 place, float width, SKColor lid) =>
        eyes = Eyes.Add(Figure.GameObject, place, width, lid, Figure.Sprite.Order + 1, target: target);

    private protected override void PointsChanged(Giocatore? side, bool pulses)
    {
        if (!pulses) return;
        if (Side is not null && side != Side)
        {
            Feel(Mood.Shocked, GriefSeconds);
            return;
        }
        Feel(Mood.Joy, JoySeconds);
        // Neighbours don't leap as one.
        Figure.Hop(Figure.Sprite.Size * HopHeight, HopSeconds * (1 + MathF.Abs(Transform.Position2.X * 7 + Transform.Position2.Y * 3) % 1 * .4f), 3);
    }

    private void Feel(Mood feeling, float seconds)
    {
        Figure.Feel(feeling, seconds);
        eyes?.Feel(feeling, seconds);
    }
}
