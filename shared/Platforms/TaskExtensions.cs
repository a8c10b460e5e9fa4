namespace Harrowmint.Shared.Platforms;

internal static class TaskExtensions
{
    /// <summary>Ends when the task does, and never fails: a fault is logged.</summary>
    public static async Task Logged(this Task task)
    {
        try { await task.ConfigureAwait(false); }
        catch (Exception fault) { Log.Exception(fault); }
    }
}
