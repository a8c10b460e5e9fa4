/*
 * Runs one fish from throw to bite. Lancia starts ThrowCo, which carries the fish over the ice and
 * makes it edible on landing; from then on LateFrame starts a HopCo after each random pause, until
 * Preso stops everything, hides the fish and tells the controller. The flags isLanciando and
 * isSaltellando keep throws and hops from overlapping. The object moves along the ice, while only
 * its child mesh jumps, spins and swells.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>Flies out of the hole, lands, and hops about until somebody eats it.</summary>
public sealed class PescePinguni : Component
{
    private const float FlightHeight = 4.2f, FlightSize = 1.5f, FlightTurn = 300, HopHeight = .8f, HopSize = 1.2f, HopTurn = 90, HopSeconds = .3f, ShortestPause = .3f;
    private const int FlyingOrder = 200;
    private ControllerPinguini? controller;
    private int orderCorpoIniziale;
    private bool isSaltellando;
    private float timerSaltello, sogliaTimerSaltello = 1;

    /// <summary>The drawn fish, which leaves its place only in the air.</summary>
    public required GameObject mesh { get; init; }
    public required Transform ombra { get; init; }
    public required SpriteRenderer spriteCorpo { get; init; }

    public bool isLanciando { get; private set; }

    /// <summary>It has landed, and nobody has eaten it.</summary>
    public bool isEdibile { get; private set; }

    public void Lancia(Vector3 posizioneArrivo, float velocita, ControllerPinguini controller)
    {
        // The first controller is kept for later throws; a throw during a flight or a hop is
        // ignored.
        this.controller ??= controller;
        if (!isLanciando && !isSaltellando) Run(ThrowCo(posizioneArrivo, velocita));
    }

    /// <summary>It is eaten.</summary>
    public void Preso()
    {
        // A hop may be cut off before it clears isSaltellando, so the flags are cleared by hand.
        // Left set, it would block each later throw of this fish.
        StopAllRoutines();
        CancellaTween();
        (isEdibile, isSaltellando) = (false, false);
        GameObject.Scompari();
        controller!.PescePreso();
    }

    protected override void LateFrame()
    {
        // The shadow shrinks as the fish swells: at a scale of 1.5 it is .67, which makes the fish
        // seem higher.
        ombra.LocalScale = new(1 / mesh.Transform.LocalScale.Y);
        if (!isEdibile) return;
        timerSaltello += World.Clock.DeltaTime;
        // Counted from the start of one hop to the next. The shortest pause equals a hop's length,
        // and the first pause is a full second.
        if (timerSaltello < sogliaTimerSaltello) return;
        (timerSaltello, sogliaTimerSaltello) = (0, World.Random.Between(ShortestPause, 1));
        if (!isLanciando && !isSaltellando) Run(HopCo());
    }

    private IEnumerator ThrowCo(Vector3 place, float seconds)
    {
        isLanciando = true;
        mesh.Transform.LocalPosition = Vector3.Zero;
        CancellaTween();
        mesh.Transform.LocalAngle = 0;
        orderCorpoIniziale = spriteCorpo.Order;
        // In the air it passes over penguins and scenery; the order noted before is put back on
        // landing.
        spriteCorpo.Order = FlyingOrder;
        spriteCorpo.Picture = PenguinsArt.Fish(true);
        VelmaroTween.Muovi(GameObject, place, seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        Salta(FlightSize, FlightHeight, FlightTurn, seconds);
        // As long as the tweens above, so the fish can't be caught before it has come down.
        yield return Wait.Seconds(seconds);
        spriteCorpo.Order = orderCorpoIniziale;
        spriteCorpo.Picture = PenguinsArt.Fish(false);
        Sounds.Slap.Play(1.4f, volume: .4f);
        (isLanciando, isEdibile) = (false, true);
    }

    private IEnumerator HopCo()
    {
        isSaltellando = true;
        CancellaTween();
        Salta(HopSize, HopHeight, HopTurn, HopSeconds);
        yield return Wait.Seconds(HopSeconds);
        isSaltellando = false;
    }

    private void Salta(float size, float height, float turn, float seconds)
    {
        VelmaroTween.Punch(mesh, size, 1, seconds);
        VelmaroTween.Salta(mesh, new(0, height, 0), seconds).SetLocalCoordinate(true);
        VelmaroTween.RuotaZ(mesh, World.Random.Between(-turn, turn), seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
    }

    /// <summary>
    /// A cancelled tween leaves the mesh in mid-jump, so size and place are put back here. The
    /// angle is left, and a fish keeps the turn of its last hop until it is thrown again.
    /// </summary>
    private void CancellaTween()
    {
        VelmaroTween.Cancella(mesh);
        mesh.Transform.LocalScale = Vector3.One;
        mesh.Transform.LocalPosition = Vector3.Zero;
    }
}
