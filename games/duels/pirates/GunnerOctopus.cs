using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

/// <summary>The gunner in the middle, with a cannon for every direction. It swells before each shot.</summary>
public sealed class GunnerOctopus : Component
{
    private const float Warning = .4f, Recoil = .3f, Snap = 1.35f;

    public required Figure figure { get; init; }

    /// <summary>Their ends; up is where they fire.</summary>
    public required IReadOnlyList<Transform> bocchePalleCannone { get; init; }
    public required ParticleEmitter particella { get; init; }

    /// <param name="palla">Gets the muzzle's place and its direction.</param>
    public void Spara(Action<Vector2, Vector2> palla) => Run(ShootCo(bocchePalleCannone.RandomElemento()!, palla));

    private IEnumerator ShootCo(Transform muzzle, Action<Vector2, Vector2> palla)
    {
        GameObject cannon = muzzle.GameObject.Parent!;
        figure.Feel(Mood.Angry, Warning);
        VelmaroTween.Punch(cannon, Snap, 1, Warning);
        yield return Wait.Seconds(Warning);
        Vector2 way = muzzle.Up.AsVector2();
        Sounds.Cannon.Play(volume: .7f);
        particella.Transform.Position2 = muzzle.Position2;
        particella.Transform.Angle = muzzle.Angle;
        particella.Play();
        figure.Squash();
        figure.Feel(Mood.Joy, Recoil);
        palla(muzzle.Position2, way);
    }
}
