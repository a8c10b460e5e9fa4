/*
 * Writes a piece of 40 bars. Track is given PlayChase, which sets the chords, names the musicians,
 * gives them tunes with Sing and repeated patterns with Play, and returns the treated mix. Bars
 * count from 0 and a pattern's end bar is not included, so 0 to 12 is followed by 12 to 20.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Doravix.Art;

public static partial class Music
{
    /// <summary>For engines and getaways: A minor, a plucked gallop that never looks back.</summary>
    public static readonly Sound Chase = Track(PlayChase, 138, 40, .5f, [0, 12, 32]);

    private static Mix PlayChase(Song song)
    {
        // Eight bars of eight steps: a bare note takes one step, :3 takes three and _ is a rest,
        // so A5:3 F5:3 C5:2 fills 3 + 3 + 2 = 8.
        const string run = """
            A5 A5 _ C6 _ B5 A5 _ | E5 _ A5 E5 _ D5 E5 _ | D5 D5 _ G5 _ B5 A5 G5 | A5:3 F5:3 C5:2 |
            A5 A5 _ C6 _ D6 E6 _ | E6 _ D6 C6 _ G5 E5 _ | G5 B5 _ D6 _ B5 G5 _ | B5:3 G5:3 E5:2
            """;
        // One chord a bar: 12 here and 28 from bar 12 make 40. Bars 4 to 11 and 32 to 39 have the
        // same eight chords, which lets run return unchanged.
        song.Chords("Am Am G Em7 Am Am G F6 Am C G Em7")
            .Chords("F6 G Am Am F6 G C Em7 Dm7 Em7 F6 G Dm7 C/E F6 G Am Am Em7 Em7 Am Am G F6 Am C G Em7", 12);
        Musician pick = new((hz, s) => Together((Pluck(hz, .7f, .8f), 1, 0), (Mallet(hz, .8f), .5f, 0)), .34f, .06f), horn = new((hz, s) => Horn(hz, s * .7f), .24f, -.12f),
            riff = new((hz, _) => Pluck(hz, .25f, .6f), .16f, .6f, 64), pad = new(Strings, .03f, 0, 67), stab = new((hz, s) => Horn(hz, s * .4f), .06f, -.6f, 60),
            bass = new(Bass, .15f, 0, 36);

        song.Sing(pick, 4, run).Sing(pick, 32, run).Sing(horn, 32, run, .6f);
        song.Sing(horn, 12, "C5:3 F5:3 A5:2 | B5:3 G5:3 D5:2 | E5:6 _:2 | _:8 | A5:3 C6:3 A5:2 | B5:3 D6:3 B5:2 | C6:3 G5:3 E5:2 | E5:6 _:2");
        song.Sing(pick, 20, "D5 F5 A5:2 _:4 | E5 G5 B5:2 _:4 | F5 A5 C6:2 _ C6 A5 F5 | G5:2 B5:2 D6:2 _:2")
            .Sing(pick, 24, "F5 D5 A4:2 _:4 | G5 E5 C5:2 _:4 | A5 F5 C5:2 _ C5 F5 A5 | B5:2 D6:2 G5:2 _:2");
        song.Play(bass, 0, 12, "1.111.11|1.111.58").Play(bass, 12, 20, "1-.11-5-").Play(bass, 20, 28, "1.1.1.5.").Play(bass, 28, 40, "1.111.11|1.111.58");
        song.Play(riff, 0, 12, "a.bca.bcadbca.bc").Play(riff, 12, 20, "a...b...c...b...").Play(riff, 28, 40, "a.bca.bcadbca.bc").Play(stab, 4, 12, "..x...x.")
            .Play(stab, 32, 40, "..x...x.").Play(pad, 12, 20, "x-------");
        song.Play(DrumKit.Kick, 0, 20, "x..xx...").Play(DrumKit.Kick, 20, 28, "x...x...").Play(DrumKit.Kick, 28, 40, "x..xx...|x..xx.x.")
            .Play(DrumKit.Brush, 0, 28, "..x...x.|..x...xo").Play(DrumKit.Clap, 32, 40, "..x...x.");
        // The toms fill bars 28 to 31, where the tune and the brush are silent.
        song.Play(DrumKit.Brush, 32, 40, "..x...x.|..x..oxx").Play(DrumKit.Tom, 28, 32, "..x.x.x.|..x.xxxx").Play(DrumKit.Shaker, 0, 40, "xooxxooxxooxxoox", .7f);
        return song.Mix.Warm(1.7f).Shine(1.4f).Room(.16f, .6f);
    }
}
