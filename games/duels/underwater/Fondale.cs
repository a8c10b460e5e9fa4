using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>The water: rocks that pass on both sides, and a colour that gets darker with the depth.</summary>
public sealed class Fondale : Component
{
    public required Camera vista { get; init; }
    public required ControllerSottacqua controller { get; init; }
    public required Color chiaro { get; init; }
    public required Color scuro { get; init; }

    /// <summary>After so many units the rocks look the same again.</summary>
    public required float periodo { get; init; }

    protected override void LateFrame()
    {
        vista.Background = Color.Lerp(chiaro, scuro, controller.difficoltaPercorso);
        Transform.Position = new(MathF.Floor(controller.containerCamera.Position.X / periodo) * periodo, 0, 0);
    }
}
