/*
 * Builds the view that shows a tile's add-on. Create picks picture, place, size and view class by
 * the add-on's type, and Add puts them together on a new child of the tile's body.
 */
namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>What each kind of marker looks like.</summary>
internal static class AddOnTemplates
{
    /// <summary>
    /// A marker of size 40 reaches 28 + 20 = 48 sideways, half the default tile width of 96.
    /// </summary>
    private static readonly Vector2 corner = new(28, 36);

    /// <summary>
    /// A kind not listed gives null, so callers must be ready for no view.
    /// </summary>
    public static AddOnView? Create(AddOn addOn, GameObject body) => addOn switch
    {
        FogAddOn => Add(body, SpecialArt.Fog(isActivated: false), Vector2.Zero, 88, icon => new FogAddOnView { iconChild = icon }),
        EnclosedAddOn => Add(body, SpecialArt.Fence, Vector2.Zero, 96, icon => new EnclosedAddOnView { iconChild = icon }),
        FixerAddOn => Add(body, SpecialArt.Glue, corner, 40, icon => new FixerAddOnView { iconChild = icon }),
        MoveAddOn => Add(body, SpecialArt.Footprint, corner, 40, icon => new MoveAddOnView { iconChild = icon }),
        TimeAddOn => Add(body, SpecialArt.Clock, corner, 40, icon => new TimeAddOnView { iconChild = icon }),
        ViralAddOn => Add(body, SpecialArt.SlimeRim, Vector2.Zero, 100, icon => new ViralAddOnView { iconChild = icon }),
        _ => null,
    };

    /// <summary>
    /// The renderer is made first because each view needs it as its iconChild when it is created.
    /// </summary>
    private static AddOnView Add(GameObject body, Picture picture, Vector2 place, float size, Func<SpriteRenderer, AddOnView> view)
    {
        GameObject thing = body.Child("AddOn");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(view(thing.Add(new SpriteRenderer { Picture = picture, Size = size })));
    }
}
