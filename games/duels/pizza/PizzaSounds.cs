using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Pizza;

internal static class PizzaSounds
{
    /// <summary>Something moist lands on dough.</summary>
    public static readonly Sound Place = new("Pizza/Place", () => new Mix()
        .Add(Noise(Hit(.05f), 1300, 500)).Add(Strike(SoundMaterial.Membrane, 300, .3f, .5f), .8f).Add(Tone(420, 260, .02f, Hit(.08f), .1f), .5f, .015f).Room(.06f, .3f), -20, jitter: .06f);
}
