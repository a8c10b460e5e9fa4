/*
 * Meets the analytics contract with finished tasks and empty methods, so callers can run their
 * usual steps without a service behind them.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Platforms;

/// <summary>Collects nothing.</summary>
public sealed class LocalAnalytics : IAnalyticsClient
{
    public Task<string?> CheckDependencies() => Task.FromResult<string?>(null);
    public Task FixDependencies() => Task.CompletedTask;
    /// <summary>
    /// Reading InstallId may draw and store a new one.
    /// </summary>
    public Task<string> GetInstallationId() => Task.FromResult(World.Nearest!.Service<AppInfo>().InstallId);
    public void CollectAnalytics() { }
    public void SetUserProperty(string key, string value) { }
    public void LogCrashLine(string line) { }
    public void LogException(Exception fault) { }
}
