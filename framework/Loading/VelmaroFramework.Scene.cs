using Doravix.Engine;

public static partial class VelmaroFramework
{
    /// <summary>Builds a scene at once.</summary>
    /// <param name="nomeScena">The name of its template.</param>
    /// <param name="additiva">Joins the present scenes instead of replacing them.</param>
    public static void CaricaScena(string nomeScena, bool additiva = false)
    {
        var loader = new CaricatoreSceneAsync(nomeScena, additiva);
        loader.Build(World.Current);
        loader.AttivaScena();
    }

    public static void UnloadScena(string nomeScena)
    {
        World world = World.Current;
        if (world.Roots.Exists(root => root.Scene == nomeScena)) world.Unload(nomeScena);
        else EngineLog.Warning("SceneManager: non posso eliminare una scena non caricata!");
    }

    /// <summary>Prepares a scene from the next frame on. The caller has to last until it is ready.</summary>
    /// <param name="nomeScena">The name of its template.</param>
    /// <param name="chiamante">Runs the loading.</param>
    /// <param name="attivaScenaAlCompletamento">Otherwise it waits for <see cref="CaricatoreSceneAsync.AttivaScena"/>.</param>
    /// <param name="additiva">Joins the present scenes instead of replacing them.</param>
    /// <param name="callbackOnCaricata">Called when it is ready.</param>
    /// <param name="callbackOnUpdate">Hears before that how far it is, from 0 to 1.</param>
    public static CaricatoreSceneAsync CaricaScenaAsync(
        string nomeScena, Component chiamante, bool attivaScenaAlCompletamento = false, bool additiva = false, Action? callbackOnCaricata = null,
        Action<float>? callbackOnUpdate = null)
    {
        var loader = new CaricatoreSceneAsync(nomeScena, additiva);
        loader.Loading = chiamante.Run(loader.Carica(chiamante.World, attivaScenaAlCompletamento, callbackOnCaricata, callbackOnUpdate));
        return loader;
    }
}
