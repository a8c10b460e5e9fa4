namespace Harrowmint.Shared.Platforms;

/// <summary>Servers that the program may talk to. An empty address switches its service off, so nothing leaves the machine unless somebody sets one.</summary>
public sealed record ServiceAddresses
{
    /// <summary>Answers HEAD with 200 as long as the internet can be reached.</summary>
    public string InternetCheck { get; init; } = "";

    /// <summary>Answers with the two letters of the country that the question came from.</summary>
    public string Country { get; init; } = "";

    /// <summary>Answers with a JSON object of settings.</summary>
    public string RemoteSettings { get; init; } = "";

    /// <summary>Takes figures about what is played, as JSON documents.</summary>
    public string Metrics { get; init; } = "";

    /// <summary>Where people can say what they think of the program.</summary>
    public string Store { get; init; } = "";

    /// <summary>The makers' own mail address, for people who want to write to them.</summary>
    public string Mail { get; init; } = "";

    /// <summary>Takes people's ideas, as the one field of a form.</summary>
    public string Suggestions { get; init; } = "";

    /// <summary>Counts an installation whenever it is asked, which each program does once.</summary>
    public string InstallCounter { get; init; } = "";

    /// <summary>Answers with a number: how often the program was installed.</summary>
    public string DownloadCount { get; init; } = "";

    /// <summary>Answers with the number at which the next game is begun.</summary>
    public string DownloadsNeeded { get; init; } = "";
}
