/*
 * Makes the penguins' own sounds from noise, tones and strikes: two loops, whose volume the
 * penguin fades in and out as it walks or slides, and a single falling whistle.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Pinguini;

internal static class PenguinsSounds
{
    /// <summary>
    /// Each length goes both to the mix and to loopSeconds, so that the two stay equal when it is
    /// changed.
    /// </summary>
    private const float Round = .77f, Glide = 1.6f;

    /// <summary>Two webbed feet, again and again.</summary>
    public static readonly Sound Steps = new("Penguins/Steps", () =>
    {
        var feet = new Mix(Round);
        // Four steps, .77 / 4 = .1925 seconds apart, with the pitch going back and forth between
        // two feet.
        for (int i = 0; i < 4; i++)
            feet.Add(Noise(Hit(.05f, .003f), 1500, 800), .8f, i * Round / 4)
                .Add(Strike(SoundMaterial.Membrane, i % 2 == 0 ? 310 : 350, .2f, .3f), .8f, i * Round / 4);
        return feet;
    }, -30, loopSeconds: Round);

    /// <summary>A belly on ice.</summary>
    public static readonly Sound Slide = new("Penguins/Slide", () => new Mix(Glide)
        .Add(Noise(Swell(.6f, .2f, .8f), 1500, 2100, .9f)).Add(Noise(Swell(.6f, .2f, .8f), 2000, 1400, .9f), 1, Glide / 2), -28, loopSeconds: Glide);

    /// <summary>Further and further down.</summary>
    public static readonly Sound Fall = new("Penguins/Fall", () => new Mix()
        .Add(Tone(1250, 420, .45f, Swell(.03f, .3f, .15f), .25f, .03f, 7)).Room(.12f, .5f), -23);
}
