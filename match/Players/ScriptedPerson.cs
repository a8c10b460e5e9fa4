using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>
/// Plays a game by a simple script, with fingers like everybody else. It sits on the game's own object and lives as long. Override
/// <see cref="Act"/>, which is called about as often as a person decides something.
/// </summary>
public abstract class ScriptedPerson : Component
{
    private double nextAct;
    private readonly Finger?[] thumbs = new Finger?[2];

    public Seat Seat { get; set; } = Seat.Red;

    /// <summary>The same for games of two sides.</summary>
    protected Giocatore Giocatore => Seat == Seat.Red ? Giocatore.ROSSO : Giocatore.BLU;

    /// <summary>The same for games that count their players.</summary>
    protected Player Player => Seat == Seat.Red ? Player.RED : Player.BLUE;

    /// <summary>The person's own chance: who sits there must not change what the dice show.</summary>
    public Random Random { get; set; } = new(0);

    /// <summary>How many times as long it takes over every decision.</summary>
    public float Slowness { get; set; } = 1;

    /// <summary>All controls of this seat.</summary>
    protected SeatControl[] Controls => field ??= [.. GameObject.AllInChildren<SeatControl>(includeInactive: true).Where(control => control.Seat == Seat)];

    /// <summary>The only one, or the first of them.</summary>
    protected SeatControl Control => Controls[0];

    /// <summary>Seconds of game time between two decisions, shortest and longest.</summary>
    protected virtual (float Low, float High) Pace => (.5f, 1);

    /// <summary>Joins a game that is there.</summary>
    public ScriptedPerson SitDown(GameObject game, Seat seat, int seed)
    {
        (Seat, Random) = (seat, new(seed));
        return game.Add(this);
    }

    protected abstract void Act();

    protected override void Frame()
    {
        // Behind an advertisement nothing is seen, and time stands still.
        if (World.Clock.TimeScale == 0 || World.Clock.Time < nextAct) return;
        nextAct = World.Clock.Time + Random.Between(Pace.Low, Pace.High) * Slowness;
        Act();
    }

    /// <summary>Leaves a match that leads nowhere.</summary>
    protected static void GiveUp() => GameView.instance?.Exit();

    /// <summary>Touches a place in the game's world for a moment.</summary>
    protected void Tap(Vector2 place) => TapScreen(Camera.Main(World)!.ToScreen(place));

    /// <summary>Touches a control of this seat.</summary>
    protected void Tap(SeatControl control) => TapScreen(control.ScreenPosition);

    /// <summary>Holds this seat's stick in a direction of the screen, at most 1 long, until told otherwise. Nothing lets it go.</summary>
    /// <param name="index">Which of two sticks.</param>
    protected void Steer(Vector2 way, int index = 0)
    {
        ref Finger? thumb = ref thumbs[index];
        if (thumb is { IsDown: false }) thumb = null;
        if (way == Vector2.Zero || FindStick(index) is not { } stick)
        {
            if (thumb is not null) World.Input.Release(thumb);
            thumb = null;
            return;
        }
        // It comes down in the middle, and slides from there.
        if (thumb is null) thumb = World.Input.Press(stick.ScreenPosition, FingerSource.Bot, Seat);
        else World.Input.Move(thumb, stick.ScreenPosition + way * stick.ScreenRadius);
    }

    /// <summary>Pushes this seat's stick to its edge.</summary>
    /// <param name="error">How far the goal at the end of the way may be missed, to each side.</param>
    protected void Push(Vector2 way, float error) =>
        Steer(Vector2.Normalize(way + new Vector2(Random.Between(-1, 1), Random.Between(-1, 1)) * error));

    protected override void OnDisabled()
    {
        for (int i = 0; i < thumbs.Length; i++) Steer(Vector2.Zero, i);
    }

    /// <summary>A way that goes wrong by an angle, at most this one.</summary>
    protected Vector2 Stray(Vector2 way, float most)
    {
        (float sin, float cos) = MathF.SinCos(Random.Between(-most, most));
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }

    /// <summary>The one that listens now.</summary>
    private SeatControl? FindStick(int index)
    {
        foreach (SeatControl control in GameObject.AllInChildren<SeatControl>())
            if (control.Kind == ControlKind.Stick && control.Index == index && control.Seat == Seat) return control;
        return null;
    }

    private void TapScreen(Vector2 place) => World.Input.Release(World.Input.Press(place, FingerSource.Bot, Seat));
}
