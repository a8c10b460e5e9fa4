using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix;

/// <summary>
/// Pages over a running match, such as a question whether to give up. The match stands still while one is open, and all keys belong to the
/// page. Nobody has to close them when the match ends.
/// </summary>
public sealed class MatchPages : Component
{
    private readonly List<(UiBox Page, Action? Back)> open = [];
    private IDisposable? input;
    private float timeScale;

    public bool IsOpen => open.Count > 0;

    /// <summary>Opens an empty page on top.</summary>
    /// <param name="back">What the back key does; without it, it closes the page.</param>
    public UiBox Open(string name, Action? back = null)
    {
        if (!IsOpen)
        {
            GameObject.SetActive(true);
            (timeScale, World.Clock.TimeScale) = (World.Clock.TimeScale, 0);
            input = World.Input.Lend();
            World.Input.AwaitRest();
        }
        UiBox page = MenuKit.Page(GameObject.Need<Canvas>(), name, isWide: true);
        open.Add((page, back));
        page.GameObject.Appari();
        return page;
    }

    public void Close(UiBox page)
    {
        if (open.RemoveAll(one => one.Page == page) == 0) return;
        page.GameObject.Destroy();
        if (IsOpen) return;
        World.Clock.TimeScale = timeScale;
        input!.Dispose();
        GameObject.SetActive(false);
    }

    public void CloseAll()
    {
        while (IsOpen) Close(open[^1].Page);
    }

    protected override void Frame()
    {
        if (!IsOpen) return;
        // A game may end a slow moment meanwhile.
        if (World.Clock.TimeScale != 0) (timeScale, World.Clock.TimeScale) = (World.Clock.TimeScale, 0);
        if (!World.Input.BackPressed) return;
        (UiBox top, Action? back) = open[^1];
        if (back is not null) back();
        else Close(top);
    }
}
