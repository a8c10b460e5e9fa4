using System.Numerics;
using Doravix.Engine;

/// <summary>Keeps the distance to a target that it has when the scene starts. It hides while the target is switched off.</summary>
public sealed class Segui : Component
{
    private readonly List<Visual> hidden = [];
    private Vector3 offset;
    private Quaternion rotazioneIniziale;

    /// <summary>The parent, where none is given.</summary>
    public Transform? target { get; set; }

    /// <summary>The part of the way that it makes up in a second, as long as that is small; 0 sticks to the target.</summary>
    public float velocitaFollow { get; set; }

    /// <summary>Keeps its own turn, so that it may lie below a target that spins, and ends with the target.</summary>
    public bool isShadow { get; init; }
    public bool copiaRotazione { get; init; }

    /// <summary>Axes of the world along which it does not follow.</summary>
    public bool bloccaX { get; set; }
    public bool bloccaY { get; set; }
    public bool bloccaZ { get; set; }

    protected override void Started()
    {
        target ??= Transform.Parent;
        rotazioneIniziale = Transform.Rotation;
        if (target is not null) offset = Transform.Position - target.Position;
    }

    protected override void LateFrame()
    {
        if (target is not { GameObject.IsAlive: true })
        {
            if (isShadow) GameObject.Destroy();
            return;
        }
        Show(target.GameObject.IsActive);
        Vector3 now = Transform.Position, goal = target.Position + offset;
        if (bloccaX) goal.X = now.X;
        if (bloccaY) goal.Y = now.Y;
        if (bloccaZ) goal.Z = now.Z;
        Transform.Position = velocitaFollow == 0 ? goal : Vector3.Lerp(now, goal, Math.Clamp(World.Clock.DeltaTime * velocitaFollow, 0, 1));
        if (copiaRotazione) Transform.Rotation = rotazioneIniziale * target.Rotation;
        else if (isShadow) Transform.Rotation = rotazioneIniziale;
    }

    private void Show(bool visible)
    {
        if (visible == (hidden.Count == 0)) return;
        if (!visible)
            foreach (Component part in GameObject.Components)
                if (part is Visual { Enabled: true } visual) hidden.Add(visual);
        foreach (Visual visual in hidden) visual.Enabled = visible;
        if (visible) hidden.Clear();
    }
}
