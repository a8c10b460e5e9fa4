namespace Doravix.Hub.Tests;

/// <summary>A date that only a test moves on.</summary>
internal sealed class Calendar : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2030, 5, 10, 12, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => Now;
}
