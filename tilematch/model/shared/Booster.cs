namespace Quillster.Mahjong.Game.Model.Boosters;

/// <summary>A special power that levels can carry. Cards raise its level, and with it the booster pairs per game.</summary>
public sealed class Booster(BoosterName name) : ModelBase(name.ToString())
{
    public const string CARDS_PREF = "Cards";
    public const string LEVEL_NUMBER_PREF = "LevelNumber";
    public const string IS_NEW_PREF = "IsNew";
    public const int CARDS_DEFAULT = 0;
    public const int LEVEL_NUMBER_DEFAULT = 1;

    public const int CARDS_PER_WIN = 3;
    private const int DIAMONDS_PER_CARD = 2;

    public event Action? OnSaved;

    public event Action? OnUpgrade;

    /// <summary>The booster was fired; its bomb is to be aimed.</summary>
    public event Action<Booster>? OnSpawnBomb;

    /// <summary>Some booster was saved.</summary>
    public static event Action<Booster> OnSavedAny
    {
        add => All.OnSavedAny += value;
        remove => All.OnSavedAny -= value;
    }

    public BoosterName name { get; } = name;

    /// <summary>Cards collected in total.</summary>
    public int cards { get; set; } = CARDS_DEFAULT;

    /// <summary>The player's level of this booster, from 1 on.</summary>
    public int levelNumber { get; set; } = LEVEL_NUMBER_DEFAULT;

    public bool isNew { get; set; }

    /// <summary>Level L at index L; index 0 is empty.</summary>
    public List<BoosterLevel?> levels { get; init; } = [null];

    public string description { get; init; } = "";

    public string unlockText { get; init; } = "";

    /// <summary>The reel that shows the booster; negative for none.</summary>
    public int reelIndex { get; init; }

    /// <summary>Its place on that reel.</summary>
    public int position { get; init; }

    public string friendlyName { get; init; } = "";

    public string friendlyBombName { get; init; } = "";

    /// <summary>Map level from which the booster is available.</summary>
    public int unlockLevel { get; init; }

    public string spawnBoosterTileTypeName => name + BoosterTile.TYPE_SUFFIX;

    public string spawnBombTileTypeName => name + BombTile.TYPE_SUFFIX;

    public bool locked => MapModel.instance.currentLevelNumberUncapped < unlockLevel;

    /// <summary>The highest level that the cards allow.</summary>
    public int availableLevelNumber
    {
        get
        {
            int number = levels.FindLastIndex(level => level is not null && level.cards <= cards);
            return number > 0 ? number : throw new InvalidOperationException("less than 0 cards?");
        }
    }

    public bool upgradeAvailable => levelNumber < availableLevelNumber;

    public bool maxLevelReached => levelNumber == MaxLevelNumber;

    public float movesSavedCount => levels[levelNumber]!.movesSavedCount;

    /// <summary>Cards above what the current level needed.</summary>
    public int cardsInThisLevel => cards - CardsFor(levelNumber);

    /// <summary>Cards from the current level to the next.</summary>
    public int totalCardsInThisLevel => maxLevelReached
        ? throw new InvalidOperationException("Max level reached!")
        : CardsFor(levelNumber + 1) - CardsFor(levelNumber);

    public int missingCardsInThisLevel => Math.Max(0, totalCardsInThisLevel - cardsInThisLevel);

    public int missingCardsForMaxLevel => Math.Max(0, CardsFor(MaxLevelNumber) - cards);

    public int absCardsInThisLevel => Math.Max(0, cardsInThisLevel);

    public int absTotalCardsInThisLevel => totalCardsInThisLevel - Math.Min(0, cardsInThisLevel);

    /// <summary>Progress from level 1 to the highest level, 0 to 1.</summary>
    public float cardsProgress => maxLevelReached
        ? 1
        : Math.Min(1, ((float)cardsInThisLevel / totalCardsInThisLevel + (levelNumber - 1)) / (MaxLevelNumber - 1));

