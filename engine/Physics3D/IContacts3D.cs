namespace Doravix.Engine;

/// <summary>
/// For components that want to know what their collider, or any collider of their body, bumps into. Called after the physics step, so
/// that everything may be changed.
/// </summary>
public interface IContacts3D
{
    void ContactEnter(in Contact3D contact) { }
    void ContactStay(in Contact3D contact) { }

    /// <summary>Also when one of the two is disabled or destroyed. Point, normal and velocity are those of the first touch.</summary>
    void ContactExit(in Contact3D contact) { }
}
