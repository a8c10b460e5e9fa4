using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>A gong that drifts across the sky. Whose rocket strikes it, their dragon comes.</summary>
public sealed class FireworkPowerUp : Component
{
    private const float SecondiComparsa = .3f, SecondiScomparsa = .15f;
    private const int Strato = 100;
    private static readonly Color nero = new(0, 0, 0);

    public required float raggio { get; init; }

    /// <summary>What is seen, and hidden meanwhile.</summary>
    public required GameObject aspetto { get; init; }

    /// <summary>Can be taken.</summary>
    public bool isAttivo { get; private set; }

    public void Attiva()
    {
        VelmaroTween.Cancella(aspetto);
        aspetto.Transform.LocalScale = Vector3.Zero;
        aspetto.SetActive(true);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, nero, 1, Strato);
        Sounds.PopupOpen.Play();
        VelmaroTween.Scala(aspetto, 1, SecondiComparsa).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetOnComplete(() => isAttivo = true);
    }

    public void Preso()
    {
        isAttivo = false;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, nero, 1, Strato);
        RocketsSounds.Gong.Play();
        VelmaroTween.Scala(aspetto, 0, SecondiScomparsa).SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetOnComplete(() => aspetto.SetActive(false));
    }
}
