using System.Numerics;
using Doravix.Engine;

/// <summary>Squashes and stretches its object along an axis and keeps its volume, by the curve or by the object's own speed. Its size has to be even.</summary>
public sealed class SquashStretch() : CyclicAnimation(1, Wave)
{
    private Vector3 posizioneLocaleIniziale, posizioneOldFrame;
    private float side, applied;

    /// <summary>1 is as long as possible, -1 as flat as possible, 0 the shape at rest. Games may set it while nothing plays.</summary>
    public float stretch { get; set; }

    /// <summary>How many times longer, or flatter, the object becomes at most.</summary>
    public float modificatore { get; set => field = MathF.Max(value, 1); } = 3;
    public Asse asse { get; init; } = Asse.Y;

    /// <summary>Keeps the lower end in its place instead of the middle. For objects one unit long that do not travel.</summary>
    public bool mantieniPivotAllaBase { get; init; }

    /// <summary>The faster the object moves along the axis, the longer it gets.</summary>
    public bool isVelocityBased { get; init; }

    /// <summary>How quickly the shape follows the speed.</summary>
    public float velocitaLerpVelocityBased { get; init; } = 10;

    /// <summary>Strength and sign of the speed's effect. Speed counts in units a frame.</summary>
    public float direzioneAsse { get; init; } = 1;

    protected override void Started()
    {
        Vector3 size = Transform.LocalScale;
        if (size.X != size.Y) EngineLog.Warning("SQUASH & STRETCH: non usare scale non uniformi!!!");
        (side, posizioneLocaleIniziale, posizioneOldFrame) = (size.X, Transform.LocalPosition, Transform.Position);
    }

    protected override void Frame()
    {
        if (isVelocityBased) FollowsSpeed();
        else base.Frame();
        // The size stays free for others while the shape does not change.
        if (stretch != applied) Apply();
        posizioneOldFrame = Transform.Position;
    }

    protected override void Apply(float valore) => stretch = valore;

    private void FollowsSpeed()
    {
        float wanted = (Transform.Position - posizioneOldFrame).Along(asse) * direzioneAsse;
        stretch += (wanted - stretch) * Math.Clamp(World.Clock.DeltaTime * velocitaLerpVelocityBased, 0, 1);
    }

    private void Apply()
    {
        applied = stretch;
        float strength = MathF.Min(MathF.Abs(stretch), 1), most = stretch > 0 ? modificatore : 1 / modificatore;
        float length = 1 + strength * (most - 1), width = 1 / MathF.Sqrt(length);
        Transform.LocalScale = new Vector3(width).Modifica(asse, length) * side;
        if (mantieniPivotAllaBase) Transform.LocalPosition = posizioneLocaleIniziale + Vector3.Transform(asse.ToVector3(), Transform.LocalRotation) * (length - 1) * side / 2;
    }
}
