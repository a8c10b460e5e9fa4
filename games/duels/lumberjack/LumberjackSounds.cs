/*
 * Mixes the duel's sounds out of struck materials, tones and noise. Each Sound is given a function
 * that builds its Mix, so the pitches Timber draws by chance are chosen when that function runs.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Lumberjack;

internal static class LumberjackSounds
{
    private const float Round = 1.2f;

    /// <summary>A branch meets a woollen cap with a head in it.</summary>
    public static readonly Sound Bonk = new("Lumberjack/Bonk", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 380, .55f)).Add(Strike(SoundMaterial.Membrane, 240, .4f), .9f).Add(Noise(Hit(.12f), 2600, 1200), .35f, .03f)
        .Add(Tone(900, 300, .4f, Swell(.02f, .2f, .2f), .1f, .03f, 9), .35f, .06f).Room(.08f, .35f), -18);

    /// <summary>The last fibres give way, faster and faster.</summary>
    public static readonly Sound Timber = new("Lumberjack/Timber", () =>
    {
        var tree = new Mix();
        // Each gap is .84 of the one before: cracks fall at 0, .13, .24, .33 and so on to .61,
        // nine in all. The gaps add up towards .81, so a limit above that would never be reached.
        for (float at = 0, gap = .13f; at < .62f; at += gap, gap *= .84f)
            tree.Add(Strike(SoundMaterial.Wood, Chance(330, 460), .6f, .7f), .4f + at, at).Add(Tone(260, 190, .06f, Hit(.07f), .9f, .08f, 37), .35f, at);
        return tree.Add(Noise(Swell(.45f, .05f, .25f), 700, 1900, .8f), .35f, .1f).Room(.09f, .4f);
    }, -18);

    /// <summary>Little birds go round and round.</summary>
    public static readonly Sound Birds = new("Lumberjack/Birds", () =>
    {
        var birds = new Mix(Round);
        // The sine below makes one full turn in Round seconds, so it meets its own start when the
        // loop repeats: 0 at the first note, -.5 at .9.
        foreach ((string note, float at) in new[] { ("D7", 0f), ("G7", .1f), ("D7", .4f), ("B6", .5f), ("G7", .8f), ("D7", .9f) })
            birds.Add(Tone(Pitch.Hz(note) * .8f, Pitch.Hz(note), .03f, Hit(.09f, .006f), .1f), .6f, at, MathF.Sin(at / Round * MathF.Tau) * .5f);
        return birds.Room(.1f, .3f);
    }, -27, loopSeconds: Round);
}
