using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Turns a tap on a link in its object's label into a call with the link's id.</summary>
public abstract class AbstractHyperlinkHandler : Component, IPointerTarget
{
    /// <summary>Share of a line, so that the frame around a link hides little of the lines next to it.</summary>
    private const float Height = .65f;

    protected abstract void OnLinkIDClick(string linkID);

    /// <summary>The keyboard reaches each link by itself.</summary>
    protected override void Created()
    {
        foreach ((string id, Bounds area) in GameObject.Need<Label>().Links)
        {
            UiBox place = GameObject.Need<UiBox>().Child(id, new() { Offset = area.Center, Size = new(area.Width, area.Height * Height) });
            place.GameObject.Add(new HyperlinkPlace { Chosen = () => OnLinkIDClick(id) });
        }
    }

    void IPointerTarget.PointerClick(in PointerEvent e)
    {
        if (GameObject.Need<Label>().LinkAt(e.Position) is { } linkID) OnLinkIDClick(linkID);
    }
}
