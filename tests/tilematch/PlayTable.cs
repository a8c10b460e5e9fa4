using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.NPlayers.Mahjong;
using Harrowmint.Shared.Models;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Main.View;

namespace Doravix.TileMatch.Tests;

/// <summary>The whole game in its hub, at any place of the map, with somebody who may play it.</summary>
internal sealed class PlayTable : IDisposable
{
    private readonly MatchTable table;
    private readonly Thread own = Thread.CurrentThread;
    private readonly List<string> faults = [];

    /// <param name="pay">Who takes the diamonds, if any are to be had.</param>
    public PlayTable(int level, int seed = 1, Func<int, bool>? pay = null)
    {
        EngineLog.Heard += Note;
        table = new(MahjongGame.Gioco, seed);
        World.Service<DiamondPurse>().Take = pay;
        GameUser.FindOrInitialize(MahjongController.GAME_ID).levelNumber = level;
        table.Match.GiocoPlayerVSCPU(Difficolta.Easy);
        table.Until(() => LevelView.instance is { levelViewInitialized: true });
    }

    public World World => table.World;
    public MatchController Match => table.Match;
    public static LevelView View => LevelView.instance!;
    public static PopupManager Popups => PopupManager.instance!;
    public static MahjongController Bridge => MahjongController.instance!;

    /// <summary>Where the next start of the program goes on.</summary>
    public int MapLevel => World.Preferences.GetInt(GameUser.FindOrInitialize(MahjongController.GAME_ID).GetPrefKey(nameof(GameUser.levelNumber)));

    public void Sit()
    {
        ScriptedPerson person = MahjongGame.Gioco.persona!();
        person.Random = new(1);
        Bridge.GameObject.Add(person);
    }

    /// <summary>Plays this level in place of the one from the map.</summary>
    public void Play(Level level)
    {
        View.GiveUp();
        Bridge.StartLevel(level);
        Until(() => View.level == level && !View.inputBlocked);
    }

    public void Escape() => World.Strike(Key.Escape, .05f, 1);

    public void Until(Func<bool> condition) => table.Until(condition);
    public void Wait(float seconds) => table.Wait(seconds);

    /// <summary>Whatever was logged as an error fails the test that sat here.</summary>
    public void Dispose()
    {
        World.Close();
        EngineLog.Heard -= Note;
        Assert.True(faults.Count == 0, string.Concat(faults));
    }

    private void Note(LogLine line)
    {
        if (line.Kind >= LogKind.Error && Thread.CurrentThread == own) faults.Add(line.Message + line.Fault?.StackTrace);
    }
}
