namespace Doravix.Engine;

/// <summary>
/// For components that want to know what overlaps their trigger, or which trigger their collider is in. Any two colliders count, moving
/// or not. Heard under the same conditions as <see cref="IContacts2D"/>.
/// </summary>
public interface ITriggers2D
{
    void TriggerEnter(Collider2D own, Collider2D other) { }
    void TriggerStay(Collider2D own, Collider2D other) { }

    /// <summary>Also when one of the two is disabled or destroyed.</summary>
    void TriggerExit(Collider2D own, Collider2D other) { }
}
