using System.Globalization;
using Doravix.Engine;

namespace Harrowmint.Shared.Models;

/// <summary>
/// A record that outlives the program. Each field is a preference under "name.id.field", the id only where there are several records of a
/// kind. Setters change the value; <see cref="Save"/> makes sure that it is on disk.
/// </summary>
public abstract class ModelBase(string? storageId)
{
    private const string SortableDate = "u", OldDate = "dd/MM/yyyy HH:mm:ss";

    protected Preferences Preferences { get; } = World.Nearest!.Preferences;

    public string? storageId { get; set; } = storageId;

    /// <summary>The first part of every key: the class's own name, unless subclasses share the keys of their base.</summary>
    public virtual string storageName => GetType().Name;

    public virtual void Save() => Preferences.Flush();

    public virtual void Load() { }

    public string GetStoragePrefix() => storageId is null ? storageName : $"{storageName}.{storageId}";
    public string GetPrefKey(string fieldName) => $"{GetStoragePrefix()}.{fieldName}";

    public int GetPrefInt(string fieldName, int defaultValue) => Preferences.GetInt(GetPrefKey(fieldName), defaultValue);
    public void SetPrefInt(string fieldName, int value) => Preferences.SetInt(GetPrefKey(fieldName), value);
    public float GetPrefFloat(string fieldName, float defaultValue) => Preferences.GetFloat(GetPrefKey(fieldName), defaultValue);
    public void SetPrefFloat(string fieldName, float value) => Preferences.SetFloat(GetPrefKey(fieldName), value);
    public string GetPrefString(string fieldName, string defaultValue) => Preferences.GetString(GetPrefKey(fieldName), defaultValue);
    public void SetPrefString(string fieldName, string value) => Preferences.SetString(GetPrefKey(fieldName), value);
    public bool GetPrefBool(string fieldName, bool defaultValue) => GetPrefInt(fieldName, defaultValue ? 1 : 0) == 1;
    public void SetPrefBool(string fieldName, bool value) => SetPrefInt(fieldName, value ? 1 : 0);

    /// <summary>Null while nobody has chosen.</summary>
    public bool? GetPrefBoolNull(string fieldName) => GetPrefInt(fieldName, -1) switch { 1 => true, 0 => false, _ => null };

    public long GetPrefLong(string fieldName, long defaultValue)
    {
        string text = GetPrefString(fieldName, NumberText.Of(defaultValue));
        if (NumberText.TryRead(text, out long value)) return value;
        Log.Error(Invariant($"GetPrefLong({fieldName}, {defaultValue}) - Error parsing string '{text}' to long, so returning defaultValue:{defaultValue}"));
        return defaultValue;
    }

    /// <summary>Reads also what older versions stored as an int.</summary>
    public long GetPrefLongWithIntFallback(string fieldName, long defaultValue)
    {
        string text = GetPrefString(fieldName, "");
        return NumberText.TryRead(text, out long value) ? value : IntInstead(nameof(GetPrefLongWithIntFallback), fieldName, defaultValue, text, "long", (int)defaultValue);
    }

    public void SetPrefLong(string fieldName, long value) => SetPrefString(fieldName, NumberText.Of(value));

    /// <summary>Reads also what older versions stored as an int.</summary>
    public double GetPrefDoubleWithIntFallback(string fieldName, double defaultValue)
    {
        string text = GetPrefString(fieldName, "");
        return NumberText.TryRead(text, out double value) ? value : IntInstead(nameof(GetPrefDoubleWithIntFallback), fieldName, defaultValue, text, "double", (int)defaultValue);
    }

    public void SetPrefDouble(string fieldName, double value) => SetPrefString(fieldName, NumberText.Of(value));

    /// <summary>The same date and time as was set, to the second. Its zone is for the caller to know.</summary>
    public DateTime GetPrefDateTime(string fieldName, DateTime defaultValue)
    {
        string text = GetPrefString(fieldName, "");
        if (text == "") return defaultValue;
        if (DateTime.TryParseExact(text, [SortableDate, OldDate], CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime value)) return value;
        Log.Error($"Couldn't parse {text}");
        return defaultValue;
    }

    public void SetPrefDateTime(string fieldName, DateTime value) => SetPrefString(fieldName, value.ToString(SortableDate, CultureInfo.InvariantCulture));

    private int IntInstead(string getter, string fieldName, IFormattable defaultValue, string text, string kind, int fallback)
    {
        int stored = GetPrefInt(fieldName, fallback);
        // Nothing was ever stored: that is no fault.
        if (text == "") return stored;
        string call = Invariant($"{getter}({fieldName}, {defaultValue})");
        Log.Warning(Invariant($"{call} - Error parsing string '{text}' to {kind}, so fell-back to fetching as an int, and got: {stored}"));
        return stored;
    }

    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
