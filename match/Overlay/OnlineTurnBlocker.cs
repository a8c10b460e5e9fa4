using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Lies over the person's side while the rival thinks. Whoever taps it anyway is shown once more whose turn it is.</summary>
public sealed class OnlineTurnBlocker : Component
{
    private const float Swollen = 1.05f, SwellSeconds = .05f;
    private bool _clicked;
    private double leavesAt = double.PositiveInfinity;

    public required GameObject _turnBlocker { get; init; }
    public required GameObject _turnNotification { get; init; }
    public required Bottone _turnBlockerButton { get; init; }

    /// <summary>Until the notification leaves the field; a tap shows it again.</summary>
    public float Seconds { get; set; } = float.PositiveInfinity;

    public void SetBlockerActive(bool active)
    {
        _turnBlockerButton.GameObject.SetActive(active);
        if (active)
        {
            _clicked = false;
            Show();
        }
        else _turnBlocker.Scompari();
    }

    /// <summary>Gone at once.</summary>
    public void DisableBlocker()
    {
        _turnBlockerButton.GameObject.SetActive(false);
        _turnBlocker.SetActive(false);
    }

    protected override void Created() => _turnBlockerButton.callback.onPress.AddRuntimeListener(OnBlockerClicked);
    protected override void Destroyed() => _turnBlockerButton.callback.onPress.RemoveRuntimeListener(OnBlockerClicked);

    protected override void Frame()
    {
        if (World.Clock.UnscaledTime < leavesAt) return;
        leavesAt = double.PositiveInfinity;
        _turnBlocker.Scompari();
    }

    private void Show()
    {
        leavesAt = World.Clock.UnscaledTime + Seconds;
        _turnBlocker.Appari();
    }

    private void OnBlockerClicked()
    {
        if (_clicked) return;
        _clicked = true;
        if (_turnBlocker.ActiveSelf) leavesAt = World.Clock.UnscaledTime + Seconds;
        else Show();
        VelmaroTween.Cancella(_turnNotification);
        VelmaroTween.Scala(_turnNotification, Swollen, SwellSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetIgnoreTimeScale(true)
            .SetOnComplete(() => VelmaroTween.Scala(_turnNotification, 1, SwellSeconds)
                .SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetIgnoreTimeScale(true).SetOnComplete(() => _clicked = false));
    }
}
