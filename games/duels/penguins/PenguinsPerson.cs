/*
 * Plays a seat through its stick, as a hand would. Act takes turns: one call points the stick at a
 * fish, the next lets go, and that release makes the penguin slide. The flag aims carries the turn
 * from call to call and also picks the range of Pace.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>Points at the nearest fish, not quite straight, and lets go. It forgets the hole now and then.</summary>
internal sealed class PenguinsPerson : ScriptedPerson
{
    private const float Steady = .06f, Shaky = .3f, HoleWidth = 1.6f, Forgets = .25f;
    private ControllerPinguini game = null!;
    private Pinguino own = null!;
    private float hand;
    private bool aims;

    protected override (float Low, float High) Pace => aims ? (.25f, .45f) : (.3f, .8f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerPinguini>();
        own = Seat == Seat.Red ? game.giocatoreRosso : game.giocatoreBlu;
        hand = Random.Between(Steady, Shaky);
    }

    protected override void Act()
    {
        if (aims || !own.canTap)
        {
            Steer(Vector2.Zero);
            aims = false;
            return;
        }
        if (game.PrendiPesceEdibilePiuVicino(own.Transform.Position) is not { } fish) return;
        Vector2 way = fish.Transform.Position2 - own.Transform.Position2;
        if (way == Vector2.Zero) return;
        // The hole lies at the origin; along is how far down the line it comes, beside how far off
        // it. From (0, -5) to a fish at (0, 3) they are 5 and 0, so the hole is ahead.
        float along = Vector2.Dot(-own.Transform.Position2, Vector2.Normalize(way)), beside = (own.Transform.Position2 + Vector2.Normalize(way) * along).Length();
        bool isHoleAhead = along > 0 && along < way.Length() + 2 && beside < HoleWidth;
        // Turns 60 degrees aside for the hole, except in about one case of four, and adds this
        // hand's own tremble.
        float turn = (isHoleAhead && Random.NextSingle() > Forgets ? MathF.PI / 3 : 0) + Random.Between(-hand, hand);
        Vector2 aim = Vector2.Transform(Vector2.Normalize(way), Matrix3x2.CreateRotation(turn));
        // It comes down first, and points in the next frame.
        Steer(aim);
        Steer(aim);
        aims = true;
    }
}
