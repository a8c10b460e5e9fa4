/*
 * Keeps a pool of light objects for each kind. Show takes an inactive one or has Add build
 * another, and Hide makes the active ones vanish but leaves them in their list for a later Show.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>The lights on a board's places. They lie under the pieces.</summary>
public sealed class Lights : Component
{
    private const int Order = 5;
    private readonly Dictionary<Light, List<GameObject>> all = Enum.GetValues<Light>().ToDictionary(light => light, _ => new List<GameObject>());

    /// <summary>The side of a place, or its diameter.</summary>
    public required float Side { get; init; }
    public bool IsRound { get; init; }

    public void Show(Light light, Vector3 place)
    {
        GameObject thing = all[light].Find(free => !free.ActiveSelf) ?? Add(light);
        thing.Transform.LocalPosition = place;
        thing.Appari();
    }

    public void Hide(params ReadOnlySpan<Light> lights)
    {
        foreach (Light light in lights)
            foreach (GameObject thing in all[light])
                if (thing.ActiveSelf) thing.Scompari();
    }

    private GameObject Add(Light light)
    {
        GameObject thing = GameObject.Child($"Light {light}", active: false);
        // The order runs from 5 for Last to 10 for Danger, so the sequence of the enum decides
        // which light covers which, below a standing Piece at 20 with Layer 0.
        thing.Add(new SpriteRenderer { Picture = LightArt.Of(light, IsRound), Size = Side, Order = Order + (int)light });
        thing.Add(Transitions.Snap());
        all[light].Add(thing);
        return thing;
    }
}
