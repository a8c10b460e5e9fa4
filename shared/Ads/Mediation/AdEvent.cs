namespace Harrowmint.Shared.Ads;

public enum AdEventKind { Loaded, LoadFailed, Displayed, Clicked, Hidden, DisplayFailed }

/// <summary>What happened to an advertisement.</summary>
/// <param name="Kind">What it was.</param>
/// <param name="AdUnitId">Its unit.</param>
/// <param name="Text">After loading, where it comes from; after a failure, why.</param>
public readonly record struct AdEvent(AdEventKind Kind, string AdUnitId, string Text = "");
