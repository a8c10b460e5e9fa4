using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A head on a spring: a good blow makes it jump out of its robot.</summary>
public sealed class SpringHead : Component
{
    private const float Seconds = .75f, Height = 1.35f, Growth = .25f;
    private float progresso = 1;

    /// <summary>One unit long.</summary>
    public required Transform spring { get; init; }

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
        progresso = MathF.Min(progresso + World.Clock.DeltaTime / Seconds, 1);
        // Up at once, then it swings about its place.
        float height = MathF.Abs(MathF.Sin(progresso * MathF.PI * 2)) * (1 - progresso) * (1 - progresso) * 2;
        Transform.LocalPosition = new(0, height * Height, 0);
        Transform.LocalScale = new(1 + height * Growth);
        spring.LocalScale = new(1, height * Height, 1);
        spring.GameObject.SetActive(progresso < 1);
    }
}
