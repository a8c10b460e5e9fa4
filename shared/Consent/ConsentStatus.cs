namespace Harrowmint.Shared.Ads.AdMob;

/// <summary>Whether the law where the person lives asks for their consent to advertising.</summary>
public enum ConsentStatus { Unknown, NotRequired, Required, Obtained }
