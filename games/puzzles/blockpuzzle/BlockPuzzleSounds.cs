using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Jelly that is pulled off, put down and popped.</summary>
internal static class BlockPuzzleSounds
{
    public static readonly Sound Suck = new("BlockPuzzle/Suck", () => new Mix()
        .Add(Tone(260, 560, .05f, Hit(.07f, .004f), .3f)).Add(Noise(Hit(.02f), 1800, 2600), .25f), -27, jitter: .08f);

    public static readonly Sound Plump = new("BlockPuzzle/Plump", () => new Mix()
        .Add(Tone(420, 230, .03f, Hit(.1f, .003f), .3f)).Add(Strike(SoundMaterial.Board, 310, .3f, .5f), .6f).Room(.05f, .2f), -26, jitter: .06f);

    public static readonly Sound Slip = new("BlockPuzzle/Slip", () => new Mix()
        .Add(Tone(460, 250, .08f, Swell(.02f, .04f, .06f), .3f)).Add(Noise(Swell(.02f, .02f, .06f), 1500, 800, .9f), .4f), -26, jitter: .06f);

    /// <summary>Each ring of a clear pops higher than the one before, and so does a longer streak.</summary>
    public static void PlayPop(int step) => Sounds.Pop.PlayStep(step, .6f);
}
