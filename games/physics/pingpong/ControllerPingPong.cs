using Doravix.Engine;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>Two paddles and a ball that knows the rules.</summary>
public sealed class ControllerPingPong : LevelController
{
    // The ball asks who plays when it starts.
    public ControllerPingPong() => StartOrder = -1;

    public required Racchetta racchettaBlu { get; init; }
    public required Racchetta racchettaRossa { get; init; }

    /// <summary>How far to the sides the bot goes.</summary>
    public required Transform vincoloDX { get; init; }
    public required Transform vincoloSX { get; init; }

    protected override void Started()
    {
        base.Started();
        racchettaBlu.CPU = isVsComputer;
    }
}
