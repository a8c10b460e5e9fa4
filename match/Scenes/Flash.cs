using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>White light over the whole view that fades at once: for a cut between two rounds. Switch its object on to see it.</summary>
public sealed class Flash : Component
{
    private const float Seconds = .35f, Brightness = .7f, Wide = 3;
    private const int Order = 850;

    /// <param name="width">World units that the view is wide.</param>
    public static GameObject Add(GameObject game, float width)
    {
        GameObject light = game.Child("Flash", active: false);
        light.Add(new SpriteRenderer { Area = new(width * Wide), Order = Order, Color = Color.White.WithAlpha(0) });
        light.Add<Flash>();
        return light;
    }

    protected override void OnEnabled() =>
        VelmaroTween.Alpha(GameObject, 0, Seconds).SetFrom(Brightness).SetOnComplete(() => GameObject.SetActive(false));
}
