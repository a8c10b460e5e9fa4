namespace Quillster.Mahjong.Main.View;

/// <summary>Asks on the map whether somebody really wants to leave the game.</summary>
public sealed class QuitPopupView : PopupView
{
    public required Bottone quitButton { get; init; }
    public required Bottone stayButton { get; init; }

    public void ButtonPressed() => Bridge.gameView!.Exit();

    protected override void Created()
    {
        base.Created();
        quitButton.callback.onTap.Wire(ButtonPressed);
        stayButton.callback.onTap.Wire(ClosePressed);
    }
}
