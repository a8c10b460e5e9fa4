namespace Doravix.Engine;

/// <summary>
/// Builders of objects, known by name. A template fills the object it is given: parts, tuning, wiring.
/// The object is inactive while it is filled, so all parts exist before the first of them is created.
/// </summary>
public sealed class Templates
{
    private readonly Dictionary<string, Action<GameObject>> builders = new(StringComparer.Ordinal);

    public void Register(string name, Action<GameObject> build) => builders[name] = build;
    public bool Has(string name) => builders.ContainsKey(name);

    public GameObject Create(string name, GameObject? parent = null, bool active = true) =>
        Create(name, builders.TryGetValue(name, out Action<GameObject>? build) ? build : throw new KeyNotFoundException($"There is no template '{name}'."), parent, active);

    /// <summary>Builds an object without a registered name.</summary>
    public static GameObject Create(string name, Action<GameObject> build, GameObject? parent = null, bool active = true)
    {
        var made = new GameObject(name, parent, active: false);
        build(made);
        made.SetActive(active);
        return made;
    }
}
