namespace Doravix.Engine;

/// <summary>
/// For components that want to know what is inside their collider that is not solid, or which of those their collider is in. Any two count,
/// moving or not. Heard under the same conditions as <see cref="IContacts3D"/>.
/// </summary>
public interface ITriggers3D
{
    void TriggerEnter(Collider3D own, Collider3D other) { }
    void TriggerStay(Collider3D own, Collider3D other) { }

    /// <summary>Also when one of the two is disabled or destroyed.</summary>
    void TriggerExit(Collider3D own, Collider3D other) { }
}
