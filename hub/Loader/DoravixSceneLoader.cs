using Harrowmint.Shared.Loader;

namespace Harrowmint.Doravix.Loader;

/// <summary>The program consists of two scenes: the one that starts it, and the hub.</summary>
public sealed class DoravixSceneLoader() : SceneLoader(GAME_ALL_SCENES)
{
    public static readonly IReadOnlyList<string> GAME_ALL_SCENES = Enum.GetNames<SceneName>();

    public enum SceneName { Loader, Gioco }
}
