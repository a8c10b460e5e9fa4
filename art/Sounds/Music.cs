/*
 * Composes looping tracks and offers them as a list, by name and as the successor of a track just
 * heard. Each public field calls Track, which takes the field's own name and stores a delegate;
 * the notes are worked out when that delegate runs, on a new Song each time. The Play methods here
 * write the chords first, then melodies from a start bar and patterns between two bars, and finish
 * with filters on song.Mix. Their bars must agree with the count that the field gives to Track.
 */
using System.Runtime.CompilerServices;
using Doravix.Engine;
using static Doravix.Engine.Instruments;

namespace Doravix.Art;

/// <summary>
/// The music: seamless loops, all played by the instruments of the effects. Their keys are neighbours of G major, so that the notes of the
/// effects, G A B D E, belong to each of them. Each one has several entrances, and never begins the same way all evening.
/// </summary>
public static partial class Music
{
    private const float Loudness = -20, Soft = -22;

    /// <summary>A stroll with a tune to hum: verse, verse with a walking bass, a dreaming middle, a short game of question and answer, verse.</summary>
    public static readonly Sound MainMenu = Track(PlayMainMenu, 108, 36, .58f, [0, 8, 28]);

    /// <summary>For puzzles and small boards: much air, no drum that pushes, a melody that rests more than it plays.</summary>
    public static readonly Sound Calm = Track(PlayCalm, 84, 36, .54f, [0, 8, 24], Soft);

    /// <summary>For reflexes: E minor, straight and quick, led by horns.</summary>
    public static readonly Sound Duel = Track(PlayDuel, 126, 32, .5f, [0, 12, 20]);

    /// <summary>
    /// Built on first use rather than by an initializer: the tracks are static fields spread over
    /// several parts of the class, the order of initialization between parts is undefined, and a
    /// list made too early could hold nulls.
    /// </summary>
    public static IReadOnlyList<Sound> All => field ??= [MainMenu, Calm, Clouds, Salon, Fireside, Duel, Stadium, Terrace, Fair, Chase, Party];

    /// <summary>What goes on when a track has been heard to its end. Most begin again.</summary>
    public static Sound After(Sound track)
    {
        // Each pair works both ways: Clouds follows Calm, and Calm follows Clouds. Names are
        // compared, not instances, and the first matching pair wins, so a track should stand in
        // one pair only. A track in no pair, such as MainMenu, is its own successor.
        foreach ((Sound first, Sound second) in (ReadOnlySpan<(Sound, Sound)>)[(Salon, Fireside), (Calm, Clouds), (Stadium, Terrace)])
            if (track.Name == first.Name) return second;
            else if (track.Name == second.Name) return first;
        return track;
    }

    /// <summary>The track of that name, or null.</summary>
    public static Sound? Find(string name) => All.FirstOrDefault(track => track.Name == name);

    /// <param name="entrances">The bars at which it may begin.</param>
    private static Sound Track(Func<Song, Mix> play, float beatsPerMinute, int bars, float swing, int[] entrances, float loudness = Loudness,
        [CallerMemberName] string name = "") =>
        new("Musiche/" + name, () => play(new(beatsPerMinute, bars, swing)), loudness, loopSeconds: bars * 240 / beatsPerMinute)
        {
            // A bar of four beats lasts 4 * 60 / beatsPerMinute seconds, the same sum as for
            // loopSeconds. For MainMenu at 108, bar 8 becomes 17.8 s and bar 28 becomes 62.2 s in
            // a loop of 80 s. An entrance has to be smaller than bars to lie inside the loop.
            Entrances = [.. entrances.Select(bar => bar * 240 / beatsPerMinute)],
        };

