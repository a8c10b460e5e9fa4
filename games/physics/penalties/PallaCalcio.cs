using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>The ball, which is afraid of the boot and shuts its eyes in the air.</summary>
public sealed class PallaCalcio : Component, IContacts2D
{
    private const float TrailDelay = .01f;

    public ControllerRigori controllerLivello => field ??= GameObject.NeedInParents<ControllerRigori>();

    /// <summary>How far it bounces back, and in which time.</summary>
    public float potenzaRimbalzo { get; init; } = 5;
    public float velocitaRimbalzo { get; init; } = .2f;

    /// <summary>How far below the ball its shadow lies while that is on the ground, and for full growth.</summary>
    public required float offsetOmbra { get; init; }
    public required float airShadowOffset { get; init; }
    public required Curve curvaAnimazioneRimbalzo { get; init; }
    public required TrailRenderer trailRenderer { get; init; }
    public required Transform ombra { get; init; }
    public required Eyes eyes { get; init; }

    /// <summary>A shot begins.</summary>
    public void Lanciata()
    {
        controllerLivello.pallaLanciata = true;
        eyes.Mood = Mood.Sleepy;
        VelmaroTween.DelayedCall(GameObject, () => trailRenderer.IsEmitting = true, TrailDelay);
    }

    /// <summary>Waits on its spot for the next boot.</summary>
    public void Await()
    {
        eyes.Mood = Mood.Shocked;
        trailRenderer.Clear();
    }

    public void ContactEnter(in Contact2D contact) => controllerLivello.BallTouched(contact.Point, contact.Other);

    protected override void LateFrame() =>
        ombra.Position = Transform.Position - new Vector3(0, offsetOmbra + airShadowOffset * MathF.Max(controllerLivello.percentualeIngrandimento, 0), 0);
}
