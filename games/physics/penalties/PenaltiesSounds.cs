/*
 * Builds the sounds of the penalty game from tones, noise and struck materials, without
 * recordings. Each Sound gets a name and a function that mixes it. ControllerRigori plays them on
 * a kick, dive, save, goal or touched post.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Rigori;

/// <summary>
/// Kicks holds two versions, the second 1.12 times as high (250 becomes 280), and the index keeps
/// their names apart.
/// </summary>
internal static class PenaltiesSounds
{
    /// <summary>A fat boot against leather.</summary>
    public static readonly Sound[] Kicks = [.. new[] { 1f, 1.12f }.Select((pitch, i) => new Sound($"Penalties/Kick{i}", () => new Mix()
        .Add(Tone(250 * pitch, 95, .025f, Hit(.18f), .5f)).Add(Strike(Membrane, 290 * pitch, .5f, .8f)).Add(Noise(Hit(.04f), 2000, 700), .5f).Room(.16f, .7f), -15, .05f))];

    /// <summary>Eight wet arms jump.</summary>
    public static readonly Sound Dive = new("Penalties/Dive", () => new Mix()
        .Add(Noise(Swell(.05f, .04f, .16f), 500, 1800, 1.2f)).Add(Tone(240, 420, .08f, Hit(.12f), .2f), .4f).Room(.1f, .5f), -22, .07f);

    /// <summary>All of them close around the ball.</summary>
    public static readonly Sound Save = new("Penalties/Save", () => new Mix()
        .Add(Tone(170, 90, .03f, Hit(.2f), .4f)).Scatter(8, 0, .12f, () => Noise(Hit(.03f), Chance(700, 1400), 400, 1.5f), .4f, .8f)
        .Notes("D5 G5 B5 D6", .05f, hz => Mallet(hz, .5f), .6f, .08f).Room(.14f, .6f), -16);

    /// <summary>
    /// Noise falling from 1900 to 600 for the net, a drum below it, then three rising notes for the
    /// goal.
    /// </summary>
    public static readonly Sound Net = new("Penalties/Net", () => new Mix()
        .Add(Noise(Swell(.02f, .06f, .3f), 1900, 600)).Add(Drum(98), .6f).Notes("G5 B5 D6", .07f, hz => Mallet(hz, .5f), .6f).Room(.16f, .7f), -18);

    /// <summary>
    /// Two strikes, the quieter at 1175, about twice 587 and so an octave higher.
    /// </summary>
    public static readonly Sound Post = new("Penalties/Post", () => new Mix().Add(Strike(Steel, 587, .7f, .5f)).Add(Strike(Chime, 1175, .5f, .3f), .4f).Room(.18f, .8f), -16);
}
