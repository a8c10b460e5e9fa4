/*
 * Puts views of a single game on one sheet. Run gathers the looks named by options and the moments
 * of a match, has the photographer take the looks first and the moments after them, saves the
 * sheet under the game's id and returns the photographer's exit code.
 */
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Takes pictures of a match in which scripted people play, and of what the game shows before.</summary>
internal sealed class PictureCommand : ICommand
{
    private const string Usual = "2,8,20";

    public string Name => "picture";
    public string Usage => $"picture ID [--card --steps --menu] [--at {Usual} --when {Moment.Words}] "
        + "[--mode two|bot --difficulty easy|medium|hard|online --seats beside|facing --language de --level N --banner --seed N --size 360x640 --out DIR]";
    public string Summary => "a game's card, tutorial, menu, and moments of a match, all on one sheet";

    public int Run(Arguments arguments)
    {
        IPlayable game = Playables.Find(arguments.Need(0, "The game's id"));
        string[] looks = [.. GameLooks.All.Keys.Where(arguments.Has)];
        // The usual seconds are the fallback only if no look was chosen, so that --card alone does
        // not also ask for a match.
        Moment[] moments = Moment.Parse(arguments, looks.Length == 0 ? Usual : "");
        bool isSingle = looks.Length + moments.Length == 1;

        using var photographer = new Photographer(arguments, arguments.Size("size", isSingle ? 540 : 360, isSingle ? 960 : 640, isWindow: true));
        foreach (string look in looks) photographer.TakeLook(game, look, look);
        if (moments.Length > 0) photographer.TakeMatch(game, moments);
        photographer.Save(game.Id);
        return photographer.ExitCode;
    }
}
