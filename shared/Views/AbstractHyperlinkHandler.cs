using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Turns a tap on a link in its object's label into a call with the link's id.</summary>
public abstract class AbstractHyperlinkHandler : Component, IPointerTarget
{
    protected abstract void OnLinkIDClick(string linkID);

    void IPointerTarget.PointerClick(in PointerEvent e)
    {
        if (GameObject.Need<Label>().LinkAt(e.Position) is { } linkID) OnLinkIDClick(linkID);
    }
}
