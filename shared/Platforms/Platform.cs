using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Ads.AdMob;
using Harrowmint.Shared.Notifications;

namespace Harrowmint.Shared.Platforms;

/// <summary>What lies outside the program. Tests and other systems put their own in place before the start.</summary>
public sealed class Platform
{
    public IDevice Device { get; set; } = new DesktopDevice();
    public ServiceAddresses Addresses { get; set; } = new();
    public IAnalyticsClient Analytics { get; set; } = new LocalAnalytics();
    public IRemoteSettings Settings { get => field ??= new WebSettings(); set; }
    public ILocalNotificationsService Notifications { get; set; } = new ProgramNotifications();
    public IAdMediation AdMediation { get; set; } = new HouseAds();
    public IConsentClient Consent { get; set; } = new LocalConsent();
}
