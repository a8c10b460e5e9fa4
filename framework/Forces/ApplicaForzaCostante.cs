using System.Numerics;
using Doravix.Engine;

/// <summary>Pushes its object's solid body all the time. The ready-made forces add to gravity for a body of mass 1.</summary>
public sealed class ApplicaForzaCostante : Component
{
    private Body3D corpo = null!;

    public Vector3 forzaDaAggiungere { get; set; }

    public void GravitaNormale() => SetGravita(Vector3.Zero);
    public void GravitaDoppia() => SetGravita(PhysicsWorld3D.DefaultGravity);
    public void GravitaTripla() => SetGravita(PhysicsWorld3D.DefaultGravity * 2);
    public void SetGravita(Vector3 force) => forzaDaAggiungere = force;

    protected override void Created() => corpo = GameObject.Need<Body3D>();
    protected override void PhysicsStep() => corpo.Push(forzaDaAggiungere);
}
