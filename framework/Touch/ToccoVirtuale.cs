/*
 * Presses, moves and lifts touches from code. Press creates one for each Touchable that accepts it
 * and lists them, Frame brings them to the place of this object, and Release or Cancel empties the
 * list through End; Tap and DoubleTap run the same steps as a timed routine. haPremuto stays true
 * from Press until End is through, even if nothing was touched.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

/// <summary>A finger that code moves and presses, for bots and demonstrations. It touches wherever its object is.</summary>
public sealed class ToccoVirtuale : Component
{
    private const float TapSeconds = .1f;
    private readonly List<Tocco> listaTocchiCreati = [];

    /// <summary>What it may touch. Without it, everything that can be touched when it presses.</summary>
    public Touchable[]? listaTouchable { get; set; }
    public bool haPremuto { get; private set; }
    public bool isTapping { get; private set; }

    public void SetPosizione(Vector3 posizione) => Transform.Position = posizione;

    public void Press()
    {
        if (haPremuto) return;
        haPremuto = true;
        foreach (Touchable touchable in listaTouchable ?? [.. World.FindAll<Touchable>()])
            if (touchable.CreaToccoVirtuale(Transform.Position, usaPosizioneWorld: true) is { } tocco) listaTocchiCreati.Add(tocco);
    }

    public void Release() => End(static tocco => tocco.manager.DistruggiTocco(tocco));

    /// <summary>Takes the finger away without the meaning of a release.</summary>
    public void Cancel() => End(static tocco => tocco.manager.CancellaTocco(tocco));

    public void Tap()
    {
        if (!haPremuto && !isTapping) Run(TapCo(1));
    }

    public void DoubleTap()
    {
        if (!haPremuto && !isTapping) Run(TapCo(2));
    }

    protected override void Frame()
    {
        for (int i = listaTocchiCreati.Count - 1; i >= 0; i--) listaTocchiCreati[i].SetPosizioneVirtuale(Transform.Position, usaPosizioneWorld: true);
    }

    protected override void OnDisabled()
    {
        Cancel();
        // A TapCo that is cut short cannot clear this itself, and later taps would be refused.
        isTapping = false;
    }

    private IEnumerator TapCo(int times)
    {
        isTapping = true;
        for (int i = 0; i < times; i++)
        {
            // Only between two taps: a double tap is down, up and down again for TapSeconds each,
            // about 0.3 seconds in all.
            if (i > 0) yield return Wait.Seconds(TapSeconds);
            Press();
            yield return Wait.Seconds(TapSeconds);
            Release();
        }
        isTapping = false;
    }

    private void End(Action<Tocco> end)
    {
        if (!haPremuto) return;
        while (listaTocchiCreati.Count > 0)
        {
            Tocco last = listaTocchiCreati[^1];
            // Removed before it is ended, so a listener that calls Release or Cancel in turn does
            // not end the same touch twice.
            listaTocchiCreati.RemoveAt(listaTocchiCreati.Count - 1);
            end(last);
        }
        haPremuto = false;
    }
}
