using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>Charges at the other, unless the rim is too near; then back to the middle first.</summary>
internal sealed class SpinningTopsPerson : ScriptedPerson
{
    private const float Safe = 1.5f, Error = .5f;
    private ControllerTrottole game = null!;
    private SeatControl stick = null!;
    private Finger? finger;

    protected override (float Low, float High) Pace => (.14f, .32f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerTrottole>();
        stick = GameObject.AllInChildren<SeatControl>(includeInactive: true).First(control => control.Seat == Seat);
    }

    protected override void OnDisabled()
    {
        if (finger is not null) World.Input.Release(finger);
    }

    protected override void Act()
    {
        if (finger is not { IsDown: true }) finger = World.Input.Press(stick.ScreenPosition, FingerSource.Bot, Seat);
        (Trottola own, Trottola other) = Seat == Seat.Red ? (game.giocatoreSUD, game.giocatoreNORD) : (game.giocatoreNORD, game.giocatoreSUD);
        Vector2 place = TopLook.Flat(own.myRigidbody.Position), goal = other.morto || place.Length() > Safe ? Vector2.Zero : TopLook.Flat(other.myRigidbody.Position);
        Vector2 way = goal - place + new Vector2(Random.Between(-1, 1), Random.Between(-1, 1)) * Error;
        World.Input.Move(finger, stick.ScreenPosition + Vector2.Normalize(way) * stick.ScreenRadius);
    }
}
