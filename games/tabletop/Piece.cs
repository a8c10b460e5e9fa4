using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>
/// A thing on a board that is taken up, put down and moved about. Places are seen from the board. What is in the air lies over what stands,
/// and leaves its shadow below. Moves follow each other, however fast they are called.
/// </summary>
public sealed class Piece : Component, IChangesPictures
{
    private const float Lifted = 1.12f, LiftSeconds = .1f, Rise = .2f, HopHeight = .6f, RefusalSeconds = .8f, RefusalWidth = .15f;
    private const int Order = 20, AirOrder = 80;
    private static readonly Picture shade = new("tabletop/shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 44), Palette.Ink.Alpha(.3f)), overhang: 10);
    private readonly Queue<Move> moves = [];
    private SpriteRenderer body = null!, shadow = null!;
    private Vector3 from;
    private Vector2 pulse;
    private float size, progress, held, pulseLeft, pulseSeconds = 1, refusalLeft;
    private bool isChosen;

    public Picture Picture { get => body.Picture!; set => body.Picture = value; }

    /// <summary>Other pictures that it will have.</summary>
    public IReadOnlyList<Picture> Looks { get; set; } = [];
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => Looks.Select(look => (body, look));

    /// <summary>Higher lies over lower where pieces are piled up.</summary>
    public int Layer { get; set { field = value; Sort(); } }

    public bool IsMoving => moves.Count > 0;

    /// <summary>Puts a new piece on a board.</summary>
    /// <param name="size">Units that 100 art units take.</param>
    public static Piece Add(GameObject board, Picture picture, float size, Vector3 place)
    {
        GameObject thing = board.Child("Piece");
        thing.Transform.LocalPosition = place;
        return thing.Add(new Piece
        {
            size = size,
            shadow = thing.Child("Shadow", active: false).Add(new SpriteRenderer { Picture = shade, Size = size, Order = AirOrder - 1 }),
            body = thing.Child("Body").Add(new SpriteRenderer { Picture = picture, Size = size, Order = Order }),
        });
    }

    /// <summary>Pops up where it stands.</summary>
    public void Arrive(float delay = 0)
    {
        Transform.LocalScale = Vector3.Zero;
        VelmaroTween.Scala(GameObject, 1, .26f).SetFrom(Vector3.Zero).SetDelay(delay).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    /// <summary>Takes it up, as a sign that it is chosen, until it is put down.</summary>
    public void Lift() => isChosen = true;
    public void PutDown() => isChosen = false;

    /// <summary>Follows a finger that has taken it up.</summary>
    public void Carry(Vector3 place) => Transform.LocalPosition = place;

    /// <summary>Is pushed to another place.</summary>
    public void Slide(Vector3 place, Action? arrived = null, float seconds = .3f) => moves.Enqueue(new(place, seconds, 0, arrived));

    /// <summary>Jumps to another place in an arc.</summary>
    /// <param name="height">Of the arc, in sizes of the piece.</param>
    public void Hop(Vector3 place, Action? arrived = null, float seconds = .34f, float height = HopHeight) => moves.Enqueue(new(place, seconds, height, arrived));

    /// <summary>Hops from place to place.</summary>
    /// <param name="stepped">Told the number of each step when it is done, from 0.</param>
    public void Walk(IEnumerable<Vector3> path, Action<int>? stepped = null, float stepSeconds = .2f)
    {
        foreach ((int i, Vector3 place) in path.Index()) Hop(place, stepped is null ? null : () => stepped(i), stepSeconds, HopHeight / 2);
    }

    /// <summary>Turns it on the spot, counter-clockwise; more than 360 degrees are whole rounds.</summary>
    public void Turn(float angle, float seconds = .2f) =>
        VelmaroTween.Valore(body.GameObject, body.Transform.LocalAngle, angle, seconds).SetOnUpdate((float now) => body.Transform.LocalAngle = now);

    /// <summary>Gives way where it lands.</summary>
    public void Squash() => Pulse(new(1.16f, .86f), .18f);
    public void Swell(float factor = 1.3f) => Pulse(new(factor), .4f);

    /// <summary>Shakes its head: it may not do that.</summary>
    public void Refuse()
    {
        refusalLeft = 1;
        Sounds.Locked.Play();
    }

    /// <summary>Jumps for joy.</summary>
    public void Cheer(float delay = 0) => VelmaroTween.DelayedCall(GameObject, () => Hop(Transform.LocalPosition, Squash, .36f), delay);

    protected override void Frame()
    {
        float wanted = isChosen ? 1 : 0;
        if (moves.Count == 0 && held == wanted && pulseLeft == 0 && refusalLeft == 0) return;
        float seconds = World.Clock.DeltaTime, arc = 0;
        held = Math.Clamp(held + MathF.CopySign(seconds / LiftSeconds, wanted - held), 0, 1);
        Action? arrived = null;
        if (moves.TryPeek(out Move move))
        {
            if (progress == 0) from = Transform.LocalPosition;
            progress = MathF.Min(progress + seconds / move.Seconds, 1);
            Transform.LocalPosition = Vector3.Lerp(from, move.Place, move.Height > 0 ? progress : progress * progress * (3 - 2 * progress));
            arc = 4 * progress * (1 - progress) * move.Height;
            if (progress == 1)
            {
                (arrived, progress) = (move.Arrived, 0);
                moves.Dequeue();
            }
        }
        refusalLeft = MathF.Max(0, refusalLeft - seconds / RefusalSeconds);
        body.Transform.LocalPosition = new Vector3(MathF.Sin(refusalLeft * 5 * MathF.Tau) * refusalLeft * RefusalWidth, Rise * held + arc, 0) * size;
        pulseLeft = MathF.Max(0, pulseLeft - seconds / pulseSeconds);
        Vector2 swollen = Vector2.Lerp(Vector2.One, pulse, MathF.Sin(pulseLeft * MathF.PI)) * (1 + (Lifted - 1) * held + arc * .2f);
        body.Transform.LocalScale = new(swollen, 1);
        shadow.GameObject.SetActive(held > 0 || arc > 0);
        Sort();
        arrived?.Invoke();
    }

    /// <summary>Takes another shape for a moment. A new pulse replaces the last one.</summary>
    private void Pulse(Vector2 shape, float seconds) => (pulse, pulseSeconds, pulseLeft) = (shape, seconds, 1);

    private void Sort() => body.Order = Layer + (IsMoving || held > 0 ? AirOrder : Order);

    private readonly record struct Move(Vector3 Place, float Seconds, float Height, Action? Arrived);
}
