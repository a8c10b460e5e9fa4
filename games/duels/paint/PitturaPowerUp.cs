/*
 * Keeps the single power-up object, which is shown and hidden again instead of being made anew.
 * Crea sets the kind and makes it takeable; a roller that touches it calls Raccolto, which ends
 * that and hides it, and then applies the effect itself.
 */
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pittura;

/// <summary>The one thing on the floor that both want: haste, size or a bomb full of paint.</summary>
public sealed class PitturaPowerUp : Component, IChangesPictures
{
    private const float Burst = .5f, Swing = 9, Turns = 3;
    private const int BurstOrder = 100;

    /// <summary>Looks and sounds, in the order of <see cref="TipoPowerUp"/>.</summary>
    public required Picture[] sprite { get; init; }
    public required Sound[] suoni { get; init; }
    public required Sound suonoCreato { get; init; }
    public required SpriteRenderer spriteRenderer { get; init; }
    public ControllerPittura controller => field ??= GameObject.NeedInParents<ControllerPittura>();
    public TipoPowerUp tipoPowerUp { get; private set; }

    /// <summary>Can be taken.</summary>
    public bool attivo { get; private set; }

    /// <summary>
    /// Names each picture the renderer may show later, as it changes with the kind.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => sprite.Select(picture => (spriteRenderer, picture));

    public void Crea(TipoPowerUp tipo)
    {
        tipoPowerUp = tipo;
        spriteRenderer.Picture = sprite[(int)tipo];
        suonoCreato.Play();
        GameObject.Appari();
        attivo = true;
    }

    public void Raccolto()
    {
        suoni[(int)tipoPowerUp].Play();
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, new(0, 0, 0), Burst, BurstOrder);
        // Clears both flags at once: attivo so that no second touch counts, powerUpInCampo so that
        // bots stop heading here. The kind stays, because the roller reads it after this call.
        attivo = controller.powerUpInCampo = false;
        GameObject.Scompari();
    }

    /// <summary>
    /// Rocks the picture 9 degrees to both sides, about once in 2.1 seconds.
    /// </summary>
    protected override void Frame() => spriteRenderer.Transform.LocalAngle = Swing * MathF.Sin((float)World.Clock.Time * Turns);
}
