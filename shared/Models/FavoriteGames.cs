/*
 * Keeps the starred game IDs in one comma-separated preference. The constructor loads the list,
 * and adding or removing an ID writes the whole list back and flushes it.
 */
namespace Harrowmint.Shared.Models;

/// <summary>The games that got a star, oldest first.</summary>
public sealed class FavoriteGames : ModelBase
{
    private const string FavoriteGameIDs = "FavoriteGameIDs";

    public FavoriteGames() : base(null) => Load();

    public static FavoriteGames instance => Container.instance.GetInstance<FavoriteGames>();

    public List<string> favoriteGameIDs { get; private set; } = [];

    public void AddFavoriteGameID(string gameID)
    {
        favoriteGameIDs.Add(gameID);
        Save();
    }

    public void RemoveFavoriteGameID(string gameID)
    {
        favoriteGameIDs.Remove(gameID);
        Save();
    }

    public bool ContainsFavoriteGameID(string gameID) => favoriteGameIDs.Contains(gameID);

    public override void Load()
    {
        string ids = GetPrefString(FavoriteGameIDs, "");
        // Empty text is caught first, since splitting it would give one empty ID. Trimming drops
        // the space that Save puts after each comma.
        favoriteGameIDs = ids == "" ? [] : [.. ids.Split(',', StringSplitOptions.TrimEntries)];
    }

    public override void Save()
    {
        SetPrefString(FavoriteGameIDs, string.Join(", ", favoriteGameIDs));
        base.Save();
    }
}
