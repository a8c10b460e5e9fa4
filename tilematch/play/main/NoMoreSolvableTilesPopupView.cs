using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Quillster.Mahjong.Main.View;

/// <summary>Nothing on the board goes together any more, and there is nothing left to mix. A joker still helps, if the player has one.</summary>
public sealed class NoMoreSolvableTilesPopupView : MissingGoalsEndPopupView
{
    public required Bottone jokerButton { get; init; }

    private static PowerUp Jokers => PowerUp.FindByType(PowerUp.Type.Joker);

    public override void Open()
    {
        base.Open();
        jokerButton.GameObject.SetActive(Jokers.amount > 0);
    }

    protected override void Created()
    {
        base.Created();
        jokerButton.callback.onTap.Wire(() =>
        {
            if (Jokers.amount > 0) LevelView.instance!.ContinueWithJokerBomb(Jokers);
        });
    }
}