    private static Mix PlayMainMenu(Song song)
    {
        const string verse = """
            B4 D5 G5:3 E5 D5:2 | E5 D5 B4:4 _:2 | C5 E5 A5:3 G5 E5:2 | F#5:3 E5 D5:2 _:2 |
            B4 D5 G5:3 E5 D5:2 | G5 A5 B5:4 _ B5 | A5 G5 E5:2 F#5 G5 A5:2 | G5:5 _:3
            """;
        const string second = """
            B4 D5 G5:3 E5 D5:2 | E5 D5 A4:4 _:2 | B4 D5 G5:3 A5 B5:2 | D6:3 B5 G5:2 _:2 |
            E5 G5 C6:3 B5 A5:2 | B5 A5 F#5:4 _:2 | E5 G5 A5:2 C6 B5 A5:2 | G5:5 _:3
            """;
        // The C#6 in the seventh bar belongs to the A7 of bar 22; if one changes, the other must
        // follow.
        const string middle = """
            E5:3 G5:3 B5:2 | A5:3 F#5:3 D5:2 | C5:3 E5:3 G5:2 | F#5 G5:3 D5:4 |
            E5:3 G5:3 C6:2 | B5:3 A5:3 F#5:2 | G5:3 A5:3 C#6:2 | D6:6 _:2
            """;
        // The blocks hold 8, 8, 12 and 8 bars and start at 0, 8, 16 and 28, so they meet without a
        // gap. The last bar adds a D7sus to the G that closes the first verse, which pulls back to
        // the G of bar 0 when the loop begins again.
        song.Chords("G Em7 C6 D G Em7 Am7,D7 G")
            .Chords("G D/F# Em7 G/D C6 Bm7 Am7,D7 G", 8)
            .Chords("Cadd9 Bm7 Am7 G Cadd9 Bm7 A7 D7sus,D7 F,C G F,C D7", 16)
            .Chords("G Em7 C6 D G Em7 Am7,D7 G,D7sus", 28);
        // The lambdas fit instruments to the two arguments of a Musician's function: thumb and
        // bell drop the second and use a fixed .8f and .6f instead.
        Musician mallet = new(Lead, .43f, .06f), whistle = new(Flute, .2f, -.12f), thumb = new((hz, _) => Thumb(hz, .8f), .4f, .6f, 67),
            bell = new((hz, _) => Bell(hz, .6f), .18f, -.5f);
        Musician keys = new(Keys, .065f, -.6f, 55), strings = new((hz, _) => Nylon(hz), .16f, .65f, 60), pad = new(Strings, .04f, 0, 55), bass = new(Bass, .19f, 0, 36);

        song.Sing(mallet, 0, verse).Sing(mallet, 8, second).Sing(whistle, 16, middle).Sing(mallet, 28, verse);
        song.Sing(whistle, 28, verse, .55f).Sing(bell, 28, verse, .6f, 12);
        // The mallet asks in bar 24 and rests in bar 25, where the thumb, entering one bar later,
        // answers. The run from D5 to D6 in bar 27 leads into the verse at 28.
        song.Sing(mallet, 24, "A5 A5 _ G5 _ E5 G5:2 | _:8 | A5 A5 _ G5 _ E5 C6:2 | D5 E5 F#5 G5 A5 B5 C6 D6").Sing(thumb, 25, "_:2 D5 E5 G5 _ B4:2 | _:8", 1.3f);
        song.Play(bass, 0, 8, "1--51-5-|1--51-3-").Play(bass, 8, 16, "1-1-5-1-|1-1-5-3-").Play(bass, 16, 24, "1--5--8-").Play(bass, 24, 28, "1-..1-..|1--51-8-")
            .Play(bass, 28, 36, "1--51-5-|1-1-5-3-");
        song.Play(keys, 0, 8, "..x-.x-.").Play(keys, 8, 16, "..x-.x-.|.x-.x-x-").Play(keys, 16, 24, "x--x--x-", .8f).Play(keys, 28, 36, "..x-.x-.|.x-.x-x-");
        song.Play(strings, 8, 16, "x.xo.oxo").Play(strings, 24, 28, "x.x.x.xo").Play(strings, 28, 36, "x.xo.oxo").Play(pad, 16, 24, "x-------")
            .Play(pad, 32, 36, "x-------", .8f);
        song.Play(thumb, 4, 8, "a.c.b.d.", .45f).Play(thumb, 16, 24, "abcdbcda", .5f).Play(thumb, 32, 36, "a.c.b.d.", .5f);
        song.Play(DrumKit.Kick, 0, 16, "x..ox...").Play(DrumKit.Kick, 20, 24, "x...x...").Play(DrumKit.Kick, 24, 28, "x..x..x.").Play(DrumKit.Kick, 28, 36, "x..ox..o");
        // The brush has a pattern of four bars with its fill in the last. From 4 to 16 it goes
        // round three times, so the fill falls on bars 7, 11 and 15, and those in 7 and 15 lead
        // into a new section.
        song.Play(DrumKit.Brush, 4, 16, "..x...x.|..x...x.|..x...x.|..x..oxx").Play(DrumKit.Brush, 20, 24, "..x...x.|..x...xx").Play(DrumKit.Clap, 24, 28, "..x...x.")
            .Play(DrumKit.Brush, 28, 36, "..x...x.|..x...x.|..x...x.|..x..oxx").Play(DrumKit.Clap, 28, 36, "..o...o.");
        song.Play(DrumKit.Shaker, 0, 24, "oxoxoxox").Play(DrumKit.Shaker, 28, 36, "xoxoxoxo").Play(DrumKit.Rim, 0, 4, "..x...x.").Play(DrumKit.Rim, 8, 16, "...o..o.")
            .Play(DrumKit.Rim, 16, 20, "..o..o..");
        return song.Mix.Warm(1.5f).Shine(1.7f).Room(.2f, .8f);
    }

