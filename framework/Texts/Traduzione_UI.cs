using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>Writes a text in the present language into the label or the text of its object. After a change of the text, call <see cref="Traduci"/>.</summary>
public sealed class Traduzione_UI : Component
{
    public StringaTradotta? assetTraduzione { get; set; }
    public bool toUpperCase { get; init; }

    public void Traduci()
    {
        if (assetTraduzione is null)
        {
            EngineLog.Warning($"TRADUZIONE {Name} non hai impostato l'asset di traduzione!");
            return;
        }
        SetText(World.Service<SimulaLinguaggio>().lingua, assetTraduzione.GetStringaTradotta(), assetTraduzione.GetResize());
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
