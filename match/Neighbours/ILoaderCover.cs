namespace Harrowmint.Doravix;

/// <summary>The curtain between menu and match.</summary>
public interface ILoaderCover
{
    void FadeInCover();
    void FadeOutCover();

    /// <summary>Shows or hides it at once.</summary>
    void ShowCover(bool visible);
}
