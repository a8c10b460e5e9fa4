namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>How fast the spikes come. All but the last two in seconds.</summary>
/// <param name="spikeMove">From rest to the far side.</param>
/// <param name="spikeStay">At the far side.</param>
/// <param name="spikeRetreat">Back to rest.</param>
/// <param name="attackSpacing">Between two attacks; longer than the warning, or one would run into the next.</param>
/// <param name="warningLead">From the first flash to the strike.</param>
/// <param name="knockOut">For which somebody who was hit is out.</param>
/// <param name="gameTempoIncreaseRatio">Every attack makes all of this so much shorter.</param>
/// <param name="maximumTempoIncrease">How often it does.</param>
public sealed record SpikeTempo(
    float spikeMove, float spikeStay, float spikeRetreat, float attackSpacing, float warningLead, float knockOut, float gameTempoIncreaseRatio, int maximumTempoIncrease)
{
    public float CycleLength => attackSpacing + spikeMove + spikeStay + spikeRetreat;

    public SpikeTempo Faster() => maximumTempoIncrease <= 0 ? this : this with
    {
        spikeMove = spikeMove * gameTempoIncreaseRatio,
        spikeStay = spikeStay * gameTempoIncreaseRatio,
        spikeRetreat = spikeRetreat * gameTempoIncreaseRatio,
        attackSpacing = attackSpacing * gameTempoIncreaseRatio,
        warningLead = warningLead * gameTempoIncreaseRatio,
        knockOut = knockOut * gameTempoIncreaseRatio,
        maximumTempoIncrease = maximumTempoIncrease - 1,
    };
}
