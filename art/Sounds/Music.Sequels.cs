/*
 * Holds three further pieces, each with its own field and Play method: the field gives the method
 * to Track, and the method fills the Song with chords, tunes and patterns and returns the treated
 * mix. The pieces share no state and can be changed separately. In all three the chords come to
 * one a bar and add up to the bar count given to Track, 48, 36 and 32, so a longer piece needs
 * both changed.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;

namespace Doravix.Art;

/// <summary>Second movements: other tunes by the same band. They follow in long games, so that nobody hears the first one again before he has forgotten it.</summary>
public static partial class Music
{
    /// <summary>After <see cref="Salon"/>: the same fire, the flute begins, and the guitar has a tune of its own.</summary>
    public static readonly Sound Fireside = Track(PlayFireside, 76, 48, .5f, [0, 16, 32], Soft);

    /// <summary>After <see cref="Calm"/>: the same air, seen from above.</summary>
    public static readonly Sound Clouds = Track(PlayClouds, 84, 36, .54f, [0, 12, 24], Soft);

    /// <summary>After <see cref="Stadium"/>: the other stand answers with its own chant.</summary>
    public static readonly Sound Terrace = Track(PlayTerrace, 112, 32, .5f, [0, 12, 24]);

    /// <summary>
    /// Keeps Salon's frame, with the same numbers in Track and the same closing treatment, so the
    /// two sound alike in length and colour. Chords and melodies are new, and the third number of
    /// guitar, mallet, flute and thumb has the opposite sign here.
    /// </summary>
    private static Mix PlayFireside(Song song)
    {
        song.Chords("D Bm7 G6 A D/F# G6 Em7 A7sus Bm7 F#m7 G6 D/F# Em7 A D D")
            .Chords("G6 A F#m7 Bm7 Em7 A7sus D D/F# G6 A F#m7 Bm7 Em7 G6 A7sus A", 16)
            .Chords("Bm7 Bm7 Em7 Em7 G6 D/F# Em7 A7sus Bm7 G6 D A/C# Em7 G6 A7sus A7sus", 32);
        // Both guitar and tune are made from Nylon; they are separate musicians so that the melody
        // can have a higher level, .42 against .2, than the accompaniment.
        Musician guitar = new((hz, _) => Nylon(hz), .2f, -.4f, 62), tune = new((hz, _) => Nylon(hz), .42f, .05f), mallet = new(Lead, .36f, .05f), flute = new(Flute, .15f, .2f),
            thumb = new((hz, _) => Thumb(hz), .24f, .5f, 69), pad = new(Strings, .018f, 0, 69), bass = new(Bass, .12f, 0, 38);

        song.Sing(flute, 0, "_:4 A4:2 D5:2 | F#5:6 E5:2 | D5:4 B4:4 | C#5:4 E5:4 | _:2 A5:4 F#5:2 | E5:4 G5:4 | B5:6 A5:2 | G5:4 E5:4");
        song.Sing(mallet, 8, "F#5:2 E5:2 D5:4 | E5:4 C#5:4 | B4:2 D5:2 G5:4 | F#5:6 E5:2 | G5:4 E5:2 D5:2 | C#5:4 E5:4 | D5:8", .9f);
        // The last bar is a pickup: after half a bar of rest, A5 and B5 lead up to the D6 with
        // which the flute starts in bar 24.
        song.Sing(mallet, 16, "B5:4 A5:2 G5:2 | E5:6 _:2 | A5:4 F#5:2 E5:2 | D5:6 _:2 | G5:2 A5:2 B5:4 | A5:4 G5:4 | F#5:8 | _:4 A5:2 B5:2", .9f);
        song.Sing(flute, 24, "D6:4 B5:4 | C#6:4 A5:4 | _:2 A5:2 C#6:4 | B5:6 F#5:2 | G5:4 E5:4 | D5:2 E5:2 G5:4 | A5:6 G5:2 | E5:8");
        song.Sing(tune, 32, "_:4 F#5:4 | D5:2 E5:2 F#5:4 | _:4 G5:4 | E5:2 D5:2 B4:4 | _:2 B4:2 D5:2 G5:2 | A5:4 F#5:4 | E5:4 G5:4 | A5:8");
        song.Sing(tune, 40, "B5:4 A5:2 F#5:2 | G5:4 D5:4 | F#5:4 E5:2 D5:2 | E5:4 C#5:4 | _:2 B4:2 E5:4 | G5:4 B5:4 | A5:8");
        // From bar 32 the accompanying guitar thins out to one stroke in two bars, because the
        // other guitar now has the melody.
        song.Play(guitar, 0, 8, "a-c-b-d-|a-b-d---").Play(guitar, 8, 16, "a-b-c-d-|a-c-b-c-").Play(guitar, 16, 24, "a---d-c-").Play(guitar, 24, 32, "ab-cd-c-|a-c-b---")
            .Play(guitar, 32, 48, "x-------|........", .7f);
        // The last pattern is four bars long and fits four times into bars 32 to 47.
        song.Play(thumb, 6, 8, "....d...|..c.....", .7f).Play(thumb, 16, 24, "........|..d.c.b.", .7f).Play(thumb, 32, 48, "........|......d.|..c.....|........", .8f);
        song.Play(bass, 0, 16, "1-------").Play(bass, 16, 32, "1-------|1---5---").Play(bass, 32, 48, "1-------").Play(pad, 4, 16, "x-------").Play(pad, 24, 32, "x-------")
            .Play(pad, 36, 48, "x-------", .8f);
        song.Play(DrumKit.Shaker, 16, 32, "..o...o.", .6f).Play(DrumKit.Rim, 8, 16, "......o.|...o....", .4f);
        return song.Mix.Warm(1.1f).Shine(2.4f).Room(.26f, 1.2f);
    }

    /// <summary>
    /// The melody passes from mallet to whistle at bar 12 and back at bar 24, where the thumb
    /// pattern changes too. Drums play from bar 12 to 31, so the piece begins and ends without
    /// them.
    /// </summary>
    private static Mix PlayClouds(Song song)
    {
        // 12 chords and then 24 make the 36 bars.
        song.Chords("Em7 C6 G/B D7sus Em7 C6 Gadd9 Gadd9 Am7 Bm7 C6 D7sus")
            .Chords("Gadd9 Gadd9 Em7 Em7 C6 G/B Am7 D7sus C6 Bm7 Am7 D7sus Em7 Bm7 C6 G/B Am7 Em7 C6 D7sus Gadd9 Em7 C6 D7sus", 12);
        Musician keys = new(Keys, .04f, .5f, 67), thumb = new((hz, _) => Thumb(hz), .3f, -.6f, 67), pad = new(Strings, .018f, 0, 67),
            bass = new(Bass, .115f, 0, 38), mallet = new(Lead, .43f, .05f), whistle = new(Flute, .17f, .2f);
        // Eight bars, the last of them empty; the next phrase follows at bar 8 without a gap in
        // the count. The written rest keeps the length visible.
        song.Sing(mallet, 0, "_:4 B4:2 E5:2 | G5:6 E5:2 | D5:4 G5:4 | A5:8 | _:2 B5:2 A5:2 G5:2 | E5:4 G5:4 | D5:6 B4:2 | _:8", .9f);
        song.Sing(mallet, 8, "C5:2 E5:2 A5:4 | F#5:4 D5:4 | E5:4 G5:2 A5:2 | G5:4 D5:4", .8f);
        song.Sing(whistle, 12, "B5:6 A5:2 | G5:4 D5:4 | E5:2 G5:2 B5:4 | _:8 | A5:4 G5:2 E5:2 | D5:4 G5:4 | E5:6 C5:2 | D5:8");
        song.Sing(whistle, 20, "E5:4 A5:4 | F#5:4 B5:4 | A5:2 G5:2 E5:4 | G5:8", .9f);
        song.Sing(mallet, 24, "_:2 G5:2 B5:4 | A5:4 F#5:4 | G5:4 E5:4 | D5:6 _:2 | _:2 E5:2 A5:4 | B5:4 G5:4 | A5:4 E5:4 | G5:2 A5:2 D5:4", .9f);
        song.Sing(mallet, 32, "B4:4 D5:4 | G5:6 E5:2 | _:4 E5:2 G5:2 | A5:8", .8f);
        song.Play(thumb, 0, 12, "a..c..b.|..d..c..", .8f).Play(thumb, 12, 24, "a.b.c.d.|a.c.b.c.", .7f).Play(thumb, 24, 36, "a...c.d.|..c...b.", .8f);
        song.Play(keys, 0, 36, "x-------|..x-----").Play(pad, 4, 12, "x-------").Play(pad, 16, 36, "x-------").Play(bass, 0, 36, "1-------|1-----5-");
        song.Play(DrumKit.Shaker, 12, 32, "..o...o.", .7f).Play(DrumKit.Rim, 24, 32, "......o.|...o....", .6f);
        return song.Mix.Warm(1.2f).Shine(2.4f).Room(.28f, 1.3f);
    }

    /// <summary>
    /// The chant sounds at bar 4 and again at bar 24 with the horn added. Between them the horn has
    /// its own tune, and bars 20 to 23 are a break without strum, stab or shaker.
    /// </summary>
    private static Mix PlayTerrace(Song song)
    {
        // Seven bars of tune and one of rest, eight in all. The closing _:8 lets the horn enter
        // cleanly at bar 12.
        const string chant = """
            B5 B5 _ A5 B5:2 D6:2 | C#6:3 A5:3 E5:2 | F#5 F#5 _ E5 F#5:2 A5:2 | B5:3 A5 F#5:4 |
            G5 G5 _ B5 D6:2 B5:2 | C#6 B5 A5:2 E5:4 | F#5:2 A5:2 D6:4 | _:8
            """;
        // Here one string holds all 32 chords. G A D Bm7 G A D D stands at bar 4 and at bar 24,
        // under both chants; an edit in the middle must keep the number of chords, or the second
        // chant slips off its harmony.
        song.Chords("D D G A G A D Bm7 G A D D Bm7 F#m7 G D/F# Em7 G6 A7sus A D D G A G A D Bm7 G A D D");
        Musician mallet = new(Lead, .42f, -.08f), horn = new((hz, s) => Horn(hz, s * .7f), .25f, .12f), strum = new((hz, _) => Nylon(hz), .15f, -.6f, 62),
            stab = new((hz, s) => Horn(hz, s * .4f), .06f, .6f, 62), pad = new(Strings, .03f, 0, 66), bass = new(Bass, .2f, 0, 38);

        song.Sing(mallet, 4, chant).Sing(mallet, 24, chant).Sing(horn, 24, chant, .7f);
        song.Sing(horn, 12, "D5:3 F#5:3 B5:2 | A5:3 F#5:3 C#5:2 | B4:3 D5:3 G5:2 | F#5:6 _:2 | E5:2 G5:2 B5:4 | A5:2 G5:2 D5:4 | E5:2 A5:2 D5:4 | E5:8");
        song.Sing(mallet, 20, "_:4 D5 F#5 A5:2 | _:8 | _:4 B5 G5 D5:2 | A5 A5 A5:2 _:4");
        song.Play(bass, 0, 12, "1..11.5.|1..11.35").Play(bass, 12, 20, "1--15---").Play(bass, 20, 24, "1.......|1..15.8.").Play(bass, 24, 32, "1..11.5.|1..11.35");
        song.Play(strum, 0, 12, "x.xo.xxo").Play(strum, 12, 20, "..x...xo").Play(strum, 24, 32, "x.xo.xxo").Play(stab, 0, 4, "x..x....|........").Play(stab, 8, 12, "..x..x..")
            .Play(stab, 28, 32, "..x..x..").Play(pad, 12, 20, "x-------");
        song.Play(DrumKit.Kick, 0, 12, "x..xx...").Play(DrumKit.Kick, 12, 20, "x...x...").Play(DrumKit.Kick, 20, 24, "x...x...|x.......").Play(DrumKit.Kick, 24, 32, "x..xx...");
        // In the break the claps fall in bars 21 and 23; the first answers a bar in which the
        // mallet is silent.
        song.Play(DrumKit.Clap, 0, 20, "..x...x.").Play(DrumKit.Clap, 20, 24, "........|x.x.xxx.").Play(DrumKit.Clap, 24, 32, "..x...x.|..x..xx.");
        // The toms begin at bar 22 and start in the half bar where the mallet rests. In bar 23
        // they wait for its A5 A5 A5:2 and fill the second half.
        song.Play(DrumKit.Tom, 22, 24, "x.x.x...|....x.xx").Play(DrumKit.Shaker, 0, 20, "oxoxoxox").Play(DrumKit.Shaker, 24, 32, "xoxoxoxo");
        return song.Mix.Warm(1.6f).Shine(1.7f).Room(.2f, .8f);
    }
}
