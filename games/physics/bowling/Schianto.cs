using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Bowling;

/// <summary>
/// What is heard and felt when the ball meets the pins. The first blow of a throw also flashes and shakes the view.
/// </summary>
public sealed class Schianto : Component
{
    private const int Davanti = 50;
    private bool atteso;

    /// <summary>The speed of a blow at full strength, in units a second.</summary>
    public required float velocitaMassima { get; init; }
    public required Shaker vista { get; init; }

    /// <summary>A ball is on its way.</summary>
    public void Aspetta() => atteso = true;

    public void Colpo(Sound[] suoni, float velocita) => suoni.Knock(velocita / velocitaMassima);

    /// <summary>The ball hit a pin.</summary>
    public void Urto(Vector3 punto, float velocita)
    {
        Colpo(BowlingSounds.Smack, velocita);
        if (!atteso) return;
        atteso = false;
        float forza = MathF.Min(velocita / velocitaMassima, 1);
        vista.OneShot(forza * .5f, .25f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, punto, new(0, 0, 0), .35f * forza, Davanti);
    }
}
