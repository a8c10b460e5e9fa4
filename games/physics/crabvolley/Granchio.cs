/*
 * Moves one crab, animates it and passes its steering on to the ball. A held touch reaches OnKeep,
 * which turns it into a direction for Muovi; that shifts posizioneVoluta inside the court box and
 * calls EffettoPalla on the controller. Frame then brings the transform after posizioneVoluta and
 * swings claws and legs from direzioneJoystick and stato. While the controller's canTap is false,
 * touches are ignored and Frame leaves the crab where it is.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>Runs where its finger is, and points there with its claws.</summary>
public sealed class Granchio : Component
{
    private const float Slide = .3f, SlideQuickness = 10, SlowestLegs = .3f, Buried = 1.1f, HitSize = 1.18f, HitSeconds = .18f;

    // Degrees of the legs' swing, and swings a second at full speed.
    private const float LegSwing = 13, LegPace = 5, BlendSeconds = .3f;
    private Vector3 posizioneVoluta, posizioneIniziale;
    private Vector2 direzioneJoystick;
    private float run, step;
    private LeadingFinger dito;

    public enum Stato { Idle, Corri }

    public required Giocatore giocatore { get; init; }
    public ControllerCrabVolley controller => field ??= GameObject.NeedInParents<ControllerCrabVolley>();

    /// <summary>Units that it runs in a frame.</summary>
    public float velocita { get; init; } = .5f;
    public float velocitaLerp { get; init; } = 100;
    public float sogliaMovimento { get; init; } = .1f;
    public float velocitaRotazioneChele { get; init; } = 10;
    public required SpriteRenderer corpo { get; init; }
    public required Transform rightLegs { get; init; }
    public required Transform leftLegs { get; init; }
    public required Transform braccioDx { get; init; }
    public required Transform braccioSx { get; init; }
    public required Eyes eyes { get; init; }

    /// <summary>The sand in which it sits when it has lost a point.</summary>
    public required GameObject heap { get; init; }

    /// <summary>Degrees of the claws when it runs to the right and to the left.</summary>
    public required float rotazioneCheleDestra { get; init; }
    public required float rotazioneCheleSinistra { get; init; }
    public required Box boxMovimento { get; init; }
    public Stato stato { get; private set; }

    public void OnKeep(Tocco tocco)
    {
        // Two fingers, or one and the keys, would make it twice as fast.
        if (!tocco.isOnObject || !tocco.oggettoPremuto || !controller.canTap || !dito.Take(tocco)) return;
        // Full speed from one unit away: a finger 3 units off gives length 1, one half a unit off
        // gives .5.
        Vector2 way = (tocco.posizioneWorld - Transform.Position).AsVector2();
        Muovi(way.Cap(1));
    }

    public void OnRelease(Tocco tocco)
    {
        if (dito.Is(tocco)) Ferma();
    }

    public void Muovi(Vector2 direction)
    {
        // velocita counts for each call, not each second, so without the check for zero a stopped
        // clock would still let the crab run.
        if (!controller.canTap || World.Clock.DeltaTime == 0) return;
        if (direction.Length() > sogliaMovimento)
        {
            // Clamped before it is stored, so that pushing against the border piles up no way that
            // has to be run back.
            posizioneVoluta = boxMovimento.Clampa(posizioneVoluta + new Vector3(direction * velocita, 0));
            Vector3 body = corpo.Transform.LocalPosition;
            corpo.Transform.LocalPosition = body with { X = float.Lerp(body.X, Slide * direction.X, Math.Clamp(World.Clock.DeltaTime * SlideQuickness, 0, 1)) };
            direzioneJoystick = direction;
            CambiaStato(Stato.Corri);
        }
        else CambiaStato(Stato.Idle);
        controller.EffettoPalla(direction, giocatore);
    }

    public void Ferma()
    {
        CambiaStato(Stato.Idle);
        direzioneJoystick = Vector2.Zero;
    }

    /// <summary>Goes back to where it began.</summary>
    public void Resetta()
    {
        Ferma();
        heap.SetActive(false);
        // Both together: with the old posizioneVoluta, Frame would pull the crab back there.
        Transform.Position = posizioneVoluta = posizioneIniziale;
    }

    public void CambiaStato(Stato next) => stato = next;

    public void Hit() => VelmaroTween.Punch(corpo.GameObject, HitSize, 1, HitSeconds);

    /// <summary>The ball came down beside it.</summary>
    public void Bury()
    {
        heap.Appari();
        eyes.Feel(Mood.Sad, Buried);
    }

    public void Cheer()
    {
        eyes.Feel(Mood.Joy, Buried);
        VelmaroTween.Salta(corpo.GameObject, new(0, .8f, 0), .35f);
    }

    protected override void Created() => posizioneIniziale = posizioneVoluta = Transform.Position;

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        // At 100 the share is 1 in a frame of .01 seconds or longer, so at 60 frames a second the
        // crab arrives at once; shorter frames go part of the way.
        if (controller.canTap) Transform.Position = Vector3.Lerp(Transform.Position, posizioneVoluta, Math.Clamp(seconds * velocitaLerp, 0, 1));
        // X from -1 to 1 becomes 0 to 1: with 24 degrees for left and -24 for right, standing
        // still gives 0.
        float goal = float.Lerp(rotazioneCheleSinistra, rotazioneCheleDestra, (direzioneJoystick.X + 1) / 2), share = Math.Clamp(seconds * velocitaRotazioneChele, 0, 1);
        braccioDx.LocalAngle = Towards(braccioDx.LocalAngle, goal, share);
        braccioSx.LocalAngle = Towards(braccioSx.LocalAngle, goal, share);
        // Climbs to 1 in .3 seconds of running and falls as fast, which fades the legs' swing in
        // and out.
        run = Math.Clamp(run + seconds / BlendSeconds * (stato == Stato.Corri ? 1 : -1), 0, 1);
        // In radians: 5 swings a second at length 1, and 30 percent of that, 1.5, at length 0.
        step += seconds * LegPace * float.Lerp(SlowestLegs, 1, direzioneJoystick.Length()) * MathF.Tau;
        rightLegs.LocalAngle = MathF.Sin(step) * LegSwing * run;
        leftLegs.LocalAngle = MathF.Sin(step + 1.6f) * LegSwing * run;
    }

    private static float Towards(float angle, float goal, float share)
    {
        // Brings 350 down to -10, so that a claw on its way to 24 turns 34 degrees and not 326 the
        // other way.
        if (angle > 180) angle -= 360;
        return angle + (goal - angle) * share;
    }
}