    public int diamondsUpgradePrice => missingCardsInThisLevel * DIAMONDS_PER_CARD;

    private static Registry All => ModelHost.Current.Shared<Registry>();

    private int MaxLevelNumber => levels.Count - 1;

    /// <summary>The booster of this name, or none when the booster file does not have it.</summary>
    public static Booster? FindByName(BoosterName boosterName) => FindAll().FirstOrDefault(booster => booster.name == boosterName);

    /// <summary>All boosters in the order of the file, which is read on first use.</summary>
    public static IReadOnlyList<Booster> FindAll() => All.Boosters ??= BoostersConfig.Read();

    public static IEnumerable<Booster> FindAllWithUpgradeAvailable() => FindAll().Where(booster => booster.upgradeAvailable);

    public override void Load()
    {
        cards = GetPrefInt(CARDS_PREF, CARDS_DEFAULT);
        levelNumber = Math.Max(LEVEL_NUMBER_DEFAULT, Math.Min(MaxLevelNumber, GetPrefInt(LEVEL_NUMBER_PREF, LEVEL_NUMBER_DEFAULT)));
        isNew = GetPrefBool(IS_NEW_PREF, false);
    }

    public override void Save()
    {
        SetPrefInt(CARDS_PREF, cards);
        SetPrefInt(LEVEL_NUMBER_PREF, levelNumber);
        SetPrefBool(IS_NEW_PREF, isNew);
        base.Save();
        OnSaved?.Invoke();
        All.OnSavedAny?.Invoke(this);
    }

    /// <summary>Back to a fresh booster, without saving.</summary>
    public void Reset()
    {
        cards = CARDS_DEFAULT;
        levelNumber = LEVEL_NUMBER_DEFAULT;
        isNew = false;
    }

    /// <summary>Rises by one level.</summary>
    public void Upgrade()
    {
        if (!upgradeAvailable)
            throw new InvalidOperationException("No upgrade available - get more cards!");
        levelNumber++;
        Save();
        OnUpgrade?.Invoke();
    }

    /// <summary>Buys the cards that the next level lacks. False if the player cannot pay; then nothing changes.</summary>
    public bool PayForUpgrade()
    {
        if (maxLevelReached)
            throw new InvalidOperationException("max level reached");
        if (diamondsUpgradePrice == 0)
            throw new InvalidOperationException("No need to pay!");
        if (!ModelHost.Current.Services.PayDiamonds(diamondsUpgradePrice))
            return false;
        cards += missingCardsInThisLevel;
        Upgrade();
        return true;
    }

    /// <summary>Puts the booster at a level to try it, without saving; 0 makes it fresh.</summary>
    public void FakeLevel(int fakeLevelNumber)
    {
        ModelLog.Debug($"Faking booster {name} to level {fakeLevelNumber}");
        cards = fakeLevelNumber == 0 ? CARDS_DEFAULT : CardsFor(fakeLevelNumber) + 1;
        levelNumber = Math.Max(fakeLevelNumber, LEVEL_NUMBER_DEFAULT);
    }

    /// <summary>A draw that decides in which order boosters come. Moves are wanted late, so they rate high.</summary>
    public BoosterWithRating NewBoosterWithRating() => new(this, ModelHost.Current.Services.Random.Next(name == BoosterName.Moves ? 75 : 0, 100));

    /// <summary>The reward for a level won with this booster; its cards are turned into a level as soon as they suffice.</summary>
    public void CollectCardsForWin()
    {
        cards += CARDS_PER_WIN;
        if (upgradeAvailable)
            Upgrade();
        else
            Save();
    }

    /// <summary>Fires the booster.</summary>
    public void SpawnBomb() => OnSpawnBomb?.Invoke(this);

    private int CardsFor(int levelNumber) => levels[levelNumber]!.cards;

    private sealed class Registry
    {
        public IReadOnlyList<Booster>? Boosters;
        public Action<Booster>? OnSavedAny;
    }
}
