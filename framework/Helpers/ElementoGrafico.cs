using Doravix.Engine;

/// <summary>The look of an object, whatever it is made of: a colour and an opacity to read and to set. An object without a look reads as white.</summary>
public sealed class ElementoGrafico
{
    private readonly ITinted? elemento;

    public ElementoGrafico(GameObject oggetto, bool sopprimiLog = false)
    {
        elemento = oggetto.Get<CanvasGroup>() ?? FindTinted(oggetto);
        if (elemento is null && !sopprimiLog) EngineLog.Warning($"ELEMENTO GRAFICO: Non trovo un elemento grafico sull'oggetto! {oggetto}");
    }

    public ElementoGrafico(ITinted elemento) => this.elemento = elemento;

    public bool IsInizializzata => elemento is not null;
    public Color colore { get => elemento?.Color ?? Color.White; set => elemento?.SetColore(value); }
    public float alfa { get => colore.A; set => elemento?.SetAlpha(value); }

    /// <summary>What an object shows by itself. A sprite or a text goes before the lines and trails that accompany it.</summary>
    internal static ITinted? FindTinted(GameObject oggetto) =>
        oggetto.Get<Label>() ?? oggetto.Get<SpriteRenderer>() ?? oggetto.Get<TextRenderer>() ?? (ITinted?)oggetto.Get<Visual>();
}
