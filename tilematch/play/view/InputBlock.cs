namespace Quillster.Mahjong.Game.View;

/// <summary>Keeps touches from the board until it is disposed. One that outlives its level has no effect on the next.</summary>
public sealed class InputBlock(LevelView levelView, int generation) : IDisposable
{
    private bool isReleased;

    public void Dispose()
    {
        if (!isReleased) levelView.UnblockInput(generation);
        isReleased = true;
    }
}
