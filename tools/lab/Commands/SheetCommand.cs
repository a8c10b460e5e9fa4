/*
 * Puts the same view of many games on one sheet, to compare them. Run picks the games, all or one
 * family in any case of letters, and then either one look or the moments of a match for each.
 * Every picture is labelled with the game's id.
 */
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Shows all games beside each other, so that sameness shows.</summary>
internal sealed class SheetCommand : ICommand
{
    private const string Usual = "8";

    public string Name => "sheet";
    public string Usage => $"sheet [FAMILY] [--card | --steps | --menu | --at {Usual} | --when {Moment.Words}] "
        + "[--mode two|bot --seats beside|facing --language de --size 180x320 --out DIR]";
    public string Summary => "the same second of every game, or its card, tutorial or menu, on one sheet";

    public int Run(Arguments arguments)
    {
        // Only the first look found among the options counts, and it takes precedence over
        // moments.
        string? family = arguments.Plain(0), look = GameLooks.All.Keys.FirstOrDefault(arguments.Has);
        IPlayable[] games = [.. Playables.All.Where(game => family is null || game.Family.Equals(family, StringComparison.OrdinalIgnoreCase))];
        if (games.Length == 0) throw new ArgumentException(
            $"There is no game in '{family}'. Families: {string.Join(' ', Playables.All.Select(game => game.Family).Distinct()).ToLowerInvariant()}.");
        Moment[] moments = Moment.Parse(arguments, Usual);
        // Counts the pictures, not the games: 5 games at 3 moments make 15, which is above 12 and
        // brings the smaller default size.
        bool isMany = games.Length * (look is null ? moments.Length : 1) > 12;

        using var photographer = new Photographer(arguments, arguments.Size("size", isMany ? 180 : 270, isMany ? 320 : 480));
        foreach (IPlayable game in games)
            if (look is null) photographer.TakeMatch(game, moments, game.Id);
            else photographer.TakeLook(game, look, game.Id);
        photographer.Save($"sheet{(family is null ? "" : "-" + family)}");
        return photographer.ExitCode;
    }
}
