using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Bowling;

/// <summary>
/// What is heard and felt when the ball meets the pins. Ten of them bump into each other dozens of times in a moment: of each instant only the
/// loudest blow sounds. The first of a throw also flashes and shakes the view.
/// </summary>
public sealed class Schianto : Component
{
    private const float Pausa = .035f, VolumeMinimo = .06f;
    private const int Davanti = 50;
    private float piuForte;
    private Sound[] suoni = [];
    private double prossimo;
    private bool atteso;

    /// <summary>The speed of a blow at full strength, in units a second.</summary>
    public required float velocitaMassima { get; init; }
    public required Shaker vista { get; init; }

    /// <summary>A ball is on its way.</summary>
    public void Aspetta() => atteso = true;

    public void Colpo(Sound[] suoni, float velocita)
    {
        if (velocita > piuForte) (piuForte, this.suoni) = (velocita, suoni);
    }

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

    protected override void Started()
    {
        foreach (Sound suono in (ReadOnlySpan<Sound>)[.. BowlingSounds.Smack, .. BowlingSounds.Clack]) World.Audio.Prepare(suono);
    }

    protected override void Frame()
    {
        if (piuForte == 0 || World.Clock.Time < prossimo) return;
        float volume = MathF.Pow(MathF.Min(piuForte / velocitaMassima, 1), 1.5f);
        piuForte = 0;
        if (volume < VolumeMinimo) return;
        prossimo = World.Clock.Time + Pausa;
        suoni.Play(1, .08f, volume);
    }
}
