using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>Hammers the button as fast as its thumb can, and every thumb is different.</summary>
internal sealed class TugOfWarPerson : ScriptedPerson
{
    private const float Fastest = .1f, Slowest = .18f, Unsteady = .04f;
    private ControllerPullTheRope game = null!;
    private float pause;

    protected override (float Low, float High) Pace => (pause - Unsteady, pause + Unsteady);

    protected override void Created()
    {
        game = GameObject.Need<ControllerPullTheRope>();
        pause = Random.Between(Fastest, Slowest);
    }

    protected override void Act()
    {
        if (!game.isGameRunning) return;
        Tap(Control);
    }
}
