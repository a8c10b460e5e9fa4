/*
 * Carries one sword from its arrival at the edge to its throw, withdrawal or breaking. The caller
 * takes it with Prendi, leads it with Porta and ends with Release or Cancel, and the last three do
 * nothing while presa is false. presa and isFlying tell the stage, while isRotta runs beside them.
 * The tween and the routines write angolo, which Frame copies to blade and shadow, so an earlier
 * driver has to give way before the next takes over.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>A sword whose hilt has eyes. It waits in its scabbard at the edge, is drawn, led about, and thrown.</summary>
public sealed class Spada : Component
{
    private const float ArrivalSeconds = .3f, DrawnSeconds = .15f, FlightSeconds = .7f, Flight = 40, TurnSeconds = .07f, MaxTurn = 40;
    private const float WithdrawSeconds = 1, Withdrawal = 10, ThrowThreshold = .05f, AmazedSeconds = .75f;
    private float inclinazione, oldX, angolo;
    /// <summary>
    /// interactable is set at the end of the arrival and cleared for good by Release, while Cancel
    /// leaves it set. canAnimate lets Frame steer the angle, and is false while a tween or routine
    /// does so.
    /// </summary>
    private bool interactable, canAnimate;

    public required Giocatore giocatore { get; init; }

    /// <summary>The part that turns. Up is where the blade points.</summary>
    public required Transform mesh { get; init; }
    public required SpriteRenderer spriteRendererLamaIntera { get; init; }
    public required GameObject[] spriteRendererPezziRotti { get; init; }
    public required Transform ombra { get; init; }
    public required Eyes eyes { get; init; }

    /// <summary>Left behind in flight.</summary>
    public required TrailRenderer scia { get; init; }
    public required float bladeLength { get; init; }
    public required float bladeThickness { get; init; }

    /// <summary>Heights where it comes from, and where it waits.</summary>
    public required float outside { get; init; }
    public required float wait { get; init; }

    /// <summary>How quickly the blade turns, and how quickly the sword follows the finger.</summary>
    public float velocitaLerp { get; init; } = 10;
    public float velocitaLerpMovimento { get; init; } = 10;

    /// <summary>Tilt for each unit of sideways motion in a frame.</summary>
    public float modificatoreInclinazione { get; init; } = 2;
    private ControllerSpade controllerSpade => field ??= GameObject.NeedInParents<ControllerSpade>();
    public bool presa { get; private set; }
    public bool isRotta { get; private set; }
    public bool isFlying { get; private set; }
    public Vector2 direzione { get; private set; }
    public Vector2 Tip => Transform.Position2 + mesh.Up.AsVector2() * bladeLength;
    public Vector2 Middle => (Transform.Position2 + Tip) / 2;

    private float Forward => giocatore.ToForward();
    private float StraightAngle => Forward > 0 ? 0 : 180;

    /// <summary>False if it cannot be taken now.</summary>
    public bool Prendi()
    {
        if (!controllerSpade.canTap || !interactable || presa) return false;
        presa = true;
        SwordsSounds.Draw.Play();
        // The resting angle is StraightAngle + 180, so a draw from rest is a plain half turn, 180
        // to 0 or 360 to 180. Frame takes over at its end only if the sword is still held.
        VelmaroTween.Valore(GameObject, angolo, StraightAngle, DrawnSeconds).SetOnUpdate((float now) => angolo = now).SetOnComplete(() => canAnimate = presa);
        return true;
    }

    /// <summary>Follows a hand, but not over the middle.</summary>
    public void Porta(Vector2 hand)
    {
        if (!presa) return;
        // The sword's own half lies against Forward, so a positive product means that the hand has
        // crossed the middle, and its height is held at 0.
        if (hand.Y * Forward > 0) hand.Y = 0;
        // Covers a share of the way that is left, a sixth in a frame of 1/60 second at a speed of
        // 10. The clamp keeps a long frame from overshooting the hand.
        Transform.Position2 = Vector2.Lerp(Transform.Position2, hand, Math.Clamp(World.Clock.DeltaTime * velocitaLerpMovimento, 0, 1));
    }

    /// <summary>Lets go.</summary>
    /// <param name="movimento">The hand's way in the last frame. Without one the sword goes back into its scabbard.</param>
    public void Release(Vector2 movimento)
    {
        if (!presa || !controllerSpade.canTap) return;
        presa = canAnimate = interactable = false;
        // A draw still under way would go on writing angolo, and a return not yet ended would go
        // on moving the sword, so both stop before the next routine starts.
        VelmaroTween.Cancella(GameObject);
        StopAllRoutines();
        // The threshold also keeps a zero vector away from Normalize, which would give NaN.
        if (movimento.Length() < ThrowThreshold) Run(WithdrawCo());
        else
        {
            direzione = Vector2.Normalize(movimento);
            isFlying = true;
            scia.IsEmitting = !isRotta;
            if (!isRotta) Sounds.Swish.Play(randomPitch: .1f);
            Run(FlyCo());
        }
        controllerSpade.SwordReleased(this);
    }

    /// <summary>The finger was taken away: the sword goes back to where it waited, and can be taken on its way.</summary>
    public void Cancel()
    {
        if (!presa) return;
        presa = canAnimate = false;
        VelmaroTween.Cancella(GameObject);
        // Fingers are also taken away when the game closes.
        if (IsRunning) Run(ReturnCo());
    }

    /// <summary>
    /// Blades that cross are at distance 0. HaLama keeps swords that wait, return or are broken out
    /// of any clash.
    /// </summary>
    public bool Touches(Spada other) => HaLama && other.HaLama && Segments.Distance(Transform.Position2, Tip, other.Transform.Position2, other.Tip) < bladeThickness;
    public float DistanceTo(Vector2 place) => Segments.Distance(Transform.Position2, Tip, place);

    /// <summary>Only the hilt is left. It looks at the one that did it.</summary>
    public void Rompi(Spada culprit)
    {
        isRotta = true;
        scia.IsEmitting = false;
        spriteRendererLamaIntera.Enabled = false;
        ombra.GameObject.SetActive(false);
        eyes.Mood = Mood.Shocked;
        eyes.Target = culprit.Transform;
        foreach (GameObject piece in spriteRendererPezziRotti)
        {
            piece.SetActive(true);
            // The pieces leave the sword so that they neither follow its further motion nor vanish
            // when it is destroyed.
            piece.Transform.SetParent(controllerSpade.Transform);
            Vector2 away = new(World.Random.Between(-9, 9), World.Random.Between(-4, 12));
            piece.Add(new Debris { Velocity = away, Spin = World.Random.Between(-700, 700), Seconds = 1.1f, Gravity = 30 });
        }
        // A held sword stays in the hand as a bare hilt and can still be thrown. In flight FlyCo
        // has to stop, or it would carry the hilt on and destroy it before AmazeCo has waited.
        if (!isFlying) return;
        StopAllRoutines();
        isFlying = false;
        Run(AmazeCo());
    }

    protected override void Started()
    {
        angolo = StraightAngle + 180;
        Transform.Position2 = new(0, -Forward * outside);
        Run(ArriveCo());
    }

    protected override void Frame()
    {
        float x = Transform.Position2.X;
        // With the default of 2, a step of .25 sideways gives .5, and so a target 20 degrees off
        // straight. Forward in the target makes both swords lean to the same side of the court.
        inclinazione = Math.Clamp((x - oldX) * modificatoreInclinazione, -1, 1);
        oldX = x;
        if (canAnimate) angolo += (StraightAngle - inclinazione * MaxTurn * Forward - angolo) * MathF.Min(World.Clock.DeltaTime * velocitaLerp, 1);
        mesh.LocalAngle = ombra.LocalAngle = angolo;
    }

    /// <summary>Drawn, and whole.</summary>
    private bool HaLama => !isRotta && (presa || isFlying);

    private IEnumerator ArriveCo()
    {
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / ArrivalSeconds)
        {
            Transform.Position2 = new(0, -Forward * float.Lerp(outside, wait, t));
            yield return null;
        }
        Transform.Position2 = new(0, -Forward * wait);
        interactable = true;
    }

    private IEnumerator ReturnCo()
    {
        Vector2 from = Transform.Position2, to = new(0, -Forward * wait);
        // IEEERemainder picks the shorter way round: from -20 to 180 is 200, taken as -160. That
        // leads to -180, so angolo is set to 180 at the end, ready for the next draw.
        float start = angolo, turn = MathF.IEEERemainder(StraightAngle + 180 - start, 360);
        // Prendi sets presa, which ends this loop at its next step. Otherwise it would fight with
        // Porta over the place and with the draw over the angle.
        for (float t = 0; t < 1 && !presa; t += World.Clock.DeltaTime / ArrivalSeconds)
        {
            Transform.Position2 = Vector2.Lerp(from, to, t);
            angolo = start + turn * t;
            yield return null;
        }
        if (presa) yield break;
        Transform.Position2 = to;
        angolo = StraightAngle + 180;
    }

    private IEnumerator FlyCo()
    {
        Vector2 start = Transform.Position2;
        float from = angolo, turn = Rotations.TurnTowards(from, direzione, 1) - from;
        for (float t = 0; t < FlightSeconds; t += World.Clock.DeltaTime)
        {
            angolo = from + turn * MathF.Min(t / TurnSeconds, 1);
            Transform.Position2 = start + direzione * (Flight * t / FlightSeconds);
            yield return null;
        }
        GameObject.Destroy();
    }

    private IEnumerator WithdrawCo()
    {
        Vector2 start = Transform.Position2;
        float from = angolo, turn = MathF.IEEERemainder(StraightAngle + 180 - from, 360);
        SpriteGroup all = GameObject.Add<SpriteGroup>();
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / WithdrawSeconds)
        {
            angolo = from + turn * t;
            // BackIn dips below 0 at first, so the sword nudges forward before it slides towards
            // its own edge.
            Transform.Position2 = start - new Vector2(0, Forward * Withdrawal * CurvaAnimazione.BackIn().At(t));
            all.SetAlfa(1 - t);
            yield return null;
        }
        GameObject.Destroy();
    }

    private IEnumerator AmazeCo()
    {
        yield return Wait.Seconds(AmazedSeconds);
        GameObject.Add(new Debris { Velocity = new(World.Random.Between(-5, 5), 9), Spin = World.Random.Between(-400, 400), Gravity = 40 });
    }
}
