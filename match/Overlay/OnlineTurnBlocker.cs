using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Lies over the person's side while the rival thinks. Whoever taps it anyway is shown once more whose turn it is.</summary>
public sealed class OnlineTurnBlocker : Component
{
    internal static readonly StringaTradotta Note = new("hub.rivalturn");
    private const float Swollen = 1.05f, SwellSeconds = .05f;
    private bool isSwelling;

    public required GameObject _turnBlocker { get; init; }
    public required GameObject _turnNotification { get; init; }
    public required Label Words { get; init; }
    public required Bottone _turnBlockerButton { get; init; }

    /// <summary>Takes the notification off the field; a tap shows it again.</summary>
    public required GoesAway Leaving { get; init; }

    public void SetBlockerActive(bool active)
    {
        _turnBlockerButton.GameObject.SetActive(active);
        if (active)
        {
            isSwelling = false;
            // Another language may have been chosen since the program began.
            Words.Text = Note.GetStringaTradotta().ToUpperInvariant();
            _turnBlocker.Appari();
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

    private void OnBlockerClicked()
    {
        if (isSwelling) return;
        isSwelling = true;
        if (_turnBlocker.ActiveSelf) Leaving.Stay();
        else _turnBlocker.Appari();
        VelmaroTween.Cancella(_turnNotification);
        VelmaroTween.Scala(_turnNotification, Swollen, SwellSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetIgnoreTimeScale(true)
            .SetOnComplete(() => VelmaroTween.Scala(_turnNotification, 1, SwellSeconds)
                .SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetIgnoreTimeScale(true).SetOnComplete(() => isSwelling = false));
    }
}
