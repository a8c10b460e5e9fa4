namespace Harrowmint.NPlayers.FiveDice;

/// <summary>The dice during one turn: up to three rolls, with any dice held in between, then one category.</summary>
public sealed class DiceTurn
{
    public const int Dices = 5;
    public const int MaxRolls = 3;

    private readonly int[] values = new int[Dices];
    private readonly bool[] held = new bool[Dices];

    /// <summary>Rolls left; -1 once a category has been chosen.</summary>
    public int Turns { get; private set; } = MaxRolls;

    public ReadOnlySpan<int> Values => values;

    public bool HasRolled => values[0] > 0;

    public bool CanRoll => Turns > 0 && held.Contains(false);

    public bool CanHold => Turns is > 0 and < MaxRolls;

    public bool CanChoose => Turns >= 0 && HasRolled;

    public bool IsHeld(int die) => held[die];

    public void Roll(Random random)
    {
        Span<int> faces = stackalloc int[Dices];
        foreach (ref int face in faces) face = random.Die();
        Show(faces);
    }

    /// <summary>A roll whose faces are known: every die that is not held turns to its own. The bot plans them ahead.</summary>
    public void Show(ReadOnlySpan<int> faces)
    {
        if (!CanRoll) throw new InvalidOperationException("No roll is left!");

        Turns--;
        for (int die = 0; die < Dices; die++)
        {
            if (!held[die]) values[die] = faces[die];
        }

        if (Turns == 0) Array.Fill(held, true);
    }

    public void SetHeld(int die, bool held)
    {
        if (!CanHold) throw new InvalidOperationException("No die can be held now!");

        this.held[die] = held;
    }

    /// <summary>Ends the turn: one category has been chosen.</summary>
    public void Finish()
    {
        if (!CanChoose) throw new InvalidOperationException("No category can be chosen now!");

        Turns = -1;
    }
}
