using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>A side's row of houses, asleep. Each rocket wakes the neighbour next to where it came down.</summary>
public sealed class MuroFireworks : Component
{
    private const float LightSeconds = .7f;
    private readonly List<GameObject> awake = [];

    public required Giocatore giocatore { get; init; }

    /// <summary>How far up or down a rocket flies until it hits them.</summary>
    public required float linea { get; init; }

    /// <summary>The neighbours in their lit windows, hidden while they sleep.</summary>
    public required IReadOnlyList<GameObject> neighbours { get; init; }

    /// <summary>Light over the sky, and stars, in the colour of whoever hit.</summary>
    public required SpriteRenderer glow { get; init; }
    public required ParticleEmitter stars { get; init; }

    public bool Touches(Vector2 place) => place.Y * -giocatore.ToForward() > linea;

    /// <summary>Whoever woke up last sleeps on.</summary>
    public void Calm()
    {
        if (awake.Count == 0) return;
        awake[^1].Scompari();
        awake.RemoveAt(awake.Count - 1);
    }

    /// <param name="isLast">Nobody sleeps any more.</param>
    public void Wake(float x, bool isLast)
    {
        Vector2 place = new(x, -giocatore.ToForward() * linea);
        stars.Transform.Position2 = place;
        stars.Play();
        glow.Color = glow.Color.WithAlpha(1);
        VelmaroTween.Cancella(glow.GameObject);
        VelmaroTween.Alpha(glow, 0, LightSeconds);
        Moment.Round(place, giocatore.Inverso(), isLast ? Sounds.BigExplosion : RocketsSounds.Wall);
        if (neighbours.Where(each => !awake.Contains(each)).MinBy(each => MathF.Abs(each.Transform.Position2.X - x)) is not { } neighbour) return;
        awake.Add(neighbour);
        neighbour.Appari();
        RocketsSounds.Grumble.Play(World.Random.Between(.8f, 1.25f));
    }
}
