using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Screens;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>
/// The thin layer that a match shows over its game. The seats are built for each match, in the style that the game asks for; the places where a
/// game can move them, the countdown, the turn timer and the victory screens are always there.
/// </summary>
public sealed class MatchOverlay : Component
{
    private const float AlongEdge = 210, NearCorner = 84;
    private GameObject? seats;
    private Wings? wings;
    private UiBox? exitPlace;
    private bool canMove;

    public required Cooldown Countdown { get; init; }
    public required TurnTimer Timer { get; init; }
    public required OnlineTurnBlocker Blocker { get; init; }
    public required VictoryScreen Victory { get; init; }
    public required MatchPages Pages { get; init; }

    public required UiBox Top { get; init; }
    public required UiBox Middle { get; init; }
    public required UiBox Bottom { get; init; }
    public required UiBox TopCenter { get; init; }
    public required UiBox BottomCenter { get; init; }

    /// <summary>What shows the points.</summary>
    public GameObject Scores { get; private set; } = null!;

    /// <summary>What holds the way out.</summary>
    public GameObject Exit { get; private set; } = null!;

    internal ScoreBoard Points { get; } = new();

    internal void Open(Gioco gioco, bool againstBot)
    {
        Points.Reset();
        GameObject.SetActive(true);
        canMove = gioco.seats != SeatStyle.Bars;
        Blocker.Leaving.Seconds = canMove ? 1.5f : float.PositiveInfinity;
        UiBox root = Get<UiBox>()!.Child("Seats", new UiBox()).Span();
        seats = root.GameObject;
        wings = Wings.Add(root, gioco, againstBot);
        (Scores, Exit) = canMove ? EdgeSeats.Build(root, gioco, againstBot) : BarSeats.Build(root, gioco, againstBot);
        if (!canMove) return;
        if (MatchController.Instance is { playingOnlineMode: true, flags: { } flags }) WorldSeats.Add(flags, root, Scores.Get<EdgeStrip>(), Exit.Need<UiBox>(), wings);
        // Two scores with the way out between them need more of the edge, and so do the flags that hang on it.
        bool hasCorner = gioco.isSingle || gioco.seats == SeatStyle.Ground && MatchController.Instance is not { playingOnlineMode: true };
        float end = hasCorner ? NearCorner : AlongEdge;
        (Top.Offset, Bottom.Offset) = (new(Top.Offset.X, -end), new(Bottom.Offset.X, end));
        Place(Scores, Middle);
        Place(Exit, Middle);
        wings.Changed += () => Place(Exit, exitPlace!);
    }

    internal void Close()
    {
        foreach (GameObject? part in new[] { seats, Scores, Exit })
            if (part.Exists()) part.Destroy();
        (seats, wings) = (null, null);
        // It comes back with the next game that has a time for each turn.
        Timer.GameObject.SetActive(false);
        GameObject.SetActive(false);
    }

    internal void ShowGround(SKColor color, Pattern pattern) => wings?.ShowGround(color, pattern);

    /// <summary>Moves the points or the way out, in styles where they are free to move.</summary>
    internal void Place(GameObject group, UiBox place)
    {
        if (!canMove) return;
        if (group == Exit)
        {
            exitPlace = place;
            place = wings?.Way ?? place;
        }
        group.Transform.SetParent(place.Transform, keepWorldPose: false);
        group.Transform.LocalPosition = Vector3.Zero;
        if (group == Exit) ExitButton.MoveHint(Exit, isInMiddle: place == BottomCenter);
        // Points may cover what explains the way out, but never the other way round.
        Exit.Transform.Parent!.SetAsLastSibling();
        Exit.Transform.SetAsLastSibling();
        Transform at = Scores.Transform.Parent!;
        Scores.Get<EdgeStrip>()?.Arrange(at == TopCenter.Transform || at == BottomCenter.Transform, besideExit: at == Exit.Transform.Parent);
    }
}
