using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

/// <summary>The gunner in the middle, with a cannon for every direction. It swells before each shot.</summary>
public sealed class PolpoCannoniere : Component
{
    private const float Avviso = .4f, Rinculo = .3f, Scatto = 1.35f;

    public required Figure figura { get; init; }

    /// <summary>Their ends; up is where they fire.</summary>
    public required IReadOnlyList<Transform> bocchePalleCannone { get; init; }
    public required ParticleEmitter particella { get; init; }

    /// <param name="palla">Gets the muzzle's place and its direction.</param>
    public void Spara(Action<Vector2, Vector2> palla) => Run(SparaCo(bocchePalleCannone.RandomElemento()!, palla));

    private IEnumerator SparaCo(Transform muzzle, Action<Vector2, Vector2> palla)
    {
        GameObject cannon = muzzle.GameObject.Parent!;
        figura.Feel(Mood.Angry, Avviso);
        VelmaroTween.Punch(cannon, Scatto, 1, Avviso);
        yield return Wait.Seconds(Avviso);
        Vector2 way = muzzle.Up.AsVector2();
        Sounds.Cannon.Play();
        particella.Transform.Position2 = muzzle.Position2;
        particella.Transform.Angle = muzzle.Angle;
        particella.Play();
        figura.Squash();
        figura.Feel(Mood.Joy, Rinculo);
        palla(muzzle.Position2, way);
    }
}
