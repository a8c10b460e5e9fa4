using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>
/// Keeps an image as wide as the canvas under it, in steps: so a window can be pulled without drawing the ground anew all the time. The old
/// ground is stretched until the new one is drawn, so that nobody ever looks through.
/// </summary>
public sealed class WideGround : Component
{
    private const float Step = 540;
    private UiBox around = null!;
    private Image image = null!;
    private Picture next = null!;
    private Task drawn = Task.CompletedTask;

    /// <summary>The ground for a width.</summary>
    public required Func<float, Picture> Draw { get; init; }

    /// <summary>How wide a ground is that fills the present window.</summary>
    public static float WidthIn(World world) => WidthFor(Screen.Width + 2 * world.Screen.Beside);

    public static UiBox Add(UiBox parent, Func<float, Picture> draw)
    {
        Picture picture = draw(WidthIn(parent.World));
        UiBox ground = parent.Child("ground", new() { Size = new(picture.Width, picture.Height) });
        ground.GameObject.Add(new Image { Picture = picture });
        ground.GameObject.Add(new WideGround { Draw = draw });
        return ground;
    }

    protected override void Created()
    {
        around = GameObject.Parent!.Need<UiBox>();
        image = GameObject.Need<Image>();
        around.Resized += Fit;
        Fit();
    }

    protected override void Frame() => Take();

    protected override void Destroyed() => around.Resized -= Fit;

    private static float WidthFor(float room) => Screen.Width + MathF.Ceiling((room - Screen.Width) / Step) * Step;

    private void Fit()
    {
        next = Draw(WidthFor(around.Extent.X));
        GameObject.Need<UiBox>().Size = new(next.Width, next.Height);
        if (next.Name == image.Picture!.Name) return;
        drawn = World.Pictures.Warm([next], 100);
        Take();
    }

    private void Take()
    {
        if (drawn.IsCompleted && next != image.Picture) image.Picture = next;
    }
}
