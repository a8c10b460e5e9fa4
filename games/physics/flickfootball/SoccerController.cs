using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>Both sides flick one of their five caps in turns, to knock the ball into the other goal. Whoever did not score kicks off.</summary>
public sealed partial class SoccerController : LevelController
{
    private const float RestingSpeed = .14f, RestSeconds = .2f;
    private readonly List<Transform> ownPieces = [];
    private float originalVelocityThreshold;
    private SoccerPlayer? kicker;

    /// <summary>Seconds from a goal until everybody goes home.</summary>
    public required float delayBetweenGoalAndReset { get; init; }

    /// <summary>Below this speed, squared, whatever moves is slowed by the factor in each step of physics.</summary>
    public required float slowSpeedLimit { get; init; }
    public required float slowSpeedReduction { get; init; }

    /// <summary>Seconds in which a piece goes to another place by itself.</summary>
    public required float movePlayerDuration { get; init; }

    /// <summary>Seconds in which a cap turns over.</summary>
    public required float changePlayerColorDuration { get; init; }

    /// <summary>Part of the way to the colour of the turn that the ground goes in a second.</summary>
    public required float changeColorSpeed { get; init; }
    public required float delayBetweenLastGoalAndVictoryScreen { get; init; }
    public required Camera mainCamera { get; init; }

    /// <summary>Five below, and the same five mirrored above.</summary>
    public required SoccerPlayer[] players { get; init; }
    public required SoccerBall ball { get; init; }
    public required Body2D[] rigidbodies { get; init; }
    public required SoccerGoal goalTop { get; init; }
    public required SoccerGoal goalBottom { get; init; }
    public required SoccerBot bot { get; init; }
    public required Slingshot slingshot { get; init; }
    public required Shout shout { get; init; }

    /// <summary>Places of the five below at kick-off; one set is drawn for each match.</summary>
    public required IReadOnlyList<Vector2[]> formations { get; init; }

    public Player currentPlayer { get; private set; } = Player.RED;

    /// <summary>From a goal until the kick-off after it.</summary>
    public bool isHandlingGoal { get; private set; }

    /// <summary>All go home: nothing is heard.</summary>
    public bool isResetting { get; private set; }

    /// <summary>A person may take a cap now.</summary>
    public bool CanFlick { get; private set; }

    private bool IsBotsTurn => IsBots(currentPlayer);

    public SoccerGoal GoalOf(Player player) => player == Player.RED ? goalBottom : goalTop;

    /// <summary>A cap was flicked: its side waits now until everything lies still.</summary>
    public void HandleThrow(SoccerPlayer player)
    {
        (kicker, canTap, CanFlick) = (player, false, false);
        player.ShowPull(Vector2.Zero);
        player.OpenEyes();
        SetHighlights(false);
        Run(SettleCo());
    }

    public void SetHighlights(bool state)
    {
        foreach (SoccerPlayer player in players) player.highlight.Enabled = state && player.player == currentPlayer;
    }

    protected override void Created()
    {
        originalVelocityThreshold = World.Physics2D.BounceThreshold;
        World.Physics2D.BounceThreshold = .0001f;
        Vector2[] formation = formations[World.Random.Next(formations.Count)];
        for (int i = 0; i < formation.Length; i++)
        {
            players[i].Transform.Position2 = formation[i];
            players[i + formation.Length].Transform.Position2 = formation[i] * new Vector2(1, -1);
        }
    }

    protected override void Started()
    {
        base.Started();
        SetHighlights(false);
        if (gameView is not { } view) return;
        view.PlaceUIExitAtBottom();
        view.ShowPlayerStartSelection(StartGame);
    }

    protected override void Destroyed() => World.Physics2D.BounceThreshold = originalVelocityThreshold;

    protected override void Frame()
    {
        mainCamera.Background = Color.Lerp(mainCamera.Background!.Value, currentPlayer.GetBackgroundColor(), MathF.Min(changeColorSpeed * World.Clock.DeltaTime, 1));
        if (CanFlick) ShowAim();
    }

    protected override void PhysicsStep()
    {
        foreach (Body2D body in rigidbodies)
            if (body.Velocity.LengthSquared() < slowSpeedLimit) body.Velocity *= slowSpeedReduction;
        if (!CanFlick && !isHandlingGoal) WatchGoal();
    }

    private void StartGame(Player startPlayer)
    {
        currentPlayer = startPlayer;
        BeginTurn();
    }

    private void ChangeTurn()
    {
        currentPlayer = gameView!.GetNextPlayerInTurnCycle(currentPlayer);
        BeginTurn();
    }

    private void BeginTurn()
    {
        kicker?.CloseEyes();
        (kicker, passesGoal) = (null, false);
        gameView!.ChangeTurn(currentPlayer);
        ownPieces.Clear();
        ownPieces.AddRange(players.Where(p => p.player == currentPlayer).Select(p => p.Transform));
        (slingshot.Choice, slingshot.Thing) = (ownPieces, ownPieces[0]);
        slingshot.Color = currentPlayer.GetColor();
        SetHighlights(true);
        canTap = CanFlick = !IsBotsTurn;
        if (IsBotsTurn) bot.Play();
    }

    /// <summary>The cap in somebody's hand looks at the ball.</summary>
    private void ShowAim()
    {
        SoccerPlayer? held = slingshot.IsAiming ? slingshot.Thing.GameObject.Get<SoccerPlayer>() : null;
        if (held != kicker)
        {
            kicker?.CloseEyes();
            kicker?.ShowPull(Vector2.Zero);
            held?.OpenEyes();
            SetHighlights(held is null);
            kicker = held;
        }
        held?.ShowPull(slingshot.Pull);
    }

    private IEnumerator SettleCo()
    {
        // For a moment, since a ball that turns back on the rim of the rug stands still, too.
        for (float resting = 0; resting < RestSeconds; resting = Array.Exists(rigidbodies, IsMoving) ? 0 : resting + World.Clock.DeltaTime) yield return null;
        foreach (SoccerPlayer player in players) player.Stop();
        ball.Stop();
        foreach (SoccerGoal goal in (SoccerGoal[])[goalTop, goalBottom])
        {
            foreach (SoccerPlayer player in goal.GetPlayersBehindEdge().ToArray())
            {
                player.GoTo(goal.GetFreePosition());
                while (player.IsOnItsWay) yield return null;
            }
        }
        ChangeTurn();
    }

    private static bool IsMoving(Body2D body) => body.Velocity.LengthSquared() >= RestingSpeed * RestingSpeed;
}
