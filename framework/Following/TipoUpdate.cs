/// <summary>When something happens again and again: with every frame, after everything else in it, with every step of the physics, or only when it is called.</summary>
public enum TipoUpdate { Frame, LateFrame, PhysicsStep, Nessuno }
