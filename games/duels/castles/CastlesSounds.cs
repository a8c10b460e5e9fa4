/*
 * Makes the duel's sounds from strikes, tones and noise, with no recordings. Each Sound holds a
 * function that layers its parts in a Mix and ends with some room. Knock is played by PrendiDanno,
 * while Fuse loops on the cannon's AudioSource, where Bombarda raises its pitch with the charge.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>
/// In Fuse, the 1 given to Mix, the end of its Scatter and loopSeconds agree; change them together,
/// or the loop no longer fits what was mixed.
/// </summary>
internal static class CastlesSounds
{
    /// <summary>A ladle on a castle's tooth.</summary>
    public static readonly Sound Knock = new("Castles/Knock", () => new Mix()
        .Add(Strike(Wood, 690, .5f)).Add(Strike(Stone, 1150, .4f), .5f).Add(Strike(Board, 240, .35f), .6f).Room(.08f, .35f), -21, jitter: .1f);

    /// <summary>Stone bursts on grass.</summary>
    public static readonly Sound Crash = new("Castles/Crash", () => new Mix()
        .Add(Tone(250, 110, .02f, Hit(.16f), .5f)).Add(Strike(Board, 230, .4f), .8f)
        .Scatter(9, .01f, .2f, () => Strike(Stone, Chance(700, 1900), .4f, .4f), .1f, .5f).Room(.08f, .35f), -19, jitter: .08f);

    /// <summary>Kitchen things come down one after another.</summary>
    public static readonly Sound Pots = new("Castles/Pots", () => new Mix()
        .Scatter(8, .18f, .75f, () => Strike(Steel, Chance(620, 1900), .7f, .35f), .2f, .8f).Room(.1f, .4f), -20, jitter: .08f) { Lead = .18f };

    /// <summary>The fuse while the cannon loads.</summary>
    public static readonly Sound Fuse = new("Castles/Fuse", () => new Mix(1)
        .Scatter(60, 0, 1, () => Noise(Hit(.03f), Chance(1400, 3200), 1000, 1), .1f, .5f)
            .Add(Noise(Swell(.1f, .8f, .1f), 1300, 1300, .8f), .3f).Room(.05f, .2f), -30, loopSeconds: 1);
}
