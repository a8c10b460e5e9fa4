using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Lets a side slide its striker: a finger on the bar, or the left and right keys.</summary>
public sealed class CarromStrikerInput : Component
{
    private const float SnapSeconds = .1f, KeySpeed = 9;
    private bool dragging, byKeys, inputIsActive;

    /// <summary>The finger that slides it. Others move on the same screen.</summary>
    private Tocco? dito;
    private double turnStart;

    public required CarromStriker striker { get; init; }
    public required CarromStrikerBar strikerBar { get; init; }

    /// <summary>While a person aims, the same keys pull.</summary>
    public required Func<bool> isAiming { get; init; }

    /// <summary>The striker lies where it will be shot from.</summary>
    public bool IsReady => !dragging;

    public IEnumerator ActivateStrikerBarRoutine()
    {
        turnStart = World.Clock.UnscaledTime;
        yield return Wait.Seconds(.1f);
        strikerBar.ActivateInputBar();
        yield return Wait.Seconds(.25f);
        strikerBar.ActivateInputBarStriker(striker.Transform.Position.X);
        yield return Wait.Seconds(.1f);
        inputIsActive = true;
    }

    public IEnumerator DeactivateStrikerBarRoutine()
    {
        inputIsActive = false;
        strikerBar.DeactivateInputBarStriker();
        yield return Wait.Seconds(.1f);
        strikerBar.DeactivateInputBar();
    }

    public void OnDragBegin(Tocco tocco)
    {
        if (Begin(tocco.posizioneWorld.X)) dito = tocco;
    }

    public void OnDrag(Tocco tocco)
    {
        // Whoever reached for the bar while it came up need not press again. A hand that has lain there for longer means nothing.
        if (dito is null && tocco is { oggettoPremuto: true, isOnObject: true } && tocco.tempoInizioTocco > turnStart) OnDragBegin(tocco);
        if (tocco == dito) SlideTo(tocco.posizioneWorld.X);
    }

    public void OnDragRelease(Tocco tocco)
    {
        if (tocco != dito) return;
        dito = null;
        ValidatePosition(striker.Transform.Position2);
    }

    public bool IsValidPosition(Vector2 position)
    {
        strikerBar.UpdateInvalidPlacements(striker.Transform.Position.X);
        return strikerBar.PositionIsValid(position.X);
    }

    /// <summary>Moves the striker to the free place nearest to this one.</summary>
    public void ValidatePosition(Vector2 position)
    {
        strikerBar.UpdateInvalidPlacements(position.X);
        MoveStrikerToValidPosition(strikerBar.FindValidPosition(position.X));
    }

    protected override void Frame()
    {
        float way = inputIsActive && !isAiming() ? World.Input.Axis(striker.giocatore.ToSeat()).X : 0;
        if (way != 0 && !dragging) byKeys = Begin(striker.Transform.Position.X);
        if (!byKeys) return;
        if (way != 0) SlideTo(striker.Transform.Position.X + way * KeySpeed * World.Clock.DeltaTime);
        else
        {
            byKeys = false;
            ValidatePosition(striker.Transform.Position2);
        }
    }

    private bool Begin(float x)
    {
        if (dragging || !inputIsActive || isAiming()) return false;
        dragging = true;
        striker.PositioningMode(true);
        SlideTo(x);
        strikerBar.StartedDragging(striker.Transform.Position2);
        return true;
    }

    private void SlideTo(float x)
    {
        striker.strikerRigidbody.Position = striker.Transform.Position2 with { X = Math.Clamp(x, -strikerBar.strikerBarLimit, strikerBar.strikerBarLimit) };
        strikerBar.UpdateDragging(striker.Transform.Position2);
    }

    private void MoveStrikerToValidPosition(float x)
    {
        dragging = true;
        VelmaroTween.Valore(GameObject, striker.Transform.Position.X, x, SnapSeconds).SetOnUpdate((float now) => SlideTo(now)).SetOnComplete(() =>
        {
            dragging = false;
            striker.PositioningMode(false);
            strikerBar.CompletedDragging();
        });
    }
}
