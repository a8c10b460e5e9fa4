namespace Harrowmint.NPlayers.Backgammon;

/// <summary>The dice of one turn and what has been played of them.</summary>
public sealed class BackgammonRoll(int dice1, int dice2)
{
    /// <summary>A double is played four times.</summary>
    public const int DoubledSteps = 4;

    public int Dice1Result { get; } = dice1;

    public int Dice2Result { get; } = dice2;

    public bool DiceRollDoubled => Dice1Result == Dice2Result;

    public bool Dice1Used { get; private set; }

    public bool Dice2Used { get; private set; }

    /// <summary>The steps of a double played so far.</summary>
    public int DiceBonusUsage { get; private set; }

    public bool AllDicesUsed => DiceRollDoubled ? DiceBonusUsage == DoubledSteps : Dice1Used && Dice2Used;

    /// <summary>
    /// Marks dice as used or free again. <paramref name="diceIndex"/> is 1 or 2 for one die and 3 for both;
    /// of a double it is the number of steps.
    /// </summary>
    public void SetDiceUsage(int diceIndex, bool diceUsed)
    {
        if (DiceRollDoubled)
        {
            DiceBonusUsage = Math.Clamp(DiceBonusUsage + (diceUsed ? diceIndex : -diceIndex), 0, DoubledSteps);
            return;
        }

        if ((diceIndex & 1) != 0)
            Dice1Used = diceUsed;
        if ((diceIndex & 2) != 0)
            Dice2Used = diceUsed;
    }
}
