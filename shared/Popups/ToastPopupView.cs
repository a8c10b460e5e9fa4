using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Popups;

/// <summary>A short message that goes away by itself.</summary>
public sealed class ToastPopupView : OsmerithPopupView
{
    private Routine? timer;

    public required Label text { get; init; }

    /// <summary>Seconds, its way in included.</summary>
    public float showDuration { get; init; } = 3;

    /// <summary>Shows a message. One that is showing already gives way to it.</summary>
    public static void ShowToast(string message)
    {
        if (PopupManager.instance?.GetPopupView<ToastPopupView>(allowNull: true) is not { } toast)
        {
            Log.Warning($"Cannot show toast '{message}'!");
            return;
        }
        toast.text.Text = message;
        if (!toast.isOpen) PopupManager.instance.OpenPopup(toast);
        else if (toast.GameObject.IsActive) toast.StartTimer();
    }

    public static void ShowToast(StringaTradotta stringaTradotta) => ShowToast(stringaTradotta.GetStringaTradotta());

    protected override void OnEnabled()
    {
        // Also when it comes back with a parent that was away: its time ended with that.
        if (IsPrepared && isOpen) StartTimer();
    }

    private void StartTimer()
    {
        timer?.Stop();
        timer = Run(CloseLaterCo());
    }

    private IEnumerator CloseLaterCo()
    {
        yield return Wait.Seconds(showDuration);
        if (isOpen) Close();
    }
}
