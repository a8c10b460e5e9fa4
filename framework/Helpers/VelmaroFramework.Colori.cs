using Doravix.Engine;
using SkiaSharp;

public static partial class VelmaroFramework
{
    public static void SetColore(this ITinted elemento, Color colore) => elemento.Color = colore;

    /// <summary>Fades a thing and keeps its colour.</summary>
    public static void SetAlpha(this ITinted elemento, float alfa) => elemento.Color = elemento.Color.WithAlpha(alfa);
    public static Color SetAlpha(this Color colore, float alfa) => colore.WithAlpha(alfa);

    /// <summary>Multiplies the colour and keeps its alpha.</summary>
    public static Color CambiaLuminosita(this Color colore, float luminosita) => new(colore.R * luminosita, colore.G * luminosita, colore.B * luminosita, colore.A);

    public static Color ToColor(this SKColor colore) => colore;
    public static SKColor ToColor32(this Color colore) => colore.ToSkia();

    /// <summary>Whether two colours look alike. Their alpha counts only if asked for.</summary>
    public static bool IsUguale(this Color colore, Color coloreDaComparare, float tolleranza = 0, bool ancheAlfa = false) =>
        colore.R.IsUgualeApprossivamente(coloreDaComparare.R, tolleranza) && colore.G.IsUgualeApprossivamente(coloreDaComparare.G, tolleranza) &&
        colore.B.IsUgualeApprossivamente(coloreDaComparare.B, tolleranza) && (!ancheAlfa || colore.A.IsUgualeApprossivamente(coloreDaComparare.A, tolleranza));
}
