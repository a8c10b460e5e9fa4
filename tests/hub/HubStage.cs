using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>A hub without menus, in which one level of a test plays.</summary>
internal sealed class HubStage
{
    private Func<LevelBase> make = null!;

    public HubStage()
    {
        ThreadUtil.Initialize();
        Hub = HubTemplate.Create();
        Hub.giocoSelezionato = Game(root => root.Add(make()));
    }

    public World World { get; } = new(1);
    public Controller Hub { get; }

    public static Gioco Game(Action<GameObject>? template, SeatStyle seats = SeatStyle.Edge, bool isSingle = false, bool isLevels = false) => new()
    {
        id = "0_TEST",
        template = template,
        immagineHeader = _ => { },
        coloreSfondoGioco = Palette.Sand,
        postazioni = seats,
        isSingle = isSingle || isLevels,
        // Such a game has many levels and shows the end of each itself.
        showMenuNextLevel = isLevels,
        skipWinAnimation = isLevels,
    };

    /// <summary>Opens a match and waits for GO, or only until the level is there.</summary>
    public T Play<T>(T level, Difficolta? against = null, bool untilGo = true) where T : LevelBase
    {
        make = () => level;
        if (against is { } difficulty) Hub.GiocoPlayerVSCPU(difficulty);
        else Hub.GiocoPlayerVSPlayer();
        Until(() => Hub.cooldown.isPlaying);
        if (untilGo) Until(() => !Hub.cooldown.isPlaying);
        return level;
    }

    public void Until(Func<bool> condition) => Assert.True(HeadlessHost.Run(World, condition, 20));
    public void Wait(float seconds) => HeadlessHost.Run(World, seconds);
}
