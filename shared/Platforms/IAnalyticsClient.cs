namespace Harrowmint.Shared.Platforms;

/// <summary>A service that collects figures and crash reports. Its tasks may end on any thread.</summary>
public interface IAnalyticsClient
{
    /// <summary>Null if the service can work on this machine, else what is missing.</summary>
    Task<string?> CheckDependencies();
    Task FixDependencies();
    Task<string> GetInstallationId();

    /// <summary>Off until the service is told otherwise.</summary>
    void CollectAnalytics();
    void SetUserProperty(string key, string value);

    /// <summary>Counts that something has happened.</summary>
    void LogEvent(string name) { }

    /// <summary>A line for the next crash report.</summary>
    void LogCrashLine(string line);

    /// <summary>Reports an exception that the program survived.</summary>
    void LogException(Exception fault);
}
