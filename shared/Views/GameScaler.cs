using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Keeps a certain width of the world in the view of its object's camera, whatever the shape of the screen.</summary>
public sealed class GameScaler : Component
{
    private Camera camera = null!;
    private int fitted = -1;

    /// <summary>In world units.</summary>
    public float CameraTargetWidth { get; init; } = 5;

    /// <summary>Width through height: wider screens show more at the sides instead of less above and below.</summary>
    public float MaxCameraAspect { get; init; } = 1;
    public float MinCameraAspect { get; init; }

    public float CameraHeigth => camera.HalfHeight * 2;
    public float CameraWidth => camera.HalfSize.X * 2;

    public void FitCamera()
    {
        float aspect = camera.HalfSize.X / camera.HalfSize.Y;
        camera.HalfHeight = CameraTargetWidth / MathF.Max(MathF.Min(aspect, MaxCameraAspect), MinCameraAspect) / 2;
        fitted = World.Screen.Version;
    }

    protected override void Created()
    {
        camera = GameObject.Need<Camera>();
        FitCamera();
    }

    protected override void Frame()
    {
        if (fitted != World.Screen.Version) FitCamera();
    }
}
