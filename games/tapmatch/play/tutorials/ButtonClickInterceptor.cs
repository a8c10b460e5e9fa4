using Harrowmint.Doravix.TapMatch.Levels.View.Powers;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>Takes a power's button over: until <see cref="Reset"/>, a tap on it reaches only the handler.</summary>
public sealed class ButtonClickInterceptor
{
    private readonly PowerView button;
    private EventoWrapped? oldListeners;

    public ButtonClickInterceptor(PowerView button, Action<ButtonClickInterceptor> clickHandler)
    {
        (this.button, oldListeners) = (button, button.OnClick);
        button.OnClick = new();
        button.OnClick.AddRuntimeListener(() => clickHandler(this));
    }

    /// <summary>Gives the button its own doing back.</summary>
    public void Reset()
    {
        if (oldListeners is null) return;
        button.OnClick = oldListeners;
        oldListeners = null;
    }

    public void ResetAndInvoke()
    {
        Reset();
        button.OnClick.Invoke();
    }
}
