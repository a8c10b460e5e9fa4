using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>
/// Shoots a thing by pulling back from it and letting go. Shows the pull and the way that the thing will take, zooms out so that there is room
/// to pull, and takes a shot back when the finger returns to the thing. Keys pull too, slowly enough to aim by a hair's breadth.
/// </summary>
public sealed class Slingshot : Component
{
    private const float FollowSpeed = 30, ZoomSeconds = .5f, BandStart = .7f, BandEnd = .25f, PathWidth = .3f, KeysArea = 120;
    private static readonly Picture ring = new("shots/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), Palette.White, 9), overhang: 6);
    private Tocco? finger;
    private LineRenderer band = null!, path = null!;
    private readonly List<Vector2> places = [];
    private SpriteRenderer ghost = null!;
    private SeatControl[] keys = [];
    private Vector2 tip;

    /// <summary>What is shot. It may be another one each turn.</summary>
    public required Transform Thing { get; set; }

    /// <summary>Where one may choose: all that can be shot now. A finger takes the nearest, and keys go from one to the next.</summary>
    public IReadOnlyList<Transform>? Choice { get; set; }
    public required Camera View { get; init; }

    /// <summary>Half the thing's width: it is as wide on its way as it is.</summary>
    public required float Radius { get; init; }

    /// <summary>Longer pulls count as this one.</summary>
    public required float LongestPull { get; init; }

    /// <summary>Whether somebody may take the thing now.</summary>
    public required Func<bool> MayPull { get; init; }

    /// <summary>Gets the <see cref="Pull"/> with which the finger let go.</summary>
    public required Action<Vector2> Shoot { get; init; }

    /// <summary>The layers that the thing may bump into, a bit for each.</summary>
    public required int Obstacles { get; init; }

    /// <summary>
    /// For things that fingers throw up the field: only keys pull them. Somebody who swings like those fingers, forwards instead of back, gets
    /// the same shot.
    /// </summary>
    public bool IsForKeys { get; init; }

    /// <summary>How near to the thing a finger takes it.</summary>
    public required float Reach { get; init; }
    public required int Layer { get; init; }
    public required int Order { get; init; }

    /// <summary>How far from the middle each side sees its own keys before the match.</summary>
    public float KeysPlace { get; init; }

    /// <summary>How much more of the field is seen for each unit of the pull.</summary>
    public float ZoomPerUnit { get; init; } = .024f;

    /// <summary>How far ahead the way is shown.</summary>
    public float Sight { get; init; } = 60;

    /// <summary>The way is shown the further the longer the pull, so that its length tells the force.</summary>
    public bool SightGrows { get; init; }
    public Color Color { get; set; } = Color.White;

    /// <summary>Of the way ahead, which has to stand out from the ground.</summary>
    public Color PathColor { get; init; } = Color.White;

    /// <summary>Somebody aims.</summary>
    public bool IsAiming => finger is not null;

    /// <summary>
    /// The way of the shot that the finger means now, at most <see cref="LongestPull"/> long. It begins at the thing's edge, so that the softest
    /// touch is possible too; zero over the thing, where letting go shoots nothing.
    /// </summary>
    public Vector2 Pull
    {
        get
        {
            // A tap beside the thing takes it as well, but pulls nothing.
            if (finger is not { hasDragged: true }) return Vector2.Zero;
            Vector2 way = Thing.Position2 - View.ToWorld(finger.posizionePixel.AsVector2()).AsVector2();
            if (IsForKeys && way.Y < 0) way = -way;
            float length = way.Length(), share = (length - Radius) / (LongestPull - Radius);
            return share <= 0 ? Vector2.Zero : way * (LongestPull * MathF.Min(share, 1) / length);
        }
    }

    /// <summary>Where a finger has to let go for a shot.</summary>
    public Vector2 PlaceFor(Vector2 pull) => Thing.Position2 - pull * ((LongestPull - Radius) / LongestPull + Radius / pull.Length());

    /// <summary>Lets go without a shot.</summary>
    public void Drop()
    {
        if (finger is null) return;
        finger = null;
        band.Enabled = path.Enabled = ghost.Enabled = false;
        if (View.GameObject.Get<GameCamera>() is not { } view) return;
        VelmaroTween.Valore(GameObject, view.Zoom, 1, ZoomSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float zoom) => view.Zoom = zoom);
    }

