/*
 * Describes the effects as recipes of struck, sung and noisy voices laid into a Mix. Most fields
 * call Make, which wraps the recipe in a Sound and records it in a shared list, and AudioManager
 * prepares what it finds there through All. A recipe is handed over as a function and runs only
 * when its Sound calls it. Within a recipe, Add takes a voice, its strength and its start in
 * seconds, Notes takes a row of notes and the gap between them, and Scatter spreads many small
 * grains over a stretch of time.
 */
using System.Runtime.CompilerServices;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Quillster.Mahjong.Shared.View;

/// <summary>This game's own effects: bone on felt, and whatever its creatures do. Pitched ones live in the key of the music.</summary>
public static class MahjongSounds
{
    /// <summary>
    /// Three steps of loudness, where the higher number is louder: light touches, things that
    /// happen to tiles, and the big moments. A few sounds below carry a number of their own.
    /// </summary>
    private const float Touch = -26, Thing = -21, Event = -18;
    /// <summary>
    /// Must stay above the sounds. Static fields are set in the order of the text, and Make adds to
    /// this list while the fields below are being set.
    /// </summary>
    private static readonly List<Sound> all = [];

    /// <summary>
    /// Complete whenever it is read, since the first access to the class sets all of its fields.
    /// </summary>
    public static IReadOnlyList<Sound> All => all;

    // Tiles.
    public static readonly Sound Start = Make(m => m.Scatter(34, 0, .75f, () => Strike(Ceramic, Chance(1300, 2100), .4f, .3f), .2f, .7f)
        .Add(Strike(Board, 220, .35f), .8f, .72f).Room(.08f, .4f), Thing);
    public static readonly Sound Selected = Make(m => m.Add(Strike(Ceramic, 1480, .42f, .35f)).Add(Strike(Board, 300, .25f, .5f), .4f).Room(.06f, .25f), Touch, .05f);
    public static readonly Sound Blocked = Make(m => m.Add(Strike(Wood, 330, .25f, .5f)).Add(Strike(Wood, 300, .25f, .5f), .7f, .07f), Touch, .05f);
    /// <summary>
    /// All Notes in this class keep to G, A, B, D and E. These five have no half step between them,
    /// so an effect does not rub against whatever chord the music has reached. New ones should keep
    /// to them too.
    /// </summary>
    public static readonly Sound Pair = Make(m => m.Add(Strike(Ceramic, 1250, .75f, .5f)).Add(Strike(Ceramic, 1710, .75f, .4f), .8f, .006f).Add(Strike(Board, 270, .4f), .6f)
        .Notes("G5 D6", .045f, hz => Bell(hz, .4f), .5f, .01f).Room(.1f, .45f), Thing);
    /// <summary>
    /// The grain is a function and not a finished voice, so that each of the 70 can draw its own
    /// pitch between 1000 and 2300.
    /// </summary>
    public static readonly Sound Shuffle = Make(m => m.Scatter(70, 0, .95f, () => Strike(Ceramic, Chance(1000, 2300), .45f, .25f), .15f, .8f)
        .Add(Noise(Swell(.3f, .2f, .4f), 900, 1500, .8f), .5f).Room(.08f, .35f), Thing);

