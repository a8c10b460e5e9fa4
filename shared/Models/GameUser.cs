/*
 * Holds the level reached in one game, stored under that game's ID. FindOrInitialize hands out one
 * shared object per ID and world, so its callers see the same number and the same OnSaved event.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Models;

/// <summary>How far somebody has come in a game with levels.</summary>
public sealed class GameUser : ModelBase
{
    private GameUser(string gameId) : base(gameId) => Load();

    public event Action? OnSaved;

    public string gameId => storageId!;
    public int levelNumber { get; set; }

    public static GameUser FindOrInitialize(string gameId) => World.Current.Service<ModelsById<GameUser>>().FindOrAdd(gameId, () => new(gameId));

    public void IncreaseLevelNumber()
    {
        levelNumber++;
        Save();
    }

    public override void Load() => levelNumber = GetPrefInt(nameof(levelNumber), 0);

    public override void Save()
    {
        SetPrefInt(nameof(levelNumber), levelNumber);
        base.Save();
        // Raised after the flush, when the new level is already stored.
        OnSaved?.Invoke();
    }
}
