namespace Harrowmint.Shared.NativeAppStore;

/// <summary>The store's own page within the program, which only one system has.</summary>
public static class NativeAppStore
{
    public static void OpenAppInStore(string appID) => throw new PlatformNotSupportedException("Only iOS supported!");
}
