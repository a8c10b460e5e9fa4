/*
 * Plays the game by script. Each Act taps a tile picked by Choose while the level takes input, or
 * else a button from the choices that LevelKeys gathers.
 */
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>Takes what fits the stack, otherwise what has most partners in sight, if awake. Presses whatever button is the only way on.</summary>
internal sealed class TapMatchPerson : ScriptedPerson
{
    private TapMatchController game = null!;
    private LevelKeys keys = null!;
    private float attention;

    protected override (float Low, float High) Pace => (.35f, .8f);

    protected override void Created()
    {
        (game, keys) = (GameObject.Need<TapMatchController>(), GameObject.Need<LevelKeys>());
        // The chance of a considered move: at .6 about four moves in ten are random, at 1
        // practically none.
        attention = Random.Between(.6f, 1);
    }

    protected override void Act()
    {
        if (game.levelView.level is not { } level || game.gameWon) return;
        if (!game.levelView.inputBlocked && level.state == Level.State.Running && Choose(level) is { } tile)
            Tap(game.levelView.FindTileView(tile)!.Transform.Position2);
        else if (keys.Choices is [var only, ..] && (level.finished || keys.Choices.Count == 1)) Tap(only);
    }

    private Tile? Choose(Level level)
    {
        IReadOnlyList<Tile> free = [.. level.accessibleTiles.Where(tile =>
            game.levelView.whitelistedTiles?.Contains(tile) != false && game.levelView.FindTileView(tile) is not null)];
        if (free.Count > 0 && Random.NextSingle() > attention) return free[Random.Next(free.Count)];
        // An unsolved match in the stack weighs 10, each free tile of the same icon 1, itself
        // included. One match and two free tiles give 12, four free tiles alone give 4. The random
        // part stays below 1, so it only breaks ties.
        return free.Count == 0 ? null : free.MaxBy(tile =>
            10 * level.stack.tiles.Count(other => !other.solved && other.iconNumber == tile.iconNumber) + free.Count(other => other.iconNumber == tile.iconNumber)
                + Random.NextSingle());
    }
}
