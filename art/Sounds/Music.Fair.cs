/*
 * Writes a piece of 32 bars in three parts: the tune over the organ, a lighter middle from bar 12
 * without kick, brush or organ, and the tune again from bar 24 on three instruments. PlayFair
 * gives Track the result.
 */
using Doravix.Engine;
using static Doravix.Engine.Instruments;

namespace Doravix.Art;

public static partial class Music
{
    /// <summary>For pranks: C major, a barrel organ that limps, and a tune on tiptoe in the middle.</summary>
    public static readonly Sound Fair = Track(PlayFair, 104, 32, .6f, [0, 12, 24]);

    private static Mix PlayFair(Song song)
    {
        const string tune = """
            E5 G5 _ G5 A5 G5 E5:2 | D5 E5 G5:4 _:2 | C5 E5 _ E5 G5 A5 C6:2 | B5:3 A5 G5:2 _:2 |
            A5 C6 _ A5 F5:2 A5:2 | G5 E5 C5:4 _:2 | D5 F#5 A5 C6 B5 A5 F#5:2 | G5:5 _:3
            """;
        // The 12 and 20 chords fill the 32 bars. The tune's eight chords, C to G, stand at bar 4
        // and again at bar 24; its seventh bar, with F#5, meets D7 both times, in bars 10 and 30.
        song.Chords("C C/E F6 G C Em7 Am7 G F6 C/E D7 G")
            .Chords("Am Am F6 Em7 Dm7 C/E F6 G C/E F6 D7 G C Em7 Am7 G F6 C/E D7 G", 12);
        Musician mallet = new(Lead, .42f, .05f), whistle = new(Flute, .2f, -.15f), thumb = new((hz, _) => Thumb(hz, .7f), .36f, .55f, 67),
            bell = new((hz, _) => Bell(hz, .5f), .15f, -.5f);
        Musician organ = new((hz, s) => Horn(hz, s * .3f), .05f, -.5f, 60), strum = new((hz, _) => Nylon(hz), .15f, .6f, 62), bass = new(Bass, .2f, 0, 36);

        song.Sing(mallet, 4, tune).Sing(whistle, 24, tune).Sing(mallet, 24, tune, .7f).Sing(bell, 24, tune, .5f, 12);
        song.Sing(whistle, 12, "A4 _ C5 _ E5 _ C5 _ | A4 _ C5 E5 A5:2 _:2 | A5 _ F5 _ C5 _ D5 _ | E5:2 G5:2 B4:2 _:2");
        song.Sing(thumb, 16, "F5 _ A5 _ D5 _ F5 _ | E5 G5 C6:4 _:2 | A5:2 C6:2 D6:2 A5:2 | B5:3 G5 D5:2 _:2", 1.3f);
        // Question and answer: the mallet plays in bars 20 and 22, and the thumb, entering one bar
        // later, fills its rests in 21 and 23. Shift one and the two collide.
        song.Sing(mallet, 20, "C6 G5 E5:2 _:4 | _:8 | D5 F#5 A5:2 _:4 | _:8").Sing(thumb, 21, "A5 F5 C5:2 _:4 | _:8 | G5 A5 B5 D6 G5:2 _:2", 1.3f);
        song.Play(bass, 0, 12, "1...5...|1...5.35").Play(bass, 12, 20, "1...5...").Play(bass, 20, 24, "1...5.1.").Play(bass, 24, 32, "1...5...|1...5.35");
        song.Play(organ, 0, 12, "..x...x.").Play(organ, 20, 32, "..x...x.|..x..ox.").Play(strum, 12, 20, "..o..o..|..o...x.").Play(strum, 24, 32, "..x...xo");
        song.Play(DrumKit.Kick, 0, 12, "x...x...").Play(DrumKit.Kick, 20, 32, "x...x...|x...x..o").Play(DrumKit.Brush, 4, 12, "..x...x.|..x..oxx")
            .Play(DrumKit.Brush, 20, 32, "..x...x.|..x..oxx");
        song.Play(DrumKit.Rim, 0, 4, "..x...x.").Play(DrumKit.Rim, 12, 20, "x.....o.|..o...x.").Play(DrumKit.Shaker, 4, 12, "oxoxoxox")
            .Play(DrumKit.Shaker, 16, 32, "oxoxoxox");
        return song.Mix.Warm(1.5f).Shine(1.7f).Room(.18f, .7f);
    }
}
