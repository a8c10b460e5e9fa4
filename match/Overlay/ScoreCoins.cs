/*
 * Draws one side's points as a row of slots with coins, or as a number, depending on the goal.
 * Enabling it and each change of the goal rebuild the display, which is then filled by the same
 * path that later changes of points take. Without a board nothing is drawn.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Shows points as coins that fill their places, or as a number where there would be too many.</summary>
internal sealed class ScoreCoins : ScoreFollower
{
    private const int MostCoins = 5;
    private const float WidestStep = 76, Pop = .3f;
    private readonly List<GameObject> coins = [];
    private Label? number;

    public required Giocatore Side { get; init; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The goal may have been set before this began to listen, so the first build cannot wait
        // for the event.
        GoalChanged();
    }

    private protected override void GoalChanged()
    {
        if (Board is null) return;
        // The list holds coins; destroying the parent removes the slot together with its coin.
        foreach (GameObject old in coins) old.Parent!.Destroy();
        coins.Clear();
        number?.GameObject.Destroy();
        number = null;
        UiBox box = Get<UiBox>()!;
        int goal = Board.Goal;
        float step = MathF.Min(WidestStep, box.Size.X / Math.Max(goal, 1));
        if (goal is < 1 or > MostCoins)
        {
            UiBox text = box.Child("number", new() { Size = box.Size });
            number = text.GameObject.Add(new Label { Style = TextStyle.Title, Size = 84, Color = Palette.Sun });
        }
        for (int i = 0; i < goal && goal <= MostCoins; i++)
        {
            // The row ends at the right edge: with a width of 300 and a goal of 3, the step is 76
            // and the slots lie at -40, 36 and 112.
            UiBox slot = box.Child("slot", new() { Size = new(60), Offset = new(box.Size.X / 2 - (goal - i - .5f) * step, 0) });
            slot.GameObject.Add(new Image { Picture = SeatArt.Slot(Side) });
            UiBox coin = slot.Child("coin", new() { Size = new(SeatArt.CoinSize) });
            coin.GameObject.Add(new Image { Picture = SeatArt.Coin });
            coin.GameObject.SetActive(false);
            coins.Add(coin.GameObject);
        }
        PointsChanged(Side, false);
    }

    private protected override void PointsChanged(Giocatore? side, bool pulses)
    {
        if (side != Side) return;
        long points = Board![side];
        if (number is not null)
        {
            number.Text = points.ToString(CultureInfo.InvariantCulture);
            if (pulses) Swell(number.GameObject, 1);
        }
        for (int i = 0; i < coins.Count; i++)
        {
            // Read before the coin is switched on, so going from 2 points to 3 swells only the
            // third.
            bool isNew = i < points && !coins[i].ActiveSelf;
            coins[i].SetActive(i < points);
            if (isNew && pulses) Swell(coins[i], 0);
        }
    }

    private static void Swell(GameObject thing, float from)
    {
        // Undoes whatever scale an earlier swell left behind.
        thing.Transform.LocalScale = Vector3.One;
        if (from > 0) VelmaroTween.Punch(thing, 1.5f, 1, Pop).SetIgnoreTimeScale(true);
        else VelmaroTween.Scala(thing, 1, Pop).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetIgnoreTimeScale(true);
    }
}
