using Doravix.Engine;

/// <summary>Makes its object swell for a moment.</summary>
public sealed class Punch : Component
{
    private float? scalaIniziale;
    private Tween? tweenPunch;

    /// <summary>Plays once, with the scene.</summary>
    public bool onStart { get; init; }

    /// <summary>Plays every time the object becomes active.</summary>
    public bool onEnable { get; init; }

    /// <summary>The size at the peak.</summary>
    public float scalaDaRaggiungere { get; set; } = 1.2f;
    public float tempo { get; set; } = .2f;
    public Curve curvaAnimazione { get; set; } = new(new(0, 0, 0, 4), new(1, 0, -4, 0));

    /// <summary>A punch that still runs gives way to the new one.</summary>
    public void Play()
    {
        scalaIniziale ??= Transform.LocalScale.X;
        if (VelmaroTween.IsTweening(tweenPunch)) tweenPunch!.Cancella();
        tweenPunch = VelmaroTween.Punch(GameObject, scalaDaRaggiungere, scalaIniziale.Value, tempo, curvaAnimazione);
    }

    protected override void OnEnabled()
    {
        if (onEnable) Play();
    }

    protected override void Started()
    {
        scalaIniziale ??= Transform.LocalScale.X;
        if (onStart) Play();
    }
}
