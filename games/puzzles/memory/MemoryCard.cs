using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Memory;

/// <summary>One card, and how it moves.</summary>
public sealed class MemoryCard : Component
{
    private const int Lying = 10, Lifted = 60, Leaving = 100;
    private const float LiftDistance = .2f;

    public required MemoryController game { get; init; }

    /// <summary>Its number, which is also that of its place.</summary>
    public required int ID { get; init; }

    /// <summary>All that turns and swells; the shadow does so below it.</summary>
    public required Transform faces { get; init; }
    public required Transform shadow { get; init; }
    public required GameObject front { get; init; }
    public required GameObject back { get; init; }
    public required SpriteRenderer picture { get; init; }

    /// <summary>Opens when it has found its like.</summary>
    public required SpriteRenderer eyes { get; init; }
    public required SortingGroup sortingGroup { get; init; }

    /// <summary>From the moment it is turned up until it lies on its face again.</summary>
    public bool animating { get; private set; }
    public bool turnedBack { get; private set; } = true;

    /// <summary>It waits off the table to be dealt.</summary>
    public bool movedOut { get; private set; }

    /// <summary>Where it lies on the table.</summary>
    public Vector2 originalPosition { get; private set; }

    public string GetIconName() => picture.Picture!.Name;
    public bool Matches(MemoryCard other) => other != this && other.GetIconName() == GetIconName();

    /// <summary>Turns it up because somebody chose it.</summary>
    public void Choose()
    {
        if (!game.canTap || !turnedBack || animating || game.chosenCards.Count >= 2) return;
        game.AddCard(this);
        Run(ShowRoutine());
    }

    public void Hide()
    {
        if (!turnedBack) Run(Flip(isFaceUp: false));
    }

    public IEnumerator ShowRoutine()
    {
        animating = true;
        game.PlayCardFlipAudio();
        return Flip(isFaceUp: true);
    }

    /// <summary>Flies onto its place.</summary>
    public IEnumerator JoinTable(Curve curve, float cardTripTime, float angle)
    {
        Vector2 from = Transform.Position2;
        yield return Over(cardTripTime, t =>
        {
            Transform.Position2 = Vector2.Lerp(from, originalPosition, Math.Clamp(curve.At(t), 0, 1));
            Tilt(angle * t);
        });
        sortingGroup.Order = Lying;
    }

    /// <summary>Meets its like in the middle, and goes to its owner with it.</summary>
    /// <param name="side">-1 on the left, 1 on the right.</param>
    public IEnumerator LeaveTable(int side, float angle, Vector2 middle, Vector2 end)
    {
        sortingGroup.Order = Leaving;
        eyes.Picture = MemoryArt.Eyes(angle == 0 ? -side : side);
        eyes.GameObject.SetActive(true);
        Vector2 from = Transform.Position2;
        float tilt = faces.LocalAngle, turn = MathF.IEEERemainder(angle - tilt, 360);
        yield return Over(game.timeToGoMiddle, t =>
        {
            float way = Math.Clamp(game.curveToGoMiddle.At(t), 0, 1);
            Transform.Position2 = Vector2.Lerp(from, middle, way);
            Transform.LocalScale = new(float.Lerp(1, game.scaleAfterMatch, way));
            Tilt(tilt + turn * way);
        });
        yield return Wait.Seconds(game.timeTogether);
        eyes.Picture = MemoryArt.Eyes(0);
        yield return Over(game.timeToLeaveScreen, t =>
        {
            // Two hops, one after the other, so that it is seen to be glad.
            float hop = MathF.Abs(MathF.Sin(t * MathF.Tau + (side > 0 ? .6f : 0))) * game.hopHeight * (1 - t);
            Transform.Position2 = Vector2.Lerp(middle, end + new Vector2(side, 0), game.curveToLeaveScreen.At(t)) + new Vector2(0, hop);
        });
        GameObject.SetActive(false);
    }

    protected override void Started()
    {
        Vector2[] places = game.difficultySetting.Choose(game.easyPositions, game.mediumPositions, []);
        originalPosition = ID < places.Length ? places[ID] : Transform.Position2;
        Vector2 way = Direction();
        Transform.Position2 = way * (game.cardsStartInMiddle ? 0 : game.cam.HalfSize.Length() + 1);
        movedOut = true;
    }

    protected override void LateFrame()
    {
        float height = Math.Clamp((Transform.LocalScale.X - 1) / (game.cardFlipScale - 1), 0, 1);
        shadow.LocalPosition = new(Vector2.Lerp(game.shadowOffset, game.shadowOffsetAtFlipLimit, height), 0);
    }

    private IEnumerator Flip(bool isFaceUp)
    {
        Vector2 lifted = originalPosition + LiftDistance * Direction();
        sortingGroup.Order = Lifted;
        float half = game.cardFlipTime / 2;
        yield return Over(half, t => Pose(t, 1 - t));
        turnedBack = !isFaceUp;
        front.SetActive(isFaceUp);
        back.SetActive(!isFaceUp);
        yield return Over(half, t => Pose(1 - t, t));
        sortingGroup.Order = Lying;
        animating = isFaceUp;

        // The width that is seen of a card that turns about its upright middle.
        void Pose(float height, float turn)
        {
            Transform.Position2 = Vector2.Lerp(originalPosition, lifted, height);
            Transform.LocalScale = new(float.Lerp(1, game.cardFlipScale, height));
            float width = MathF.Sin(turn * MathF.PI / 2);
            faces.LocalScale = shadow.LocalScale = new(width, 1, 1);
        }
    }

    private Vector2 Direction()
    {
        (float y, float x) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
        return new(x, y);
    }

    private void Tilt(float angle) => faces.LocalAngle = shadow.LocalAngle = angle;

    private IEnumerator Over(float seconds, Action<float> pose)
    {
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / seconds)
        {
            pose(t);
            yield return null;
        }
        pose(1);
    }
}
