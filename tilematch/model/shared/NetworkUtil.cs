namespace Quillster.Mahjong.Shared.Model;

public static class NetworkUtil
{
    /// <summary>The device has a connection, which need not lead into the internet.</summary>
    public static bool online => !forceOffline && ModelHost.Current.Services.HasNetwork();

    public static bool offline => !online;

    /// <summary>Plays as if there were no connection.</summary>
    public static bool forceOffline { get => ModelHost.Current.Shared<Switch>().IsOn; set => ModelHost.Current.Shared<Switch>().IsOn = value; }

    private sealed class Switch
    {
        public bool IsOn;
    }
}
