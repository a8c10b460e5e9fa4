using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A head on a spring: a good blow makes it jump out of its robot.</summary>
public sealed class TestaMolla : Component
{
    private const float Secondi = .75f, Altezza = 1.35f, Crescita = .25f;
    private float progresso = 1;

    /// <summary>One unit long.</summary>
    public required Transform molla { get; init; }

    /// <summary>False while it is still out.</summary>
    public bool Salta()
    {
        if (progresso < 1) return false;
        progresso = 0;
        Sounds.Spring.Play();
        return true;
    }

    protected override void Frame()
    {
        if (progresso >= 1) return;
        progresso = MathF.Min(progresso + World.Clock.DeltaTime / Secondi, 1);
        // Up at once, then it swings about its place.
        float height = MathF.Abs(MathF.Sin(progresso * MathF.PI * 2)) * (1 - progresso) * (1 - progresso) * 2;
        Transform.LocalPosition = new(0, height * Altezza, 0);
        Transform.LocalScale = new(1 + height * Crescita);
        molla.LocalScale = new(1, height * Altezza, 1);
        molla.GameObject.SetActive(progresso < 1);
    }
}
