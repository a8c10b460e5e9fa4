/*
 * Shows the gong and takes it away again, with isAttivo telling whether a rocket can strike it.
 * ControllerFireworks calls Attiva when its timer runs out, and Razzo calls Preso on contact; that
 * timer only counts while isAttivo is false.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>A gong that drifts across the sky. Whose rocket strikes it, their dragon comes.</summary>
public sealed class FireworkPowerUp : Component
{
    private const float AppearanceSeconds = .3f, VanishSeconds = .15f;
    private const int Order = 100;
    private static readonly Color black = new(0, 0, 0);

    public required float raggio { get; init; }

    /// <summary>What is seen, and hidden meanwhile.</summary>
    public required GameObject look { get; init; }

    /// <summary>Can be taken.</summary>
    public bool isAttivo { get; private set; }

    public void Attiva()
    {
        // A shrink still running from Preso would otherwise work against the new growth.
        VelmaroTween.Cancella(look);
        look.Transform.LocalScale = Vector3.Zero;
        look.SetActive(true);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, black, 1, Order);
        Sounds.PopupOpen.Play();
        // Rockets fly through it until it has finished growing after .3 seconds.
        VelmaroTween.Scala(look, 1, AppearanceSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetOnComplete(() => isAttivo = true);
    }

    public void Preso()
    {
        // Cleared at once and not after the shrinking, so that it can't be struck again meanwhile.
        isAttivo = false;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, black, 1, Order);
        RocketsSounds.Gong.Play();
        VelmaroTween.Scala(look, 0, VanishSeconds).SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetOnComplete(() => look.SetActive(false));
    }
}
