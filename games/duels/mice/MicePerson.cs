/*
 * Plays one mouse with a single finger: Created picks the seat's mouse and draws an aim, Act
 * presses while the cheese lies roughly ahead, and LetGo lifts the finger, also when the component
 * is disabled.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>Runs when the cheese is about in front, and lets go when it is not any more.</summary>
internal sealed class MicePerson : ScriptedPerson
{
    private const float Sharp = 9, Vague = 24, Astray = 2;
    private Topolino own = null!;
    private Finger? finger;
    private float aim;

    protected override (float Low, float High) Pace => (.1f, .24f);

    protected override void Created()
    {
        ControllerTopolini game = GameObject.Need<ControllerTopolini>();
        own = Seat == Seat.Red ? game.topoRosso : game.topoBlu;
        aim = Random.Between(Sharp, Vague);
    }

    protected override void OnDisabled() => LetGo();

    protected override void Act()
    {
        Vector2 way = own.controller.formaggio.Transform.Position2 - own.Transform.Position2;
        // The remainder folds the difference into -180 to 180: headings of 350 and 10 are 20
        // apart, not 340.
        float beside = MathF.Abs(MathF.IEEERemainder(Rotations.AngleOf(way) - own.myTrans.LocalAngle, 360));
        // Once the finger is down the limit doubles, from 9 to 18 say, so a heading near the edge
        // does not make it flicker.
        bool runs = own.controller.IsFormaggioAttivo() && !own.isStunnato && beside < (finger is null ? aim : aim * Astray);
        if (!runs) LetGo();
        else finger ??= World.Input.Press(Control.ScreenPosition, FingerSource.Bot, Seat);
    }

    private void LetGo()
    {
        if (finger is not null) World.Input.Release(finger);
        finger = null;
    }
}
