using Doravix.Engine;

namespace Harrowmint.NPlayers.Tris;

/// <summary>The part of the board that a finger can touch.</summary>
public sealed class TrisTrigger : Component
{
    public required ControllerTris controllerTris { get; init; }
    public required int numeroCella { get; init; }
    public required Touchable touchable { get; init; }

    protected override void Created() => touchable.eventiTocco.onPress.Wire(_ => controllerTris.Tap(numeroCella));
}
