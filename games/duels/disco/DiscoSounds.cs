using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.DiscoDance;

internal static class DiscoSounds
{
    /// <summary>A tambourine on the hip: it belongs to the band. Both often play at once.</summary>
    public static readonly Sound RedCatch = Catch("Red", "B5"), BlueCatch = Catch("Blue", "E6");

    private static Sound Catch(string side, string note) => new($"Disco/{side}Catch", () => new Mix()
        .Add(Noise(Hit(.05f), 1500, 1200, 1.1f), .7f).Scatter(7, 0, .05f, () => Strike(SoundMaterial.Chime, Chance(5200, 7800), .7f, .25f), .15f, .35f)
        .Add(Instruments.Mallet(Pitch.Hz(note), .35f), .8f).Room(.06f, .2f), -20);
}