    // What lies on them.
    public static readonly Sound Wrapping = Make(m => m.Scatter(26, 0, .22f, () => Noise(Hit(.01f), Chance(1800, 4500), 1500, 1.2f), .2f, .8f)
        .Add(Strike(Wood, 700, .4f, .4f), .5f), Thing, .06f);
    public static readonly Sound Ice = Make(m => m.Scatter(18, 0, .25f, () => Strike(Glass, Chance(1600, 3900), .8f, .1f), .1f, .6f).Add(Strike(Glass, 1300, .8f, .12f))
        .Room(.12f, .5f), Thing, .06f);
    public static readonly Sound Key = Make(m => m.Add(Strike(Steel, 2300, .6f, .12f)).Add(Strike(Wood, 620, .5f), .7f, .05f)
        .Notes("D6 G6", .07f, hz => Bell(hz, .4f), .5f, .06f), Thing);
    /// <summary>
    /// The creak comes first, the lid knocks at .38, and the bells follow from .42 in steps of .07:
    /// at .42, .49, .56 and .63.
    /// </summary>
    public static readonly Sound ChestOpens = Make(m => m.Add(Tone(150, 240, .3f, Swell(.05f, .25f, .1f), .9f, .04f, 19), .35f).Add(Strike(Wood, 410, .5f), .8f, .38f)
        .Notes("G5 B5 D6 G6", .07f, hz => Bell(hz, .7f), .6f, .42f).Room(.12f, .6f), Event);
    public static readonly Sound Spit = Make(m => m.Add(Tone(520, 210, .05f, Hit(.14f), .5f)).Add(Noise(Hit(.12f), 1400, 500, 1.1f), .6f), Thing, .07f);
    public static readonly Sound SlimeOff = Make(m => m.Add(Tone(230, 620, .07f, Hit(.17f), .4f)).Add(Noise(Hit(.09f), 900, 1600, 1.3f), .5f), Thing, .06f);
    public static readonly Sound SlimeGone = Make(m => m.Add(Tone(520, 130, .16f, Hit(.35f), .6f))
        .Scatter(12, .05f, .4f, () => Tone(Chance(300, 800), Chance(700, 1300), .03f, Hit(.06f)), .1f, .5f)
        .Notes("G5 B5 D6", .06f, hz => Mallet(hz, .5f), .5f, .1f).Room(.1f), Event);
    public static readonly Sound Star = Make(m => m.Notes("B5 D6 G6", .05f, hz => Bell(hz, .5f)).Room(.12f, .5f), Thing);

    // Lonely tiles find their way.
    public static readonly Sound OrbsRise = Make(m => m.Add(Tone(196, 392, .4f, Swell(.2f, .3f, .4f), .3f, .02f), .7f).Notes("G4 D5 G5 B5", .11f, hz => Thumb(hz, .7f), .6f)
        .Room(.14f, .6f), Thing);
    public static readonly Sound OrbsGo = Make(m => m.Add(Noise(Swell(.25f, .02f, .1f), 500, 2400, 1.6f)).Notes("D6", 0, hz => Bell(hz, .4f), .6f, .28f).Room(.1f), Thing);

