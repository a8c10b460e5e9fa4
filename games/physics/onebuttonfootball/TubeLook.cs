using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>
/// A tube full of air on a body that cannot bend: it sways after every movement, throws up its arms when it falls, and folds in the middle when
/// the air goes out.
/// </summary>
public sealed class TubeLook : Component
{
    private const int Joints = 10, ArmJoints = 6;

    // The sway is a spring: rounds a second, and the part of the swing that a round costs.
    private const float Rounds = 2.1f, Loss = .16f, SwayOfSpin = .16f, MostSway = 75, SwayOfBlow = 26;
    private const float Flutter = 7, FlutterRounds = 1.3f, Fold = 158, DeflateSeconds = .7f, InflateSeconds = .55f, Proud = 1.16f, Latecomer = .7f;
    private const float ArmWave = 34, ArmDrag = 6, MostArmDrag = 80, ArmRest = 68;
    private const float FaintestBlow = 2, Surprise = 6, LoudBlow = 16, SurpriseSeconds = .6f;
    private readonly Vector2[] spine = new Vector2[Joints + 1], arm = new Vector2[ArmJoints + 1];
    private readonly Deformation form = new();
    private float sway, swaySpeed, air = 1, armLift;
    private bool leaks, cheers;
    private double calmAt = double.PositiveInfinity;

    public required Body2D body { get; init; }
    public required float facing { get; init; }

    /// <summary>Length and width of the tube when it is full, and where it begins on the body.</summary>
    public required float length { get; init; }
    public required float width { get; init; }
    public required float root { get; init; }

    /// <summary>Lines along the spine, with their widths as parts of the tube's.</summary>
    public required (LineRenderer Line, float Width, float Aside)[] skins { get; init; }
    public required (LineRenderer Line, float Extra)[] leftArm { get; init; }
    public required (LineRenderer Line, float Extra)[] rightArm { get; init; }
    public required Transform leftHand { get; init; }
    public required Transform rightHand { get; init; }
    public required Transform head { get; init; }
    public required Transform hair { get; init; }
    public required Eyes eyes { get; init; }
    public required SpriteRenderer mouth { get; init; }
    public required Func<Mood, Picture> mouthArt { get; init; }

    /// <summary>Bands round the tube: their height as a part of its length.</summary>
    public required (LineRenderer Line, float Height)[] bands { get; init; }

    /// <summary>How fast it waves its arms.</summary>
    public required float armRotationSpeed { get; init; }

    public void Jump() => form.Hit(-1.4f);

    public void Bump(in Contact2D contact)
    {
        if (contact.Speed < FaintestBlow) return;
        swaySpeed += SwayOfBlow * Math.Clamp(-contact.Normal.X * contact.Speed, -12, 12);
        if (contact.Normal.Y > .7f) form.Hit(MathF.Min(contact.Speed / 9, 1));
        else if (contact.Speed > Surprise && !leaks && !cheers)
        {
            // Rubber on rubber, or a ball in the face.
            Feel(Mood.Shocked);
            calmAt = World.Clock.Time + SurpriseSeconds;
            if (contact.Other.Get<OneButtonFootballBall>() is null) Sounds.Squeak.Knock(contact.Speed / LoudBlow, .7f);
        }
    }

    public void Cheer()
    {
        cheers = true;
        Feel(Mood.Joy);
    }

    /// <summary>Lets the air out.</summary>
    public void Deflate()
    {
        leaks = true;
        Feel(Mood.Sad);
    }

    /// <summary>Stands up from a heap of cloth, a little later than its neighbour.</summary>
    public void Inflate()
    {
        (leaks, cheers, sway, swaySpeed) = (false, false, 0, 0);
        air = -Latecomer * MathF.Abs(body.Position.X * .37f % 1);
        Feel(Mood.Happy);
    }

    protected override void Started() => Inflate();

    protected override void LateFrame()
    {
        float seconds = World.Clock.DeltaTime, time = (float)World.Clock.Time;
        if (time > calmAt && !leaks && !cheers) Feel(Mood.Happy);
        // The air goes out in real time: the goal itself is seen slowly.
        Breathe(World.Clock.UnscaledDeltaTime);
        Sway(seconds);
        Vector2 scale = form.Step(seconds);
        float full = Fullness(), wide = width * scale.X * float.Lerp(.62f, 1, full);
        BendSpine(time, length * scale.Y * float.Lerp(.86f, 1, full), full);
        foreach ((LineRenderer line, float part, float aside) in skins) Lay(line, spine, wide * part, wide * aside);
        foreach ((LineRenderer line, float height) in bands) LayBand(line, height, wide);
        (Vector2 place, float turn) = At(.8f);
        (head.LocalPosition, head.LocalAngle, head.LocalScale) = (new(place, 0), turn, new(wide / width, 1, 1));
        (place, turn) = At(1);
        (hair.LocalPosition, hair.LocalAngle) = (new(place, 0), turn);
        MoveArm(leftArm, leftHand, -1, time, wide, full);
        MoveArm(rightArm, rightHand, 1, time, wide, full);
    }

