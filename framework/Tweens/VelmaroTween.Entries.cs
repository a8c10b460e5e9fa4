/*
 * Creates tweens through static calls, by kind of change. Targets are packed into four numbers and
 * handed to the Tween constructor, which puts the tween on the manager's list at once; the caller
 * configures the returned tween before its first step. A start that is not given here is read from
 * the object by ReadStart at initialisation. MoveAxis and Visual do the shared work for
 * single-axis moves and for tints of a whole object.
 */
using System.Numerics;
using Doravix.Engine;

public sealed partial class VelmaroTween
{
    /// <summary>Runs an action once, after some seconds, unless the object ends before.</summary>
    public static Tween DelayedCall(GameObject oggetto, Action metodoDaInvocare, float delay) =>
        new Tween(Instance, oggetto, TipoTween.DelayedCall, delay) { DelayedCall = metodoDaInvocare, percentualeProgresso = 1 }.SetDelay(delay);

    /// <summary>
    /// ReadStart has no case for plain values, so the start is set here. Apply hands X to the float
    /// callback; the object is only the owner, whose end stops the tween.
    /// </summary>
    public static Tween Valore(GameObject oggetto, float valoreIniziale, float valoreDaRaggiungere, float tempo) =>
        new(Instance, oggetto, TipoTween.ValoreFloat, tempo, new(valoreDaRaggiungere, 0, 0, 0)) { InitialValue = new(valoreIniziale, 0, 0, 0) };

    /// <summary>
    /// X and Y carry the pair in start and target alike; Apply drops the two zeros before the
    /// callback.
    /// </summary>
    public static Tween Valore(GameObject oggetto, Vector2 valoreIniziale, Vector2 valoreDaRaggiungere, float tempo) =>
        new(Instance, oggetto, TipoTween.ValoreVector2, tempo, new(valoreDaRaggiungere, 0, 0)) { InitialValue = new(valoreIniziale, 0, 0) };

    public static Tween Valore(GameObject oggetto, Vector3 valoreIniziale, Vector3 valoreDaRaggiungere, float tempo) =>
        new(Instance, oggetto, TipoTween.ValoreVector3, tempo, new(valoreDaRaggiungere, 0)) { InitialValue = new(valoreIniziale, 0) };

    /// <summary>A colour handed to the colour callback only.</summary>
    public static Tween Colore(GameObject oggetto, Color coloreIniziale, Color coloreDaRaggiungere, float tempo) =>
        new Tween(Instance, oggetto, TipoTween.Colore, tempo, coloreDaRaggiungere.Vector).SetFrom(coloreIniziale);

    /// <summary>
    /// The tween belongs to the component's object and stops once that is no longer alive. The
    /// start colour is read at initialisation, not at this call.
    /// </summary>
    public static Tween Colore<T>(T elemento, Color coloreDaRaggiungere, float tempo) where T : Component, ITinted =>
        new(Instance, elemento.GameObject, TipoTween.Colore, tempo, coloreDaRaggiungere.Vector) { Elemento = elemento };

    /// <summary>Tints the visual of an object, or everything below an object that has none.</summary>
    public static Tween Colore(GameObject oggetto, Color coloreDaRaggiungere, float tempo) => Visual(oggetto, TipoTween.Colore, coloreDaRaggiungere.Vector, tempo);

    /// <summary>
    /// Opacity travels alone in X, where ReadStart also puts the start and from where Fade gets its
    /// target.
    /// </summary>
    public static Tween Alpha<T>(T elemento, float valoreDaRaggiungere, float tempo) where T : Component, ITinted =>
        new(Instance, elemento.GameObject, TipoTween.Alfa, tempo, new(valoreDaRaggiungere, 0, 0, 0)) { Elemento = elemento };

    /// <summary>Fades the visual of an object, or everything below an object that has none.</summary>
    public static Tween Alpha(GameObject oggetto, float valoreDaRaggiungere, float tempo) => Visual(oggetto, TipoTween.Alfa, new(valoreDaRaggiungere, 0, 0, 0), tempo);

    /// <summary>
    /// Starts from the volume found at initialisation. Progress is clamped for volumes, so a curve
    /// that overshoots does not carry it past the target.
    /// </summary>
    public static Tween Audio(AudioSource audioSource, float valoreDaRaggiungere, float tempo) =>
        new(Instance, audioSource.GameObject, TipoTween.Audio, tempo, new(valoreDaRaggiungere, 0, 0, 0)) { Source = audioSource };

    public static Tween Scala(GameObject oggetto, float scalaDaRaggiungere, float tempo) => Scala(oggetto, new Vector3(scalaDaRaggiungere), tempo);
    public static Tween Scala(GameObject oggetto, Vector3 scalaDaRaggiungere, float tempo) => new(Instance, oggetto, TipoTween.Scala, tempo, new(scalaDaRaggiungere, 0));
    /// <summary>
    /// The other two axes are taken at the call, not at the first step: with a scale of (1, 2, 3),
    /// a call for 5 aims at (5, 2, 3), whatever Y and Z become before the tween begins.
    /// </summary>
    public static Tween ScalaX(GameObject oggetto, float scalaDaRaggiungere, float tempo) => Scala(oggetto, oggetto.Transform.LocalScale with { X = scalaDaRaggiungere }, tempo);
    public static Tween ScalaY(GameObject oggetto, float scalaDaRaggiungere, float tempo) => Scala(oggetto, oggetto.Transform.LocalScale with { Y = scalaDaRaggiungere }, tempo);
    public static Tween ScalaZ(GameObject oggetto, float scalaDaRaggiungere, float tempo) => Scala(oggetto, oggetto.Transform.LocalScale with { Z = scalaDaRaggiungere }, tempo);

