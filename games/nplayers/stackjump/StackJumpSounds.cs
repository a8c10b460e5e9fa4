using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>What only these birds and bricks sound like.</summary>
internal static class StackJumpSounds
{
    /// <summary>What every perfect landing of a row adds to the pitch, twice after the first: D, G and B, the notes of a bugle.</summary>
    public const float PitchStep = .2f;

    /// <summary>Tuned below the scale, for it is never played without the first step.</summary>
    public static readonly Sound Perfect = new("StackJump/Perfect", () =>
    {
        float hz = Pitch.Hz("D5") / (1 + PitchStep);
        return new Mix().Add(Mallet(hz, 1.1f)).Add(Bell(hz * 2, .8f), .45f, .01f).Add(Strike(SoundMaterial.Wood, 640, .4f), .5f).Room(.1f, .4f);
    }, -18);

    /// <summary>A plank meets a bird, and the bird leaves.</summary>
    public static readonly Sound Bonk = new("StackJump/Bonk", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 420, .5f)).Add(Strike(SoundMaterial.Membrane, 250, .4f), .9f).Add(Noise(Hit(.05f), 1800, 700), .6f)
        .Add(Tone(1250, 330, .55f, Swell(.02f, .3f, .25f), .1f, .02f, 9), .5f, .07f).Room(.08f, .35f), -18);

    /// <summary>Sticks on a small drum, ever louder: this brick may be the last.</summary>
    public static readonly Sound Roll = new("StackJump/Roll", () =>
    {
        const int Beats = 30;
        var roll = new Mix();
        for (int i = 0; i < Beats; i++)
        {
            float force = .15f + .85f * i / Beats;
            roll.Add(Strike(SoundMaterial.Membrane, Chance(235, 250), .45f, .5f), force, i * .042f, .1f * (i % 2)).Add(Noise(Hit(.03f), 2300, 1500), force * .3f, i * .042f);
        }
        return roll.Room(.08f, .3f);
    }, -21);
}
