/*
 * Composes the two looping tunes in code. Each Sound holds a function, PlayGame or PlayMap, which
 * sets up a Song, lays chords, melodies and patterns over its bars and returns the finished mix.
 * Bars count from 0, and the end of a range is the first bar after it. Tempo and number of bars
 * stand both in the loop length and in the Song, so they must be changed together.
 */
using static Doravix.Engine.Instruments;

namespace Quillster.Mahjong.Shared.View;

/// <summary>Two tunes over one and the same harmony, so that map and board belong together: a walk, and a long look at a garden.</summary>
public static class MahjongMusic
{
    /// <summary>
    /// One value for both tunes, so that neither stands out when the music changes.
    /// </summary>
    private const float Loudness = -22;

    /// <summary>An hour of it must not tire anybody: sparse bars, plucked strings, long rests.</summary>
    public static readonly Sound Game = new("MahjongGarden", PlayGame, Loudness, loopSeconds: 48 * 240 / 76f);

    /// <summary>
    /// A bar of four beats lasts 240 / tempo seconds. Here that is 2.4, and 32 bars make a loop of
    /// 76.8 seconds.
    /// </summary>
    public static readonly Sound Map = new("MahjongPath", PlayMap, Loudness, loopSeconds: 32 * 240 / 100f);

    private static Mix PlayGame()
    {
        // One chord to a bar: 24 from bar 0 and 24 more from bar 24 fill all 48.
        var song = new Song(76, 48, .5f)
            .Chords("Em7 Gadd9 Am7 Bm7 Cmaj7 G/B Am7 D7sus Em7 Bm7 Cmaj7 Gadd9 Am7 Em7 Cmaj7 D7sus Gadd9 Em7 Cmaj7 G/B Am7 Bm7 Em7 Em7")
            .Chords("Cmaj7 G/B Am7 Em7 Cmaj7 Gadd9 Am7 D7sus Em7 Bm7 Am7 Gadd9 Cmaj7 Bm7 Am7 D7sus Gadd9 Em7 Am7 Bm7 Cmaj7 G/B D7sus D7sus", 24);
        Musician pluck = new((hz, _) => Nylon(hz), .3f, -.15f), thumb = new((hz, _) => Thumb(hz, 1.2f), .22f, .55f, 64), flute = new(Flute, .085f, .1f),
            pad = new(Strings, .014f, 0, 67),
            bass = new(Bass, .11f, 0, 36), bell = new((hz, _) => Bell(hz, .9f), .08f, -.5f, 74);
        // Lengths count eighths, 1 where none is given, and a bar adds up to 8, as in 3 + 1 + 4.
        // An underscore is a rest.
        song.Sing(pluck, 0, "E5:3 G5 B5:4 | A5:2 G5:2 D5:4 | _:2 E5:2 G5:2 A5:2 | B5:8 | G5:3 A5 B5:2 D6:2 | B5:2 A5:2 G5:4 | _:2 A5:2 G5:2 E5:2 | D5:8");
        song.Sing(flute, 8, "B5:6 A5:2 | F#5:4 D5:4 | E5:2 G5:2 A5:4 | B5:8 | A5:4 G5:2 E5:2 | G5:6 E5:2 | D5:4 E5:4 | A4:8");
        song.Sing(pluck, 16, "D5:2 G5:2 B5:4 | A5:2 G5:2 E5:4 | _:4 G5:2 E5:2 | D5:8 | _:2 E5:2 A5:2 G5:2 | B5:4 A5:4 | E5:8 | _:8", .9f);
        song.Sing(flute, 24, "_:4 G5:4 | D5:6 B4:2 | E5:4 G5:4 | B5:8 | _:2 E5:2 G5:2 B5:2 | A5:4 G5:4 | E5:6 D5:2 | A4:8");
        song.Sing(pluck, 32, "B5:4 G5:4 | F#5:6 D5:2 | E5:2 G5:2 A5:4 | B5:8 | G5:4 E5:4 | D5:4 F#5:4 | A5:6 G5:2 | D5:8");
        song.Sing(pluck, 40, "B4:2 D5:2 G5:4 | E5:6 _:2 | C5:2 E5:2 A5:4 | F#5:4 D5:4 | E5:4 G5:4 | B5:2 A5:2 G5:4 | A5:8 | _:8", .9f);
        // A pattern has 8 places to a bar. The thumb thins out in bars 24 to 31, where bell and
        // shaker are silent too.
        song.Play(thumb, 0, 8, "a...c...|b...d...", .8f).Play(thumb, 8, 24, "a..c..d.|b..d..c.", .7f).Play(thumb, 24, 32, "........|....c.d.", .8f)
            .Play(thumb, 32, 48, "a.c...d.|b...c...", .7f).Play(pad, 0, 48, "x-------").Play(bass, 0, 48, "1-------|1---5---");
        song.Play(bell, 8, 24, "....d...|........", .8f).Play(bell, 40, 48, "........|......c.", .8f).Play(DrumKit.Shaker, 8, 24, "..o...o.", .5f)
            .Play(DrumKit.Shaker, 32, 48, "..o...o.", .5f);
        return song.Mix.Warm(1.15f).Shine(1.5f).Room(.3f, 1.4f);
    }

