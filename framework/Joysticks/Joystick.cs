using System.Numerics;
using Doravix.Engine;

/// <summary>
/// A stick that lies in the game's world. Wire a <see cref="Touchable"/>'s press, keep and release to it. Bots write its direction.
/// </summary>
public sealed class Joystick : Component
{
    private const float KnobSpeed = 50;
    private Tocco? toccoCheHaPremuto;

    /// <summary>The seat's direction keys move it while no finger does. Not needed with a <see cref="SeatControl"/>, whose keys are a finger.</summary>
    public bool WASD { get; set; }

    /// <summary>Whose stick it is.</summary>
    public Seat giocatore { get; init; }
    public required Transform manopola { get; init; }

    /// <summary>From the middle to the finger in units of the world, at most 1 long.</summary>
    public Vector2 direzione { get; set; }

    /// <summary>How far the knob moves for a direction of length 1.</summary>
    public float modificatoreManopola { get; set; } = 1;

    /// <summary>Seconds in which the knob goes back.</summary>
    public float tempoRitorno { get; set; } = .3f;

    /// <summary>The stick lies on the floor of a solid scene: its up is the world's z.</summary>
    public bool orientatoSuAsseY { get; init; } = true;
    public bool premuto => toccoCheHaPremuto is not null;

    public EventoWrapped eventoOnPress { get; } = new();
    public EventoWrapped eventoOnKeep { get; } = new();
    public EventoWrapped eventoOnRelease { get; } = new();

    /// <summary>Every end of a press, after the release if there was one: also when the finger was taken away.</summary>
    public EventoWrapped eventoOnPressEnd { get; } = new();

    public void OnPress(Tocco tocco)
    {
        if (premuto) return;
        toccoCheHaPremuto = tocco;
        eventoOnPress.Invoke();
    }

    public void OnKeep(Tocco tocco)
    {
        if (tocco != toccoCheHaPremuto) return;
        VelmaroTween.Cancella(manopola.GameObject);
        Vector3 way = tocco.posizioneWorld - Transform.Position;
        Vector2 flat = orientatoSuAsseY ? new(way.X, way.Z) : new(way.X, way.Y);
        direzione = flat.Length() >= 1 ? Vector2.Normalize(flat) : flat;
        eventoOnKeep.Invoke();
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco != toccoCheHaPremuto) return;
        Release();
        eventoOnRelease.Invoke();
        eventoOnPressEnd.Invoke();
    }

    protected override void Frame()
    {
        // A touch that was dropped tells no release.
        if (toccoCheHaPremuto is { isFinished: true })
        {
            Release();
            eventoOnPressEnd.Invoke();
        }
        if (WASD && !premuto) direzione = World.Input.Axis(giocatore);
        if (VelmaroTween.IsTweening(manopola.GameObject)) return;
        Vector3 offset = orientatoSuAsseY ? new(direzione.X, 0, direzione.Y) : new(direzione, 0);
        Vector3 target = Transform.Position + modificatoreManopola * offset;
        manopola.Position = Vector3.Lerp(manopola.Position, target, Math.Clamp(World.Clock.DeltaTime * KnobSpeed, 0, 1));
    }

    protected override void OnDisabled()
    {
        if (!premuto) return;
        (toccoCheHaPremuto, direzione) = (null, Vector2.Zero);
        if (IsAlive) eventoOnPressEnd.Invoke();
    }

    private void Release()
    {
        (toccoCheHaPremuto, direzione) = (null, Vector2.Zero);
        VelmaroTween.Muovi(manopola.GameObject, Transform.Position, tempoRitorno);
    }
}
