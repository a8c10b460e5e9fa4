using System.Text.Json;

namespace Doravix.Engine;

/// <summary>
/// Small typed values that outlive the program. A value read as another type than it was written as counts as missing. Changes are
/// written in the background soon after they are made, and by <see cref="Flush"/>. Safe to use from any thread.
/// </summary>
public sealed class Preferences : IDisposable
{
    private const string CurrentFile = "preferences.json", LastGoodFile = "preferences.last.json";
    private const string DamagedFile = "preferences.damaged.json", LastDamagedFile = "preferences.last.damaged.json";
    private static readonly TimeSpan writingDelay = TimeSpan.FromSeconds(.5);

    private AppFolder folder;
    private readonly Dictionary<string, object> values;
    private readonly Lock valuesLock = new(), fileLock = new();
    private readonly Timer writing;
    private byte[]? lastGood;
    private int changes, written;
    private bool isWritingDue, hasComplained;

    /// <summary>As with <see cref="AppFolder.LosesChanges"/>.</summary>
    public bool LosesChanges => folder.LosesChanges;

    /// <summary>Preferences that last as long as the object.</summary>
    public Preferences() : this(new AppFolder()) { }

    public Preferences(AppFolder folder)
    {
        this.folder = folder;
        values = Load();
        writing = new(_ => Flush());
    }

    public int GetInt(string key, int fallback = 0) => Get(key, fallback);
    public float GetFloat(string key, float fallback = 0) => Get(key, fallback);
    public double GetDouble(string key, double fallback = 0) => Get(key, fallback);
    public string GetString(string key, string fallback = "") => Get(key, fallback);

    public void SetInt(string key, int value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);
    public void SetDouble(string key, double value) => Set(key, value);
    public void SetString(string key, string value) => Set(key, value);

    public bool Has(string key)
    {
        lock (valuesLock) return values.ContainsKey(key);
    }

    public void Delete(string key)
    {
        lock (valuesLock)
            if (values.Remove(key)) NoteChange();
    }

    /// <summary>Writes what has changed, now. A disk that refuses is logged once; the values stay, and the next change tries again.</summary>
    public void Flush()
    {
        lock (fileLock)
        {
            byte[] content;
            int version;
            lock (valuesLock)
            {
                isWritingDue = false;
                if (written == changes) return;
                version = changes;
                content = PreferenceText.Write(values);
            }
            try
            {
                // The copy that was read at the start stays beside the new one, for the day that something else damages the file.
                if (lastGood is not null) folder.Write(LastGoodFile, lastGood);
                lastGood = null;
                folder.Write(CurrentFile, content);
                written = version;
                hasComplained = false;
            }
            catch (Exception fault) when (DiskFault.Is(fault))
            {
                if (!hasComplained) EngineLog.Warning($"Preferences cannot be written: {fault.Message}");
                hasComplained = true;
            }
        }
    }

    public void Dispose()
    {
        writing.Dispose();
        Flush();
    }

    private T Get<T>(string key, T fallback)
    {
        lock (valuesLock) return values.TryGetValue(key, out object? value) && value is T typed ? typed : fallback;
    }

    private void Set(string key, object value)
    {
        ArgumentNullException.ThrowIfNull(value);
        lock (valuesLock)
        {
            if (values.TryGetValue(key, out object? old) && old.Equals(value)) return;
            values[key] = value;
            NoteChange();
        }
    }

    private void NoteChange()
    {
        changes++;
        // Many changes in a row are one write, yet a steady stream of them does not put it off for ever.
        if (isWritingDue) return;
        isWritingDue = true;
        writing.Change(writingDelay, Timeout.InfiniteTimeSpan);
    }

    private Dictionary<string, object> Load()
    {
        Dictionary<string, object>? found = Load(CurrentFile, out bool isBarred);
        if (found is null && Load(LastGoodFile, out _) is { } last)
        {
            EngineLog.Warning("Preferences are taken from their last good copy.");
            found = last;
        }
        // What could not be read may be sound: it must not be written over.
        if (isBarred) folder = AppFolder.Forgetful();
        return found ?? new(StringComparer.Ordinal);
    }

    private Dictionary<string, object>? Load(string file, out bool isBarred)
    {
        byte[]? content = null;
        isBarred = false;
        try
        {
            content = folder.Read(file);
            if (content is null) return null;
            var leftOut = new List<string>();
            Dictionary<string, object> read = PreferenceText.Read(Utf8.WithoutMark(content), leftOut);
            if (leftOut.Count > 0) EngineLog.Warning($"{file}: entries of a wrong type are ignored: {string.Join(", ", leftOut)}");
            lastGood = content;
            return read;
        }
        catch (JsonException damage)
        {
            string aside = file == CurrentFile ? DamagedFile : LastDamagedFile;
            EngineLog.Warning($"{file} is damaged and kept as {aside}: {damage.Message}");
            KeepAside(aside, content!);
        }
        catch (Exception fault) when (DiskFault.Is(fault))
        {
            EngineLog.Warning($"{file} cannot be read: {fault.Message} Changes last until the program ends.");
            isBarred = true;
        }
        return null;
    }

    private void KeepAside(string file, byte[] damaged)
    {
        try { folder.Write(file, damaged); }
        catch (Exception fault) when (DiskFault.Is(fault)) { EngineLog.Warning($"{file} cannot be written: {fault.Message}"); }
    }
}
