using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Fills the air that a tower grows into. The further away, the paler and the slower it sinks.</summary>
internal static class SkyTemplate
{
    private const int Order = -900;

    private static readonly (float X, float Y, float Size)[]
        clouds = [(-2.3f, 1.9f, .8f), (2.4f, .9f, .6f), (1.6f, 4.2f, .9f), (-2.6f, 5.6f, .7f), (2.8f, 7.3f, .6f), (-1.4f, 8.8f, .8f)],
        stars =
        [
            (-2.8f, 6.6f, .2f), (.9f, 7.2f, .3f), (2.9f, 8.1f, .22f), (-1, 8.9f, .24f), (-3, 9.9f, .34f), (1.7f, 10.2f, .2f), (3.1f, 11.4f, .3f), (-.7f, 11.8f, .22f),
            (-2.5f, 12.9f, .26f), (1.2f, 13.3f, .34f), (2.9f, 14.3f, .2f), (-1.4f, 14.9f, .28f),
        ];

    public static void Build(GameObject lane, Transform view)
    {
        GameObject far = AddLayer(lane, view, .8f), middle = AddLayer(lane, view, .7f), near = AddLayer(lane, view, .5f);
        foreach (var star in stars) Add(far, SkyArt.Star, star, .5f);
        Add(far, SkyArt.Moon, (2.1f, 9.4f, .8f), .45f);
        foreach (var cloud in clouds) Add(middle, SkyArt.Cloud, cloud, .4f);
        Add(near, SkyArt.Hills, (0, -3.4f, .8f), .3f);
        Add(lane, SkyArt.Mound, (0, -4.7f, 1), .45f);
    }

    private static GameObject AddLayer(GameObject lane, Transform view, float distance)
    {
        GameObject layer = lane.Child("Sky");
        layer.Add(new FarAway { view = view, distance = distance });
        return layer;
    }

    private static void Add(GameObject layer, Picture picture, (float X, float Y, float Size) place, float alpha)
    {
        GameObject thing = layer.Child(picture.Name);
        thing.Transform.LocalPosition = new(place.X, place.Y, 0);
        thing.Add(new SpriteRenderer { Picture = picture, Size = place.Size, Color = Color.White.WithAlpha(alpha), Order = Order });
    }
}
