/*
 * Carries a touch from Begin through repeated calls of Update to its one end, by Distruggi for a
 * lifted finger or Cancella for a dropped one. Listeners may cancel the touch from within its own
 * events, so two flags guard the end: isEnding is set as soon as an end starts and keeps a second
 * one from starting, while isFinished silences Call. Finish asks the finger and leaves the ending
 * to the manager.
 */
using System.Numerics;
using Doravix.Engine;

// The life of a touch: what it raises, and when.
public sealed partial class Tocco
{
    private const float Moved = 1e-10f;
    private bool isEnding;

    private EventiTocco Events => manager.eventiTocco;

    internal void Begin()
    {
        posizioneInizialePixel = posizionePixel = Pixel;
        if (manager.View is { } camera)
        {
            Transform place = oggetto.Transform;
            view = new(Screen(camera, posizionePixel));
            offsetToccoInizialeScreen = new Vector3(camera.ToViewport(place.Position), 0) - view.Start;
            Vector3? hit = TouchTarget.Find(this, camera, isNew: true);
            world = new(hit ?? TouchTarget.PointOnPlane(this, camera));
            offsetToccoInizialeWorld = place.Position - world.Start;
            if (hit is not null) SetIsOnObject(true, manager.onPressNonChiamaOnEnter);
        }
        // An onEnter listener may have cancelled the touch, and isOnObject is set even then.
        if (!isOnObject || isFinished) return;
        // Set before the event, so a cancel from an onPress listener still raises onPressEnd.
        oggettoPremuto = true;
        Call(Events.onPress, "onPress", always: true);
    }

    internal void Update()
    {
        Segui();
        tempoTocco += manager.deltaTime;
        Call(Events.onKeep, "onKeep", always: true);
        if (!oggettoPremuto || isFinished) return;
        if (!hasLongPressed && !hasDragged && tempoTocco >= manager.sogliaTempoLongPress)
        {
            Call(Events.onLongPress, "onLongPress");
            hasLongPressed = true;
        }
        if (view.Delta.LengthSquared() < Moved || Vector3.Distance(view.Start, view.Now) <= manager.sogliaDistanzaDrag) return;
        if (!hasDragged)
        {
            Call(Events.onBeginDrag, "onBeginDrag");
            hasDragged = true;
        }
        Call(Events.onDrag, "onDrag");
    }

    /// <summary>Ends the touch if its finger was lifted, or taken away, as when the window loses the focus: that means no release.</summary>
    internal void Finish()
    {
        // A touch without a finger matches neither test: whoever moves it must end it.
        if (finger?.Phase == FingerPhase.Cancelled) manager.CancellaTocco(this);
        else if (finger is { IsDown: false }) manager.DistruggiTocco(this);
    }

    /// <summary>The lifted finger's events. False if it had ended already.</summary>
    internal bool Distruggi()
    {
        if (isEnding || isFinished) return false;
        // A flick may end further on than its finger was last seen.
        if (Pixel != posizionePixel) Update();
        // That Update raises events, and a listener may have cancelled the touch in one of them.
        if (isEnding) return false;
        isEnding = true;
        tempoFineTocco = manager.World.Clock.UnscaledTime;
        if (oggettoPremuto)
        {
            if (IsSwipe)
            {
                (direzioneSwipeScreen, direzioneSwipeWorld) = (view.Now - view.Start, world.Now - world.Start);
                Call(Events.onSwipe, "onSwipe");
            }
            Call(Events.onRelease, "onRelease");
            if (!hasDragged && tempoTocco < manager.sogliaTempoTap) Tap();
        }
        isDistrutto = true;
        Close();
        return true;
    }

    internal bool Cancella()
    {
        if (isFinished) return false;
        tempoFineTocco = manager.World.Clock.UnscaledTime;
        // Dropped by one of its last events, it just ends.
        bool isNews = !isEnding;
        isEnding = true;
        if (isNews) Call(Events.onCancel, "onCancel");
        // When a release listener cancels, Distruggi is still running and will reach Close itself;
        // closing here too would raise onPressEnd twice.
        if (isNews) Close();
        else isFinished = true;
        return isNews;
    }

    private void Close()
    {
        // Invoked directly, since Call would stay silent if one of the last events had already set
        // isFinished.
        if (oggettoPremuto) Events.onPressEnd.Invoke(this);
        isFinished = true;
    }

    /// <summary>
    /// Length is the whole path travelled, not the straight way. Multiplying by the time spares a
    /// division by zero: with a speed threshold of 2 and 0.1 seconds, the path must exceed 0.2.
    /// </summary>
    private bool IsSwipe =>
        tempoTocco < manager.sogliaTempoSwipe && view.Length > manager.sogliaDistanzaSwipe && view.Length > manager.sogliaVelocitaSwipe * tempoTocco;

    private void Tap()
    {
        bool waitsForSecond = Events.onDoubleTap.GetPersistentEventCount() > 0;
        if (waitsForSecond && manager.FindTap(view.Now))
        {
            Call(Events.onDoubleTap, "onDoubleTap");
            return;
        }
        // A first tap is told at once, without waiting to see whether a second follows.
        Call(Events.onTap, "onTap");
        if (waitsForSecond) manager.AddTap(view.Now);
    }

    /// <summary>Takes over where the finger is now, and tells if it came onto the object or left it.</summary>
    private void Segui()
    {
        posizionePixel = Pixel;
        if (manager.View is not { } camera) return;
        Vector3? hit = TouchTarget.Find(this, camera);
        // Going to where it already is makes Delta zero while beside the object. Left at x = 2 and
        // met again at x = 5, it moves 3 in one update.
        world.GoTo(hit ?? world.Now);
        view.GoTo(Screen(camera, posizionePixel));
        HasPulled |= Vector3.Distance(view.Start, view.Now) > Lean;
        SetIsOnObject(hit is not null);
    }

    private void SetIsOnObject(bool value, bool isSilent = false)
    {
        if (value == isOnObject) return;
        if (value)
        {
            // Sliding in can count as a press, though without onPress; leaving does not take it
            // back.
            oggettoPremuto |= manager.onEnterContaComePremuto;
            if (!isSilent) Call(Events.onEnter, "onEnter", always: true);
        }
        else Call(Events.onExit, "onExit", always: true);
        isOnObject = value;
    }

    /// <param name="always">Run-time listeners alone are enough.</param>
    private void Call(EventoWrapped<Tocco> evento, string name, bool always = false)
    {
        if (isFinished) return;
        if (manager.debug_log) EngineLog.Write(new(LogKind.Debug, FormattableString.Invariant($"{fingerId} {name}")));
        if (always || evento.GetPersistentEventCount() > 0) evento.Invoke(this);
    }
}