    protected override void Created()
    {
        GameObject.Layer = Layer;
        GameObject.Add(new CircleCollider { Radius = Choice is null ? Reach : KeysArea, IsTrigger = true });
        EventiTocco touch = GameObject.Add(new Touchable { layerMask = 1 << Layer, everyFingerCounts = true }).eventiTocco;
        touch.onPress.Wire(Take);
        // Whoever is early keeps the finger there until the thing may be taken.
        touch.onKeep.Wire(tocco => { if (tocco is { oggettoPremuto: true, isOnObject: true }) Take(tocco); });
        touch.onRelease.Wire(LetGo);
        touch.onPressEnd.Wire(tocco => { if (tocco == finger) Drop(); });
        band = Line("Band", BandStart, BandEnd);
        path = Line("Path", PathWidth, PathWidth);
        path.Color = PathColor;
        ghost = GameObject.Child("Ghost").Add(new SpriteRenderer { Picture = ring, Size = Radius * 2.1f, Order = Order, Color = PathColor, Enabled = false });
        keys = [Keys(Seat.Red), Keys(Seat.Blue)];
        GameObject.Add(new TurnControls { Red = keys[0], Blue = keys[1] });
        Transform.Position2 = Thing.Position2;
    }

    protected override void LateFrame()
    {
        Transform.Position2 = Thing.Position2;
        if (Choice is not null) OfferChoice(Choice);
        if (finger is null) return;
        if (!MayPull()) Drop();
        else Show(Pull);
    }

    protected override void OnDisabled() => Drop();

    private void Take(Tocco tocco)
    {
        if (finger?.GivesWayTo(tocco) == false) return;
        if ((IsForKeys && !tocco.fromKeys) || !MayPull() || !Choose(tocco.posizioneInizialeWorld.AsVector2())) return;
        VelmaroTween.Cancella(GameObject);
        finger = tocco;
        band.Color = Color;
        tip = Thing.Position2;
    }

    private bool Choose(Vector2 place)
    {
        if (Choice is null) return true;
        if (Choice.MinBy(thing => Vector2.DistanceSquared(thing.Position2, place)) is not { } nearest || Vector2.Distance(nearest.Position2, place) >= Reach) return false;
        Thing = nearest;
        return true;
    }

    /// <summary>Keys jump from thing to thing, and glide as soon as they hold one.</summary>
    private void OfferChoice(IReadOnlyList<Transform> things)
    {
        places.Clear();
        if (MayPull())
            for (int i = 0; i < things.Count; i++) places.Add(things[i].Position2);
        foreach (SeatControl control in keys) control.Choices = IsAiming ? null : places;
    }

    private void LetGo(Tocco tocco)
    {
        if (tocco != finger) return;
        Vector2 pull = Pull;
        Drop();
        if (pull != Vector2.Zero && MayPull()) Shoot(pull);
    }

    private void Show(Vector2 pull)
    {
        band.Enabled = path.Enabled = pull != Vector2.Zero;
        ghost.Enabled = false;
        float length = pull.Length();
        View.GameObject.Need<GameCamera>().Zoom = 1 + length * ZoomPerUnit;
        if (length == 0) return;
        Vector2 from = Thing.Position2;
        band.SetPoints(from - pull * (Radius / length), PlaceFor(pull));
        float sight = SightGrows ? Sight * length / LongestPull : Sight;
        RayHit2D? hit = World.Physics2D.CircleCast(from, Radius, pull, sight, Obstacles, ignoreInside: true);
        Vector2 end = from + pull / length * (hit?.Distance ?? sight);
        tip = Vector2.Lerp(tip, end, MathF.Min(World.Clock.DeltaTime * FollowSpeed, 1));
        path.SetPoints(from + pull * (Radius / length), tip);
        ghost.Enabled = hit is not null;
        ghost.Transform.Position2 = tip;
    }

    private LineRenderer Line(string name, float from, float to) =>
        GameObject.Child(name).Add(new LineRenderer { InWorld = true, StartWidth = from, EndWidth = to, Order = Order, Enabled = false });

    private SeatControl Keys(Seat seat) => Transform.Parent!.GameObject.Child($"Keys {seat}").Add(new SeatControl
    {
        Seat = seat,
        Kind = ControlKind.Pointer,
        Area = new(KeysArea),
        Start = new(0, seat == Seat.Red ? -KeysPlace : KeysPlace),
        Leads = Choice is null ? Transform : null,
        IsPrecise = true,
        Carries = () => IsAiming,
    });
}
