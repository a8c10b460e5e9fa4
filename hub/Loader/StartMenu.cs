using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Loader;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Loader;

/// <summary>A question before the program begins. It lies under the cover, which opens for it and closes after the answer.</summary>
public abstract class StartMenu : MenuInterfaccia
{
    /// <summary>The answer at which the keys begin, where most people give the same one.</summary>
    public UiBox? First { get; set; }

    public void Open()
    {
        canUseBackButton = false;
        GameObject.SetActive(true);
        LoaderView.instance!.FadeOutCover();
        SetInterazione(true);
        if (First is null) return;
        World.Ui.First = First;
        World.Ui.Choose(First);
    }

    /// <summary>Keeps the answer. From now on nothing can be pressed.</summary>
    protected void Close(Action<User> answer)
    {
        SetInterazione(false);
        answer(User.instance);
        User.instance.Save();
        Run(CloseCo());
    }

    private IEnumerator CloseCo()
    {
        yield return LoaderView.instance!.FadeInCoverCo();
        GameObject.SetActive(false);
    }
}
