/*
 * Shows one grain, either lying on a space or flying to one. The outer object carries position and
 * turning, which the tweens drive, while Frame moves only the child sprite, so trembling and
 * hopping never disturb a flight. Create gives no picture, so Show must follow; it also sets the
 * number that decides the trembling.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>A grain of corn on the board or in the air. From three on it trembles.</summary>
public sealed class CollapseBoardPiece : Component, IChangesPictures
{
    private const int Order = 20, FlyingOrder = 40;
    private const float Tremble = .035f, TrembleSpeed = 46, HopHeight = .5f;
    private readonly Deformation form = new();
    private SpriteRenderer sprite = null!;
    private int number;
    /// <summary>
    /// Infinity means no hop is due, until Cheer sets a time.
    /// </summary>
    private double hopBegins = double.PositiveInfinity;

    /// <summary>
    /// Names both colours in all sizes, since a capture or a feed can change the picture at any
    /// time.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => ChainReactionArt.AllGrains.Select(picture => (sprite, picture));

    public static CollapseBoardPiece Create(GameObject container, Vector3 place)
    {
        GameObject thing = container.Child("Piece");
        thing.Transform.LocalPosition = place;
        return thing.Add(new CollapseBoardPiece { sprite = thing.Child("Grain").Add(new SpriteRenderer { Size = ChainReactionArt.GrainSize, Order = Order }) });
    }

    public void Show(Player player, int number)
    {
        this.number = number;
        sprite.Picture = ChainReactionArt.Grain(player, number);
        form.Hit(-1);
    }

    /// <summary>Tumbles from a space that has burst to one of its neighbours.</summary>
    /// <param name="isAbove">It lands on another piece.</param>
    public void AnimatePieceToBoardSpace(Vector3 place, float seconds, Curve ease, bool isAbove)
    {
        // Points back from the target, which must differ from the present place, as a zero vector
        // can't be normalised. A flight to the right gives (-1, 0), so the grain starts turned by
        // -180 about y and unrolls to zero.
        Vector3 way = Vector3.Normalize(Transform.LocalPosition - place);
        // Nothing lowers the order again: a grain that lands on another is destroyed there, and
        // one for an empty space keeps the normal order because it stays.
        if (isAbove) sprite.Order = FlyingOrder;
        Transform.LocalEulerAngles = new(way.Y * 180, way.X * 180, 0);
        VelmaroTween.Ruota(GameObject, Vector3.Zero, seconds).SetCurvaAnimazione(ease);
        VelmaroTween.Muovi(GameObject, place, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(ease);
    }

    public void Cheer(float delay) => hopBegins = World.Clock.Time + delay;

    protected override void Frame()
    {
        float now = (float)World.Clock.Time;
        Transform body = sprite.Transform;
        body.LocalScale = new(form.Step(World.Clock.DeltaTime), 1);
        float strength = number switch { 3 => Tremble, CollapseBoardSpace.Full => 2.4f * Tremble, _ => 0 };
        // The sine starts at zero, so a hop begins on the ground; the absolute value makes one
        // about every .39 seconds, without end.
        float hop = now < hopBegins ? 0 : MathF.Abs(MathF.Sin((now - (float)hopBegins) * 8)) * HopHeight;
        // Neighbours must not tremble together.
        float phase = Transform.LocalPosition.X * 1.7f + Transform.LocalPosition.Y;
        body.LocalPosition = new(MathF.Sin(now * TrembleSpeed + phase) * strength, MathF.Cos(now * TrembleSpeed * .83f + phase) * strength + hop, 0);
    }
}
