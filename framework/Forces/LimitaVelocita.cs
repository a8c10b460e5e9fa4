using System.Numerics;
using Doravix.Engine;

/// <summary>Caps the speed of its object's body.</summary>
public sealed class LimitaVelocita : Component
{
    private Body2D? piano;
    private Body3D? body;

    public float velocitaMassima { get; set; }

    /// <summary>The speed at the last physics step, before it was capped.</summary>
    public float velocitaAttuale { get; private set; }

    /// <summary>Axes along which any speed is allowed: y lets a thing fall.</summary>
    public bool escludiX { get; init; }
    public bool escludiY { get; init; }
    public bool escludiZ { get; init; }

    protected override void Created()
    {
        (piano, body) = (GameObject.Get<Body2D>(), GameObject.Get<Body3D>());
        if (piano is null && body is null) EngineLog.Warning("LIMITE VELOCITA: non trovo rigidbody!");
    }

    protected override void PhysicsStep()
    {
        Vector3 all = body?.Velocity ?? new(piano?.Velocity ?? Vector2.Zero, 0);
        Vector3 free = all * new Vector3(escludiX ? 1 : 0, escludiY ? 1 : 0, escludiZ ? 1 : 0), capped = all - free;
        velocitaAttuale = capped.Length();
        if (velocitaAttuale <= velocitaMassima) return;
        all = free + capped.Cap(velocitaMassima);
        if (body is not null) body.Velocity = all;
        else if (piano is not null) piano.Velocity = all.AsVector2();
    }
}
