namespace Harrowmint.Shared.Platforms;

/// <summary>Settings that the makers can change from afar. Its tasks may end on any thread.</summary>
public interface IRemoteSettings
{
    /// <summary>Gets the service ready to be asked.</summary>
    Task Prepare();
    Task Fetch();

    /// <summary>How the last fetch ended.</summary>
    FetchResult LastFetch { get; }

    /// <summary>Lets the values of the last fetch count from now on.</summary>
    Task Activate();

    /// <summary>Null unless the server gave a value.</summary>
    RemoteValue? Find(string key);
}
