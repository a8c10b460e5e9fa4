namespace Quillster.Mahjong.Main.View;

/// <summary>The moves are used up. More of them can be paid for.</summary>
public sealed class OutOfMovesPopupView : MissingGoalsEndPopupView
{
    public const int MOVES_COUNT = 5;

    protected override string refusal => "Out of moves!";

    /// <summary>The moves fly to their counter one by one.</summary>
    protected override void PlayOn(LevelView board)
    {
        Vector3 place = board.Transform.ToLocal(this.PlaceInWorld());
        board.Continue();
        for (int i = 0; i < MOVES_COUNT; i++)
            ControllerSingletons.Instance<MovesBombTileController>().SolveMovesIcon(MovesBombTileController.CreateMovesIcon(place).GameObject, 1);
    }
}
