/*
 * Builds shakes out of short tweens, all created at once and staggered by their delays. Shake
 * moves an object about one place, CameraHitPOV changes a camera's view; in both, pulse i waits i
 * times the length of one pulse, and the curve at i / numeroVibrazioni gives its strength. A tween
 * still in its delay writes nothing, so the pulses take turns.
 */
using System.Numerics;
using Doravix.Engine;

public sealed partial class VelmaroTween
{
    /// <summary>Shakes an object about its place, ever less.</summary>
    public static void Shake(
        GameObject oggetto, float tempoVibrazioneTotale = .5f, float magnitudine = .5f, Vector3? posizioneLocaleIniziale = null, Vector3? modificatoreAssi = null) =>
        Shake(oggetto, (int)(tempoVibrazioneTotale / .05f), .05f, magnitudine, CurvaAnimazione.LineareInversa(), posizioneLocaleIniziale, modificatoreAssi);

    public static void Shake(
        GameObject oggetto, int numeroVibrazioni, float tempoPerVibrazione, float magnitudine, Curve? curvaAnimazione = null,
        Vector3? posizioneLocaleIniziale = null, Vector3? modificatoreAssi = null)
    {
        // Other moves would write the same position; the waiting pulses of an earlier shake go
        // here too.
        Cancella(oggetto, TipoTween.Muovi);
        Vector3 start = posizioneLocaleIniziale ?? oggetto.Transform.LocalPosition, axes = modificatoreAssi ?? Vector3.One;
        Curve curve = curvaAnimazione ?? CurvaAnimazione.LineareInversa();
        // Closes the shake at start: with 10 pulses of .05 s it waits .55 s, while the last pulse
        // is due to end at .5 s.
        Muovi(oggetto, start, tempoPerVibrazione).SetLocalCoordinate(true).SetDelay((numeroVibrazioni + 1) * tempoPerVibrazione);
        for (int i = 0; i < numeroVibrazioni; i++)
        {
            // Without the cast, integer division would give 0 for every i.
            Vector3 offset = curve.At((float)i / numeroVibrazioni) * magnitudine * axes * Chance.Direction(oggetto.World.Random);
            Muovi(oggetto, start + offset, tempoPerVibrazione)
                .SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Pulse()).SetFrom(start).SetDelay(i * tempoPerVibrazione);
        }
    }

    /// <summary>The camera widens its view and comes back, ever less: for heavy blows in three dimensions.</summary>
    public static void CameraHitPOV(
        Camera? telecamera = null, float fovIniziale = 0, float fovFinale = 0, int numeroVibrazioni = 4, float tempoPerVibrazione = .1f, Curve? curvaAnimazione = null)
    {
        if ((telecamera ?? Camera.Main(World.Current)) is not { } camera)
        {
            EngineLog.Warning("CAMERA SHAKE: Non trovo telecamere!");
            return;
        }
        if (fovIniziale == 0) fovIniziale = camera.FieldOfView;
        // Zero means not given; a view of 60 then aims at 65.
        if (fovFinale == 0) fovFinale = fovIniziale + 5;
        Curve curve = curvaAnimazione ?? CurvaAnimazione.LineareInversa();
        for (int i = 0; i < numeroVibrazioni; i++)
        {
            // From 60 to 65, a curve value of .5 gives a peak of 62.5; the clamp keeps it between
            // the two views.
            float peak = fovIniziale + (fovFinale - fovIniziale) * Math.Clamp(curve.At((float)i / numeroVibrazioni), 0, 1);
            Valore(camera.GameObject, fovIniziale, peak, tempoPerVibrazione)
                .SetCurvaAnimazione(CurvaAnimazione.Pulse()).SetOnUpdate((float fov) => camera.FieldOfView = fov).SetDelay(i * tempoPerVibrazione);
        }
    }
}
