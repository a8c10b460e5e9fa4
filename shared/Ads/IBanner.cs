namespace Harrowmint.Shared.Ads;

/// <summary>Strips of advertising at the lower edge of the screen, one for each placement.</summary>
public interface IBanner
{
    /// <summary>It is loading and must not be disturbed.</summary>
    bool blocksLoading { get; }

    void Initialize();
    void Show(string placement);
    void Hide(string placement);
    bool IsActive(string placement);

    /// <summary>The listener hears the height, in units of the screen, now and whenever it changes.</summary>
    void AddHeightListener(string placement, Action<float> listener);
    void RemoveHeightListener(string placement, Action<float> listener);
}
