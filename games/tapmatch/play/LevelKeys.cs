using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>Lets the key pointer jump between all that can be pressed now: free tiles and buttons.</summary>
public sealed class LevelKeys : Component
{
    /// <summary>Where the keys are shown, below the countdown.</summary>
    private const float KeysHeight = -3.9f;
    private readonly List<Vector2> choices = [];
    private SeatControl pointer = null!;
    private bool isOnPage;

    public required LevelView levelView { get; init; }

    /// <summary>The buttons of what may lie over the board. While it does, only they can be pressed.</summary>
    public required Bottone[] Page { get; init; }
    public required Bottone[] Powers { get; init; }

    /// <summary>Places in the world.</summary>
    public IReadOnlyList<Vector2> Choices => choices;

    protected override void Created() =>
        pointer = GameObject.Add(new SeatControl { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = choices, Start = new(0, KeysHeight), IsCalm = true });

    protected override void Frame()
    {
        choices.Clear();
        Offer(Page);
        // Keys begin at a page's first button, however near the others are.
        if (choices.Count > 0 && !isOnPage) pointer.GoTo(choices[0]);
        isOnPage = choices.Count > 0;
        // One that has only just opened cannot be pressed yet, and nothing under it.
        if (Array.Exists(Page, static button => button.IsRunning)) return;
        Offer(Powers);
        if (levelView.level is not { state: Level.State.Running } level || levelView.inputBlocked) return;
        foreach (Tile tile in level.accessibleTiles)
            if (levelView.whitelistedTiles?.Contains(tile) != false && levelView.FindTileView(tile) is { } view) choices.Add(view.Transform.Position2);
    }

    private void Offer(Bottone[] buttons)
    {
        foreach (Bottone button in buttons)
            if (button is { IsRunning: true, interactable: true } && button.Get<UiBox>() is { } box) choices.Add(levelView.Eye.ToWorld(box.ToScreen(Vector2.Zero)).AsVector2());
    }
}
