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

    /// <summary>Ends where the screen's footer begins.</summary>
    public bool StaysAboveFooter { get; init; }

    /// <summary>The camera that shows this canvas; maps between screen and canvas.</summary>
    public Camera View => Through ?? (own ??= GameObject.Add(new Camera { Scope = GameObject, Depth = InFrontOfGames + Order, HalfHeight = Room.Y / 2 }));

    /// <summary>Takes the whole window, also what a wide one has beside the screen.</summary>
    public bool Spreads { get; init; }

    /// <summary>Makes an object that is a canvas.</summary>
    public static Canvas Create(string name, GameObject? parent = null, int order = 0, bool staysAboveFooter = false) =>
        new GameObject(name, parent).Add(new Canvas { Order = order, StaysAboveFooter = staysAboveFooter });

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
        if (own is not null)
        {
            own.HalfHeight = Room.Y / 2;
            if (StaysAboveFooter) own.Viewport = World.Screen.AboveFooter;
            if (Spreads) own.Viewport = World.Screen.WholeWindow;
        }
        Arrange();
    }

    private protected override (Vector2 Extent, Vector2 Home) Measure() => (Through is null ? Room : Size, Vector2.Zero);

    private Vector2 Room => World.Screen.Size + new Vector2(Spreads ? 2 * World.Screen.Beside : 0, StaysAboveFooter ? -World.Screen.Footer : 0);
}
