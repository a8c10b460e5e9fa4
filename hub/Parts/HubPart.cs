using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// Something that the hub offers beside its games, such as tournaments. It sits on the hub, so it keeps its state; its menus and buttons
/// are built anew whenever the language changes. <see cref="HubParts"/> names them all.
/// </summary>
public abstract class HubPart : Component
{
    protected Controller Hub => GameObject.Need<Controller>();

    /// <summary>The sign of its button in the bar over the list. Without one there is none.</summary>
    public virtual Glyph? BarSign => null;

    /// <summary>That button.</summary>
    public GameObject? BarButton { get; internal set; }

    /// <summary>The button in the bar was pressed.</summary>
    public virtual void OpenFromBar() { }

    /// <summary>Adds its menus. <see cref="ControllerMenu.Find"/> finds them.</summary>
    public virtual void BuildMenus(UiBox pages) { }

    /// <summary>Fills the place for a third way to play, in the menu of games for two. False leaves it to the next part.</summary>
    public virtual bool BuildPlayMode(UiBox place) => false;

    /// <summary>Adds rows under the last game of the list.</summary>
    public virtual void BuildListEnd(UiBox rows) { }

    /// <summary>The program has started and people see the list. Starts are counted from 1.</summary>
    public virtual void Begin(int starts) { }
}