    private static Mix PlayCalm(Song song)
    {
        song.Chords("Gadd9 Em7 C6 G/B Am7 C6 D7sus G C6 Bm7 Em7 Em7 C6 D7sus Gadd9 Gadd9 Gadd9 Em7 C6 G/B Am7 C6 D7sus D7sus")
            .Chords("Em7 Em7 Am7 D7sus G/B C6 Am7 Bm7 C6 G/B Am7 D7sus", 24);
        Musician keys = new(Keys, .04f, -.5f, 67), thumb = new((hz, _) => Thumb(hz), .3f, .6f, 67), pad = new(Strings, .018f, 0, 67),
            bass = new(Bass, .115f, 0, 38), mallet = new(Lead, .43f, -.05f), whistle = new(Flute, .17f, -.2f);
        song.Sing(mallet, 0, "_:4 D5:2 E5:2 | G5:4 B4:4 | _:2 E5:2 G5:2 A5:2 | B5:6 A5:2 | G5:4 E5:4 | _:2 D5:2 E5:2 G5:2 | A5:6 G5:2 | D5:8");
        song.Sing(mallet, 8, "E5:4 G5:4 | F#5:4 D5:4 | B4:6 D5:2 | E5:8 | G5:4 C6:4 | A5:4 G5:2 E5:2 | D5:8", .9f);
        // The seven bars from bar 8 end with bar 14, so the mallet rests from 15 to 18. Bar 23
        // stays empty too, before the whistle takes over at 24.
        song.Sing(mallet, 19, "_:4 D5:2 B4:2 | E5:8 | _:4 G5:2 E5:2 | A5:8", .7f);
        song.Sing(whistle, 24, "B5:6 G5:2 | E5:8 | _:2 A5:2 C6:2 A5:2 | G5:8 | D5:4 G5:4 | A5:2 G5:2 E5:4 | C5:2 E5:2 A5:4 | F#5:8");
        song.Sing(mallet, 32, "G5:2 A5:2 E5:4 | D5:4 B4:4 | C5:2 E5:2 G5:4 | A5:8", .9f);
        song.Play(thumb, 0, 8, "a.b.c.d.|a.c.b.d.", .8f).Play(thumb, 8, 16, "a..c..d.", .7f).Play(thumb, 16, 24, "abcd.cb.|a.cd.cb.", .8f)
            .Play(thumb, 24, 36, "a...d.c.|..b...c.", .8f);
        song.Play(keys, 0, 36, "x-------|..x-----").Play(pad, 8, 24, "x-------").Play(pad, 28, 36, "x-------").Play(bass, 0, 36, "1-----5-|1-------");
        song.Play(DrumKit.Shaker, 4, 24, "..o...o.", .7f).Play(DrumKit.Rim, 8, 16, "......o.|...o....", .6f).Play(DrumKit.Rim, 28, 36, "......o.|...o....", .5f);
        return song.Mix.Warm(1.2f).Shine(2.4f).Room(.28f, 1.3f);
    }

