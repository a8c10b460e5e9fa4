using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Somebody at the edge of a game who cranes after what happens, and leaps at every point.</summary>
public sealed class Onlooker : Component
{
    private const float JoySeconds = .9f, GriefSeconds = .7f, HopSeconds = .26f, HopHeight = .28f, Crane = 11;
    private static readonly Mood[] moods = [Mood.Happy, Mood.Joy, Mood.Shocked, Mood.Sleepy];
    private ScoreBoard? board;

    public required Figure Figure { get; init; }

    /// <summary>Whose fan it is; nobody's is glad for both.</summary>
    public Giocatore? Side { get; init; }

    /// <summary>What it leans towards.</summary>
    public Transform? Target { get; init; }

    /// <param name="size">World units that 100 art units take.</param>
    public static Onlooker Add(GameObject game, Vector2 place, Func<Mood, Picture> art, float size, int order, Giocatore? side = null, Transform? target = null)
    {
        GameObject thing = game.Child("Onlooker");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new Onlooker { Figure = Figure.Add(thing, art, size, order, moods: moods), Side = side, Target = target });
    }

    protected override void OnEnabled()
    {
        board = Controller.Instance?.Overlay.Points;
        if (board is not null) board.Changed += React;
    }

    protected override void OnDisabled()
    {
        if (board is not null) board.Changed -= React;
    }

    protected override void Frame()
    {
        if (Target is not { GameObject.IsAlive: true } target) return;
        Vector3 way = target.Position - Transform.Position;
        Figure.Lean = -Crane * way.X / MathF.Max(way.Length(), 1);
    }

    private void React(Giocatore? side, bool pulses)
    {
        if (!pulses) return;
        if (Side is not null && side != Side)
        {
            Figure.Feel(Mood.Shocked, GriefSeconds);
            return;
        }
        Figure.Feel(Mood.Joy, JoySeconds);
        // Neighbours don't leap as one.
        Figure.Hop(Figure.Sprite.Size * HopHeight, HopSeconds * (1 + MathF.Abs(Transform.Position2.X * 7 + Transform.Position2.Y * 3) % 1 * .4f), 3);
    }
}
