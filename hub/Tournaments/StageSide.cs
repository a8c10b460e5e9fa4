using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Screens;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>One side on its pillar, with its crown, its wins, and its bar of every game.</summary>
internal sealed class StageSide : Component
{
    /// <summary>Units by which a win lifts the pillar.</summary>
    private const float Rise = 54;

    public required Giocatore Side { get; init; }

    /// <summary>Grows from the feet.</summary>
    public required Transform Body { get; init; }
    public required Image Figure { get; init; }
    public required Transform Crown { get; init; }
    public required Label Wins { get; init; }
    public required IReadOnlyList<Image> Bars { get; init; }
    public required IReadOnlyList<ParticleEmitter> Sparks { get; init; }
    public bool IsBot { get; set; }

    /// <summary>Wins, as far as the pillar tells them; between two numbers while it rises.</summary>
    public float Height
    {
        get;
        set
        {
            UiBox box = GameObject.Need<UiBox>();
            box.Offset += new Vector2(0, (value - field) * Rise);
            field = value;
        }
    }

    public void Feel(Mood mood, bool cheers = false) => Figure.Picture = VictoryArt.Actor(Side, IsBot, mood, cheers);

    public void Count(int wins) => Wins.Text = FormattableString.Invariant($"{wins}");

    /// <summary>Shows how things stand, without any movement.</summary>
    public void Rest(IReadOnlyList<Giocatore> score)
    {
        int wins = score.Count(winner => winner == Side), lead = 2 * wins - score.Count;
        Height = wins;
        Count(wins);
        Body.LocalScale = Vector3.One;
        Crown.LocalScale = new(lead > 0 ? 1 : 0);
        for (int i = 0; i < Bars.Count; i++) Bars[i].Fill = i < score.Count && score[i] == Side ? 1 : 0;
        Feel(lead > 0 ? Mood.Cheeky : lead < 0 ? Mood.Angry : Mood.Happy);
    }
}
