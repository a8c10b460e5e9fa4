/*
 * Plays by tapping the board: its attention is drawn once in Created, and each Act then asks
 * DotsBoxesBot for a line and taps it.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>Takes the boxes that it sees, and mostly avoids giving any away.</summary>
internal sealed class DotsBoxesPerson : ScriptedPerson
{
    private DotsBoxesController game = null!;
    private DotsBoxesChances attention;

    protected override (float Low, float High) Pace => (.5f, 1.3f);

    protected override void Created()
    {
        game = GameObject.Need<DotsBoxesController>();
        attention = new(Random.Between(.8f, 1), Random.Between(.7f, 1));
    }

    protected override void Act()
    {
        // ChooseLine runs only after both checks, so nothing is picked outside its own open turn.
        if (game.turns.IsOpen && game.turns.Current == Player) Tap(game.lines.InWorld(DotsBoxesBot.ChooseLine(game.griglia, attention, Random)));
    }
}
