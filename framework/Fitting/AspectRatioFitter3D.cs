using System.Numerics;
using Doravix.Engine;

/// <summary>Has a flat camera show all of a board on every screen, as large as it fits.</summary>
public sealed class AspectRatioFitter3D : Component
{
    private int fittedTo = -1;

    public required Visual quadratoDaTenereNellaVista { get; init; }

    /// <summary>The camera of its own object, or the main one.</summary>
    public Camera? telecamera { get; set; }

    public void Regola()
    {
        fittedTo = World.Screen.Version;
        if ((telecamera ??= GameObject.Get<Camera>() ?? Camera.Main(World)) is not { } camera) return;
        Vector2 half = camera.HalfSize, board = quadratoDaTenereNellaVista.Bounds.Size / 2;
        camera.HalfHeight = MathF.Max(board.Y, board.X * half.Y / half.X);
    }

    protected override void Started() => Regola();

    protected override void LateFrame()
    {
        if (World.Screen.Version != fittedTo) Regola();
    }
}
