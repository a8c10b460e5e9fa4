using Doravix.Engine;

/// <summary>Colours or fades everything visible on its object and below as one.</summary>
public sealed class SpriteGroup : Component
{
    private List<ITinted>? elementi;
    private List<Color> coloriIniziali = [];

    public Color colore { get; private set; } = Color.White;

    /// <summary>Finds the parts anew, after some came or went.</summary>
    public void PrendiChildren() => elementi = GameObject.AllInChildren<ITinted>(includeInactive: true);

    /// <summary>Remembers the colours as they are.</summary>
    public void ImpostaValoriIniziali() => coloriIniziali = Elements.ConvertAll(static elemento => elemento.Color);

    /// <summary>Gives every part the colour that was remembered.</summary>
    public void ReimpostaValoriIniziali()
    {
        for (int i = 0; i < Math.Min(coloriIniziali.Count, Elements.Count); i++) Elements[i].Color = coloriIniziali[i];
    }

    /// <summary>The parts keep their colours.</summary>
    public void SetAlfa(float alfa)
    {
        colore = colore.WithAlpha(alfa);
        foreach (ITinted elemento in Elements) elemento.SetAlpha(alfa);
    }

    public void SetColore(Color colore)
    {
        this.colore = colore;
        foreach (ITinted elemento in Elements) elemento.Color = colore;
    }

    private List<ITinted> Elements
    {
        get
        {
            if (elementi is null) PrendiChildren();
            return elementi!;
        }
    }
}
