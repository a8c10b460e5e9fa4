/*
 * Finds, pauses and ends the tweens on the manager's list. Calls that act on many go through Each,
 * which hands a condition and an action to ForEach. Remove is Each with RimuoviTween as its
 * action, and so bypasses Tween.Cancella with its callback and its check. Without a manager,
 * queries by object answer false and bulk calls do nothing.
 */
using Doravix.Engine;

/// <summary>
/// Two families end tweens: by handle or type, callbacks run and tweens that may not be cancelled stay; by object, everything goes silently.
/// </summary>
public sealed partial class VelmaroTween
{
    public static bool IsTweening(GameObject oggetto, TipoTween tipo, Tween? tweenDaEscludere = null) => Any(oggetto, tipo, tweenDaEscludere);
    public static bool IsTweening(GameObject oggetto) => Any(oggetto, null, null);
    /// <summary>
    /// A tween kept after its completion is still listed, so it counts here too. Null gives false.
    /// </summary>
    public static bool IsTweening(Tween? tween) => tween is { InList: true };

    public static void Pausa(GameObject oggetto) => Each(t => t.oggetto == oggetto, static t => t.Pausa());
    public static void Riprendi(GameObject oggetto) => Each(t => t.oggetto == oggetto, static t => t.Riprendi());
    public static void Pausa(Tween tween) => tween.Pausa();
    public static void Riprendi(Tween tween) => tween.Riprendi();

    public static void Cancella(Tween? tween) => tween?.Cancella();
    public static void CancellaTutti(TipoTween tipo) => Each(t => t.tipoTween == tipo, static t => t.Cancella());
    public static void CancellaTutti() => Each(static _ => true, static t => t.Cancella());

    public static void Cancella(GameObject? oggetto) => Remove(t => t.oggetto == oggetto);
    public static void Cancella(GameObject? oggetto, TipoTween tipoTweenDaCancellare) => Remove(t => t.oggetto == oggetto && t.tipoTween == tipoTweenDaCancellare);
    public static void CancellaTranne(GameObject oggetto, Tween tweenDaTenere, TipoTween tipoTweenDaCancellare) =>
        Remove(t => t.oggetto == oggetto && t.tipoTween == tipoTweenDaCancellare && t != tweenDaTenere);

    /// <summary>Removes the tweens that were kept after their completion.</summary>
    public static void CancellaTweenCompletati() => Remove(static t => t.prontoPerEssereEliminato);

    /// <summary>Some things ask in every frame, so nothing is allocated.</summary>
    private static bool Any(GameObject oggetto, TipoTween? tipo, Tween? except)
    {
        if (!IsCreato) return false;
        // A tween removed during a pass stays in the list until Tidy, so InList decides.
        foreach (Tween t in Instance.listaTween)
            if (t.InList && t.oggetto == oggetto && (tipo is null || t.tipoTween == tipo) && t != except) return true;
        return false;
    }

    private static void Remove(Predicate<Tween> which) => Each(which, static t => Instance.RimuoviTween(t));

    private static void Each(Predicate<Tween> which, Action<Tween> act)
    {
        if (!IsCreato) return;
        // Condition and action travel as the argument, so this lambda captures nothing. Tweens
        // that an action adds land behind the index where the visit began and are not visited.
        Instance.ForEach(static (t, how) =>
        {
            if (how.which(t)) how.act(t);
        }, (which, act));
    }
}
