using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Quillster.Mahjong.Main.View;

/// <summary>Nothing on the board goes together any more, and there is nothing left to mix. A joker still helps, if the player has one.</summary>
public sealed class NoMoreSolvableTilesPopupView : MissingGoalsEndPopupView
{
    private Vector2? giveUpPlace;

    public required Bottone jokerButton { get; init; }

    private static PowerUp Jokers => PowerUp.FindByType(PowerUp.Type.Joker);

    public override void Open()
    {
        base.Open();
        bool canHelp = Jokers.amount > 0;
        jokerButton.GameObject.SetActive(canHelp);
        // Alone, the button stands in the middle of the room for two.
        UiBox giveUp = giveUpButton.GameObject.Need<UiBox>(), joker = jokerButton.GameObject.Need<UiBox>();
        giveUpPlace ??= giveUp.Offset;
        giveUp.Offset = canHelp ? giveUpPlace.Value : (giveUpPlace.Value + joker.Offset) / 2;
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