    private void Feel(Mood mood)
    {
        calmAt = double.PositiveInfinity;
        eyes.Mood = mood;
        mouth.Picture = mouthArt(mood);
    }

    private void Breathe(float seconds)
    {
        bool wasLimp = air < 1;
        air = leaks ? MathF.Max(air - seconds / DeflateSeconds, 0) : MathF.Min(air + seconds / InflateSeconds, cheers ? Proud : MathF.Max(1, air - seconds));
        if (wasLimp && air >= 1) form.Hit(-1);
    }

    /// <summary>It unfolds quickly at first. Who has scored swells with pride.</summary>
    private float Fullness() => air >= 1 ? air : 1 - (1 - MathF.Max(air, 0)) * (1 - MathF.Max(air, 0));

    private void Sway(float seconds)
    {
        float goal = Math.Clamp(-body.AngularVelocity * SwayOfSpin, -MostSway, MostSway), pace = Rounds * MathF.Tau;
        swaySpeed += ((goal - sway) * pace * pace - swaySpeed * 2 * Loss * pace) * seconds;
        sway = Math.Clamp(sway + swaySpeed * seconds, -MostSway, MostSway);
        float lift = Math.Clamp(-body.Velocity.Y * ArmDrag, -MostArmDrag, MostArmDrag);
        armLift += (lift - armLift) * (1 - MathF.Exp(-seconds * 12));
    }

    private void BendSpine(float time, float tall, float full)
    {
        spine[0] = new(0, root);
        for (int i = 0; i < Joints; i++)
        {
            float t = (i + .5f) / Joints, crease = Math.Clamp((t - .42f) / .26f, 0, 1);
            float angle = sway * t + Flutter * t * MathF.Sin((time * FlutterRounds - t) * MathF.Tau + facing) - facing * (1 - full) * Fold * crease * crease * (3 - 2 * crease);
            spine[i + 1] = spine[i] + Way(angle) * (tall / Joints);
        }
    }

    private void MoveArm((LineRenderer Line, float Extra)[] lines, Transform hand, int side, float time, float wide, float full)
    {
        (Vector2 place, float turn) = At(.55f);
        float reach = length * .36f, angle = 0;
        arm[0] = place + Way(turn - 90 * side) * (wide * .3f);
        for (int i = 0; i < ArmJoints; i++)
        {
            float t = (float)i / ArmJoints, wave = ArmWave * (cheers ? 1.3f : 1) * MathF.Sin((time - t * .14f) * armRotationSpeed + side) * (.35f + t);
            float up = cheers ? 70 : armLift * (.5f + t * .8f), hang = (1 - full) * -95;
            angle = turn - side * (ArmRest - up - hang - wave);
            arm[i + 1] = arm[i] + Way(angle) * (reach / ArmJoints);
        }
        foreach ((LineRenderer line, float extra) in lines) Lay(line, arm, wide * .34f + extra, 0);
        (hand.LocalPosition, hand.LocalAngle) = (new(arm[^1], 0), angle);
    }

    /// <summary>Place and direction of the spine at a part of its length.</summary>
    private (Vector2 Place, float Turn) At(float part)
    {
        float at = part * Joints;
        int i = Math.Min((int)at, Joints - 1);
        Vector2 way = spine[i + 1] - spine[i];
        return (spine[i] + way * (at - i), Rotations.AngleOf(way));
    }

    private void LayBand(LineRenderer line, float height, float wide)
    {
        (Vector2 place, float turn) = At(height);
        Vector2 side = Way(turn - 90) * (wide * .5f - line.StartWidth * .5f), sag = Way(turn) * -.06f;
        line.SetPoints(place - side, place - side * .5f + sag, place + side * .5f + sag, place + side);
    }

    private static void Lay(LineRenderer line, ReadOnlySpan<Vector2> way, float width, float aside)
    {
        (line.StartWidth, line.EndWidth) = (width, width);
        line.Points.Clear();
        for (int i = 0; i < way.Length; i++)
        {
            Vector2 along = Vector2.Normalize(way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]);
            line.Points.Add(new(way[i] + new Vector2(along.Y, -along.X) * aside, 0));
        }
    }

    /// <summary>Upwards, turned counter-clockwise.</summary>
    private static Vector2 Way(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(-sin, cos);
    }
}
