/*
 * Writes a slow piece of 48 bars in three parts of 16, with no kick and only shaker and rim for
 * drums. Mallet and flute take turns with the melody, while the guitar runs beneath them from the
 * first bar to the last, its pattern changing from section to section.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;

namespace Doravix.Art;

public static partial class Music
{
    /// <summary>For long games on old boards: B minor and D major by the fire, a guitar that thinks aloud, and many bars before anything returns.</summary>
    public static readonly Sound Salon = Track(PlaySalon, 76, 48, .5f, [0, 16, 32], Soft);

    private static Mix PlaySalon(Song song)
    {
        // Three strings of 16 chords, one a bar, placed at 0, 16 and 32; a chord added to one
        // would run into the next.
        song.Chords("Bm7 Bm7 G6 A Bm7 Em7 A7sus A D A/C# Bm7 G6 Em7 G6 A7sus A")
            .Chords("D D/F# G6 A F#m7 Bm7 Em7 A7sus G6 F#m7 Em7 D Em7 F#m7 G6 A7sus", 16)
            .Chords("Em7 Em7 Bm7 Bm7 G6 A D D/F# G6 G6 D/F# D/F# Em7 A7sus Bm7 Bm7", 32);
        Musician guitar = new((hz, _) => Nylon(hz), .2f, .4f, 62), mallet = new(Lead, .36f, -.05f), flute = new(Flute, .15f, -.2f),
            thumb = new((hz, _) => Thumb(hz), .24f, -.5f, 69), pad = new(Strings, .018f, 0, 69), bass = new(Bass, .12f, 0, 38);

        // Enters at bar 2 and ends with bar 7, leaving two bars to the accompaniment. The tune
        // from bar 8 has seven bars, so bar 15 is free before the flute.
        song.Sing(mallet, 2, "_:4 B4:2 D5:2 | E5:4 C#5:4 | D5:6 F#5:2 | G5:4 E5:2 B4:2 | D5:6 E5:2 | C#5:8", .9f);
        song.Sing(mallet, 8, "_:2 F#5:2 A5:4 | E5:6 A4:2 | B4:2 D5:2 F#5:4 | G5:4 B5:4 | _:2 G5:2 E5:4 | D5:6 B4:2 | A4:8");
        song.Sing(flute, 16, "A5:4 F#5:4 | D5:6 E5:2 | G5:4 B5:4 | A5:8 | _:4 A5:2 C#6:2 | B5:4 F#5:4 | G5:2 E5:2 B4:4 | D5:8");
        song.Sing(mallet, 24, "B5:6 G5:2 | A5:4 F#5:4 | G5:6 E5:2 | F#5:8 | _:2 E5:2 G5:4 | A5:4 C#6:4 | B5:2 G5:2 D5:4 | E5:8", .85f);
        // Six bars from 34 to 39. Most of its phrases begin after a rest of half a bar.
        song.Sing(flute, 34, "_:4 F#5:4 | D5:6 _:2 | _:4 G5:4 | E5:6 _:2 | _:4 A5:4 | F#5:6 _:2", .9f);
        song.Sing(mallet, 40, "B4:2 D5:2 G5:4 | _:8 | A4:2 D5:2 F#5:4 | _:8 | G5:4 E5:4 | D5:4 E5:4 | F#5:8", .8f);
        song.Play(guitar, 0, 8, "a-b-c-d-|a-c-d---", 1.3f).Play(guitar, 8, 16, "a-b-c-b-|a-b-d-c-").Play(guitar, 16, 24, "a---c-d-").Play(guitar, 24, 32, "abcd--c-|a-b-c---")
            .Play(guitar, 32, 40, "x-------|..c-d---").Play(guitar, 40, 48, "a-b-c-d-|a-c-d---");
        song.Play(thumb, 12, 16, "....d...|......c.", .7f).Play(thumb, 20, 32, "..d...c.|....b...", .6f).Play(thumb, 32, 40, "....c.d.|........", .8f);
        song.Play(bass, 0, 16, "1-------").Play(bass, 16, 32, "1-----5-|1-------").Play(bass, 32, 48, "1-------").Play(pad, 8, 16, "x-------").Play(pad, 20, 32, "x-------")
            .Play(pad, 40, 48, "x-------", .8f);
        song.Play(DrumKit.Shaker, 16, 32, "..o...o.", .6f).Play(DrumKit.Rim, 24, 32, "......o.|...o....", .4f);
        return song.Mix.Warm(1.1f).Shine(2.4f).Room(.26f, 1.2f);
    }
}
