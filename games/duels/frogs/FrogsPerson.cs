using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

/// <summary>Jumps at what is in front of it, a little late, and now and then without looking.</summary>
internal sealed class FrogsPerson : ScriptedPerson
{
    private const float Calm = .001f, Hasty = .009f, Bored = .03f;
    private Rana own = null!;
    private float haste;

    protected override (float Low, float High) Pace => (.08f, .2f);

    protected override void Created()
    {
        ControllerRane game = GameObject.Need<ControllerRane>();
        own = Seat == Seat.Red ? game.redFrog : game.ranaBlu;
        haste = Random.Between(Calm, Hasty);
    }

    protected override void Act()
    {
        if (own.isJumping || own.isMorto) return;
        bool isSafe = own.FindPad() is not null;
        if ((isSafe && (own.SeesInsect() || Random.NextSingle() < Bored)) || Random.NextSingle() < haste) Tap(Control);
    }
}
