using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>Two spinning tops in a steel bowl. Who is knocked over the rim gives the other a point. Its object carries the space above the bowl.</summary>
public sealed class ControllerTrottole : ControllerLivello, ITriggers3D
{
    public const string SOUTH = "GiocatoreSUD", NORTH = "GiocatoreNORD";

    /// <summary>Whose tops went over the rim in this frame.</summary>
    private readonly List<Giocatore> fallen = [];

    // The tops ask who plays when they start.
    public ControllerTrottole() => StartOrder = -1;

    /// <summary>Blue's, and the bot's.</summary>
    public required Trottola giocatoreNORD { get; init; }
    public required Trottola giocatoreSUD { get; init; }
    public Sound[] suoniClang { get; init; } = [Sounds.Clang, SpinningTopsSounds.Clash];

    public void Fallen(Giocatore side) => fallen.Add(side);

    void ITriggers3D.TriggerExit(Collider3D own, Collider3D other)
    {
        if (other.GameObject.Tag == SOUTH) giocatoreSUD.Muori();
        else if (other.GameObject.Tag == NORTH) giocatoreNORD.Muori();
    }

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
        giocatoreNORD.CPU = CPU;
    }

    protected override void Frame()
    {
        if (fallen.Count == 0) return;
        // Each fall is the other's point, but two last points at once decide nothing.
        bool counts = fallen.Count == 1 || Math.Min(punteggioRosso, punteggioBlu) < punteggioPerVincere - 1;
        if (counts)
            foreach (Giocatore side in fallen) AumentaPunteggioGiocatore(side.Inverso(), tempoAttesaVittoria: Trottola.SecondsToReturn);
        fallen.Clear();
    }
}
