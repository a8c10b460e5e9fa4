namespace Quillster.Mahjong.Shared.Model;

public static class NetworkUtil
{
    /// <summary>The device has a connection, which need not lead into the internet.</summary>
    public static bool online => ModelHost.Current.Services.HasNetwork();

    public static bool offline => !online;
}
