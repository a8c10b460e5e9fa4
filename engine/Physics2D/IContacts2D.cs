namespace Doravix.Engine;

/// <summary>
/// For components that want to know what their collider, or any collider of their body, bumps into. Called after the physics step, so
/// that everything may be changed. A disabled component still hears; one on an inactive object only hears the end.
/// </summary>
public interface IContacts2D
{
    void ContactEnter(in Contact2D contact) { }
    void ContactStay(in Contact2D contact) { }

    /// <summary>Also when one of the two is disabled or destroyed. Point, normal and velocity are those of the first touch.</summary>
    void ContactExit(in Contact2D contact) { }
}
