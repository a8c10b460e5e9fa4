namespace Doravix.Engine;

public sealed record HostOptions
{
    /// <summary>What people call the program.</summary>
    public const string ProgramName = "Doravix";

    public string Title { get; init; } = ProgramName;

    /// <summary>What the desktop shows the program by, in a box of 100 units.</summary>
    public Action<ArtKit>? Icon { get; init; }

    /// <summary>What shall lie ready for the sound card, the most urgent first. Asked in the background, after the first frame.</summary>
    public Func<IEnumerable<Sound>> Sounds { get; init; } = static () => [];

    /// <summary>Name of the folder for the user's data, or null to keep nothing.</summary>
    public string? Keeps { get; init; }

    /// <summary>Several copies may run beside each other, as measurements do. Otherwise a second one only brings the first to the front.</summary>
    public bool RunsTwice { get; init; }

    /// <summary>Called once, after the first frame in which no art was missing any more.</summary>
    public Action<World>? WhenComplete { get; init; }
}
