using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>Shows on the pieces that may move which way they go round the case.</summary>
public sealed class WayArrows : Component
{
    /// <summary>Over pieces that lie, under those that are taken up.</summary>
    private const int Order = 55;
    private const float Size = .46f;
    private readonly List<SpriteRenderer> arrows = [];

    public void Show(Vector3 place, Vector2 way)
    {
        SpriteRenderer arrow = arrows.Find(free => !free.GameObject.ActiveSelf) ?? Add();
        arrow.Transform.LocalPosition = place;
        arrow.Transform.LocalAngle = Rotations.AngleOf(way);
        arrow.GameObject.SetActive(true);
    }

    public void Hide()
    {
        foreach (SpriteRenderer arrow in arrows) arrow.GameObject.SetActive(false);
    }

    private SpriteRenderer Add()
    {
        SpriteRenderer arrow = GameObject.Child("Way", active: false).Add(new SpriteRenderer { Picture = BackgammonArt.Way, Size = Size, Order = Order });
        arrows.Add(arrow);
        return arrow;
    }
}
