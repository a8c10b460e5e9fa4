/*
 * Composes one looping track of 32 bars for the class Music, whose Track method wraps it into a
 * Sound named after the field. PlayStadium puts chords, then melodies, then patterns on one Song
 * and returns that song's Mix. Its sections open at bars 0, 4, 12, 20 and 24, and the entrances
 * are three of these.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;

namespace Doravix.Art;

public static partial class Music
{
    /// <summary>For balls and pitches: D major, a crowd that claps, a chant that anybody could join.</summary>
    public static readonly Sound Stadium = Track(PlayStadium, 112, 32, .5f, [0, 12, 24]);

    private static Mix PlayStadium(Song song)
    {
        // The lengths in each bar add up to 8, as 1+1+1+1+2+2 in the first; a bare note counts 1.
        const string chant = """
            D5 D5 _ F#5 A5:2 _:2 | B5 A5 F#5:4 _:2 | G5 G5 _ B5 D6:2 _:2 | C#6 B5 A5:4 _:2 |
            D6:3 B5 A5:2 F#5:2 | A5 F#5 E5:4 _:2 | G5 A5 B5 D6 B5:2 G5:2 | A5:5 _:3
            """;
        // 12 bars, then 20 from bar 12, make 32; a comma puts two chords in one bar. The same
        // eight chords begin at bars 4 and 24, where the chant is sung.
        song.Chords("D D G A D Bm7 G A D F#m7 G A7sus,A")
            .Chords("G A F#m7 Bm G A D D Em7 Em7 A7sus A D Bm7 G A D F#m7 G A7sus,A", 12);
        Musician mallet = new(Lead, .42f, .08f), horn = new((hz, s) => Horn(hz, s * .7f), .25f, -.12f), bell = new((hz, _) => Bell(hz, .6f), .16f, -.5f),
            strum = new((hz, _) => Nylon(hz), .15f, .6f, 62), stab = new((hz, s) => Horn(hz, s * .4f), .06f, -.6f, 62), pad = new(Strings, .03f, 0, 66),
                bass = new(Bass, .2f, 0, 38);

        // The bell repeats the last four bars of the chant, hence bar 28, four after the chant's
        // second start.
        song.Sing(mallet, 4, chant).Sing(mallet, 24, chant).Sing(horn, 24, chant, .7f)
            .Sing(bell, 28, "D6:3 B5 A5:2 F#5:2 | A5 F#5 E5:4 _:2 | G5 A5 B5 D6 B5:2 G5:2 | A5:5 _:3", .7f, 12);
        song.Sing(horn, 12, "B4:3 D5:3 G5:2 | A5:3 E5:3 C#5:2 | A4:3 C#5:3 F#5:2 | D5:6 _:2 | B4:2 D5:2 G5:4 | A5:2 G5:2 E5:4 | F#5:2 A5:2 D5:4 | _:8");
        song.Sing(mallet, 20, "E5 G5 B5:2 _:4 | _:4 B5 A5 G5 E5 | D5 E5 A5:2 _:4 | _:4 A5 B5 C#6 E6");
        song.Play(bass, 0, 12, "1.1.5.1.|1.1.5.35").Play(bass, 12, 20, "1--15-1-").Play(bass, 20, 24, "1...1...|1..15.8.").Play(bass, 24, 32, "1.1.5.1.|1.1.5.35");
        song.Play(strum, 0, 12, "x.xox.xo").Play(strum, 12, 20, "..x...xo").Play(strum, 24, 32, "x.xox.xo").Play(stab, 8, 12, "..x..x..").Play(stab, 28, 32, "..x..x..")
            .Play(pad, 12, 20, "x-------");
        song.Play(DrumKit.Kick, 0, 12, "x...x.x.").Play(DrumKit.Kick, 12, 20, "x...x...").Play(DrumKit.Kick, 20, 24, "x.......").Play(DrumKit.Kick, 24, 32, "x...x.x.");
        // Stamp, stamp, clap.
        song.Play(DrumKit.Clap, 0, 4, "..x...x.|..x..xx.").Play(DrumKit.Clap, 4, 20, "..x...x.").Play(DrumKit.Clap, 20, 24, "....x...|x.x.xx..")
            .Play(DrumKit.Clap, 24, 32, "..x...x.|..x..xx.");
        song.Play(DrumKit.Tom, 20, 24, "x.x.....").Play(DrumKit.Shaker, 4, 20, "oxoxoxox").Play(DrumKit.Shaker, 24, 32, "xoxoxoxo");
        return song.Mix.Warm(1.6f).Shine(1.7f).Room(.2f, .8f);
    }
}
