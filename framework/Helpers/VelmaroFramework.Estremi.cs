/*
 * Averages positions and chooses between two of them by a single coordinate. The PrendiPosizione
 * methods return the whole vector that wins, the PrendiCoordinata methods only the winning number.
 * The X, Y and Z forms for positions pass a fixed Asse to the general form, so a change to its
 * comparison reaches them too, while those for coordinates read the component themselves. No state
 * is kept between calls.
 */
using System.Numerics;
using Doravix.Engine;

// What lies between several places, and which of two lies further along an axis. Of two that lie equally far the second counts.
public static partial class VelmaroFramework
{
    /// <summary>Where some objects are.</summary>
    public static Vector3[] ConvertiInVector3(this Transform[] transforms) => Array.ConvertAll(transforms, static t => t.Position);

    /// <summary>
    /// Adds half the difference to the first place: (0, 0, 0) and (4, 2, 0) give (2, 1, 0).
    /// </summary>
    public static Vector3 PuntoMedio(this Vector3 posizioneUno, Vector3 posizioneDue) => posizioneUno + (posizioneDue - posizioneUno) * .5f;

    /// <summary>The middle of some places. Of none it is the world's origin, which is logged.</summary>
    public static Vector3 Centroide(this Vector3[] posizioni)
    {
        if (posizioni.Length == 0) EngineLog.Error("Centroide richiede un array di Vector3!");
        // The divisor is at least 1, so an empty array gives the zero sum itself. Dividing by its
        // length would be 0 / 0 and make each component NaN.
        return posizioni.Aggregate(Vector3.Zero, static (sum, place) => sum + place) / Math.Max(posizioni.Length, 1);
    }

    /// <summary>
    /// The strict comparison gives a tie to the second place: (3, 1, 0) and (3, 5, 0) along X
    /// return (3, 5, 0). A NaN coordinate fails the test as well.
    /// </summary>
    public static Vector3 PrendiPosizioneConCoordinataMaggiore(Vector3 posizioneUno, Vector3 posizioneDue, Asse asse) =>
        posizioneUno.Along(asse) > posizioneDue.Along(asse) ? posizioneUno : posizioneDue;
    public static Vector3 PrendiPosizioneConCoordinataMaggioreX(Vector3 posizioneUno, Vector3 posizioneDue) =>
        PrendiPosizioneConCoordinataMaggiore(posizioneUno, posizioneDue, Asse.X);
    public static Vector3 PrendiPosizioneConCoordinataMaggioreY(Vector3 posizioneUno, Vector3 posizioneDue) =>
        PrendiPosizioneConCoordinataMaggiore(posizioneUno, posizioneDue, Asse.Y);
    public static Vector3 PrendiPosizioneConCoordinataMaggioreZ(Vector3 posizioneUno, Vector3 posizioneDue) =>
        PrendiPosizioneConCoordinataMaggiore(posizioneUno, posizioneDue, Asse.Z);

    /// <summary>
    /// A tie goes to the second place here too, so with equal coordinates the greater and the
    /// lesser are the same place, and the first is returned by neither.
    /// </summary>
    public static Vector3 PrendiPosizioneConCoordinataMinore(Vector3 posizioneUno, Vector3 posizioneDue, Asse asse) =>
        posizioneUno.Along(asse) < posizioneDue.Along(asse) ? posizioneUno : posizioneDue;
    public static Vector3 PrendiPosizioneConCoordinataMinoreX(Vector3 posizioneUno, Vector3 posizioneDue) =>
        PrendiPosizioneConCoordinataMinore(posizioneUno, posizioneDue, Asse.X);
    public static Vector3 PrendiPosizioneConCoordinataMinoreY(Vector3 posizioneUno, Vector3 posizioneDue) =>
        PrendiPosizioneConCoordinataMinore(posizioneUno, posizioneDue, Asse.Y);
    public static Vector3 PrendiPosizioneConCoordinataMinoreZ(Vector3 posizioneUno, Vector3 posizioneDue) =>
        PrendiPosizioneConCoordinataMinore(posizioneUno, posizioneDue, Asse.Z);

    /// <summary>
    /// Unlike the choice of a position, a NaN on either side is passed on by MathF.Max.
    /// </summary>
    public static float PrendiCoordinataMaggiore(Vector3 posizioneUno, Vector3 posizioneDue, Asse asse) => MathF.Max(posizioneUno.Along(asse), posizioneDue.Along(asse));
    public static float PrendiCoordinataMaggioreX(Vector3 posizioneUno, Vector3 posizioneDue) => MathF.Max(posizioneUno.X, posizioneDue.X);
    public static float PrendiCoordinataMaggioreY(Vector3 posizioneUno, Vector3 posizioneDue) => MathF.Max(posizioneUno.Y, posizioneDue.Y);
    public static float PrendiCoordinataMaggioreZ(Vector3 posizioneUno, Vector3 posizioneDue) => MathF.Max(posizioneUno.Z, posizioneDue.Z);
    /// <summary>
    /// Along Y, (2, 7, 0) and (5, 1, 0) give 1, without telling which place it came from.
    /// </summary>
    public static float PrendiCoordinataMinore(Vector3 posizioneUno, Vector3 posizioneDue, Asse asse) => MathF.Min(posizioneUno.Along(asse), posizioneDue.Along(asse));
    public static float PrendiCoordinataMinoreX(Vector3 posizioneUno, Vector3 posizioneDue) => MathF.Min(posizioneUno.X, posizioneDue.X);
    public static float PrendiCoordinataMinoreY(Vector3 posizioneUno, Vector3 posizioneDue) => MathF.Min(posizioneUno.Y, posizioneDue.Y);
    public static float PrendiCoordinataMinoreZ(Vector3 posizioneUno, Vector3 posizioneDue) => MathF.Min(posizioneUno.Z, posizioneDue.Z);
}
