using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>Charges at the other, unless the rim is too near; then back to the middle first.</summary>
internal sealed class SpinningTopsPerson : ScriptedPerson
{
    private const float Safe = 1.3f, Error = .9f, Laziest = .35f, Keenest = .8f;

    /// <summary>How often it pushes at all.</summary>
    private float zeal;
    private ControllerTrottole game = null!;

    protected override (float Low, float High) Pace => (.14f, .32f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerTrottole>();
        zeal = Random.Between(Laziest, Keenest);
    }

    protected override void Act()
    {
        (Trottola own, Trottola other) = Seat == Seat.Red ? (game.giocatoreSUD, game.giocatoreNORD) : (game.giocatoreNORD, game.giocatoreSUD);
        Vector2 place = TopLook.Flat(own.myRigidbody.Position), goal = other.morto || place.Length() > Safe ? Vector2.Zero : TopLook.Flat(other.myRigidbody.Position);
        if (Random.NextSingle() < zeal) Push(goal - place, Error);
        else Steer(Vector2.Zero);
    }
}
