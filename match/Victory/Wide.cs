using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Keeps a picture that was drawn for the window's width as wide as that, whatever becomes of it.</summary>
internal sealed class Wide : Component
{
    private Image image = null!;

    protected override void Created() => image = GameObject.Need<Image>();
    protected override void Frame() => Transform.LocalScale = Transform.LocalScale with { X = ResultParts.WidthOf(World) / image.Picture!.Width };
}
