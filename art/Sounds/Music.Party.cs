/*
 * Writes a piece of 32 bars around an eight-bar hook, heard at bar 4 and, doubled by the horn, at
 * bar 24. Between them come a horn tune from bar 12 and a sparse break from bar 20, in which
 * scratch, brush and shaker drop out. PlayParty builds it all on one Song and returns its mix to
 * Track.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Doravix.Art;

public static partial class Music
{
    /// <summary>For everybody at once: a strutting bass in A, short horns, and a tune that leaves gaps to laugh in.</summary>
    public static readonly Sound Party = Track(PlayParty, 106, 32, .5f, [0, 12, 24]);

    private static Mix PlayParty(Song song)
    {
        const string hook = """
            A5 _ G5 A5 _ E5 G5 _ | F#5 E5 D5:2 _:4 | A5 _ G5 A5 _ C6 B5 _ | A5 F#5 A5:2 _:4 |
            G5 _ E5 G5 _ C6 G5 _ | B5 G5 D5:2 _:4 | A5 _ F#5 A5 _ D6 C6 _ | A5:3 F#5 D5:2 _:2
            """;
        // The last eight chords of both strings are the same, so the hook finds Am7 D Am7 D C G/B
        // D7 D7 under it at bars 4 and 24.
        song.Chords("Am7 D Am7 D Am7 D Am7 D C G/B D7 D7")
            .Chords("Em7 Em7 Bm7 Bm7 C C D D Am7 Am7 D7sus D7 Am7 D Am7 D C G/B D7 D7", 12);
        Musician mallet = new(Lead, .42f, .06f), horn = new((hz, s) => Horn(hz, s * .5f), .23f, -.14f), keys = new((hz, s) => Keys(hz, s), .05f, -.5f, 64),
            scratch = new((hz, _) => Pluck(hz, .18f, .75f), .11f, .6f, 67), stab = new((hz, _) => Horn(hz, .05f), .07f, -.55f, 62), bass = new(Bass, .22f, 0, 38);

        song.Sing(mallet, 4, hook).Sing(mallet, 24, hook).Sing(horn, 24, hook, .6f);
        song.Sing(horn, 12, "B4:3 E5:3 G5:2 | F#5 G5 E5:4 _:2 | D5:3 F#5:3 A5:2 | B5 A5 F#5:4 _:2 | G5:3 E5:3 C5:2 | E5 G5 C6:4 _:2 | A5:3 F#5:3 D5:2 | _:8");
        // The keys answer in bar 21, which the mallet leaves empty.
        song.Sing(mallet, 20, "E5 G5 A5:2 _:4 | _:8 | D5 G5 A5:2 _:4 | _:2 A5 C6 D6:2 _:2").Sing(keys, 21, "C6 A5 G5 E5 _:4", 3);
        song.Play(bass, 0, 12, "1..1..5.8..5.3..|1..1....1..3.5..").Play(bass, 12, 20, "1.....1.5...1...").Play(bass, 20, 24, "1..1....|1..1..58")
            .Play(bass, 24, 32, "1..1..5.8..5.3..|1..1....1..3.5..");
        // The stab starts at bar 5, not 4, so that its two hits at the end of every second bar
        // land in the hook's rests: bar 5 is F#5 E5 D5:2 _:4, silent from the fifth step on.
        song.Play(scratch, 0, 12, "..x..xo...x..x.o").Play(scratch, 12, 20, "....x.......x.o.").Play(scratch, 24, 32, "..x..xo...x..x.o").Play(keys, 12, 20, "x--.x---")
            .Play(keys, 0, 4, "x-------").Play(stab, 5, 12, "......xx|........").Play(stab, 25, 32, "......xx|........");
        song.Play(DrumKit.Kick, 0, 12, "x.....x.x..x....").Play(DrumKit.Kick, 12, 20, "x.......x.x.....").Play(DrumKit.Kick, 20, 24, "x...x...")
            .Play(DrumKit.Kick, 24, 32, "x.....x.x..x....");
        song.Play(DrumKit.Clap, 0, 20, "..x...x.").Play(DrumKit.Clap, 20, 24, "......x.|..x.x.x.").Play(DrumKit.Clap, 24, 32, "..x...x.")
            .Play(DrumKit.Brush, 4, 12, "....x..o....x.o.").Play(DrumKit.Brush, 24, 32, "....x..o....x.o.");
        song.Play(DrumKit.Shaker, 0, 20, "xoxoxoxoxoxoxoxo", .8f).Play(DrumKit.Shaker, 24, 32, "xooxxooxxooxxoox", .8f);
        return song.Mix.Warm(1.6f).Shine(1.6f).Room(.15f, .6f);
    }
}
