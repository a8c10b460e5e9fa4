/*
 * Keeps a pool of sign renderers that grows on demand and is reused between turns. Show is called
 * once for each goal, lights it and claims an idle sign, while Hide puts out both kinds of light
 * and frees the signs by deactivating them.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>Shows on the goals of a piece which dice would take it there.</summary>
public sealed class PlaySigns : Component
{
    private const int Order = 60;
    private const float Size = .82f;
    private readonly List<SpriteRenderer> signs = [];

    public required Lights Lights { get; init; }

    public void Show(Vector3 place, BackgammonPlay play, BackgammonRoll roll, bool hits)
    {
        // One value per step: a double of 3 with DiceIndex 2 gives 3, 3; otherwise index 3 gives
        // both dice and 1 or 2 a single one.
        int[] values = roll.DiceRollDoubled ? [.. Enumerable.Repeat(roll.Dice1Result, play.DiceIndex)]
            : play.DiceIndex == 3 ? [roll.Dice1Result, roll.Dice2Result]
            : [play.DiceIndex == 1 ? roll.Dice1Result : roll.Dice2Result];
        Lights.Show(hits ? Light.Prize : Light.Goal, place);
        SpriteRenderer sign = signs.Find(free => !free.GameObject.ActiveSelf) ?? Add();
        sign.Picture = BackgammonArt.DiceSign(values);
        // Beside the goal, towards the middle of the board, where no piece covers it.
        sign.Transform.LocalPosition = place - new Vector3(0, MathF.Sign(place.Y) * .72f, 0);
        // Being active also marks the sign as taken, so the next Show picks another.
        sign.GameObject.SetActive(true);
    }

    public void Hide()
    {
        Lights.Hide(Light.Goal, Light.Prize);
        foreach (SpriteRenderer sign in signs) sign.GameObject.SetActive(false);
    }

    private SpriteRenderer Add()
    {
        SpriteRenderer sign = GameObject.Child("Sign", active: false).Add(new SpriteRenderer { Size = Size, Order = Order });
        signs.Add(sign);
        return sign;
    }
}
