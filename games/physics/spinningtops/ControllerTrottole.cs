using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>Two spinning tops in a steel bowl. Who is knocked over the rim gives the other a point. Its object carries the space above the bowl.</summary>
public sealed class ControllerTrottole : ControllerLivello, ITriggers3D
{
    public const string SOUTH = "GiocatoreSUD", NORTH = "GiocatoreNORD";

    // The tops ask who plays when they start.
    public ControllerTrottole() => StartOrder = -1;

    /// <summary>Blue's, and the bot's.</summary>
    public required Trottola giocatoreNORD { get; init; }
    public required Trottola giocatoreSUD { get; init; }
    public Sound[] suoniClang { get; init; } = [Sounds.Clang, SpinningTopsSounds.Clash];

    void ITriggers3D.TriggerExit(Collider3D own, Collider3D other)
    {
        if (other.GameObject.Tag == SOUTH) giocatoreSUD.Muori();
        else if (other.GameObject.Tag == NORTH) giocatoreNORD.Muori();
    }

    /// <summary>Tops that nobody moves run down together, again and again.</summary>
    protected override void Tie()
    {
        if (!TieEndsMatch()) base.Tie();
    }

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
        giocatoreNORD.CPU = CPU;
    }
}
