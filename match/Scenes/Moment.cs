using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix;

/// <summary>
/// What a game does when something happens, in four degrees of loudness. The points themselves are told to the match, whose number hops then.
/// A mere touch, bounce or step has only a <see cref="Figure.Squash"/> and a <see cref="AudioManagerExtensionMethod.Knock"/>.
/// </summary>
public static class Moment
{
    private const float HoldSeconds = .05f, HoldPause = 1, ShakeSeconds = .2f, Shake = .5f;

    // Widths of bursts as parts of the view's.
    private const float PointWidth = .2f, RoundWidth = .34f;

    /// <summary>Drawn over all pieces, and below words.</summary>
    private const int Order = 800;

    /// <summary>A point in running play: one burst where it happened.</summary>
    /// <param name="side">Whose point it is; nobody's is yellow.</param>
    /// <param name="sound">What made the point, if it has a sound of its own.</param>
    public static void Point(Vector2 place, Giocatore? side, Sound? sound = null)
    {
        Log.Debug($"Moment of a point for {side}");
        Hold(World.Current);
        Burst(place, side, PointWidth);
        (sound ?? Sounds.Point).Play();
    }

    /// <summary>The end of a round, or the one moment that people will talk about: the view shakes and splinters fly.</summary>
    /// <inheritdoc cref="Point"/>
    public static void Round(Vector2 place, Giocatore? side, Sound? sound = null)
    {
        Log.Debug($"Moment of a round for {side}");
        World world = World.Current;
        Hold(world);
        if (Burst(place, side, RoundWidth) is { } view)
        {
            (view.GameObject.Get<Shaker>() ?? view.GameObject.Add(Shaker.OnScreen())).OneShot(Shake, ShakeSeconds);
            world.Service<Splinters>().Throw(view, place, ColorOf(side));
        }
        (sound ?? Sounds.Point).Play();
    }

    /// <summary>The match is decided; the victory screen follows.</summary>
    public static void Win(Figure winner, Figure loser)
    {
        winner.Cheer();
        loser.Sulk();
    }

    /// <summary>Points that come quickly would make the game stutter.</summary>
    private static void Hold(World world)
    {
        Last last = world.Service<Last>();
        if (world.Clock.UnscaledTime < last.Hold + HoldPause) return;
        last.Hold = world.Clock.UnscaledTime;
        world.Clock.Hold(HoldSeconds);
    }

    private static Camera? Burst(Vector2 place, Giocatore? side, float width)
    {
        if (Camera.Main(World.Current) is not { } view) return null;
        Color color = side is null ? new(0, 0, 0) : ColorOf(side);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(place, 0), color, 2 * view.HalfSize.X * width / Impatto.Width, Order);
        return view;
    }

    private static Color ColorOf(Giocatore? side) => side?.ToColor() ?? Palette.Sun;

    private sealed class Last
    {
        public double Hold = double.NegativeInfinity;
    }
}
