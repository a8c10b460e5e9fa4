namespace Quillster.Mahjong.Shared.Model.PowerUps;

/// <summary>An item that the player holds in numbers and spends during a level or at its start.</summary>
public sealed class PowerUp : ModelBase
{
    public const string AMOUNT_PREF = "Amount";
    public const string USED_COUNT_PREF = "UsedCount";

    /// <summary>What a new player holds of each power-up that fires a bomb.</summary>
    private const int STARTING_AMOUNT = 3;

    private int currentAmount;

    internal PowerUp(Type type) : base(type.ToString())
    {
        this.type = type;
        Load();
    }

    public event Action<PowerUp>? OnChanged;

    public enum Type
    {
        Hammer,
        Highlight,
        Joker,
        MagicOrbs,
        Moves,
        Time,
    }

    public override string storageName => "101_MAHJONG.PowerUp";

    public Type type { get; }

    /// <summary>Units held.</summary>
    public int amount
    {
        get => currentAmount;
        set
        {
            if (value == currentAmount)
                return;
            currentAmount = value;
            OnChanged?.Invoke(this);
        }
    }

    /// <summary>Units spent so far.</summary>
    public int usedCount { get; private set; }

    /// <summary>May be selected before a level.</summary>
    public bool available { get; set; } = true;

    public PowerUpSettings settings { get; set; } = new();

    /// <summary>The booster whose bomb this power-up fires, or none.</summary>
    public BoosterName boosterName => type switch
    {
        Type.Hammer => BoosterName.Hammer,
        Type.Joker => BoosterName.Joker,
        _ => BoosterName.None,
    };

    public static PowerUp FindByType(Type type) => PowerUpConfig.All[(int)type];

    public static PowerUp FindByType(string typeString) => FindByType(EnumUtil.Parse<Type>(typeString));

    public static IReadOnlyList<PowerUp> FindAll() => PowerUpConfig.All;

    public override void Load()
    {
        amount = GetPrefInt(AMOUNT_PREF, boosterName == BoosterName.None ? 0 : STARTING_AMOUNT);
        usedCount = GetPrefInt(USED_COUNT_PREF, 0);
    }

    public override void Save()
    {
        SetPrefInt(AMOUNT_PREF, amount);
        SetPrefInt(USED_COUNT_PREF, usedCount);
        base.Save();
    }

    /// <summary>Spends one unit.</summary>
    public void Use()
    {
        if (amount <= 0)
            throw new InvalidOperationException(FormattableString.Invariant($"Not enough {type}: {amount}"));
        amount--;
        usedCount++;
        Save();
    }

    public void Increase(int amount)
    {
        this.amount += amount;
        Save();
    }

    /// <summary>The reward for a watched video.</summary>
    public void VideoWatched() => Increase(settings.videoAmount);

    public static void Purchase() => throw new InvalidOperationException("Unsupported!");
}
