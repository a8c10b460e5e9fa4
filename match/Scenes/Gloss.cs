using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The light that lies on a polished ball in space: it keeps its place as the eye sees it, however the ball rolls.</summary>
public sealed class Gloss : Component
{
    // Parts of the radius: right, up, and towards the eye.
    private static readonly Vector3 spot = new(-.3f, .5f, .95f);
    private static readonly Mesh sheet = Mesh.Sheet(new(1, .62f));
    private static readonly Picture light = new("gloss", 100, 62, k => k.Fill(Shape.Oval(0, 0, 40, 20).Turn(-24), Palette.White.Alpha(.85f)));
    private Camera? eye;

    public required float Radius { get; init; }

    /// <summary>Lies on the ball's object.</summary>
    public static Gloss Add(GameObject ball, float radius, int order = 0)
    {
        GameObject thing = ball.Child("Gloss");
        thing.Transform.LocalScale = new(radius * .75f);
        thing.Add(new MeshRenderer { Mesh = sheet, Picture = light, IsLit = false, Order = order });
        return thing.Add(new Gloss { Radius = radius });
    }

    protected override void LateFrame()
    {
        eye = eye is { IsRunning: true } ? eye : Camera.Main(World);
        if (eye is null || Transform.Parent is not { } ball) return;
        Transform view = eye.Transform;
        Vector3 towards = Vector3.Normalize(view.Position - ball.Position);
        Transform.Rotation = Rotations.Look(-towards, view.Up);
        Transform.Position = ball.Position + (Transform.Right * spot.X + Transform.Up * spot.Y + towards * spot.Z) * Radius;
    }
}
