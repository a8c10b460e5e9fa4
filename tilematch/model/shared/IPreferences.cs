namespace Quillster.Mahjong.Shared.Model;

/// <summary>The app's store of saved integers.</summary>
public interface IPreferences
{
    int GetInt(string key, int defaultValue);

    void SetInt(string key, int value);

    /// <summary>Writes the store to disk.</summary>
    void Save();
}
