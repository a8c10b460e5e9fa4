/*
 * Plays the duel by watching isTecaAlzata once in each Act and tapping when its planned moment has
 * come.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Diamante;

/// <summary>Grabs a moment after the case has moved. Mere impatience sometimes sends the hand off too early.</summary>
internal sealed class DiamondPerson : ScriptedPerson
{
    private const float ImpatienceASecond = .05f;
    private ControllerDiamante game = null!;
    private bool wasOpen;
    private double grabsAt;
    private float reaction;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<ControllerDiamante>();
        reaction = Random.Between(.3f, .48f);
    }

    protected override void Act()
    {
        double now = World.Clock.Time;
        // Planned once, on the change from closed to open: .3 to .48 times .75 to 1.5 gives .225
        // to .72 seconds.
        if (game.isTecaAlzata && !wasOpen) grabsAt = now + reaction * Random.Between(.75f, 1.5f);
        wasOpen = game.isTecaAlzata;
        // Multiplying by the frame's length makes the chance about 5% a second at any frame rate.
        bool grabs = wasOpen ? now >= grabsAt : game.canTap && Random.NextSingle() < ImpatienceASecond * World.Clock.DeltaTime;
        if (!grabs) return;
        grabsAt = now + Random.Between(.75f, 1.5f);
        Tap(Control);
    }
}
