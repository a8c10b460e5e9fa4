using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>
/// A top from above. Its face blurs into rings while it spins. It reels after a blow and when it comes near the rim, and over the rim it slows
/// down until one can see how it feels.
/// </summary>
public sealed class TopLook : Component
{
    // Degrees by which its axis leans, and how often the lean goes round in a second.
    private const float Calm = 5, Tired = 22, Afraid = 20, OfBlow = 34, Lost = 52, Rounds = 1.9f, BlowSeconds = .7f;
    private const float Blurred = 420, Sharp = 140, WindUpSeconds = .6f, LostSpin = .14f, TiredSpin = .2f, LostSeconds = .22f;
    private const float HandleHeight = .55f, LowHum = .75f, SparkSize = .13f, LoudClash = 12, HoldSpeed = 7.5f, HoldSeconds = .045f, ClatterDelay = 1.15f;
    private const int SparkOrder = 300;
    /// <summary>A top with less spin nods off, and its face can be seen.</summary>
    private const float Sleepy = .4f;
    private float spin, turn, round, blow, pace;
    private bool isLost;

    public required Giocatore side { get; init; }
    public required Body3D body { get; init; }
    public Trottola top => field ??= body.GameObject.Need<Trottola>();

    /// <summary>Degrees a second.</summary>
    public required float velocitaRotazione { get; init; }

    /// <summary>From here on it fears for its life, and there that ends.</summary>
    public required float worry { get; init; }
    public required float rim { get; init; }

    /// <summary>Leans; inside turns <see cref="disc"/>.</summary>
    public required Transform lean { get; init; }
    public required Transform disc { get; init; }
    public required Transform handle { get; init; }
    public required Transform shadow { get; init; }
    public required Eyes face { get; init; }
    public required SpriteRenderer rings { get; init; }
    public required ParticleEmitter sparks { get; init; }
    public required Shaker view { get; init; }

    /// <summary>Its song in the bowl: the more it reels, the lower.</summary>
    public required AudioSource hum { get; init; }
    public ControllerTrottole controller => field ??= GameObject.NeedInParents<ControllerTrottole>();

    /// <summary>Smaller the deeper it has fallen.</summary>
    public float Size { get; set; } = 1;

    /// <summary>The place of something in the bowl as the screen shows it.</summary>
    public static Vector2 Flat(Vector3 place) => new(place.X, place.Z);

    public void Spark(Vector3 place, float speed, Sound[] clang)
    {
        float force = MathF.Min(speed / LoudClash, 1);
        Vector2 point = Flat(place);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, new(point, 0), new(0, 0, 0), SparkSize * (1 + force), SparkOrder);
        sparks.Transform.Position2 = point;
        sparks.Burst(3 + (int)(force * 12));
        clang.Play(1, .1f, .35f + .65f * force, waitForComplete: true);
        view.OneShot(force * .5f, .15f);
        if (speed > HoldSpeed) World.Clock.Hold(HoldSeconds);
    }

    public void Stagger(float speed) => blow = MathF.Min(blow + speed / LoudClash, 1);

    /// <summary>Silence, and then a clatter from under the table.</summary>
    public void Fall()
    {
        isLost = true;
        face.Mood = Mood.Dizzy;
        SpinningTopsSounds.Teeter.Play();
        VelmaroTween.DelayedCall(controller.GameObject, () => SpinningTopsSounds.Clatter.Play(), ClatterDelay);
        Moment.Point(Flat(body.Position), side.Inverso());
    }

    public void Return()
    {
        (isLost, blow, Size) = (false, 0, 1);
        face.Mood = Mood.Angry;
        VelmaroTween.Punch(GameObject, 1.2f, 1, .3f);
    }

    protected override void LateFrame()
    {
        float seconds = World.Clock.DeltaTime, distance = Flat(body.Position).Length();
        float goal = !controller.inizializzato ? 0 : isLost ? LostSpin : float.Lerp(TiredSpin, 1, top.Spin);
        pace += (goal - pace) * (1 - MathF.Exp(-seconds / (isLost ? LostSeconds : WindUpSeconds)));
        spin = velocitaRotazione * pace * (side == Giocatore.BLU ? 1 : -1);
        if (!isLost) face.Mood = top.Spin < Sleepy ? Mood.Sleepy : Mood.Angry;
        blow *= MathF.Exp(-seconds / BlowSeconds);
        round += seconds * Rounds * (1 + blow);
        turn += spin * seconds;

        float danger = Math.Clamp((distance - worry) / (rim - worry), 0, 1);
        float angle = (isLost ? Lost * (1.15f - pace) : Calm + Tired * (1 - top.Spin) + Afraid * danger + OfBlow * blow) * MathF.Min(pace * 4, 1);
        Lean(round * 360, angle * MathF.PI / 180);
        (hum.Volume, hum.Pitch) = (isLost ? 0 : pace, LowHum + (1 - LowHum) * MathF.Cos(angle * MathF.PI / 90));
        Transform.Position2 = Flat(body.Position);
        shadow.LocalPosition = new(0, -.1f * Size, 0);
        Transform.LocalScale = new(Size);
        float blur = Math.Clamp((MathF.Abs(spin) - Sharp) / (Blurred - Sharp), 0, 1);
        rings.Color = Color.White.WithAlpha(blur);
        face.Sprite.Color = Color.White.WithAlpha(1 - blur);
    }

    /// <summary>Seen from above, what leans looks shorter that way, and its handle stands aside.</summary>
    private void Lean(float towards, float angle)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        lean.LocalAngle = towards;
        lean.LocalScale = new(1, cos, 1);
        disc.LocalAngle = turn - towards;
        (float y, float x) = MathF.SinCos((towards + 90) * MathF.PI / 180);
        handle.LocalPosition = new(x * sin * HandleHeight, y * sin * HandleHeight, 0);
    }
}
