/*
 * Composes the dance music in code and fixes the beat that the whole duel counts in. Play sets the
 * chords, sings the melodies, lays patterns over ranges of bars and returns the finished mix to
 * Song. ControllerDiscoDance turns the song's time into beats with SecondsPerBeat and lets no note
 * arrive after LastBeat.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>The song of the dance floor. It ends on one last hit, on which the last notes arrive.</summary>
internal static class DiscoSong
{
    public const float SecondsPerBeat = .5f;

    /// <summary>The beat of the last hit.</summary>
    public const int LastBeat = (Bars - 1) * 4;
    /// <summary>
    /// Counted from 0, the last bar is 35. LastBeat is therefore 35 * 4 = 140, which is 70 seconds
    /// in, and the loop is 36 * 4 * .5 = 72 seconds at normal pitch.
    /// </summary>
    private const int Bars = 36;

    public static readonly Sound Song = new("Disco/Song", Play, -17, loopSeconds: Bars * 4 * SecondsPerBeat);

    private static Mix Play()
    {
        // Each bar between the strokes adds up to 8 steps of half a beat: _:2 B4 D5 E5:2 _:2 is 2
        // + 1 + 1 + 2 + 2. A changed bar must keep that sum to stay in time.
        const string verse = """
            _:2 B4 D5 E5:2 _:2 | _:2 E5 D5 C5:2 _:2 | _:2 A4 D5 F#5:2 _:2 | G5 F#5 D5:2 B4:2 _:2 |
            _:2 B4 D5 E5:2 _:2 | _:2 E5 G5 A5:2 _:2 | F#5 _ F#5 E5 _ D5 _ F#5 | E5:4 _:4
            """;
        const string chorus = """
            E5 E5 _ G5 _ E5 D5 B4 | C5 C5 _ E5 _ C5 A4:2 | D5 D5 _ F#5 _ A5 F#5 D5 | B5:3 A5 G5:2 D5:2 |
            E5 E5 _ G5 _ B5 G5 E5 | A5 A5 _ G5 _ E5 C5:2 | D5 F#5 A5 F#5 B5 A5 F#5 D5 | E5:6 _:2
            """;
        const string chords = "Em7 Am7 D7 G Cmaj7 Am7 Bm7 Em7";
        var song = new Song(60 / SecondsPerBeat, Bars).Chords("Em7").Chords(chords, 2).Chords("Am7 Bm7", 18).Chords(chords, 20).Chords("Em7", Bars - 1);
        Musician mallet = new(Lead, .4f, -.1f), horn = new((hz, s) => Horn(hz, s * .6f), .26f, .1f), bell = new((hz, _) => Bell(hz, .5f), .14f, -.5f);
        Musician guitar = new((hz, _) => Nylon(hz), .15f, .65f, 62), strings = new(Strings, .06f, 0, 60), bass = new(Bass, .23f, 0, 36),
            stab = new((hz, s) => Horn(hz, s * .4f), .07f, -.6f, 57);

        song.Sing(mallet, 2, verse).Sing(horn, 10, chorus).Sing(mallet, 10, chorus, .7f);
        // The chorus has 8 bars and from bar 28 would run into bar 35. Cutting it at the last
        // stroke leaves 7, so the final hit stands free of the melody.
        song.Sing(mallet, 20, verse).Sing(horn, 20, verse, .5f).Sing(horn, 28, chorus[..chorus.LastIndexOf('|')]).Sing(bell, 28, chorus[..chorus.LastIndexOf('|')], 1, 12);
        song.Play(bass, 1, 18, "18181818|18181858").Play(bass, 18, 20, "1-------").Play(bass, 20, Bars - 1, "18181818|18185818");
        song.Play(guitar, 2, 18, "..x...x...x.x.x.").Play(guitar, 20, Bars - 1, "..x.x.x...x.x.xo").Play(strings, 10, 18, "x-------").Play(strings, 28, Bars - 1, "x-------");
        song.Play(stab, 6, 10, "......x.").Play(stab, 18, 20, "x..x..x.").Play(stab, 24, Bars - 1, "x..x....|......x.");
        song.Play(DrumKit.Kick, 0, 18, "x.x.x.x.").Play(DrumKit.Tom, 18, 20, "x...x...|x.x.xxxx").Play(DrumKit.Kick, 20, Bars - 1, "x.x.x.x.");
        song.Play(DrumKit.Clap, 1, 19, "..x...x.").Play(DrumKit.Clap, 20, Bars - 1, "..x...x.|..x...x.|..x...x.|..x...xx");
        song.Play(DrumKit.Shaker, 0, Bars - 1, "..X...X...X...X.").Play(DrumKit.Shaker, 10, 18, "o.o.o.o.o.o.o.o.").Play(DrumKit.Shaker, 20, Bars - 1, "o.oo..oo..oo..oo");
        foreach (Musician last in new[] { stab, guitar, DrumKit.Kick, DrumKit.Clap }) song.Play(last, Bars - 1, Bars, "X.......", 1.5f);
        song.Play(bass, Bars - 1, Bars, "1---....").Play(bell, Bars - 1, Bars, "X.......", 1.4f);
        return song.Mix.Warm(1.7f).Shine(1.7f).Room(.17f, .6f);
    }
}
