/*
 * Animates the boot: Dress changes its picture for a new shooter, and Kick swings it through the
 * ball and back to Rest. Both cancel the running tweens first, so the later call wins.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>The shooter's boot. It swings back, and the ball sees it coming.</summary>
public sealed class Boot : Component
{
    private const float Rest = -28, Back = 46, Through = -96, ChangeSeconds = .3f, ReturnSeconds = .35f;

    public required SpriteRenderer sprite { get; init; }
    public required Func<Giocatore, Picture> picture { get; init; }

    public void Dress(Giocatore side)
    {
        VelmaroTween.Cancella(GameObject);
        Transform.LocalAngle = Rest;
        // The picture changes at scale 0, where nobody sees it: .15 s to shrink, then .3 s to
        // grow.
        VelmaroTween.Scala(GameObject, 0, ChangeSeconds / 2).SetOnComplete(() =>
        {
            sprite.Picture = picture(side);
            VelmaroTween.Scala(GameObject, 1, ChangeSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        });
    }

    public void Kick(float seconds)
    {
        // A Dress cut short may have left the boot small, hence the full scale set below.
        VelmaroTween.Cancella(GameObject);
        (Transform.LocalScale, Transform.LocalAngle) = (System.Numerics.Vector3.One, Back);
        VelmaroTween.RuotaZ(GameObject, Through, seconds).SetOnComplete(() => VelmaroTween.RuotaZ(GameObject, Rest, ReturnSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()));
    }
}
