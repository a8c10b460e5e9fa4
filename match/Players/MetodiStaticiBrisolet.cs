/// <summary>
/// Tells sides apart and finds the opponent by plain comparison, without any match state.
/// </summary>
public static class MetodiStaticiBrisolet
{
    /// <summary>
    /// Applied twice, it gives the same side back.
    /// </summary>
    public static Giocatore Inverso(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? Giocatore.BLU : Giocatore.ROSSO;
    public static bool IsRosso(this Giocatore giocatore) => giocatore == Giocatore.ROSSO;
    public static bool IsBlu(this Giocatore giocatore) => giocatore == Giocatore.BLU;
}
