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
        string text = assetTraduzione.GetStringaTradotta();
        // Some languages have capitals of their own.
        if (toUpperCase) text = text.ToUpper(CultureInfoUtil.GetCultureInfo(World.Service<SimulaLinguaggio>().lingua));
        Scritta scritta = new(GameObject) { text = text };
        if (assetTraduzione.GetResize() is > 0 and var size) scritta.SetSize(size);
    }

    protected override void Started() => Traduci();
}
