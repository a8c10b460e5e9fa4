/*
 * Plays by tapping the cells of a queued way one by one, and asks SlidingSolver for a whole new
 * way whenever the queue is empty.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>Knows a way, and sometimes forgets it after a tap beside it.</summary>
internal sealed class SlidingPuzzlePerson : ScriptedPerson
{
    private const float Slips = .04f;
    private readonly Queue<int> way = new();
    private SlidingPuzzleGameController game = null!;

    protected override (float Low, float High) Pace => (.16f, .42f);

    protected override void Created() => game = GameObject.Need<SlidingPuzzleGameController>();

    protected override void Act()
    {
        // A solved board gives an empty way, and Dequeue below would then throw.
        if (!game.CanMove || game.Board.isSolved) return;
        if (Random.NextSingle() < Slips)
        {
            // A slip may shift tiles, and the queued cells would no longer fit the gap.
            way.Clear();
            Tap(game.layout.InWorld(Random.Next(game.Board.size * game.Board.size)));
            return;
        }
        if (way.Count == 0)
            foreach (int cell in SlidingSolver.Solve(game.Board)) way.Enqueue(cell);
        Tap(game.layout.InWorld(way.Dequeue()));
    }
}
