using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>
/// Looks along the bot's turning barrel by three rays, and picks the moment to fire. Once a round it makes up its mind how well it will aim:
/// the stronger, the better.
/// </summary>
public sealed class BotSense : Component
{
    private const float Sight = 40, Lucky = .01f;

    private BallHitController gameController => field ??= GameObject.NeedInParents<BallHitController>();
    public required BeachBallHandler beachBall { get; init; }

    /// <summary>Where the rays begin, and up is where they go: on both sides of the barrel, and in its middle.</summary>
    public required Transform offsetObjectLeft { get; init; }
    public required Transform offsetObjectRight { get; init; }
    public required Transform validatorObject { get; init; }

    /// <summary>The middle ray passes it in each round.</summary>
    public required Collider2D nextActionObject { get; init; }

    /// <summary>The layers that rays meet, a bit for each.</summary>
    public required int rayMask { get; init; }

    /// <summary>For easy, medium, hard and online: up to which draw it misses, and up to which it only grazes the ball.</summary>
    public required (float Missing, float OffAngle)[] difficultyList { get; init; }

    public BotState rolledState { get; private set; } = BotState.ShootOffAngle;

    protected override void Frame()
    {
        if (gameController.gameWon || !gameController.isVsComputer) return;
        Collider2D? left = Look(offsetObjectLeft), right = Look(offsetObjectRight), middle = Look(validatorObject);
        if (middle == nextActionObject) EnemyState();
        if (left is null || right is null) return;
        bool isReady = gameController.blueCannon.canShoot && gameController.canTap;
        switch (rolledState)
        {
            case BotState.ShootStraight when isReady && IsBall(left) && IsBall(right): gameController.CpuConfig(offAngle: false, missing: false); break;
            case BotState.ShootOffAngle when isReady && IsBall(right) != IsBall(middle): gameController.CpuConfig(offAngle: true, missing: false); break;
            case BotState.Missing: gameController.CpuConfig(offAngle: true, missing: true); break;
        }
    }

    private void EnemyState()
    {
        Random luck = World.Random;
        float value = luck.NextSingle() + gameController.difficultyCalculated * luck.Between(.35f, .5f);
        if (value <= Lucky) value = luck.Between(.04f, .15f);
        if (value > 1) value = luck.Between(.05f, .99f);
        (float missing, float offAngle) = difficultyList[(int)gameController.difficultySetting];
        rolledState = value <= missing ? BotState.Missing : value <= offAngle ? BotState.ShootOffAngle : BotState.ShootStraight;
    }

    private Collider2D? Look(Transform from) => World.Physics2D.Raycast(from.Position2, from.Up.AsVector2(), Sight, rayMask)?.Collider;
    private bool IsBall(Collider2D? seen) => seen == beachBall.beachBallCollider;
}
