using Doravix.Engine;

public static partial class VelmaroFramework
{
    /// <summary>Prepares a scene from the next frame on. The caller has to last until it is ready.</summary>
    /// <param name="nomeScena">The name of its template.</param>
    /// <param name="chiamante">Runs the loading.</param>
    /// <param name="attivaScenaAlCompletamento">Otherwise it waits for <see cref="CaricatoreSceneAsync.AttivaScena"/>.</param>
    /// <param name="additiva">Joins the present scenes instead of replacing them.</param>
    /// <param name="callbackOnCaricata">Called when it is ready.</param>
    public static CaricatoreSceneAsync CaricaScenaAsync(string nomeScena, Component chiamante, bool attivaScenaAlCompletamento = false, bool additiva = false, Action? callbackOnCaricata = null)
    {
        var loader = new CaricatoreSceneAsync(nomeScena, additiva);
        loader.Loading = chiamante.Run(loader.Carica(chiamante.World, attivaScenaAlCompletamento, callbackOnCaricata));
        return loader;
    }
}