    private static Mix PlayMap()
    {
        // The line break falls after a bar line and no bar line follows the last bar, so this
        // reads as exactly eight bars.
        const string walk = """
            G5:2 B5 A5 G5:2 D5:2 | E5:3 G5 B5:4 | _:2 A5 G5 E5:2 G5:2 | A5:6 _:2 |
            B5:2 D6 B5 A5:2 G5:2 | E5:3 D5 E5:4 | _:2 G5 A5 G5:2 E5:2 | G5:6 _:2
            """;
        const string path = "Gadd9 Em7 Cmaj7 D7sus G/B Em7 Am7 D7sus";
        var song = new Song(100, 32, .57f).Chords(path).Chords("Cmaj7 G/B Am7 Em7 Cmaj7 Bm7 Am7 D7sus", 16).Chords(path, 24);
        Musician lead = new(Lead, .34f, -.1f), pluck = new((hz, _) => Nylon(hz), .16f, .6f, 60), bass = new(Bass, .15f, 0, 36), keys = new(Keys, .05f, -.5f, 55),
            flute = new(Flute, .13f, .1f);
        // The opening melody returns at bar 24 over the same chords, now with the flute in front
        // and the lead softer beneath it.
        song.Sing(lead, 0, walk).Sing(flute, 24, walk).Sing(lead, 24, walk, .6f);
        song.Sing(lead, 8, "D6:2 B5:2 G5:4 | B5:2 A5 G5 E5:4 | G5:3 A5 G5:2 E5:2 | D5:6 _:2 | D6:2 B5:2 A5:2 G5:2 | B5:4 G5:4 | A5:2 G5:2 E5:2 D5:2 | G5:6 _:2", .9f);
        song.Sing(flute, 16, "E5:2 G5:2 A5:4 | G5:3 D5 B4:4 | _:2 C5 E5 A5:2 G5:2 | E5:6 _:2 | G5:2 E5:2 G5:4 | F#5:3 A5 F#5:4 | _:2 A5 G5 E5:2 C5:2 | D5:6 _:2");
        song.Play(pluck, 0, 16, "a.cbd.cb|a.dbc.db").Play(pluck, 16, 24, "a...c.b.").Play(pluck, 24, 32, "a.cbd.cb|a.dbc.db").Play(bass, 0, 16, "1--5--1-|1--5--3-")
            .Play(bass, 16, 24, "1---5---").Play(bass, 24, 32, "1--5--1-|1--5--3-").Play(keys, 4, 32, "..x-..x-").Play(DrumKit.Shaker, 0, 32, "x.o.x.o.", .7f)
            .Play(DrumKit.Rim, 4, 16, "....x...", .5f).Play(DrumKit.Rim, 24, 32, "....x...", .5f);
        return song.Mix.Warm(1.2f).Shine(1.5f).Room(.22f, .9f);
    }
}
