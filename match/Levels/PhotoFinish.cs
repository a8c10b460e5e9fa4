using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>
/// Holds back what decides a match until the frame is over. If both sides have decided it by then, neither has: otherwise the side that happens
/// to be handled first would always win.
/// </summary>
internal sealed class PhotoFinish : Component
{
    private Claim? red, blue;

    /// <summary>Called when both were undone.</summary>
    public required Action Tied { get; init; }

    public bool HasDecided(Player player) => (player == Player.RED ? red : blue) is not null;

    /// <param name="player">Whose points or lives decide.</param>
    public void Decide(Player player, Action settle, Action undo)
    {
        // A side that decides twice loses all that it has gained in this frame.
        if (player == Player.RED) red ??= new(settle, undo);
        else blue ??= new(settle, undo);
    }

    protected override void LateFrame()
    {
        if (red is null && blue is null) return;
        (Claim? one, Claim? other) = (red, blue);
        (red, blue) = (null, null);
        if (one is null || other is null)
        {
            (one ?? other)!.Settle();
            return;
        }
        one.Undo();
        other.Undo();
        Tied();
    }

    private sealed record Claim(Action Settle, Action Undo);
}
