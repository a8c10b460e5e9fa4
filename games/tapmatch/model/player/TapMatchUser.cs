using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>How far the player has come.</summary>
public sealed class TapMatchUser : ModelBase
{
    public const string GAME_ID = "64_TAPMATCH";

    private const string HAS_EVER_LOST_PREF = "hasEverLost";

    public TapMatchUser()
        : base(null) => Load();

    public static TapMatchUser instance => World.Current.Service<TapMatchUser>();

    public override string storageName => "TapMatch.TapMatchUser";

    public bool hasEverLost { get; set; }

    /// <summary>Grows with every solved level; 0 before the first start.</summary>
    public int currentLevelNumberUncapped => GameUser.FindOrInitialize(GAME_ID).levelNumber;

    /// <summary>The level that is played: the later ones come again after the last.</summary>
    public int currentLevelNumberCapped => LevelConfigs.GetCappedLevelNumber(currentLevelNumberUncapped);

    public int currentChapterNumber =>
        LevelLoader.GetChapterNumber(LevelLoader.levelConfigs.GetLevelPath(currentLevelNumberCapped));

    public bool IsLockedChapter(int chapterNumber) => currentChapterNumber < chapterNumber;

    public void IncreaseLevelNumber() => GameUser.FindOrInitialize(GAME_ID).IncreaseLevelNumber();

    public override void Load() => hasEverLost = GetPrefBool(HAS_EVER_LOST_PREF, false);

    public override void Save()
    {
        SetPrefBool(HAS_EVER_LOST_PREF, hasEverLost);
        base.Save();
    }
}
