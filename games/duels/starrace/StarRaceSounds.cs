using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Astronavi;

internal static class StarRaceSounds
{
    private const float Round = 1.2f;

    /// <summary>A shaken bottle with a cork at one end: it fizzes, and flutters. Loud, for no ship ever gets near its full volume.</summary>
    public static readonly Sound Thrust = new("StarRace/Thrust", () =>
    {
        const int Puffs = 24;
        var fizz = new Mix(Round);
        for (int i = 0; i < Puffs; i++)
            fizz.Add(Noise(Hit(.09f, .012f), Chance(750, 1000), 480, 1), Chance(.7f, 1), i * Round / Puffs)
                .Add(Tone(260, 215, .03f, Hit(.06f, .006f), .4f), .5f, i * Round / Puffs);
        return fizz.Room(.06f, .25f);
    }, -16, loopSeconds: Round);
}
