using System.Collections;
using Doravix.Engine;

/// <summary>Builds a scene and holds it back until it may take over. A scene is a template of the world, and its root bears its name.</summary>
public sealed class CaricatoreSceneAsync
{
    private readonly string nomeScena;
    private readonly bool additiva;
    private GameObject? scene;

    internal CaricatoreSceneAsync(string nomeScena, bool additiva) => (this.nomeScena, this.additiva) = (nomeScena, additiva);

    /// <summary>For routines that wait until the scene is built, or cannot be.</summary>
    public Routine? Loading { get; internal set; }

    /// <summary>The scene stands ready and waits.</summary>
    public bool ScenaCaricata => scene.Exists();

    /// <summary>Lets the scene begin. If it replaces the others, they end now.</summary>
    public void AttivaScena(Action? callbackSuccesso = null, Action? callbackFallimento = null)
    {
        if (!scene.Exists())
        {
            callbackFallimento?.Invoke();
            return;
        }
        World world = scene.World;
        if (!additiva)
        {
            foreach (GameObject root in world.Roots)
                if (root.Scene != "" && root != scene) root.Destroy();
            world.Scene = nomeScena;
        }
        scene.SetActive(true);
        callbackSuccesso?.Invoke();
    }

    internal void Build(World world)
    {
        string before = world.Scene;
        world.Scene = nomeScena;
        try { scene = world.Templates.Create(nomeScena, active: false); }
        finally { world.Scene = before; }
    }

    internal IEnumerator Carica(World world, bool activate, Action? callbackOnCaricata, Action<float>? callbackOnUpdate)
    {
        // Whoever asked has a frame to show that it takes a while.
        yield return null;
        // It is built in one go, so there is nothing between its beginning and its end.
        callbackOnUpdate?.Invoke(0);
        Build(world);
        callbackOnCaricata?.Invoke();
        if (activate) AttivaScena();
    }
}
