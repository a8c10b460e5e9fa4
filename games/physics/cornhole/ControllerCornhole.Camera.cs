/*
 * Steers the camera in two ways: while lastThrownBag is set, LateFrame derives position and zoom
 * from the bag each frame, and otherwise the tweens in CameraZoom can move them. Background tint
 * and rotation run separately.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

// The view: from afar while somebody aims, near the board when a bag comes down.
public sealed partial class ControllerCornhole
{
    private const float ZoomSeconds = 1, TintSeconds = .5f, TurnSeconds = 1;
    private const float Closest = CornholeTable.Near / CornholeTable.Far;

    private GameCamera View => camera.GameObject.Need<GameCamera>();

    protected override void LateFrame()
    {
        if (lastThrownBag is null) return;
        Vector2 middle = CornholeTable.Board.Center;
        // 1 while the bag is at y 0 or below, 0 from the board's middle on: with the middle at 10
        // and the bag at 2.5 it is 7.5 / 10 = 0.75.
        float away = Math.Clamp((middle.Y - lastThrownBag.Position.Y) / middle.Y, 0, 1);
        camera.Transform.Position2 = Vector2.Lerp(middle, Vector2.Zero, away);
        View.Zoom = float.Lerp(Closest, 1, away);
    }

    private void CameraZoom(float size, Vector2 center)
    {
        VelmaroTween.Muovi(camera.GameObject, new Vector3(center, camera.Transform.Position.Z), ZoomSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.Valore(GameObject, View.Zoom, size, ZoomSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float zoom) => View.Zoom = zoom);
    }

    private void SetCameraBackgroundColor() =>
        VelmaroTween.Colore(camera.GameObject, camera.Background!.Value, currentPlayer.GetBackgroundColor(), TintSeconds).SetOnUpdate((Color color) => camera.Background = color);

    /// <summary>Whoever throws sees the board before them, wherever they sit.</summary>
    private void RotateCamera(Player player, Action callback)
    {
        float angle = player.ToReadingAngle();
        // The outer Abs allows almost a degree of error, and the inner one treats -180 like 180,
        // so no needless turn is made. The callback runs at once here, and otherwise when the
        // tween completes.
        if (MathF.Abs(MathF.Abs(camera.Transform.LocalAngle) - angle) < 1) callback();
        else VelmaroTween.RuotaZ(camera.GameObject, angle, TurnSeconds).SetCurvaAnimazione(CurvaAnimazione.CubicaInOut()).SetOnComplete(callback);
    }
}
