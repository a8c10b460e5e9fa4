using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix;

/// <summary>A match without menus, in which one level of a test plays.</summary>
public sealed class MatchStage
{
    private readonly MatchTable table;
    private Func<LevelBase> make = null!;

    public MatchStage() => table = new(Game(root => root.Add(make())));

    public World World => table.World;
    public MatchController Match => table.Match;

    public static Gioco Game(Action<GameObject>? template, SeatStyle seats = SeatStyle.Edge, bool isSingle = false, bool isLevels = false) => new()
    {
        id = "0_TEST",
        template = template,
        immagineHeader = _ => { },
        coloreSfondoGioco = Palette.Sand,
        seats = seats,
        isSingle = isSingle || isLevels,
        // Such a game has many levels and shows the end of each itself.
        showMenuNextLevel = isLevels,
        skipWinAnimation = isLevels,
    };

    /// <summary>Opens a match and waits for GO, or only until the level is there.</summary>
    public T Play<T>(T level, Difficolta? against = null, bool untilGo = true) where T : LevelBase
    {
        make = () => level;
        table.Open<T>(against);
        if (untilGo) Until(() => !Match.cooldown.isPlaying);
        return level;
    }

    public void Until(Func<bool> condition) => table.Until(condition);
    public void Wait(float seconds) => table.Wait(seconds);
}
