/*
 * Shows a blast and passes its effect on to the ground and the match. Init starts the growing and
 * fading and removes the trigger after a tenth of a second; until then TriggerEnter answers
 * whatever it touches. Each effect has its own flag, so one blast can both dig and hurt.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>An explosion digs one hole and hurts one turret, in its first moment only.</summary>
public sealed class ExplosionTurret : Component, ITriggers2D
{
    private const float ActsSeconds = .1f, GrowSeconds = .09f, FadeSeconds = .16f;

    public const float Seconds = .5f;
    public required Player ownerPlayer { get; init; }

    /// <summary>What is seen of it.</summary>
    public required SpriteRenderer circle { get; init; }
    public required CircleCollider reach { get; init; }
    public required ControllerTurret game { get; init; }

    /// <summary>The ground has its hole.</summary>
    public bool hasCalculated { get; private set; }
    public bool doneDamageToTurret { get; private set; }

    public void Init()
    {
        circle.Picture = ArtilleryArt.Blast(ownerPlayer);
        VelmaroTween.Scala(circle.GameObject, 1, GrowSeconds).SetFrom(.4f);
        // Starts at .34 s and takes .16 s, so it ends just as the object is destroyed.
        VelmaroTween.DelayedCall(GameObject, () => VelmaroTween.Alpha(circle, 0, FadeSeconds), Seconds - FadeSeconds);
        VelmaroTween.DelayedCall(GameObject, reach.Destroy, ActsSeconds);
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        // The ground has one collider per piece of outline, so several may enter.
        if (!hasCalculated && other.GameObject.Name == GroundScript.GroundName)
        {
            hasCalculated = true;
            other.GameObject.Need<GroundScript>().MakeAHole(reach);
        }
        if (doneDamageToTurret || !PlayerTurret.Has(other, out PlayerTurret? turret)) return;
        doneDamageToTurret = true;
        game.Hit(turret);
    }
}
