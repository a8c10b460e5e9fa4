using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Doravix.Games.Board;

/// <summary>What both chess games sound like beside the knocking of the pieces.</summary>
public static class ChessSounds
{
    private const float Round = 2;

    /// <summary>The portcullis falls behind a castled king.</summary>
    public static readonly Sound Castling = new("Chess/Castling", () => new Mix()
        .Scatter(9, 0, .3f, () => Strike(SoundMaterial.Steel, 620, .5f, .15f), .3f, .6f).Add(Strike(SoundMaterial.Stone, 340, .6f), 1, .32f).Room(.1f, .4f), -19);

    /// <summary>A piece is put on a cushion.</summary>
    public static readonly Sound Velvet = new("Chess/Velvet", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 520, .15f)).Add(Noise(Hit(.06f, .004f), 900, 400), .5f).Room(.07f, .3f), -20, jitter: .06f);

    /// <summary>Somebody plucks two low strings, quickly and softly, as long as a king is in danger.</summary>
    public static readonly Sound Tremolo = new("Chess/Tremolo", () =>
    {
        var strings = new Mix(Round);
        for (int i = 0; i < 16; i++) strings.Add(Pluck(Pitch.Hz(i % 2 == 0 ? "E3" : "G3"), .5f, .25f), i % 4 == 0 ? .9f : .6f, i * Round / 16);
        return strings.Room(.1f, .3f);
    }, -27, loopSeconds: Round);
}
