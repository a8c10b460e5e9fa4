using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Quillster.Mahjong.Main.View;

/// <summary>Nothing on the board goes together any more, and there is nothing left to mix. A joker still helps: the player's own, or a bought one.</summary>
public sealed class NoMoreSolvableTilesPopupView : MissingGoalsEndPopupView
{
    private float lowest, step;

    /// <summary>One of the buttons.</summary>
    public required Bottone jokerButton { get; init; }

    private static PowerUp Jokers => PowerUp.FindByType(PowerUp.Type.Joker);

    public override void Open()
    {
        base.Open();
        jokerButton.GameObject.SetActive(Jokers.amount > 0);
        // Without it, the others stand in the middle of the room for all.
        float shift = Jokers.amount > 0 ? 0 : step / 2;
        for (int i = 0; i < buttons.Count; i++) buttons[^(i + 1)].GameObject.Need<UiBox>().Offset = new(0, lowest + i * step + shift);
    }

    protected override void PlayOn(LevelView board) => board.ContinueWithJokerBomb(null);

    protected override void Created()
    {
        base.Created();
        (lowest, float next) = (buttons[^1].GameObject.Need<UiBox>().Offset.Y, buttons[^2].GameObject.Need<UiBox>().Offset.Y);
        step = next - lowest;
        jokerButton.callback.onTap.Wire(() =>
        {
            if (Jokers.amount > 0) LevelView.instance!.ContinueWithJokerBomb(Jokers);
        });
    }
}
