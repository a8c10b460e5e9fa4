using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A sheet of interface over the whole logical screen: one unit is one unit of the screen, and the origin is its middle. With a camera of
/// the game given as <see cref="Through"/> it lies in the game's world instead, with a size in the world's units.
/// </summary>
public sealed class Canvas : UiBox
{
    private const int InFrontOfGames = 1000;
    private Camera? own;

    /// <summary>Higher is in front of other canvases.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            if (own is not null) own.Depth = InFrontOfGames + value;
            if (GameObject is not null) World.Ui.Sort();
        }
    }

    /// <summary>Without it, presses pass through the canvas as if it were not there.</summary>
    public bool Interactable { get; set; } = true;
    public Camera? Through { get; init; }

    /// <summary>The camera that shows this canvas; maps between screen and canvas.</summary>
    public Camera View => Through ?? (own ??= GameObject.Add(new Camera { Scope = GameObject, Depth = InFrontOfGames + Order, HalfHeight = World.Screen.Height / 2 }));

    /// <summary>Makes an object that is a canvas.</summary>
    public static Canvas Create(string name, GameObject? parent = null, int order = 0) => new GameObject(name, parent).Add(new Canvas { Order = order });

    protected internal override void Created()
    {
        base.Created();
        _ = View;
    }

    protected internal override void OnEnabled()
    {
        FitScreen();
        World.Ui.Add(this);
    }

    protected internal override void OnDisabled() => World.Ui.Remove(this);

    internal void FitScreen()
    {
        if (own is not null) own.HalfHeight = World.Screen.Height / 2;
        Arrange();
    }

    private protected override (Vector2 Extent, Vector2 Home) Measure() => (Through is null ? World.Screen.Size : Size, Vector2.Zero);
}
