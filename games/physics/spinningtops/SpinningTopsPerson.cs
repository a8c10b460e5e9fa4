using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>Charges at the other, unless the rim is too near; then back to the middle first.</summary>
internal sealed class SpinningTopsPerson : ScriptedPerson
{
    private const float Safe = 1.5f, Error = .5f;
    private ControllerTrottole game = null!;

    protected override (float Low, float High) Pace => (.14f, .32f);

    protected override void Created() => game = GameObject.Need<ControllerTrottole>();

    protected override void Act()
    {
        (Trottola own, Trottola other) = Seat == Seat.Red ? (game.giocatoreSUD, game.giocatoreNORD) : (game.giocatoreNORD, game.giocatoreSUD);
        Vector2 place = TopLook.Flat(own.myRigidbody.Position), goal = other.morto || place.Length() > Safe ? Vector2.Zero : TopLook.Flat(other.myRigidbody.Position);
        Push(goal - place, Error);
    }
}
