namespace Doravix.Engine;

public sealed record HostOptions
{
    public string Title { get; init; } = "Doravix";

    /// <summary>Ends the program after so many seconds; for trials.</summary>
    public double? CloseAfter { get; init; }
}
