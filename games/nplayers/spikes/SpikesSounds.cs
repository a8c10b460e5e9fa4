/*
 * Holds the game's sounds as recipes in static fields, shared by all who play them. Each Sound
 * gets a function that mixes noise, tones and struck materials, not a finished mix.
 * SpikesController plays Attack and Retreat on the same channel, one after the other in each
 * strike.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.SpikeAttacks;

internal static class SpikesSounds
{
    /// <summary>
    /// Length of the walking loop. Its two steps come at .02 and .37, half of .7 apart, so the beat
    /// stays even where the loop starts over.
    /// </summary>
    private const float Round = .7f;

    /// <summary>A balloon bursts, and the rest of the air leaves.</summary>
    public static readonly Sound Bang = new("Spikes/Bang", () => new Mix()
        .Add(Noise(Hit(.06f, .0003f), 2800, 900)).Add(Tone(420, 150, .02f, Hit(.09f), .4f), .8f)
        .Add(Tone(900, 340, .3f, Swell(.03f, .22f, .2f), .5f, .12f, 29), .35f, .08f).Room(.06f, .25f), -20);

    /// <summary>
    /// Noise and tone both climb, from 900 to 2600 and from 260 to 620.
    /// </summary>
    public static readonly Sound Inflate = new("Spikes/Inflate", () => new Mix()
        .Add(Noise(Swell(.14f, .05f, .05f), 900, 2600, 1.2f), .6f).Add(Tone(260, 620, .2f, Swell(.08f, .1f, .06f), .5f, .04f, 19), .7f).Room(.06f, .3f), -22);

    /// <summary>
    /// The noise climbs to 3000 here and falls to 800 in Retreat.
    /// </summary>
    public static readonly Sound Attack = new("Spikes/Attack", () => new Mix()
        .Add(Noise(Swell(.05f, .05f, .16f), 900, 3000, 1.3f), .8f)
        .Add(Strike(SoundMaterial.Steel, 784, .8f, .5f), .7f).Add(Strike(SoundMaterial.Steel, 1175, .8f, .4f), .3f, .02f).Room(.07f, .3f), -20);

    /// <summary>
    /// Struck lower than Attack, 587 against 784 and 1175.
    /// </summary>
    public static readonly Sound Retreat = new("Spikes/Retreat", () => new Mix()
        .Add(Noise(Swell(.12f, .05f, .12f), 2400, 800, 1.4f), .8f).Add(Strike(SoundMaterial.Steel, 587, .4f, .3f), .25f, .2f).Room(.08f, .35f), -26);

    /// <summary>A prong in a box that holds something soft.</summary>
    public static readonly Sound Blocked = new("Spikes/Blocked", () => new Mix()
        .Add(Strike(SoundMaterial.Board, 250, .5f)).Add(Noise(Hit(.07f), 1800, 700), .6f).Add(Strike(SoundMaterial.Steel, 880, .6f, .3f), .35f).Room(.07f, .3f), -20);

    /// <summary>Rubber feet.</summary>
    public static readonly Sound Walk = new("Spikes/Walk", () => new Mix(Round)
        .Add(Tone(520, 700, .03f, Swell(.01f, .03f, .03f), .35f, .06f, 37), .5f, .02f)
        .Add(Tone(470, 640, .03f, Swell(.01f, .03f, .03f), .35f, .06f, 31), .5f, .37f), -28, loopSeconds: Round);
}
