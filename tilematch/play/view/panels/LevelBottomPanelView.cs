namespace Quillster.Mahjong.Game.View;

/// <summary>Below the board: the booster and the stock; while a bomb is aimed, a button to throw it and one to put it away.</summary>
public sealed class LevelBottomPanelView : SingletonBaseView<LevelBottomPanelView>
{
    /// <summary>A bomb was thrown.</summary>
    public event Action? OnActivateButtonPressed;

    /// <summary>What is there while nothing is aimed.</summary>
    public required GameObject stock { get; init; }

    /// <summary>What is there while a bomb is aimed.</summary>
    public required GameObject aiming { get; init; }
    public required Bottone activateButton { get; init; }
    public required Bottone cancelButton { get; init; }

    /// <summary>Where a bomb waits for its throw.</summary>
    public required UiBox bombHolder { get; init; }

    private static BombController Bombs => ControllerSingletons.Instance<BombController>();

    public void PlayBombModeStart()
    {
        stock.Scompari();
        cancelButton.GameObject.SetActive(Bombs.canBePutAway);
        aiming.Appari();
    }

    public void PlayBombModeEnd()
    {
        if (!aiming.ActiveSelf) return;
        aiming.Scompari();
        stock.Appari();
    }

    /// <summary>Throws the bomb at what is marked now.</summary>
    public void ActivateButtonPressed()
    {
        if (LevelView.instance is not { inputBlocked: false, bombModeActive: true } levelView || Bombs.currentBombTarget is null) return;
        Bombs.powerUp?.Use();
        levelView.StartFinishableCoroutine(Bombs.ExplodeBombCo());
        PlayBombModeEnd();
        OnActivateButtonPressed?.Invoke();
    }

    public void CancelButtonPressed()
    {
        if (LevelView.instance is { inputBlocked: false, bombModeActive: true } levelView && Bombs.canBePutAway) levelView.StartFinishableCoroutine(Bombs.CancelCo());
    }

    protected override void Created()
    {
        base.Created();
        activateButton.callback.onTap.Wire(ActivateButtonPressed);
        cancelButton.callback.onTap.Wire(CancelButtonPressed);
    }
}
