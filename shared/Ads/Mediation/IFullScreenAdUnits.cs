namespace Harrowmint.Shared.Ads;

/// <summary>The full-screen advertisements of one kind.</summary>
public interface IFullScreenAdUnits
{
    /// <summary>May be raised on any thread.</summary>
    event Action<AdEvent>? Happened;

    bool IsReady(string adUnitId);

    /// <summary>Answered by <see cref="AdEventKind.Loaded"/> or <see cref="AdEventKind.LoadFailed"/>.</summary>
    void Load(string adUnitId);

    /// <summary>Answered by <see cref="AdEventKind.Displayed"/> and later <see cref="AdEventKind.Hidden"/>, or by <see cref="AdEventKind.DisplayFailed"/>.</summary>
    void Show(string adUnitId);
}
