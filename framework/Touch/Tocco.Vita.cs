using System.Numerics;
using Doravix.Engine;

// The life of a touch: what it raises, and when.
public sealed partial class Tocco
{
    private const float Moved = 1e-10f;
    private bool isEnding;

    private EventiTocco Eventi => manager.eventiTocco;

    internal void Inizia()
    {
        posizioneInizialePixel = posizionePixel = Pixel;
        if (manager.Vista is { } camera)
        {
            Transform place = oggetto.Transform;
            view = new(Screen(camera, posizionePixel));
            offsetToccoInizialeScreen = new Vector3(camera.ToViewport(place.Position), 0) - view.Start;
            Vector3? hit = BersaglioTocco.Trova(this, camera, isNew: true);
            world = new(hit ?? BersaglioTocco.PuntoSulPiano(this, camera));
            offsetToccoInizialeWorld = place.Position - world.Start;
            if (hit is not null) SetIsOnObject(true, manager.onPressNonChiamaOnEnter);
        }
        if (!isOnObject || isFinito) return;
        oggettoPremuto = true;
        Chiama(Eventi.onPress, "onPress", always: true);
    }

    internal void Update()
    {
        Segui();
        tempoTocco += manager.deltaTime;
        Chiama(Eventi.onKeep, "onKeep", always: true);
        if (!oggettoPremuto || isFinito) return;
        if (!hasLongPressed && !hasDragged && tempoTocco >= manager.sogliaTempoLongPress)
        {
            Chiama(Eventi.onLongPress, "onLongPress");
            hasLongPressed = true;
        }
        if (view.Delta.LengthSquared() < Moved || Vector3.Distance(view.Start, view.Now) <= manager.sogliaDistanzaDrag) return;
        if (!hasDragged)
        {
            Chiama(Eventi.onBeginDrag, "onBeginDrag");
            hasDragged = true;
        }
        Chiama(Eventi.onDrag, "onDrag");
    }

    /// <summary>Ends the touch if its finger was lifted, or taken away, as when the window loses the focus: that means no release.</summary>
    internal void Termina()
    {
        if (finger?.Phase == FingerPhase.Cancelled) manager.CancellaTocco(this);
        else if (finger is { IsDown: false }) manager.DistruggiTocco(this);
    }

    /// <summary>The lifted finger's events. False if it had ended already.</summary>
    internal bool Distruggi()
    {
        if (isEnding || isFinito) return false;
        // A flick may end further on than its finger was last seen.
        if (Pixel != posizionePixel) Update();
        if (isEnding) return false;
        isEnding = true;
        tempoFineTocco = manager.World.Clock.UnscaledTime;
        if (oggettoPremuto)
        {
            if (IsSwipe)
            {
                (direzioneSwipeScreen, direzioneSwipeWorld) = (view.Now - view.Start, world.Now - world.Start);
                Chiama(Eventi.onSwipe, "onSwipe");
            }
            Chiama(Eventi.onRelease, "onRelease");
            if (!hasDragged && tempoTocco < manager.sogliaTempoTap) Tap();
        }
        isDistrutto = true;
        Finisci();
        return true;
    }

    internal bool Cancella()
    {
        if (isFinito) return false;
        tempoFineTocco = manager.World.Clock.UnscaledTime;
        // Dropped by one of its last events, it just ends.
        bool isNews = !isEnding;
        isEnding = true;
        if (isNews) Chiama(Eventi.onCancel, "onCancel");
        if (isNews) Finisci();
        isFinito = true;
        return isNews;
    }

    private void Finisci()
    {
        if (oggettoPremuto) Eventi.onPressEnd.Invoke(this);
        isFinito = true;
    }

    private bool IsSwipe =>
        tempoTocco < manager.sogliaTempoSwipe && view.Length > manager.sogliaDistanzaSwipe && view.Length > manager.sogliaVelocitaSwipe * tempoTocco;

    private void Tap()
    {
        bool waitsForSecond = Eventi.onDoubleTap.GetPersistentEventCount() > 0;
        if (waitsForSecond && manager.TrovaTap(view.Now))
        {
            Chiama(Eventi.onDoubleTap, "onDoubleTap");
            return;
        }
        Chiama(Eventi.onTap, "onTap");
        if (waitsForSecond) manager.AggiungiTap(view.Now);
    }

    /// <summary>Takes over where the finger is now, and tells if it came onto the object or left it.</summary>
    private void Segui()
    {
        posizionePixel = Pixel;
        if (manager.Vista is not { } camera) return;
        Vector3? hit = BersaglioTocco.Trova(this, camera);
        world.GoTo(hit ?? world.Now);
        view.GoTo(Screen(camera, posizionePixel));
        SetIsOnObject(hit is not null);
    }

    private void SetIsOnObject(bool value, bool isSilent = false)
    {
        if (value == isOnObject) return;
        if (value)
        {
            oggettoPremuto |= manager.onEnterContaComePremuto;
            if (!isSilent) Chiama(Eventi.onEnter, "onEnter", always: true);
        }
        else Chiama(Eventi.onExit, "onExit", always: true);
        isOnObject = value;
    }

    /// <param name="always">Run-time listeners alone are enough.</param>
    private void Chiama(EventoWrapped<Tocco> evento, string name, bool always = false)
    {
        if (isFinito) return;
        if (manager.debug_log) EngineLog.Write(new(LogKind.Debug, FormattableString.Invariant($"{fingerId} {name}")));
        if (always || evento.GetPersistentEventCount() > 0) evento.Invoke(this);
    }
}
