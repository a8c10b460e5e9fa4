/*
 * Shows one side's cup and dice for numbers that are already drawn. Throw shakes the cup, rolls
 * two dice out of it, lays out copies for a double and then calls back; Show darkens the used dice
 * after a play or an undo, and Clear hides them when the turn ends. The objects are made once in
 * Add and then only switched on and off.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>One side's cup and dice. A double lies there four times.</summary>
public sealed class BackgammonDice : Component
{
    private const float DieSide = .8f, Spacing = .92f, FirstPlace = 1.05f, CupPlace = 4.72f, ShakeSeconds = .35f, CopySeconds = .15f;
    private readonly Die[] dice = new Die[BackgammonRoll.DoubledSteps];
    private GameObject cup = null!;

    /// <summary>1 for the side whose dice lie on the right, -1 for the other.</summary>
    public required int Side { get; init; }

    public static BackgammonDice Add(GameObject board, Player player)
    {
        BackgammonDice all = new() { Side = player == Player.RED ? 1 : -1 };
        all.cup = board.Child($"Cup {player}");
        all.cup.Transform.LocalPosition = new(all.Side * CupPlace, 0, 0);
        all.cup.Add(new SpriteRenderer { Picture = BackgammonArt.Cup, Size = .95f, Order = 30 });
        for (int i = 0; i < all.dice.Length; i++)
        {
            all.dice[i] = Die.Add(board, DieSide, all.Place(i), order: 31);
            all.dice[i].GameObject.SetActive(false);
        }
        return board.Child($"Dice {player}").Add(all);
    }

    /// <summary>Shakes the cup and throws what has been drawn already.</summary>
    public void Throw(BackgammonRoll roll, Action landed)
    {
        // The sine rattles the cup while 70 * t * t tips it, slowly at first: 17.5 at half time,
        // 70 at the end.
        VelmaroTween.Valore(cup, 0f, 1f, ShakeSeconds).SetOnUpdate((float t) => cup.Transform.LocalAngle = Side * (MathF.Sin(t * 30) * 14 + 70 * t * t));
        VelmaroTween.DelayedCall(cup, () =>
        {
            VelmaroTween.RuotaZ(cup, 0, .4f);
            Cast(0, roll.Dice1Result, null);
            // Only the second die reports its landing, so landed is called once.
            Cast(1, roll.Dice2Result, () =>
            {
                if (roll.DiceRollDoubled) Copy(roll.Dice1Result);
                VelmaroTween.DelayedCall(cup, landed, roll.DiceRollDoubled ? CopySeconds : .05f);
            });
        }, ShakeSeconds);
    }

    /// <summary>What has been played lies in the dark.</summary>
    public void Show(BackgammonRoll roll)
    {
        // Of a double, as many dice are dark as steps were played: after two steps dice 0 and 1.
        for (int i = 0; i < dice.Length; i++)
            dice[i].IsSpent = roll.DiceRollDoubled ? i < roll.DiceBonusUsage : i == 0 ? roll.Dice1Used : roll.Dice2Used;
    }

    public void Clear()
    {
        // Needed before the next throw: a plain one switches on just two dice, so the copies of an
        // earlier double would stay.
        foreach (Die die in dice) die.GameObject.SetActive(false);
    }

    private Vector3 Place(int i) => new(Side * (FirstPlace + Spacing * i), 0, 0);

    private void Cast(int i, int value, Action? landed)
    {
        dice[i].GameObject.SetActive(true);
        dice[i].IsSpent = false;
        dice[i].Roll(value, landed, cup.Transform.LocalPosition, Place(i));
    }

    private void Copy(int value)
    {
        for (int i = 2; i < dice.Length; i++)
        {
            dice[i].GameObject.SetActive(true);
            dice[i].IsSpent = false;
            dice[i].Show(value);
            // A copy starts on one of the first two dice and slides out: die 2 from place 0, die 3
            // from place 1.
            dice[i].Transform.LocalPosition = Place(i - 2);
            VelmaroTween.Muovi(dice[i].GameObject, Place(i), CopySeconds).SetLocalCoordinate(true);
        }
    }
}
