/*
 * Keeps two counters for each kind of help, received and used, and derives the stock as their
 * difference. A subclass only passes its short type, which serves as the storage id, and the
 * registry of the current World holds one instance of each kind. Increase, ResetToZero and Use
 * change the counters and then call Save, which stores both before it tells the listeners of this
 * power and then those of any power.
 */
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

/// <summary>The player's stock of one kind of help.</summary>
public abstract class Power : ModelBase
{
    private const string INCREASED_COUNT_PREF = "increasedCount";
    private const string USED_COUNT_PREF = "usedCount";
    private const int INITIAL_AMOUNT = 0;

    /// <summary>What one rewarded advert grants.</summary>
    private const int VIDEO_AMOUNT = 1;

    protected Power(string shortType)
        : base(shortType) => Load();

    public event Action<Power> OnSaved = delegate { };

    /// <summary>Some power was saved.</summary>
    public static event Action<Power> OnSavedAny
    {
        add => World.Current.Service<Registry>().OnSavedAny += value;
        remove => World.Current.Service<Registry>().OnSavedAny -= value;
    }

    public override string storageName => "TapMatch.Power";

    public string shortType => storageId!;

    /// <summary>How many the player ever received.</summary>
    public int increasedCount { get; private set; }

    public int usedCount { get; private set; }

    public int amount => increasedCount - usedCount;

    /// <summary>
    /// The class name is parsed as a member of TutorialLevel, so BackPower gives 5. A subclass
    /// without a member of the same name makes this throw.
    /// </summary>
    public int unlockLevelNumber => (int)Enum.Parse<TutorialLevel>(GetType().Name);

    /// <summary>
    /// The uncapped number keeps a power unlocked when the levels repeat after the last one.
    /// </summary>
    public bool locked => TapMatchUser.instance.currentLevelNumberUncapped < unlockLevelNumber;

    public static Power FindByType(Type type) =>
        FindAll().FirstOrDefault(power => power.GetType() == type) ?? throw NotInitialized(type.Name);

    public static Power FindByShortType(string shortType) =>
        FindAll().FirstOrDefault(power => power.shortType == shortType) ?? throw NotInitialized(shortType);

    /// <summary>In the order in which they unlock.</summary>
    public static IReadOnlyList<Power> FindAll() => World.Current.Service<Registry>().powers;

    public void Increase(int amount)
    {
        increasedCount += amount;
        Save();
    }

    public void VideoWatched() => Increase(VIDEO_AMOUNT);

    public void ResetToZero()
    {
        // With 7 received and 4 used, the received count drops to 4 and the amount becomes 0.
        increasedCount = usedCount;
        Save();
    }

    /// <summary>A free use leaves the stock as it is.</summary>
    public void Use(bool free)
    {
        // A free use counts on both sides: 3 received and 3 used become 4 and 4, so it works with
        // an empty stock.
        if (free)
            increasedCount++;
        else if (amount <= 0)
            throw new InvalidOperationException($"Not enough {shortType}: {amount}");
        usedCount++;
        Save();
    }

    public override void Load()
    {
        increasedCount = GetPrefInt(INCREASED_COUNT_PREF, INITIAL_AMOUNT);
        usedCount = GetPrefInt(USED_COUNT_PREF, INITIAL_AMOUNT);
    }

    public override void Save()
    {
        SetPrefInt(INCREASED_COUNT_PREF, increasedCount);
        SetPrefInt(USED_COUNT_PREF, usedCount);
        base.Save();
        OnSaved(this);
        World.Current.Service<Registry>().OnSavedAny?.Invoke(this);
    }

    private static InvalidOperationException NotInitialized(string name) => new(name + " was not intialized!");

    private sealed class Registry
    {
        public Action<Power>? OnSavedAny { get; set; }
        public Power[] powers { get; } = [new BackPower(), new CompletePower(), new ReshufflePower()];
    }
}
