using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Puzzles;

/// <summary>Lets the keys' pointer of somebody who plays alone jump between all that can be pressed now: the game's places and buttons.</summary>
public sealed class PointerKeys : Component
{
    private readonly List<Vector2> choices = [];
    private Vector2? aim;
    private bool isOnPage;

    public required Camera Eye { get; init; }

    /// <summary>Adds the places of the game that can be pressed now, in the world.</summary>
    public required Action<List<Vector2>> Places { get; init; }

    /// <summary>Where the keys are shown before the game begins.</summary>
    public Vector2 Start { get; init; }

    /// <summary>The buttons of the game, and those of a page that may lie over it. While one of that can be pressed, nothing else can; keys begin at its first one.</summary>
    public Bottone[] Buttons { get; set; } = [];
    public Bottone[] Page { get; init; } = [];

    /// <summary>See <see cref="SeatControl.Carries"/>.</summary>
    public Func<bool>? Carries { get; init; }

    /// <summary>Told when the pointer moves, before it presses.</summary>
    public Action<Vector2>? Pointed { get; init; }

    /// <summary>Places in the world.</summary>
    public IReadOnlyList<Vector2> Choices => choices;
    public SeatControl Pointer { get; private set; } = null!;

    protected override void Created() =>
        Pointer = GameObject.Add(new SeatControl { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = choices, Start = Start, Carries = Carries, IsCalm = true });

    protected override void Frame()
    {
        choices.Clear();
        Add(Page);
        if (choices.Count > 0) BeginPage();
        else
        {
            isOnPage = false;
            Places(choices);
            Add(Buttons);
        }
        if (Pointer.Aim == aim) return;
        aim = Pointer.Aim;
        if (aim is { } now) Pointed?.Invoke(Eye.ToWorld(now).AsVector2());
    }

    private void BeginPage()
    {
        isOnPage |= Pointer.Aim is not { } now || Vector2.Distance(Eye.ToWorld(now).AsVector2(), choices[0]) < 1;
        if (!isOnPage) choices.RemoveRange(1, choices.Count - 1);
    }

    private void Add(Bottone[] buttons)
    {
        foreach (Bottone button in buttons)
            if (button is { IsRunning: true, interactable: true } && button.Get<UiBox>() is { } box) choices.Add(Eye.ToWorld(box.ToScreen(Vector2.Zero)).AsVector2());
    }
}