    /// <summary>
    /// SetLocalCoordinate decides whether the target lies in the world or in the parent's space;
    /// the start is read in the same space.
    /// </summary>
    public static Tween Muovi(GameObject oggetto, Vector3 posizioneDaRaggiungere, float tempo) => new(Instance, oggetto, TipoTween.Muovi, tempo, new(posizioneDaRaggiungere, 0));
    /// <summary>
    /// No target is needed, since Apply asks the path for each place and ignores the blend.
    /// GetPosizione receives the curve's output unclamped.
    /// </summary>
    public static Tween Muovi(GameObject oggetto, CurvaBezier curvaBezierDaSeguire, float tempo) => new(Instance, oggetto, TipoTween.Muovi, tempo) { Path = curvaBezierDaSeguire };
    public static Tween MuoviX(GameObject oggetto, float coordinataDaRaggiungere, float tempo) => MoveAxis(oggetto, 0, coordinataDaRaggiungere, tempo);
    public static Tween MuoviY(GameObject oggetto, float coordinataDaRaggiungere, float tempo) => MoveAxis(oggetto, 1, coordinataDaRaggiungere, tempo);
    public static Tween MuoviZ(GameObject oggetto, float coordinataDaRaggiungere, float tempo) => MoveAxis(oggetto, 2, coordinataDaRaggiungere, tempo);

    /// <summary>Turns to Euler angles in the parent's space.</summary>
    public static Tween Ruota(GameObject oggetto, Vector3 angoliDaRaggiungere, float tempo) =>
        Ruota(oggetto, Rotations.FromEuler(angoliDaRaggiungere), tempo).SetLocalCoordinate(true);

    /// <summary>Turns to a rotation in the world.</summary>
    public static Tween Ruota(GameObject oggetto, Quaternion rotazioneDaRaggiungere, float tempo) =>
        new(Instance, oggetto, TipoTween.Ruota, tempo, rotazioneDaRaggiungere.AsVector4());
    /// <summary>
    /// The other two angles go to 0 rather than staying: an object at (0, 90, 0) sent to 30 ends at
    /// (30, 0, 0), unless the tween is made additive.
    /// </summary>
    public static Tween RuotaX(GameObject oggetto, float angolo, float tempo) => Ruota(oggetto, new Vector3(angolo, 0, 0), tempo);
    public static Tween RuotaY(GameObject oggetto, float angolo, float tempo) => Ruota(oggetto, new Vector3(0, angolo, 0), tempo);
    public static Tween RuotaZ(GameObject oggetto, float angolo, float tempo) => Ruota(oggetto, new Vector3(0, 0, angolo), tempo);

    /// <summary>Swells from one absolute size to another and back.</summary>
    public static Tween Punch(GameObject oggetto, float scalaDaRaggiungere = 1.2f, float scalaIniziale = 1, float tempo = .3f, Curve? curvaAnimazione = null) =>
        Punch(oggetto, new Vector3(scalaDaRaggiungere), tempo, curvaAnimazione).SetFrom(new Vector3(scalaIniziale));

    /// <summary>Swells by factors of the present size and back.</summary>
    public static Tween Punch(GameObject oggetto, Vector3 scalaDaRaggiungere, float tempo = .3f, Curve? curvaAnimazione = null) =>
        new Tween(Instance, oggetto, TipoTween.Punch, tempo, new(scalaDaRaggiungere, 0))
            .SetCancellaTweenSimili(true).SetCurvaAnimazione(curvaAnimazione ?? CurvaAnimazione.Pulse());

    /// <summary>Hops by an offset and back.</summary>
    public static Tween Salta(GameObject oggetto, Vector3 direzioneSalto, float tempo = .3f, Curve? curvaAnimazione = null) =>
        new Tween(Instance, oggetto, TipoTween.Salto, tempo, new(direzioneSalto, 0)).SetCurvaAnimazione(curvaAnimazione ?? CurvaAnimazione.Pulse());

    /// <summary>
    /// SingleAxis marks the target as one coordinate. Without it, (9, 0, 0) would be taken for a
    /// whole position instead of a 9 on the chosen axis.
    /// </summary>
    private static Tween MoveAxis(GameObject oggetto, int asse, float coordinata, float tempo) =>
        new(Instance, oggetto, TipoTween.Muovi, tempo, new(coordinata, 0, 0, 0)) { SingleAxis = asse };

    private static Tween Visual(GameObject oggetto, TipoTween tipo, Vector4 target, float tempo)
    {
        // The search happens at the call. When it finds nothing, agisceSuiChildren is switched on,
        // and Inizializza then hands the object itself to TintTargets.
        ITinted? visual = ElementoGrafico.FindTinted(oggetto);
        return new Tween(Instance, oggetto, tipo, tempo, target) { Elemento = visual }.SetAgisceSuiChildren(visual is null);
    }
}
