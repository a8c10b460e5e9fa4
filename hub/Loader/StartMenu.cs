using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Loader;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Loader;

/// <summary>A question before the program begins. It lies under the cover, which opens for it and closes after the answer.</summary>
public abstract class StartMenu : MenuInterfaccia
{
    public void Open()
    {
        canUseBackButton = false;
        GameObject.SetActive(true);
        LoaderView.instance!.FadeOutCover();
        SetInterazione(true);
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
