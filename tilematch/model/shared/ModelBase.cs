/*
 * Builds preference keys and reads and writes integers and flags under them. Subclasses override
 * Load and Save to move their fields; the setters only hand values to the preferences, so an
 * overriding Save must end with base.Save to reach the disk.
 */
namespace Quillster.Mahjong.Shared.Model;

/// <summary>Base of the saved records: typed access to the preferences under the record's own keys.</summary>
public abstract class ModelBase(string? storageId = null)
{
    public string? storageId { get; } = storageId;

    /// <summary>
    /// By default the runtime class name, so renaming such a class changes its keys.
    /// </summary>
    public virtual string storageName => GetType().Name;

    private static IPreferences Preferences => ModelHost.Current.Services.Preferences;

    public virtual void Load()
    {
    }

    /// <summary>Writes the preferences to disk.</summary>
    public virtual void Save() => Preferences.Save();

    public string GetPrefKey(string fieldName) =>
        storageId is null ? $"{storageName}.{fieldName}" : $"{storageName}.{storageId}.{fieldName}";

    public int GetPrefInt(string fieldName, int defaultValue) => Preferences.GetInt(GetPrefKey(fieldName), defaultValue);

    public void SetPrefInt(string fieldName, int value) => Preferences.SetInt(GetPrefKey(fieldName), value);

    /// <summary>
    /// Only a stored 1 reads as true.
    /// </summary>
    public bool GetPrefBool(string fieldName, bool defaultValue) => GetPrefInt(fieldName, defaultValue ? 1 : 0) == 1;

    public void SetPrefBool(string fieldName, bool value) => SetPrefInt(fieldName, value ? 1 : 0);
}
