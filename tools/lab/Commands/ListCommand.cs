/*
 * Prints a line for each playable game with tabs between id, title and modes, the modes in lower
 * case. A world is made first because the titles depend on its language.
 */
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

internal sealed class ListCommand : ICommand
{
    public string Name => "list";
    public string Usage => "list";
    public string Summary => "every game that can be started: id, title, modes";

    public int Run(Arguments arguments)
    {
        // Titles come in the language of a world.
        _ = new World();
        foreach (IPlayable game in Playables.All)
            Console.WriteLine($"{game.Id}\t{game.Title}\t{string.Join(' ', game.Modes.Select(m => m.ToString().ToLowerInvariant()))}");
        return 0;
    }
}
