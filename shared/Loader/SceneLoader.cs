using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Loader;

/// <summary>Adds the program's scenes to the one that it started with, one at a time, and wakes what waits in them.</summary>
/// <param name="gameInitialScenes">What the start loads, unless it is there already.</param>
public abstract class SceneLoader(IEnumerable<string> gameInitialScenes) : Component
{
    private readonly Queue<string> scenesToLoad = new(gameInitialScenes);
    private readonly HashSet<string> loadedScenes = new(StringComparer.Ordinal);
    private Routine? chain;
    private bool initialized;

    /// <summary>The first of the world, or null.</summary>
    public static SceneLoader? instance => World.Exists ? World.Current.Service<Registered<SceneLoader>>().Live : null;

    /// <summary>Loads as soon as it is there, without being asked.</summary>
    public bool autoLoad { get; init; }

    public bool isLoading => chain is { IsDone: false };

    /// <summary>Wakes what waits in the scenes that are there from the beginning. Only the first call counts.</summary>
    public void Initialize()
    {
        if (initialized) return;
        initialized = true;
        foreach (string scene in loadedScenes) ActivateObjectsOnStart(scene);
    }

    public void Load()
    {
        Initialize();
        if (!isLoading) chain = Run(LoadScenesCo());
    }

    /// <summary>Loads one more scene and ends when all that wait are there.</summary>
    public IEnumerator LoadSceneCo(string sceneName)
    {
        if (!loadedScenes.Contains(sceneName) && !scenesToLoad.Contains(sceneName)) scenesToLoad.Enqueue(sceneName);
        Load();
        yield return chain;
    }

    /// <summary>Ends a scene. The loader's own stays.</summary>
    public IEnumerator UnloadSceneCo(string sceneName)
    {
        if (sceneName == GameObject.Scene || !loadedScenes.Remove(sceneName)) yield break;
        World.Unload(sceneName);
        // Its objects are taken apart at the end of the frame.
        yield return null;
    }

    /// <summary>All components of a kind in a scene, sleeping ones included.</summary>
    public List<T> FindComponentsInScene<T>(string sceneName) where T : class
    {
        var found = new List<T>();
        foreach (GameObject root in World.Roots)
            if (root.Scene == sceneName) root.CollectInChildren(found, includeInactive: true);
        return found;
    }

    /// <summary>The same in all scenes that are there.</summary>
    public List<T> FindComponents<T>() where T : class => [.. loadedScenes.SelectMany(FindComponentsInScene<T>)];

    protected override void Created()
    {
        Registered<SceneLoader> place = World.Service<Registered<SceneLoader>>();
        if (place.Live is not null)
        {
            Enabled = false;
            return;
        }
        place.Live = this;
        foreach (GameObject root in World.Roots) loadedScenes.Add(root.Scene);
        if (autoLoad) Load();
    }

    private IEnumerator LoadScenesCo()
    {
        while (scenesToLoad.TryDequeue(out string? sceneName))
        {
            if (loadedScenes.Contains(sceneName)) continue;
            CaricatoreSceneAsync loader = VelmaroFramework.CaricaScenaAsync(sceneName, this, attivaScenaAlCompletamento: true, additiva: true);
            yield return loader.Loading;
            if (!loader.ScenaCaricata) continue;
            loadedScenes.Add(sceneName);
            ActivateObjectsOnStart(sceneName);
        }
    }

    private void ActivateObjectsOnStart(string sceneName)
    {
        foreach (ActivateOnStart waiting in FindComponentsInScene<ActivateOnStart>(sceneName)) waiting.GameObject.SetActive(true);
    }
}
