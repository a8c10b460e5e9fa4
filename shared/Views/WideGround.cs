using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>
/// Keeps an image as wide as the canvas under it, in steps: so a window can be pulled without drawing the ground anew all the time.
/// </summary>
public sealed class WideGround : Component
{
    private const float Step = 540;
    private UiBox around = null!;

    /// <summary>The ground for a width.</summary>
    public required Func<float, Picture> Draw { get; init; }

    public static UiBox Add(UiBox parent, Func<float, Picture> draw)
    {
        Picture picture = draw(WidthFor(Screen.Width + 2 * parent.World.Screen.Beside));
        UiBox ground = parent.Child("ground", new() { Size = new(picture.Width, picture.Height) });
        ground.GameObject.Add(new Image { Picture = picture });
        ground.GameObject.Add(new WideGround { Draw = draw });
        return ground;
    }

    protected override void Created()
    {
        around = GameObject.Parent!.Need<UiBox>();
        around.Resized += Fit;
        Fit();
    }

    protected override void Destroyed() => around.Resized -= Fit;

    private static float WidthFor(float room) => Screen.Width + MathF.Ceiling((room - Screen.Width) / Step) * Step;

    private void Fit()
    {
        Picture picture = Draw(WidthFor(around.Extent.X));
        if (picture.Name == Get<Image>()!.Picture?.Name) return;
        GameObject.Need<UiBox>().Size = new(picture.Width, picture.Height);
        Get<Image>()!.Picture = picture;
    }
}
