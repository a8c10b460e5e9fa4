using Doravix.Engine;
using Harrowmint.Shared.Utils;

// What the machine and the engine are.
public static partial class VelmaroFramework
{
    public static bool IsAndroid() => OperatingSystem.IsAndroid();
    public static bool IsIOS() => OperatingSystem.IsIOS();

    public static bool IsChinese(this SystemLanguage language) =>
        language is SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional;

    /// <summary>Whether a game has given this name to a layer.</summary>
    public static bool LayerEsiste(string nomeLayer) => World.Current.Layers.Has(nomeLayer);

    /// <summary>Writes the engine's log, or keeps all of it quiet. Whoever passes lines on still hears them.</summary>
    public static void SetDebugAttivo(bool val) => EngineLog.IsOn = val;
}
