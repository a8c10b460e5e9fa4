using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Robot;

internal static class RobotsSounds
{
    public static readonly Sound Laser = new("Laser", () => new Mix()
        .Add(Tone(1760, 294, .09f, Hit(.24f, .002f), .3f)).Add(Tone(880, 147, .09f, Hit(.2f), .5f), .5f)
        .Room(.1f, .4f), -20, jitter: .06f);
}
