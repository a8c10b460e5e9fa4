/*
 * Connects the game's rules to the engine: CreateHost makes one MahjongServices for a world and
 * hands it to a new ModelHost as log, preferences and user at once, together with delegates for
 * clocks, network, payment and text resources.
 */
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.NPlayers.Mahjong;

/// <summary>Lends the rules what they need of the program.</summary>
internal sealed class MahjongServices(World world) : IModelLog, IPreferences, IGameUser
{
    private readonly GameUser user = GameUser.FindOrInitialize(MahjongController.GAME_ID);

    public bool DebugEnabled => EngineLog.IsOn && EngineLog.ShowsDebug;
    /// <summary>
    /// Levels count from 1: a stored 0 reads as 1, while the setter passes its value on unchanged.
    /// </summary>
    public int levelNumber { get => Math.Max(1, user.levelNumber); set => user.levelNumber = value; }

    public static ModelHost CreateHost(World world)
    {
        var services = new MahjongServices(world);
        // The seed is drawn from the world's own random numbers, so each host moves that sequence
        // on. A missing text throws, so the rules never receive null for it.
        return new(new()
        {
            Log = services,
            Preferences = services,
            GameUser = services,
            Random = new(world.Random.Next()),
            GameTime = () => (float)world.Clock.Time,
            RealTime = () => world.Clock.UnscaledTime,
            HasNetwork = () => world.Service<Platform>().Device.HasNetwork,
            PayDiamonds = world.Service<DiamondPurse>().Pay,
            LoadText = path => Resources.Text(path) ?? throw new FileNotFoundException($"There is no resource '{path}'."),
        });
    }

    public void Debug(string message) => EngineLog.Write(new(LogKind.Debug, message));
    public void Warning(string message) => EngineLog.Warning(message);
    public void Error(string message) => EngineLog.Error(message);

    public int GetInt(string key, int defaultValue) => world.Preferences.GetInt(key, defaultValue);
    public void SetInt(string key, int value) => world.Preferences.SetInt(key, value);

    /// <summary>The store writes itself in the background: no move waits for the disk.</summary>
    void IPreferences.Save() { }

    void IGameUser.Save() => user.Save();
}
