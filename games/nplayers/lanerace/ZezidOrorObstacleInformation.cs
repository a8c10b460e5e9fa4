using SkiaSharp;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>One car of the traffic, as both players meet it.</summary>
/// <param name="waveID">The row to which it belongs.</param>
public sealed record ZezidOrorObstacleInformation(
    int obstacleID, int waveID, float initialPosition, int lane, SKColor color, ZezidOrorObstacleType type = ZezidOrorObstacleType.CAR)
{
    // Whom it met, and where: overtaken cars stay there, so that nobody who has crashed sees them come back.
    private readonly Dictionary<Player, float> overtakePosition = [];

    public float GetRealPosition(float time, float velocity, Player player) =>
        overtakePosition.TryGetValue(player, out float frozen) ? frozen : time * velocity + initialPosition;

    public void SetCarPassed(Player player, float position) => overtakePosition.TryAdd(player, position);
}
