using System.Collections;
using Doravix.Engine;

/// <summary>Shows short messages for some seconds each, one after another.</summary>
public sealed class MenuToast : Component
{
    private Routine? last;

    /// <summary>What appears with a message on it.</summary>
    public required GameObject sign { get; init; }
    public required Label toastText { get; init; }

    /// <param name="showDuration">Seconds of real time.</param>
    public void Open(string message, float showDuration) => last = Run(ShowCo(last, message, showDuration));
    public void Open(StringaTradotta message, float showDuration) => Open(message.GetStringaTradotta(), showDuration);

    private IEnumerator ShowCo(Routine? before, string message, float showDuration)
    {
        if (before is not null) yield return before;
        toastText.Text = message;
        sign.Appari();
        yield return Wait.While(() => VelmaroTween.IsTweening(sign));
        yield return Wait.RealSeconds(showDuration);
        sign.Scompari();
        yield return Wait.While(() => VelmaroTween.IsTweening(sign));
        sign.SetActive(false);
    }
}
