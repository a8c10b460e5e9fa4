namespace Harrowmint.NPlayers.Backgammon;

/// <summary>Something that a piece can do with the dice.</summary>
/// <param name="DiceIndex">The dice used, as in <see cref="BackgammonRoll.SetDiceUsage"/>.</param>
/// <param name="Steps">The origin and every point on which the piece stops. Of a bear-off only the origin.</param>
/// <param name="DestinationIndex">Of a bear-off the index that the die reaches outside the board.</param>
public sealed record BackgammonPlay(int DiceIndex, int[] Steps, int DestinationIndex)
{
    public int OriginIndex => Steps[0];

    /// <summary>Whether the piece leaves the board for good.</summary>
    public bool IsBearOff => !BackgammonPosition.IsPilonIndexValid(DestinationIndex);

    public bool IsFromBar => !BackgammonPosition.IsPilonIndexValid(OriginIndex);

    public static BackgammonPlay Move(int diceIndex, params int[] steps) => new(diceIndex, steps, steps[^1]);

    public static BackgammonPlay BearOff(int diceIndex, int origin, int destination) => new(diceIndex, [origin], destination);
}
