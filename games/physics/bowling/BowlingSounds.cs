/*
 * Describes the sounds as recipes: each Sound gets a name and a function that mixes it from struck
 * wood, tones and noise. Pins play Clack when they hit anything but the ball, and the ball carries
 * Roll.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Bowling;

/// <summary>Hollow maple, and a heavy ball on boards.</summary>
internal static class BowlingSounds
{
    /// <summary>
    /// Length of the mix, of the scattered knocks and of the loop at once. The 1.5 in Roll is half
    /// of it, written out, and has to change along with it.
    /// </summary>
    private const float RollSeconds = 3;

    /// <summary>Pin on pin, one of several alike.</summary>
    public static readonly Sound[] Clack = [Pin(1, 690), Pin(2, 770), Pin(3, 860)];

    /// <summary>Ball on pin: the same wood, with weight behind it.</summary>
    public static readonly Sound[] Smack = [new("bowling/smack", () => new Mix()
        .Add(Strike(Wood, 520, .6f, 1.5f)).Add(Strike(Board, 190, .45f, 1.6f), 1.1f).Add(Tone(240, 105, .02f, Hit(.14f), .4f), .7f)
        .Add(Noise(Hit(.025f), 2600, 1200), .5f).Room(.1f, .5f), -17, .05f)];

    public static readonly Sound Roll = new("bowling/roll", () => new Mix(RollSeconds)
        .Add(Noise(Swell(1, 1, 1), 210, 210, .9f), 1, 0, -.2f).Add(Noise(Swell(1, 1, 1), 230, 230, .9f), 1, 1.5f, .2f)
        .Add(Noise(Swell(1, 1, 1), 520, 520, 1.2f), .3f, 0, .2f).Add(Noise(Swell(1, 1, 1), 480, 480, 1.2f), .3f, 1.5f, -.2f)
        .Scatter(54, 0, RollSeconds, () => Strike(Board, Chance(170, 300), .15f, .5f), .1f, .35f), -22, loopSeconds: RollSeconds);

    /// <summary>
    /// Three strikes in fixed proportion to hz: 690 gives about 690, 1049 and 248. The number only
    /// keeps the names apart.
    /// </summary>
    private static Sound Pin(int number, float hz) => new($"bowling/clack{number}", () => new Mix()
        .Add(Strike(Wood, hz, .62f, 1.4f)).Add(Strike(Wood, hz * 1.52f, .5f, .8f), .45f, .002f).Add(Strike(Board, hz * .36f, .35f), .6f).Room(.09f, .4f), -18, .08f);
}
