using System.Numerics;
using Doravix.Engine;

/// <summary>Caps the speed of its object's body.</summary>
public sealed class LimitaVelocita : Component
{
    private Body2D? flat;
    private Body3D? solid;

    public float velocitaMassima { get; set; }

    /// <summary>The speed at the last physics step, before it was capped.</summary>
    public float velocitaAttuale { get; private set; }

    /// <summary>Axes along which any speed is allowed: y lets a thing fall.</summary>
    public bool escludiX { get; init; }
    public bool escludiY { get; init; }
    public bool escludiZ { get; init; }

    protected override void Created()
    {
        (flat, solid) = (GameObject.Get<Body2D>(), GameObject.Get<Body3D>());
        if (flat is null && solid is null) EngineLog.Warning("LIMITE VELOCITA: non trovo rigidbody!");
    }

    protected override void PhysicsStep()
    {
        Vector3 all = solid?.Velocity ?? new(flat?.Velocity ?? Vector2.Zero, 0);
        Vector3 free = all * new Vector3(escludiX ? 1 : 0, escludiY ? 1 : 0, escludiZ ? 1 : 0), capped = all - free;
        velocitaAttuale = capped.Length();
        if (velocitaAttuale <= velocitaMassima) return;
        all = free + capped.Cap(velocitaMassima);
        if (solid is not null) solid.Velocity = all;
        else if (flat is not null) flat.Velocity = all.AsVector2();
    }
}
