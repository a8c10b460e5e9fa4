using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>
/// Writes a text in the present language into the label or the text of its object: one of the program's, or one of its own. After a change of the
/// text, call <see cref="Traduci"/>.
/// </summary>
public sealed class Traduzione_UI : Component
{
    /// <summary>Takes the text from <see cref="assetTraduzione"/>, not from the own list.</summary>
    public bool usaStringaGlobale { get; set; } = true;
    public StringaTradotta? assetTraduzione { get; set; }

    /// <summary>Its own texts. The first serves all languages that have none.</summary>
    public IReadOnlyList<Traduzione> listaTraduzioni { get; set; } = [];
    public bool toUpperCase { get; init; }

    public void Traduci()
    {
        SystemLanguage lingua = World.Service<SimulaLinguaggio>().lingua;
        if (usaStringaGlobale && assetTraduzione is not null)
        {
            SetText(lingua, assetTraduzione.GetStringaTradotta(), assetTraduzione.GetResize());
            return;
        }
        if (usaStringaGlobale) EngineLog.Warning($"TRADUZIONE {Name} non hai impostato l'asset di traduzione!");
        if ((listaTraduzioni.FirstOrDefault(own => own.lingua == lingua) ?? listaTraduzioni.FirstOrDefault()) is { } found)
            SetText(found.lingua, found.testo, found.resize);
    }

    /// <param name="lingua">The text's language. Some have capitals of their own.</param>
    /// <param name="text">What to write.</param>
    /// <param name="resize">The size of the letters; 0 leaves it as it is.</param>
    public void SetText(SystemLanguage lingua, string text, int resize = 0)
    {
        Scritta scritta = new(GameObject) { text = toUpperCase ? text.ToUpper(CultureInfoUtil.GetCultureInfo(lingua)) : text };
        if (resize > 0) scritta.SetSize(resize);
    }

    protected override void Started() => Traduci();
}
