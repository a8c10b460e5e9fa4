using Doravix.Engine;

namespace Harrowmint.Doravix.RockPaperScissors;

/// <summary>Likes one figure best, changes its mind now and then, and sometimes dreams a round away.</summary>
internal sealed class RockPaperScissorsPerson : ScriptedPerson
{
    private const float Favours = .25f, Presses = .8f;
    private RockPaperScissorsController game = null!;
    private int favourite;

    protected override (float Low, float High) Pace => (.5f, 1.4f);

    protected override void Created()
    {
        game = GameObject.Need<RockPaperScissorsController>();
        favourite = Random.Next(3);
    }

    protected override void Act()
    {
        if (game.choosingAllowed && Random.NextSingle() < Presses) Tap(Controls[Random.NextSingle() < Favours ? favourite : Random.Next(3)]);
    }
}
