/*
 * Plays a torn note each time the object is enabled: both halves start whole in the middle, fly
 * apart, turn and fade, and then the object switches itself off.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>The two halves of a note that nobody got. They fly apart and fade.</summary>
public sealed class BanconotaStrappata : Component
{
    private const float Seconds = 1.5f, Rotazione = 70;

    /// <summary>How far the halves fly, in units.</summary>
    public float potenzaGravita { get; init; } = 1;
    public required SpriteRenderer pezzoUno { get; init; }
    public required SpriteRenderer pezzoDue { get; init; }

    protected override void OnEnabled()
    {
        Lancia(pezzoUno, 1);
        Lancia(pezzoDue, -1);
        // Uses the same Seconds as the tweens, so the object goes when the halves have faded.
        VelmaroTween.DelayedCall(GameObject, () => GameObject.SetActive(false), Seconds);
    }

    private void Lancia(SpriteRenderer half, int way)
    {
        // An earlier flight left the half transparent, moved and turned, so all three are reset
        // first.
        half.Color = Color.White;
        (half.Transform.LocalPosition, half.Transform.LocalAngle) = (Vector3.Zero, 0);
        // The target is in world space along this object's up; with a force of 1 the halves end 2
        // units apart.
        VelmaroTween.Muovi(half.GameObject, Transform.Position + Transform.Up * (way * potenzaGravita), Seconds).SetCurvaAnimazione(CurvaAnimazione.CubicaOut());
        VelmaroTween.RuotaZ(half.GameObject, way * Rotazione, Seconds);
        VelmaroTween.Alpha(half, 0, Seconds).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
    }
}
