using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Utils;

/// <summary>What the program asks of the machine and the network.</summary>
public static class ApplicationUtil
{
    /// <summary>Answers on the main thread whether the internet can be reached. May be called from any thread.</summary>
    public static void CheckInternetConnection(Action<bool> callback) => ThreadUtil.RunOnMainThread(() => World.Current.Service<InternetCheck>().Ask(callback));

    /// <summary>Answers with the two letters of the country in which the program runs, or null.</summary>
    public static void DetectCountryCode(Action<string?> callback) => World.Current.Service<CountryDetection>().Ask(callback);

    /// <summary>Hands a web, mail or store address to the system. Others are refused: the system would run or open whatever they name.</summary>
    public static void OpenURL(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out Uri? address) || address.Scheme is not ("https" or "http" or "mailto" or "market"))
        {
            Log.Warning($"'{url}' is not opened.");
            return;
        }
        try { World.Current.Service<Platform>().Device.Open(address); }
        catch (Exception fault) { Log.Exception(fault); }
    }

    /// <summary>Shows where people can rate the program, if there is such a place.</summary>
    public static void RequestStoreReview()
    {
        string store = World.Current.Service<Platform>().Addresses.Store;
        Log.Info($"RequestStoreReview {store}");
        if (store != "") OpenURL(store);
    }

    /// <summary>Ends the program, after everybody has saved.</summary>
    public static void SafeQuit() => World.Current.Quit();
}
