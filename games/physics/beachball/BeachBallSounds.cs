/*
 * Holds the recipes for the game's own sounds, each a function handed to its Sound under a
 * distinct name. BeachBallTemplate gives Shot to the cannons and Rope and Ball to the controller,
 * which picks between those two in PlayBulletEffects. Goal is played by the controller itself when
 * a point is scored.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>
/// The recipes call Tone, Noise, Hit and the like without a class name, through the static usings.
/// A method added here under such a name would be found before theirs.
/// </summary>
internal static class BeachBallSounds
{
    /// <summary>A sponge pops out of a tube.</summary>
    public static readonly Sound Shot = new("BeachBall/Shot", () => new Mix()
        .Add(Tone(210, 480, .05f, Hit(.1f), .3f)).Add(Strike(Membrane, 230, .4f, .6f), .7f).Add(Noise(Hit(.12f), 1500, 500), .5f).Room(.08f, .35f), -19, .06f);

    /// <summary>Soaked foam against a rope.</summary>
    public static readonly Sound Rope = new("BeachBall/Rope", () => new Mix()
        .Add(Noise(Hit(.08f), 1300, 500)).Add(Tone(420, 260, .03f, Hit(.06f), .1f), .5f).Room(.08f, .3f), -24, .08f);

    /// <summary>Soaked foam against thin, tight plastic.</summary>
    public static readonly Sound Ball = new("BeachBall/Ball", () => new Mix()
        .Add(Tone(330, 190, .02f, Hit(.16f), .25f)).Add(Strike(Membrane, 520, .45f, .8f), .8f).Add(Noise(Hit(.1f), 2400, 900), .6f).Room(.09f, .35f), -17, .06f);

    /// <summary>Out it flies, and half the pool after it.</summary>
    public static readonly Sound Goal = new("BeachBall/Goal", () => new Mix()
        .Add(Noise(Swell(.03f, .1f, .6f), 1700, 420, .6f)).Scatter(20, .12f, .8f, () => Tone(Chance(500, 900), Chance(800, 1500), .03f, Hit(.05f)), .05f, .25f)
        .Notes("G5 B5 D6 G6", .07f, hz => Mallet(hz, .6f), .7f, .06f).Room(.14f, .6f), -16);
}
