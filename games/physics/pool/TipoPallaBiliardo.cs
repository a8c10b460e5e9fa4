namespace Harrowmint.Doravix.Pool;

public enum TipoPallaBiliardo { ROSSA, BLU, BIANCA, NERA, NESSUNA }

public static class PoolBallKindExtension
{
    /// <summary>The kind of a side's seven balls.</summary>
    public static TipoPallaBiliardo ToBall(this Giocatore side) => side == Giocatore.ROSSO ? TipoPallaBiliardo.ROSSA : TipoPallaBiliardo.BLU;
}
