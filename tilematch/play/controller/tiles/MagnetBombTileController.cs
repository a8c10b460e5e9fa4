/*
 * Gives the shared blast a flight in which each tile is drawn to the anchor while it turns by 200
 * degrees and shrinks to nothing.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The octopus pulls tiles together in one place, where they vanish.</summary>
public sealed class MagnetBombTileController : ExplodingBombTileController
{
    /// <summary>
    /// Must stay below FlightSeconds, as the base class destroys the view that long after the same
    /// delay.
    /// </summary>
    private const float PullSeconds = .5f;

    protected override Effect Blast => Effects.MagnetPull;
    protected override Sound Noise => MahjongSounds.Magnet;

    protected override void FlyOff(TileView view, Vector3 anchor, float delay)
    {
        Flight.To(view, anchor with { Z = view.Transform.LocalPosition.Z }, PullSeconds, 30, Ease.In, delay);
        VelmaroTween.Valore(view.GameObject, 0, 200, PullSeconds).SetDelay(delay).SetOnUpdate((float angle) => view.Transform.LocalAngle = angle);
        VelmaroTween.Scala(view.GameObject, 0, PullSeconds).SetCurvaAnimazione(Ease.In).SetDelay(delay);
    }
}
