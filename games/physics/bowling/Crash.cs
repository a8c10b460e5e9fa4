using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Bowling;

/// <summary>
/// What is heard and felt when the ball meets the pins. The first blow of a throw also flashes and shakes the view.
/// </summary>
public sealed class Crash : Component
{
    private const int InFront = 50;
    private bool isAwaited;

    /// <summary>The speed of a blow at full strength, in units a second.</summary>
    public required float velocitaMassima { get; init; }
    public required Shaker shaker { get; init; }

    /// <summary>A ball is on its way.</summary>
    public void Await() => isAwaited = true;

    public void Hit(Sound[] suoni, float velocita) => suoni.Knock(velocita / velocitaMassima);

    /// <summary>The ball hit a pin.</summary>
    public void Impact(Vector3 punto, float velocita)
    {
        Hit(BowlingSounds.Smack, velocita);
        if (!isAwaited) return;
        isAwaited = false;
        float force = MathF.Min(velocita / velocitaMassima, 1);
        shaker.OneShot(force * .5f, .25f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, punto, new(0, 0, 0), .35f * force, InFront);
    }
}
