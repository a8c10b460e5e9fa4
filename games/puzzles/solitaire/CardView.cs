/*
 * Shows one card as a face with a shadow, and moves it either by a timed flight or directly under
 * a finger. Go starts a flight and Land ends it by giving the face its resting order and hiding it
 * if covered. Flights and swelling are tweens on the card's own object, flips are tweens on the
 * face's object. IsRevealed and IsMoving tell callers whether the card can be taken.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>A card on the table. It flies to wherever its pile wants it.</summary>
public sealed class CardView : Component, IChangesPictures
{
    private const float FlipSeconds = .09f, Held = 1.07f, HoldSeconds = .08f, Near = .5f;

    /// <summary>Over all that lies.</summary>
    private const int FlyingOrder = 1000;
    private static readonly Color lit = Palette.Hex(0xFFE9A3);
    private SpriteRenderer face = null!, shadow = null!;
    /// <summary>
    /// The order at rest. It is kept apart from face.Order, which is raised while the card flies or
    /// is carried, until Land sets it back.
    /// </summary>
    private int order;
    private Vector2 goal;

    public required CardInfo Info { get; init; }

    /// <summary>Whose card it is; none while it is in a hand.</summary>
    public Pile? Pile { get; set; }
    public bool IsRevealed { get; private set; }
    public bool IsMoving { get; private set; }
    public int Order => face.Order;

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => [(face, SolitaireArt.Front(Info))];

    internal static CardView Create(GameObject table, CardInfo info, Vector2 place, int order)
    {
        GameObject thing = table.Child(info.ToString());
        thing.Transform.LocalPosition = new(place, 0);
        GameObject shade = thing.Child("Shadow");
        shade.Transform.LocalPosition = new(0, -22, 0);
        return thing.Add(new CardView
        {
            Info = info,
            goal = place,
            order = order,
            shadow = shade.Add(new SpriteRenderer { Picture = SolitaireArt.Shade, Size = 100, Color = ((Color)Palette.Ink).WithAlpha(.22f), Enabled = false }),
            face = thing.Child("Face").Add(new SpriteRenderer { Picture = SolitaireArt.Back, Size = 100, Order = order }),
        });
    }

    public bool Contains(Vector2 place) => Vector2.Abs(place - Transform.Position2) is { X: <= SolitaireArt.Width / 2, Y: <= SolitaireArt.Height / 2 };

    /// <summary>Goes to its place, and tells when it lies there.</summary>
    /// <param name="isCovered">Nothing of it will be seen there.</param>
    public void Go(Vector2 place, int order, bool isRevealed, bool isCovered = false, float seconds = .18f, float delay = 0, float hop = 0, Action? landed = null)
    {
        bool isThere = !IsMoving && Vector2.Distance(Transform.Position2, place) < Near;
        this.order = order;
        // A repeated call for the same goal lets the running flight go on; it still lands with the
        // new order, because Land reads the field. A call with landed starts a new flight, which
        // carries the callback.
        if (isThere || (IsMoving && place == goal && landed is null))
        {
            if (isThere) Land(isCovered);
            Turn(isRevealed);
            return;
        }
        goal = place;
        IsMoving = true;
        // A covered card had its face switched off by Land, so it must be shown again before it
        // flies.
        face.Enabled = true;
        VelmaroTween.Cancella(GameObject);
        Vector2 from = Transform.Position2;
        // Raising and turning wait for the delay to end. The hop is a parabola with its peak at t
        // = .5: 4 * .5 * .5 = 1, so a hop of 130 lifts the card 130 above the straight line.
        VelmaroTween.Valore(GameObject, 0, 1, seconds).SetDelay(delay).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnStart(() =>
        {
            face.Order = FlyingOrder + order;
            Turn(isRevealed);
        }).SetOnUpdate((float t) => Transform.Position2 = Vector2.Lerp(from, place, t) + new Vector2(0, hop * 4 * t * (1 - t))).SetOnComplete(() =>
        {
            // Cleared before landed runs, so that a Go called from there finds a card at rest.
            IsMoving = false;
            Land(isCovered);
            landed?.Invoke();
        });
    }

    /// <summary>Follows a finger.</summary>
    /// <param name="level">Its place in the hand, from 0.</param>
    public void Carry(Vector2 place, int level)
    {
        // Level 0 gets order 1000 for the shadow and 1001 for the face, level 1 gets 1002 and
        // 1003, so a shadow falls on the card before it in the hand.
        Transform.Position2 = goal = place;
        (face.Order, shadow.Order) = (FlyingOrder + 1 + level * 2, FlyingOrder + level * 2);
    }

    public void Lift()
    {
        shadow.Enabled = true;
        Swell(Held);
    }

    public void PutDown()
    {
        shadow.Enabled = false;
        Swell(1);
    }

    /// <summary>Something may be put on it.</summary>
    public void Highlight(bool state) => face.Color = state ? lit : Color.White;

    private void Land(bool isCovered)
    {
        face.Order = order;
        face.Enabled = !isCovered;
    }

    private void Turn(bool isRevealed)
    {
        if (IsRevealed == isRevealed) return;
        IsRevealed = isRevealed;
        VelmaroTween.Cancella(face.GameObject);
        // The picture changes when the face has no width. It is chosen from IsRevealed at that
        // moment, not when the turn began.
        VelmaroTween.ScalaX(face.GameObject, 0, FlipSeconds).SetOnComplete(() =>
        {
            face.Picture = IsRevealed ? SolitaireArt.Front(Info) : SolitaireArt.Back;
            VelmaroTween.Scala(face.GameObject, 1, FlipSeconds);
        });
    }

    private void Swell(float size) => VelmaroTween.Scala(GameObject, size, HoldSeconds);
}
