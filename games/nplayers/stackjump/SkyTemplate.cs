/*
 * Hangs clouds, hills, a mound and stars behind a lane, at different distances. When the view
 * climbs 10, the clouds climb 7 and the hills 5, so they sink by 3 and 5 on screen; the mound sits
 * on the lane itself and sinks the full 10. Stars belong to the camera and keep their place in the
 * picture. EveningSky gets them and fades them in as the match goes on.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Fills the air that a tower grows into. The further away, the paler and the slower it sinks.</summary>
internal static class SkyTemplate
{
    private const int Order = -900;

    /// <summary>Clouds come again and again, this far above each other.</summary>
    private const float Round = 9;
    private const int Rounds = 2;

    private static readonly (float X, float Y, float Size)[]
        clouds = [(-2.3f, 1.9f, .8f), (2.4f, .9f, .6f), (1.6f, 4.2f, .9f), (-2.6f, 5.6f, .7f), (2.8f, 7.3f, .6f), (-1.4f, 8.8f, .8f)],

        // In the order in which they come out.
        stars =
        [
            (2.9f, 2.6f, .3f), (-.9f, 2.8f, .22f), (1.4f, 1.5f, .24f), (-3.2f, .3f, .28f), (3.1f, -.7f, .2f), (-1.5f, .9f, .2f),
            (2.2f, .5f, .34f), (-2.4f, -1.3f, .22f), (.6f, 2.9f, .26f), (2.7f, -2.2f, .28f), (-3, -2.6f, .32f), (3.3f, 1.6f, .22f),
        ];

    public static EveningSky Build(GameObject lane, GameObject view, Camera camera)
    {
        GameObject middle = AddLayer(lane, view, .7f), near = AddLayer(lane, view, .5f);
        for (int i = 0; i < clouds.Length * Rounds; i++)
        {
            var cloud = clouds[i % clouds.Length];
            // Whole-number division gives the round: i = 7 is the second cloud again, at .9 + 9 =
            // 9.9.
            Add(middle, SkyArt.Cloud, cloud with { Y = cloud.Y + i / clouds.Length * Round }, .4f);
        }
        Add(near, SkyArt.Hills, (0, -3.4f, .8f), .3f);
        Add(lane, SkyArt.Mound, (0, -4.7f, 1), .45f);
        // Stars begin at alpha 0 because Darken fades in those that are still at 0; at a share of
        // .5 it takes the first 6 of the 12.
        return view.Add(new EveningSky
        {
            view = camera,
            stars = [.. stars.Select(star => Add(camera.GameObject, SkyArt.Star, star, 0))],
            darkest = .42f,
            brightest = .75f,
        });
    }

    private static GameObject AddLayer(GameObject lane, GameObject view, float distance)
    {
        GameObject layer = lane.Child("Sky");
        layer.Add(new FarAway { view = view.Transform, distance = distance });
        return layer;
    }

    private static SpriteRenderer Add(GameObject layer, Picture picture, (float X, float Y, float Size) place, float alpha)
    {
        GameObject thing = layer.Child(picture.Name);
        thing.Transform.LocalPosition = new(place.X, place.Y, 0);
        return thing.Add(new SpriteRenderer { Picture = picture, Size = place.Size, Color = Color.White.WithAlpha(alpha), Order = Order });
    }
}