    // Boosters and bombs.
    public static readonly Sound BoosterAppears = Make(m => m.Notes("D5 E5 G5 A5 B5 D6", .05f, hz => Mallet(hz, .5f)).Notes("G6", 0, hz => Bell(hz, .9f), .5f, .32f)
        .Room(.14f, .6f), Event);
    /// <summary>
    /// The four horn notes start within .045 seconds and so are heard as one chord. The bells run
    /// upwards from .05.
    /// </summary>
    public static readonly Sound BoosterPair = Make(m => m.Notes("G4 B4 D5 G5", .015f, hz => Horn(hz, .25f), .6f).Notes("G5 D6 G6", .05f, hz => Bell(hz, .7f), .5f, .05f)
        .Room(.13f, .6f), Event);
    public static readonly Sound Aim = Make(m => m.Notes("E5 G5", .09f, hz => Mallet(hz, .4f)).Add(Strike(Wood, 1200, .4f, .5f), .4f), Touch);
    /// <summary>
    /// The only one made without Make, because it loops and Make passes on no loop length. It is
    /// therefore not in All, and its name is written out in full. The length of the Mix, the spread
    /// of the grains and the loop are all 2 seconds and belong together.
    /// </summary>
    public static readonly Sound Fuse = new("MahjongFuse", () => new Mix(2).Scatter(60, 0, 2, () => Noise(Hit(.02f), Chance(2600, 5200), 2200, 1.4f), .1f, .6f)
        .Add(Noise(Swell(.4f, 1.4f, .4f), 3800, 3800, .8f), .12f), -28, loopSeconds: 2);
    public static readonly Sound Throw = Make(m => m.Add(Noise(Swell(.35f, .05f, .3f), 600, 1900, 1.7f)).Add(Tone(260, 560, .35f, Swell(.3f, .1f, .3f), .2f), .3f), Thing);
    public static readonly Sound Sweep = Make(m => m.Add(Noise(Hit(.45f, .02f), 3200, 700, .9f))
        .Scatter(22, 0, .4f, () => Strike(Ceramic, Chance(900, 2200), .7f, .3f), .2f, .9f).Add(Drum(110), .8f)
        .Room(.1f, .5f), Event);
    public static readonly Sound Magnet = Make(m => m.Add(Tone(90, 190, .5f, Swell(.3f, .2f, .2f), 1, .05f, 14)).Add(Strike(Steel, 520, .7f, .3f), .8f, .55f)
        .Room(.1f, .5f), Event);
    /// <summary>
    /// Louder than the other booster sounds. Only Won goes higher.
    /// </summary>
    public static readonly Sound Hammer = Make(m => m.Add(Strike(Steel, 440, .9f, .3f)).Add(Strike(Board, 190, .5f, 1.3f), 1).Add(Noise(Hit(.08f), 2400, 700), .7f)
        .Warm(1.6f).Room(.1f, .4f), -17);
    public static readonly Sound Joker = Make(m => m.Add(Tone(330, 880, .12f, Hit(.25f), .5f)).Notes("G5 E5 G5 B5 D6", .06f, hz => Mallet(hz, .4f), .8f, .08f).Room(.1f), Event);
    public static readonly Sound Rain = Make(m => m.Scatter(40, 0, .9f, () => Tone(Chance(500, 1500), Chance(900, 1900), .02f, Hit(.05f)), .1f, .7f)
        .Add(Noise(Swell(.2f, .5f, .3f), 3500, 3000, .7f), .25f), Thing);
    public static readonly Sound Fire = Make(m => m.Add(Noise(Hit(.3f, .02f), 2000, 500, .8f)).Add(Tone(300, 120, .06f, Hit(.2f), .6f), .6f), Thing, .06f);
    public static readonly Sound Swap = Make(m => m.Add(Noise(Swell(.08f, .02f, .12f), 900, 2600, 1.2f)).Notes("A5 E5", .08f, hz => Thumb(hz, .4f), .7f), Thing);

    // The end.
    public static readonly Sound Won = Make(m => m.Notes("D5 G5 B5", .12f, hz => Horn(hz, .1f), .7f).Notes("G4 D5 G5 B5 D6", .012f, hz => Horn(hz, .7f), .6f, .38f)
        .Notes("G5 B5 D6 G6 B6", .07f, hz => Bell(hz, .8f), .5f, .4f).Scatter(20, .4f, 1.1f, () => Strike(Ceramic, Chance(1500, 2500), .4f, .4f), .05f, .25f)
        .Add(Drum(98), .9f, .38f).Room(.16f, .9f), -16);
    /// <summary>
    /// Three falling notes at 0, .18 and .36, a short gap, then two low ones at .6 and .64.
    /// </summary>
    public static readonly Sound Lost = Make(m => m.Notes("B4 A4 G4", .18f, hz => Mallet(hz, .8f)).Notes("E4 B4", .04f, hz => Mallet(hz, 1.2f), .7f, .6f).Room(.14f, .6f), -20);

    /// <summary>
    /// The compiler fills in the name of the field that is being set, so Pair becomes
    /// "MahjongPair", and renaming a field renames its sound. Callers must leave that argument out.
    /// A jitter is given only to sounds without Notes.
    /// </summary>
    private static Sound Make(Func<Mix, Mix> compose, float loudness, float jitter = 0, [CallerMemberName] string name = "")
    {
        var sound = new Sound("Mahjong" + name, () => compose(new()), loudness, jitter);
        all.Add(sound);
        return sound;
    }
}
