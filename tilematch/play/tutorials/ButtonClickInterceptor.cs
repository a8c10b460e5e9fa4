namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Catches the presses of a button, whose own listeners wait until it is let go.</summary>
public sealed class ButtonClickInterceptor
{
    private readonly Bottone button;
    private Action? restore;

    public ButtonClickInterceptor(Bottone button, Action<ButtonClickInterceptor> clickHandler)
    {
        this.button = button;
        restore = button.callback.onTap.Intercept(() => clickHandler(this));
    }

    public void Reset()
    {
        restore?.Invoke();
        restore = null;
    }

    public void Invoke() => button.callback.onTap.Invoke();

    public void ResetAndInvoke()
    {
        Reset();
        Invoke();
    }
}
