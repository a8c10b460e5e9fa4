using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Brings the popups of a scene: it hands those below its object to the manager as soon as that is ready.</summary>
public sealed class PopupsContainer : Component
{
    protected override void Started() => Run(AddCo());

    private IEnumerator AddCo()
    {
        yield return Wait.Until(static () => PopupManager.instance is { initialized: true });
        PopupManager.instance!.AddPopupsContainer(GameObject);
    }
}
