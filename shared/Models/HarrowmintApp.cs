namespace Harrowmint.Shared.Models;

/// <summary>One of the maker's programs, and where the stores have it. What a store calls it is empty until it is there.</summary>
public sealed record HarrowmintApp(string id, string appStoreId = "", string appStoreBundleId = "", string playStoreBundleId = "")
{
    private static readonly IReadOnlyList<HarrowmintApp> catalogue = [new("Pelloran"), new("Mirvenza"), new("Lostrava"), new("Doravix")];

    public static IReadOnlyList<HarrowmintApp> FindAll() => catalogue;
    public static HarrowmintApp? Find(string id) => FindBy(static app => app.id, id);
    public static HarrowmintApp? FindByAppStoreId(string appStoreId) => FindBy(static app => app.appStoreId, appStoreId);
    public static HarrowmintApp? FindByAppStoreBundleId(string appStoreBundleId) => FindBy(static app => app.appStoreBundleId, appStoreBundleId);

    public string GetPlayStoreURL() => "market://details?id=" + playStoreBundleId;
    public string GetAppStoreURL() => "https://apps.apple.com/app/id" + appStoreId;

    private static HarrowmintApp? FindBy(Func<HarrowmintApp, string> name, string wanted) => wanted == "" ? null : catalogue.FirstOrDefault(app => name(app) == wanted);
}
