/*
 * Checks how UiBox turns anchors, pivot, offset and size into positions, and how layout reacts to
 * a new screen size, a new parent size or a new parent. Boxes are built under a canvas and read
 * back through WorldCorners, Offset or the transform. World positions count from the middle of the
 * 1080 x 1920 screen, while Contains takes screen points counted from its lower left. Some changes
 * are read at once, others only after world.Step.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class UiLayoutTests
{
    /// <summary>
    /// Has to come before the canvas: initialisers run in this order, and Canvas.Create is given no
    /// world although its canvases land in world.Roots.
    /// </summary>
    private readonly World world = new();
    private readonly Canvas canvas = Canvas.Create("canvas");

    /// <summary>In a parent of 400 x 200 with its pivot at the lower left: anchors, pivot, offset and size give these edges.</summary>
    [Theory]
    [InlineData(.5f, .5f, .5f, .5f, .5f, .5f, 0, 0, 100, 50, /**/ 150, 75, 250, 125)]  // centred
    [InlineData(1, 1, 1, 1, 1, 1, -10, -20, 100, 50, /**/ 290, 130, 390, 180)]          // hangs in the upper right corner
    [InlineData(0, 0, 1, 1, .5f, .5f, 0, 0, -20, -10, /**/ 10, 5, 390, 195)]            // spans the parent with a margin
    [InlineData(0, 1, 1, 1, 0, 1, 0, 0, 0, 60, /**/ 0, 140, 400, 200)]                  // a bar along the upper edge
    [InlineData(.25f, 0, .75f, 0, .5f, 0, 5, 0, 0, 30, /**/ 105, 0, 305, 30)]
    [InlineData(0, 0, 0, 0, 0, 0, 0, 0, -50, 30, /**/ 0, 0, 0, 30)]                     // never turned inside out
    public void AnchorsHoldABox(float minX, float minY, float maxX, float maxY, float pivotX,
        float pivotY, float x, float y, float width, float height, float left, float bottom, float right, float top)
    {
        UiBox parent = canvas.Child("parent", new() { Pivot = Vector2.Zero, Size = new(400, 200), Offset = new(-200, -100) });
        // Size is added to the stretch between the anchors. In the fifth case these lie at 100 and
        // 300, so a width of 0 gives 200, and the offset of 5 moves the box to 105 and 305.
        UiBox box = parent.Child(
            "box", new() { AnchorMin = new(minX, minY), AnchorMax = new(maxX, maxY), Pivot = new(pivotX, pivotY), Offset = new(x, y), Size = new(width, height) });
        (Vector2 low, _, Vector2 high, _) = box.WorldCorners;
        // The parent's lower left corner lies at (-200, -100) in the world, so adding (200, 100)
        // gives edges relative to the parent.
        Assert.Equal((new(left, bottom), new Vector2(right, top)), (low + new Vector2(200, 100), high + new Vector2(200, 100)));
    }

    [Fact]
    public void WhoeverHearsOfANewSizeMayFailOrOpenACanvas()
    {
        UiBox faulty = canvas.Child("faulty", new UiBox()).Span(), sound = canvas.Child("sound", new UiBox()).Span();
        // Added before the handler that opens a canvas: an exception here must keep neither that
        // handler, nor the other boxes and canvases, from hearing of the new size.
        faulty.Resized += () => throw new InvalidOperationException("on purpose");
        faulty.Resized += () => Canvas.Create("opened");
        Canvas other = Canvas.Create("other");
        world.Screen.Resize(1500, 1);
        world.Step();
        Assert.Equal((1500, 1500, true), (sound.Extent.Y, other.Extent.Y, world.Roots.Exists(root => root.Name == "opened")));
    }

    [Fact]
    public void ATweenedPoseSurvivesLayout()
    {
        UiBox parent = canvas.Child("parent", new() { Size = new(400, 200) });
        UiBox box = parent.Child("box", new() { Anchor = new(1, .5f), Offset = new(-50, 0) });
        box.Transform.LocalPosition += new Vector3(0, 30, 0);
        world.Step();
        // The step takes the 30 moved through the transform into the offset, so the next layout
        // does not undo it.
        Assert.Equal(new(-50, 30), box.Offset);
        parent.Size = new(600, 200);
        // The right anchor moved from 200 to 300 from the parent's middle; less the offset of 50,
        // that gives 250.
        Assert.Equal(new(250, 30, 0), box.Transform.LocalPosition);
    }

    [Fact]
    public void ABoxKeepsItsPlaceInANewParentOrItsPlaceOnTheScreen()
    {
        UiBox top = canvas.Child("top", new() { Anchor = new(.5f, 1), Size = new(200, 100) });
        UiBox bottom = canvas.Child("bottom", new() { Anchor = new(.5f, 0), Size = new(400, 100) });
        UiBox score = top.Child("score", new() { Anchor = new(0, .5f), Offset = new(10, 0) });
        score.Transform.SetParent(bottom.Transform, keepWorldPose: false);
        // With keepWorldPose false the offset stays: the left edge of the 400 wide parent is at
        // -200, plus 10 gives -190.
        Assert.Equal((new(10, 0), new Vector2(-190, -960)), (score.Offset, score.Transform.Position2));
        score.Transform.SetParent(top.Transform);
        Assert.Equal(new(-190, -960), score.Transform.Position2);
    }

    [Fact]
    public void CanvasesFollowTheScreen()
    {
        UiBox corner = canvas.Child("corner", new() { Anchor = Vector2.One, Pivot = Vector2.One });
        world.Screen.Resize(1600, 1);
        world.Step();
        Assert.Equal(new(540, 800), corner.Transform.Position2);
        Assert.True(corner.Contains(new(1079, 1599)));
        // The default box is 100 high, and 1499 lies 101 below the upper edge of 1600.
        Assert.False(corner.Contains(new(1079, 1499)));
    }
}