    private static Mix PlayDuel(Song song)
    {
        const string theme = """
            B5 _ A5 B5 _ G5 E5 _ | G5 _ A5 G5 _ E5 D5 _ | B4 _ D5 G5 _ A5 B5 _ | A5:3 F#5:3 A5:2 |
            B5 _ A5 B5 _ G5 E5 _ | G5 _ A5 C6 _ B5 G5 _ | A5 _ C6 A5 _ G5 E5 _ | F#5:3 A5:3 B5:2
            """;
        // Bars 4 to 11 and 24 to 31 carry the same chords, Em C G D Em C Am7 Bm7, because the
        // theme is sung over both.
        song.Chords("Em Em C D Em C G D Em C Am7 Bm7")
            .Chords("C D Em G C D Em Em Em Em C D Em C G D Em C Am7 Bm7", 12);
        Musician horn = new((hz, s) => Horn(hz, s * .7f), .27f, -.1f), mallet = new(Lead, .43f, .1f),
            riff = new((hz, _) => Mallet(hz, .35f), .2f, .65f, 64);
        Musician stab = new((hz, s) => Horn(hz, s * .5f), .07f, -.65f, 57), pad = new(Strings, .05f, 0, 55), bass = new(Bass, .17f, 0, 36);
        song.Sing(mallet, 4, theme).Sing(horn, 12, "E5:3 G5:3 C6:2 | B5:3 A5:3 F#5:2 | G5:6 _:2 | D5:3 G5:3 B5:2 | C6:3 B5:3 G5:2 | A5:3 F#5:3 D5:2 | E5:7 _")
            .Sing(mallet, 24, theme).Sing(horn, 24, theme, .7f);
        song.Play(riff, 0, 12, "a.bca.bca.bcadcb").Play(riff, 12, 20, "a..b..c.a..b..d.").Play(riff, 20, 32, "a.bca.bca.bcadcb");
        song.Play(bass, 0, 12, "1.11.11.|1.11.158").Play(bass, 12, 20, "1-1-1-5-").Play(bass, 20, 32, "1.11.11.|1.11.158");
        song.Play(stab, 4, 12, "x..x....|x..x..x.").Play(stab, 20, 32, "x..x....|x..x..x.").Play(pad, 12, 20, "x-------");
        // The kick stops at bar 23 and leaves that bar to the toms, whose fuller second pattern
        // falls there as a run into the theme at 24.
        song.Play(DrumKit.Kick, 0, 20, "x.x.x.x.|x.x.x.xo").Play(DrumKit.Kick, 20, 23, "x..x..x.").Play(DrumKit.Kick, 24, 32, "x.x.x.x.|x.x.x.xo")
            .Play(DrumKit.Tom, 20, 24, "..x..x.x|..x.xxxx");
        song.Play(DrumKit.Clap, 4, 20, "..x...x.").Play(DrumKit.Brush, 4, 20, "..x...x.").Play(DrumKit.Clap, 22, 32, "..x...x.")
            .Play(DrumKit.Brush, 24, 32, "..x...x.|..x...xx");
        song.Play(DrumKit.Shaker, 0, 32, "xoooxoooxoooxooo");
        return song.Mix.Warm(1.7f).Shine(1.7f).Room(.18f, .6f);
    }
}
