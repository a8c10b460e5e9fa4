namespace Quillster.Mahjong.Map.Model;

/// <summary>
/// The player's place on the map of levels. It has to exist before a level ends, or the win does not count.
/// </summary>
public sealed class MapModel : SingletonBase<MapModel>
{
    public const int LEVELS_COUNT = 180;

    /// <summary>The way leads through lands of so many levels.</summary>
    public const int LEVELS_PER_LAND = 20;

    /// <summary>The current level as last saved by this model.</summary>
    private int storedCurrentLevelNumberUncapped = 1;

    public MapModel()
    {
        Load();
        FixCurrentLevel();
        LevelEvents.instance.OnFinished += OnLevelFinished;
    }

    public event Action? OnCurrentLevelNumberChanged;

    /// <summary>One past the last level once that has been won.</summary>
    public int currentLevelNumberUncapped
    {
        get => GameUser.levelNumber;
        set
        {
            GameUser.levelNumber = value;
            GameUser.Save();
        }
    }

    public int currentLevelNumberCapped => Math.Min(currentLevelNumberUncapped, LEVELS_COUNT);

    /// <summary>The current level when the model was created.</summary>
    public int previousLevelNumberUncapped { get; private set; } = 1;

    public int previousLevelNumberCapped => Math.Min(previousLevelNumberUncapped, LEVELS_COUNT);

    private static IGameUser GameUser => ModelHost.Current.Services.GameUser;

    public void Load()
    {
        currentLevelNumberUncapped = GameUser.levelNumber;
        previousLevelNumberUncapped = currentLevelNumberUncapped;
        storedCurrentLevelNumberUncapped = currentLevelNumberUncapped;
    }

    public void Save()
    {
        if (storedCurrentLevelNumberUncapped == currentLevelNumberUncapped)
            return;
        GameUser.Save();
        storedCurrentLevelNumberUncapped = currentLevelNumberUncapped;
        OnCurrentLevelNumberChanged?.Invoke();
    }

    /// <summary>Moves past the last level when it was won before the map counted that far.</summary>
    public void FixCurrentLevel()
    {
        if (currentLevelNumberUncapped < LEVELS_COUNT
            || LevelProgress.FindOrInitializeByLevelNumber(currentLevelNumberUncapped).solvedCount < 1)
            return;
        currentLevelNumberUncapped++;
        Save();
        ModelLog.Debug($"Fixed current level uncapped to {currentLevelNumberUncapped}");
    }

    private void OnLevelFinished(Level level)
    {
        if (level.finishReason != Level.FinishReason.Success)
            return;
        if (level.number == currentLevelNumberUncapped)
        {
            currentLevelNumberUncapped++;
            Save();
        }
        level.booster?.CollectCardsForWin();
    }
}
