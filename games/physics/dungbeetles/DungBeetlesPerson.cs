/*
 * Plays a seat by script: Created fetches the controller, and Act picks a goal from where the
 * beetle stands relative to the ball, then pushes towards it.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Runs round the ball in a wide bow, and then pushes it home, a little crooked.</summary>
internal sealed class DungBeetlesPerson : ScriptedPerson
{
    private const float Behind = 1.2f, Aside = 1.4f, Error = .3f;
    private ControllerStercorari game = null!;

    protected override (float Low, float High) Pace => (.14f, .3f);

    protected override void Created() => game = GameObject.Need<ControllerStercorari>();

    protected override void Act()
    {
        bool isRed = Seat == Seat.Red;
        float home = isRed ? -1 : 1, reach = game.letame.raggio;
        Vector2 place = (isRed ? game.stercorarioRosso : game.stercorarioBlu).Transform.Position2, ball = game.letame.Transform.Position2, from = place - ball;
        // Below zero the beetle has the ball between itself and home. Red, 3.6 straight above a
        // new ball of radius .7, gets -3.6 and no sideways offset, so its goal lies one unit
        // beyond the ball's middle and it pushes through.
        float before = from.Y * home;
        Vector2 goal;
        if (before < -reach * .5f && MathF.Abs(from.X) < reach * .8f) goal = ball + new Vector2(-from.X * .5f, home);
        else if (before < -reach) goal = ball - new Vector2(0, home * (reach + Behind));
        else goal = ball + new Vector2((from.X == 0 ? -MathF.Sign(ball.X) : MathF.Sign(from.X)) * (reach + Aside), before > reach ? 0 : -home * (reach + Behind));
        Push(goal - place, Error);
    }
}
