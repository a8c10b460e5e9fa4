namespace Harrowmint.Doravix.Pool;

public enum TipoPallaBiliardo { ROSSA, BLU, BIANCA, NERA, NESSUNA }

public static class TipoPallaBiliardoExtension
{
    /// <summary>The kind of a side's seven balls.</summary>
    public static TipoPallaBiliardo ToPalla(this Giocatore side) => side == Giocatore.ROSSO ? TipoPallaBiliardo.ROSSA : TipoPallaBiliardo.BLU;
}
