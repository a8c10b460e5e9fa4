/*
 * Runs one frog from entry to fall and back. Salta starts JumpCo, which picks a pad by a cast,
 * flies there and either lands or calls Muori; Muori sinks the frog and starts ReturnCo, which
 * ends in a new JumpCo. Started uses that same return for the first entry. Contacts arrive in
 * TriggerEnter and lead to Eat or Meet. The flags isJumping and isMorto decide what is accepted,
 * and jump keeps the running routine so that a fall or a clash can cut it short.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Rane;

/// <summary>Turns on its pad, jumps straight ahead, and eats what it touches on the way.</summary>
public sealed class Rana : Component, ITriggers2D
{
    public const string FlyTag = "Proiettile", DragonflyTag = "Palla", FrogTag = "Player";
    private const int FlyPoints = 1, DragonflyPoints = 5, ImpactOrder = 100;
    private const float SinkSeconds = .3f, AwaySeconds = 1, PeekSeconds = .6f, HitSeconds = .1f, HangSeconds = .3f, HangDistance = .95f, PadDip = 1.1f, PadDipSeconds = .2f;
    private const float JumpHeight = .4f, ShadowRest = .14f, ShadowFall = 1.1f;
    private readonly List<RayHit2D> hits = [];
    private float timerAzioneCPU, timerAttesa, sogliaAzioneCPU;
    /// <summary>
    /// Negative infinity makes the elapsed part of a jump infinite, so before the first jump
    /// LateFrame finds a height of zero.
    /// </summary>
    private double hitUntil, jumpedAt = double.NegativeInfinity;
    private Routine? jump;

    /// <summary>The bot plays it.</summary>
    public bool cpu { get; set; }
    public required Giocatore giocatore { get; init; }
    public required int layerMaskNinfee { get; init; }
    public required int layerMaskInsetti { get; init; }
    public float distanzaMassimaSalto { get; init; } = 5;

    /// <summary>Seconds of a jump.</summary>
    public float velocitaSalto { get; init; } = .3f;

    /// <summary>How far beside its way a pad may lie.</summary>
    public float raggioRana { get; set; } = 1;
    public required Curve curvaSalto { get; init; }
    public required Collider2D myCollider { get; init; }
    public required Transform posizioneBocca { get; init; }
    public required Rotazione scriptRotazione { get; init; }

    /// <summary>Out of view, where it comes back from.</summary>
    public required Vector3 posizioneNascostaSpawn { get; init; }
    public required Figure figure { get; init; }
    public required SpriteRenderer ombra { get; init; }
    public required ParticleEmitter splashAcqua { get; init; }

    /// <summary>All that is left of it above the water for a moment.</summary>
    public required GameObject periscope { get; init; }

    /// <summary>Seconds without a jump after which the bot takes any pad.</summary>
    public float sogliaAttesa { get; init; } = 3;
    public ControllerRane controller => field ??= GameObject.NeedInParents<ControllerRane>();

    public bool isJumping { get; private set; }

    /// <summary>It fell and is not back yet.</summary>
    public bool isMorto { get; private set; }
    /// <summary>
    /// Null in the air and after a fall. While set, Frame turns this pad with the frog, and FindPad
    /// leaves it out.
    /// </summary>
    public Transform? ninfeaSopra { get; private set; }

    private Vector2 Forward => posizioneBocca.Up.AsVector2();

    public void Salta()
    {
        if (controller.canTap && !isMorto && !isJumping) jump = Run(JumpCo());
    }

    /// <summary>The pad that a jump would reach now.</summary>
    public Transform? FindPad() => FindPad(ninfeaSopra);

    /// <param name="sotto">The one below it, which does not count.</param>
    public Transform? FindPad(Transform? sotto)
    {
        // The cast starts at the mouth and is as wide as raggioRana allows, so a pad slightly off
        // the line still counts. The first hit other than the pad below is taken, in the order in
        // which the list holds them.
        World.Physics2D.CircleCastAll(posizioneBocca.Position2, raggioRana, Forward, distanzaMassimaSalto, hits, layerMaskNinfee);
        foreach (RayHit2D hit in hits)
            if (hit.Collider.Transform != sotto) return hit.Collider.Transform;
        return null;
    }

    public bool SeesInsect() => World.Physics2D.CircleCast(posizioneBocca.Position2, raggioRana, Forward, distanzaMassimaSalto, layerMaskInsetti) is not null;

    /// <summary>It falls into the water.</summary>
    public void Muori()
    {
        // A fall can be reported more than once, and this lets only the first one cost score and
        // start a return.
        if (isMorto) return;
        // Stopped before the state changes, as a jump that ran on would land later and put a
        // sunken frog back on a pad.
        jump?.Stop();
        VelmaroTween.Cancella(GameObject);
        controller.DiminuisciPunteggioGiocatore(giocatore, chiamaCallbackVittoriaAutomatica: false);
        (isMorto, isJumping, ninfeaSopra) = (true, false, null);
        splashAcqua.Transform.Position = Transform.Position;
        splashAcqua.Play();
        VelmaroTween.Scala(GameObject, 0, SinkSeconds);
        Sounds.Splash.Play();
        periscope.Transform.Position = Transform.Position;
        VelmaroTween.DelayedCall(periscope, () => periscope.Appari(), SinkSeconds);
        // The eyes show from .3 to .9 seconds. That has to end before ReturnCo cancels the tweens
        // of this object, about 1 second after the fall.
        VelmaroTween.DelayedCall(GameObject, () => periscope.Scompari(), SinkSeconds + PeekSeconds);
        Run(ReturnCo());
    }

    /// <summary>The other frog has told already that they met.</summary>
    public void Subisci() => hitUntil = World.Clock.Time + HitSeconds;

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (isMorto) return;
        switch (other.GameObject.Tag)
        {
            case FlyTag: Eat(other.GameObject, FlyPoints); break;
            case DragonflyTag: Eat(other.GameObject, DragonflyPoints); break;
            // When both frogs are told of one contact, the first to handle it marks its rival
            // through Subisci, and the rival then skips its own report for .1 seconds. Without
            // that, one meeting would count twice.
            case FrogTag when other.Get<Rana>() is { isMorto: false } rival && World.Clock.Time >= hitUntil: Meet(rival); break;
        }
    }

    protected override void Started()
    {
        // Counts as fallen until ReturnCo is done, so that presses and contacts do nothing while
        // it waits out of view.
        isMorto = true;
        Transform.Position = posizioneNascostaSpawn;
        Run(ReturnCo());
        ImpostaSogliaCPU();
        // The bot searches a wider lane than the .45 set by the template, and so finds pads that a
        // player would miss.
        if (cpu) raggioRana = 1;
    }

    protected override void Frame()
    {
        // The pad turns along.
        if (ninfeaSopra is { } pad && scriptRotazione.isPlaying) pad.LocalAngle += scriptRotazione.rotazione.Z * World.Clock.DeltaTime * 100;
        if (cpu) Decide();
    }

    /// <summary>In the air it is larger, and its shadow lies further below.</summary>
    protected override void LateFrame()
    {
        // Half way through a jump of .3 seconds the part is .5 and the sine 1: the frog is 1.4
        // times as large and its shadow lies 1.24 below. Before take-off and after landing the
        // height is zero.
        float part = (float)(World.Clock.Time - jumpedAt) / velocitaSalto, height = part is > 0 and < 1 ? MathF.Sin(part * MathF.PI) : 0;
        figure.Transform.LocalScale *= 1 + JumpHeight * height;
        ombra.Transform.Position = Transform.Position - new Vector3(0, ShadowRest + ShadowFall * height, 0);
        (ombra.Transform.LocalAngle, ombra.Transform.LocalScale) = (Transform.LocalAngle, Transform.LocalScale);
        ombra.Picture = figure.Sprite.Picture;
    }

    /// <summary>
    /// The bot looks only when its interval has passed, not in each frame, which gives it a
    /// reaction time. It never jumps without a pad ahead, and it wants an insect in the lane too,
    /// unless it has sat for sogliaAttesa seconds.
    /// </summary>
    private void Decide()
    {
        timerAzioneCPU += World.Clock.DeltaTime;
        timerAttesa += World.Clock.DeltaTime;
        if (timerAzioneCPU <= sogliaAzioneCPU) return;
        // Keeps what ran over: with a threshold of .75 and a timer of .76, the next interval
        // starts at .01.
        timerAzioneCPU %= sogliaAzioneCPU;
        ImpostaSogliaCPU();
        if (FindPad() is not null && (timerAttesa >= sogliaAttesa || SeesInsect())) Salta();
    }

    /// <summary>
    /// Drawn anew after each look, so the bot keeps no exact beat: a value of 1.5 gives between
    /// 1.35 and 1.65 seconds.
    /// </summary>
    private void ImpostaSogliaCPU() => sogliaAzioneCPU = controller.valoreSogliaCPU.PrendiValore(controller.impostazioneDifficolta) * World.Random.Between(.9f, 1.1f);

    private IEnumerator JumpCo()
    {
        (isJumping, timerAttesa, jumpedAt) = (true, 0, World.Clock.Time);
        FrogsSounds.Croak.Play(giocatore == Giocatore.ROSSO ? 1.1f : .9f, .05f);
        figure.Strike(FrogsArt.Jump(giocatore), velocitaSalto);
        scriptRotazione.isPlaying = false;
        // Each jump reverses the turn, which takes effect once the frog has landed and the
        // rotation plays again.
        scriptRotazione.rotazione *= -1;
        // Must run before ninfeaSopra is cleared, or the pad being left could be found as the
        // goal. The choice is final: nothing is searched again on landing.
        Transform? pad = FindPad();
        if (ninfeaSopra is { } left) VelmaroTween.Punch(left.GameObject, PadDip, 1, PadDipSeconds);
        ninfeaSopra = null;
        // Without a pad the frog still flies the full distance, measured from its mouth, and falls
        // at the end.
        Vector3 goal = pad is null ? posizioneBocca.Position + posizioneBocca.Up * distanzaMassimaSalto : pad.Position with { Z = 0 };
        VelmaroTween.Muovi(GameObject, goal, velocitaSalto).SetCurvaAnimazione(curvaSalto);
        yield return Wait.Seconds(velocitaSalto);
        if (pad is null)
        {
            Muori();
            yield break;
        }
        ninfeaSopra = pad;
        figure.Squash();
        VelmaroTween.Punch(pad.GameObject, 2 - PadDip, 1, PadDipSeconds);
        scriptRotazione.isPlaying = true;
        isJumping = false;
    }

    /// <summary>Jumps back in from outside, with nobody's help.</summary>
    private IEnumerator ReturnCo()
    {
        yield return null;
        myCollider.Enabled = false;
        yield return Wait.Seconds(AwaySeconds);
        // Ends what is left of the sinking, which could otherwise go on shrinking the frog after
        // its scale is restored.
        VelmaroTween.Cancella(GameObject);
        Transform.Position = posizioneNascostaSpawn;
        Transform.LocalScale = Vector3.One;
        Transform.LocalAngle = giocatore == Giocatore.ROSSO ? 0 : 180;
        figure.Relax();
        isMorto = false;
        myCollider.Enabled = true;
        yield return null;
        // Starts JumpCo directly, since Salta would refuse while the controller does not accept
        // taps, and the frog would stay outside.
        jump = Run(JumpCo());
    }

    private void Eat(GameObject insect, int points)
    {
        // Switched off first, so the same insect cannot be eaten again. Its place can still be
        // read.
        insect.SetActive(false);
        Vector2 place = insect.Transform.Position2;
        if (points == DragonflyPoints) Moment.Round(place, giocatore, FrogsSounds.Slurp);
        else Moment.Point(place, giocatore, FrogsSounds.Slurp);
        figure.Feel(Mood.Joy, 1);
        controller.Eat(this, points);
    }

    private void Meet(Rana rival)
    {
        // Two frogs at rest leave each other alone. If both fly, both fall; if one flies, it
        // knocks the other off its pad.
        if (!isJumping && !rival.isJumping) return;
        rival.Subisci();
        Vector2 middle = (Transform.Position2 + rival.Transform.Position2) / 2;
        if (isJumping && rival.isJumping)
        {
            Moment.Round(middle, null, Sounds.Slap);
            Run(ClashCo(rival, middle));
            return;
        }
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, new(middle, 0), new(0, 0, 0), 1, ImpactOrder);
        Sounds.Bounce.Play();
        (Rana flying, Rana resting) = isJumping ? (this, rival) : (rival, this);
        // The resting frog takes over the heading before Salta, because the jump aims where it
        // faces. It lands only if a pad lies that way, and otherwise falls.
        resting.Transform.LocalAngle = flying.Transform.LocalAngle;
        resting.Salta();
    }

    /// <summary>Belly to belly they hang in the air for a moment; then both find out where they are.</summary>
    private IEnumerator ClashCo(Rana rival, Vector2 middle)
    {
        Vector2 way = Transform.Position2 - middle;
        // Two frogs in almost the same place have no usable direction between them, and
        // normalising a zero vector would give no number, so straight up is taken.
        way = way.LengthSquared() > .001f ? Vector2.Normalize(way) : Vector2.UnitY;
        Ferma(middle + way * HangDistance, -way);
        rival.Ferma(middle - way * HangDistance, way);
        yield return Wait.Seconds(HangSeconds);
        Muori();
        rival.Muori();
    }

    private void Ferma(Vector2 place, Vector2 way)
    {
        // With the jump stopped, isJumping stays true while the frog hangs, so Salta refuses
        // presses until Muori resets it.
        jump?.Stop();
        VelmaroTween.Cancella(GameObject);
        Transform.Position2 = place;
        Transform.LocalAngle = Rotations.AngleOf(way);
        figure.Strike(FrogsArt.Splat(giocatore));
        figure.Squash(1.5f);
    }
}
