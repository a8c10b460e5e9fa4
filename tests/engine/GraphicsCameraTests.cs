/*
 * Checks that a camera's mapping from world to screen is right and can be reversed. The first test
 * compares flat views with worked-out screen points under turns and partial viewports; the second
 * sends a point through a leaning perspective camera and back. CameraAt makes a fresh world with
 * one camera for each case.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class GraphicsCameraTests
{
    // The logical screen is 1080 x 1920. Turn, viewport (x, y, x, y), place of the camera, then a point of the world and where it is seen.
    [Theory]
    [InlineData(0, 0, 0, 1, 1, 0, 0, 0, 10, 540, 1920)]
    [InlineData(0, 0, 0, 1, 1, 2, -1, 2, -1, 540, 960)]
    [InlineData(0, 0, 0, 1, 1, 0, 0, 1, -5, 636, 480)]
    [InlineData(180, 0, 0, 1, 1, 0, 0, 1, -5, 444, 1440)]
    [InlineData(90, 0, 0, 1, 1, 0, 0, 0, 5, 1020, 960)]
    [InlineData(0, 0, 0, 1, .5f, 0, 0, 0, 10, 540, 960)]
    [InlineData(180, 0, .5f, 1, 1, 0, 3, 0, 13, 540, 960)]
    [InlineData(0, .5f, 0, 1, 1, 4, 0, 4, 0, 810, 960)]
    public void Maps_between_world_and_screen(
        float turn, float left, float low, float right, float high, float x, float y, float worldX, float worldY, float screenX, float screenY)
    {
        Camera camera = CameraAt(new(x, y, 0));
        // A half height of 10 shows 20 units on 1920 pixels, or 96 pixels per unit, with screen y
        // growing upwards. So (1, -5) lands at 540 + 96 = 636 and 960 - 480 = 480. A viewport of
        // half the height halves the scale to 48.
        camera.HalfHeight = 10;
        camera.Transform.Angle = turn;
        camera.Viewport = new(new(left, low), new(right, high));

        Assert.Equal(0, Vector2.Distance(new(screenX, screenY), camera.ToScreen(new Vector2(worldX, worldY))), .01f);
        Assert.Equal(0, Vector3.Distance(new(worldX, worldY, 3), camera.ToWorld(new(screenX, screenY), 3)), .001f);
    }

    [Fact]
    public void A_leaning_camera_finds_the_point_it_shows()
    {
        Camera camera = CameraAt(new(1, 6, -8));
        camera.Orthographic = false;
        camera.Transform.Forward = new(0, -1, 1.4f);
        Vector3 point = new(2.5f, 1, 0);

        Vector2 seen = camera.ToScreen(point);

        Assert.Equal(0, Vector3.Distance(point, camera.ToWorld(seen)), .001f);
        Ray ray = camera.RayThrough(seen);
        // The ray is cut with the level plane through the point. To gives no value if it finds no
        // crossing, so a miss fails the test here.
        Assert.Equal(0, Vector3.Distance(point, ray.At(ray.To(point, Vector3.UnitY)!.Value)), .001f);
    }

    private static Camera CameraAt(Vector3 place)
    {
        // The world has to exist first, because the new object joins it without being told which
        // world it belongs to.
        _ = new World();
        var eye = new GameObject("Camera");
        eye.Transform.Position = place;
        return eye.Add(new Camera());
    }
}
