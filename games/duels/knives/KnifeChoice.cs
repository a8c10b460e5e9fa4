namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>
/// The knives that are in a trunk from the beginning. Each digit of a layout is a place on the trunk's edge, a tenth of it apart.
/// </summary>
public sealed record KnifeChoice(string firstRound, params string[] rounds)
{
    public const int Places = 10;

    public IEnumerable<int> GetKnives(int round, Random random) => (round == 0 ? firstRound : rounds[random.Next(rounds.Length)]).Select(digit => digit - '0');
}
