/*
 * Runs a five-dice match by turning taps, the roll button and the bot's plan into moves on Match,
 * whose state changes before the dice and cells show it. A turn goes from BeginTurn through one or
 * more rounds of ShowRoll and Land, with holding in between, to Choose; OnElementChosen then ends
 * the game or hands the dice over. People and bot share these steps, but the bot brings faces
 * planned ahead and its turn is never opened to taps. While rollingDice is set, taps and the roll
 * button do nothing.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>A match of five dice on the screen: roll up to three times, keep what you like, and write one category.</summary>
public sealed class FiveDiceController : LevelController, IChangesPictures
{
    private const float AfterChoice = .5f, BotThinks = .35f, BotLooks = .5f, ColumnStart = .4f, LeapPause = .1f;

    public required Turns turns { get; init; }
    public required FiveDiceTable table { get; init; }
    public required Places<(int Row, int Column)> places { get; init; }

    /// <summary>By category, then by player.</summary>
    public required IReadOnlyList<RowElement[]> rows { get; init; }
    public required IReadOnlyList<DicePlace> dicePlaces { get; init; }
    public required IReadOnlyList<SpriteRenderer> chances { get; init; }
    public required TableButton rollButton { get; init; }
    public required FiveDiceHelp help { get; init; }
    public required Shout shout { get; init; }
    public float columnAnimationDelay { get; init; } = .07f;
    public FiveDiceMatch Match { get; private set; } = null!;
    public bool rollingDice { get; private set; }

    private Player currentPlayer => Match.CurrentPlayer;

    /// <summary>
    /// Names the picture of a used roll for each chance, which UpdateChances switches to as rolls
    /// are spent.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => chances.Select(chance => (chance, FiveDiceArt.Chance(false)));

    protected override void Started()
    {
        base.Started();
        Match = new([Player.RED, Player.BLUE], gameView!.GetNextStartingPlayer());
        rollButton.IsOn = false;
        places.Pressed += place =>
        {
            if (!turns.IsOpen || rollingDice || !help.IsGone || !places.Counts(place)) return;
            if (place.Column == FiveDiceTemplate.DiceColumn) Hold(place.Row);
            else if (place.Column == FiveDiceTemplate.SignColumn) help.Focus((Score)place.Row, places[place].AsVector2());
            else if (place.Column == ColumnOf(currentPlayer) && Match.CanChoose((Score)place.Row)) Choose((Score)place.Row);
        };
    }

    /// <summary>
    /// BeginTurn reads Match, so Started must have run before this.
    /// </summary>
    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn();
    }

    /// <summary>The roll button's action.</summary>
    public void RollDices()
    {
        if (!turns.IsOpen || rollingDice || !Match.Turn.CanRoll || !help.IsGone) return;
        // The faces are settled here, before any animation; ShowRoll only plays towards them.
        Match.Turn.Roll(World.Random);
        ShowRoll(() =>
        {
            OfferChoices();
            // One press too many must not write the category that lies nearest: a sign only explains one.
            if (!Match.Turn.CanRoll) places.Suggest(((int)Match.Sheet.GetAvailable(currentPlayer)[0], FiveDiceTemplate.SignColumn));
        });
    }

    private void BeginTurn()
    {
        turns.Give(currentPlayer);
        UpdateChances();
        SetupTurn();
        table.Face(currentPlayer, () =>
        {
            // The bot's turn is not opened, so the checks on turns.IsOpen keep taps out while it
            // plays.
            if (turns.IsBots) Plan();
            else
            {
                turns.Open();
                OfferChoices();
                places.Suggest(rollButton);
            }
        });
    }

    private void ShowRoll(Action done)
    {
        // Set before SetupTurn, which reads it to take the focus from the cells during the roll.
        rollingDice = true;
        rollButton.IsOn = false;
        UpdateChances();
        SetupTurn();
        int rolling = 0;
        for (int i = 0; i < dicePlaces.Count; i++)
        {
            // This must ask the screen's state, not DiceTurn: after the third roll DiceTurn
            // already counts all five as held, so asking it would roll no die and Land would never
            // run.
            if (dicePlaces[i].isSelected) continue;
            rolling++;
            dicePlaces[i].RotateDice(Match.Turn.Values[i], () =>
            {
                // The last die to stop calls Land. The count relies on the dice stopping only
                // after the loop has started them all.
                if (--rolling == 0) Land(done);
            });
        }
    }

    private void Land(Action done)
    {
        rollingDice = false;
        // After the third roll all five are held, so all five get their marker here.
        foreach ((int i, DicePlace die) in dicePlaces.Index()) die.SetSelected(Match.Turn.IsHeld(i));
        // Columns count from 1 for red and 2 for blue, but a row's array holds only the two
        // players' cells, hence the minus one.
        foreach ((Score score, int value) in FiveDiceScoring.GetScores(Match.Turn.Values)) rows[(int)score][ColumnOf(currentPlayer) - 1].SetPreviewValue(value);
        SetupTurn();
        // True when no value differs from the first, as with 4 4 4 4 4.
        if (!Match.Turn.Values.ContainsAnyExcept(Match.Turn.Values[0])) CelebrateFive();
        done();
    }

    private void CelebrateFive()
    {
        shout.Say(FiveDiceGame.Gioco.TextOf("five"));
        Sounds.Cheer.Play();
        foreach ((int i, DicePlace die) in dicePlaces.Index()) die.PlayFiveDiceParticle(i * LeapPause);
    }

    private void Hold(int die)
    {
        // Dice can be held only between rolls, with one or two rolls left.
        if (!Match.Turn.CanHold) return;
        bool isHeld = !dicePlaces[die].isSelected;
        Match.Turn.SetHeld(die, isHeld);
        dicePlaces[die].SetSelected(isHeld);
        (isHeld ? Sounds.ToggleOn : Sounds.ToggleOff).Play();
        // Offered again because holding the fifth die leaves nothing to roll and turns the button
        // off, and releasing one turns it on.
        OfferChoices();
    }

    /// <summary>Tells buttons and keys what can be done now.</summary>
    private void OfferChoices()
    {
        rollButton.IsOn = Match.Turn.CanRoll;
        places.Offer(places.All.Where(place => place.Column switch
        {
            FiveDiceTemplate.SignColumn => true,
            FiveDiceTemplate.DiceColumn => Match.Turn.CanHold,
            _ => place.Column == ColumnOf(currentPlayer) && Match.CanChoose((Score)place.Row),
        }), rollButton);
    }

    private void Choose(Score score)
    {
        // Closed first, so that a second tap cannot write another category while the effects run.
        turns.Close();
        rollButton.IsOn = false;
        int value = Match.Choose(score);
        Sounds.Paper.Play();
        rows[(int)score][ColumnOf(currentPlayer) - 1].SetValue(value);
        foreach (RowElement cell in rows.SelectMany(row => row)) cell.Clear();
        SetupTurn();
        IncreasePlayerScore(currentPlayer, value, victoryScreenDelay: 0);
        if (Match.Sheet.IsColumnComplete(currentPlayer)) CelebrateColumn();
        else turns.After(AfterChoice, OnElementChosen);
    }

    private void CelebrateColumn()
    {
        for (int i = 0; i < rows.Count; i++)
        {
            (int step, RowElement cell) = (i, rows[i][ColumnOf(currentPlayer) - 1]);
            // With eleven rows and the default delay the cells follow from .4 to 1.1 seconds, and
            // the game goes on at 1.57.
            turns.After(ColumnStart + i * columnAnimationDelay, () =>
            {
                cell.SelectEffect();
                // Every second row plays a coin, with steps 0, 1, 2 and so on.
                if (step % 2 == 0) Sounds.Coin.PlayStep(step / 2);
            });
        }
        turns.After(2 * ColumnStart + rows.Count * columnAnimationDelay, OnElementChosen);
    }

    private void OnElementChosen()
    {
        if (Match.Sheet.IsComplete)
        {
            GameFinished(.4f);
            return;
        }
        // The markers must go before the next turn, since ShowRoll skips selected dice.
        foreach (DicePlace die in dicePlaces)
        {
            die.SetSelected(false);
            die.Hide();
        }
        // currentPlayer is read from Match, so this comes before BeginTurn.
        Match.ChangeTurn(currentPlayer.Invert());
        BeginTurn();
    }

    private void Plan()
    {
        // The free categories and the strength are fixed before thinking starts, so the planning
        // itself reads nothing from the match. The bot plays blue.
        Vector2 interval = GetDifficultyInterval();
        (IReadOnlyList<Score> free, float strength) = (Match.Sheet.GetAvailable(Player.BLUE), FiveDiceTuning.StrengthCurve(World.Random.Between(interval.X, interval.Y)));
        turns.Think((random, _) => FiveDiceBot.PlanTurn(free, strength, random), plan => BotRoll(plan, 1), BotThinks);
    }

    /// <summary>Each die shows what the bot wants only at the roll for which it was planned, and is kept from then on.</summary>
    private void BotRoll(BotPlan plan, int roll)
    {
        // A die planned for roll 2 shows a wrong face at roll 1 and its target at roll 2. Faces
        // given for held dice are ignored by Show.
        int[] faces = [.. plan.Target.Select((face, die) => plan.RollsNeeded[die] <= roll ? face : OtherThan(face))];
        Match.Turn.Show(faces);
        ShowRoll(() =>
        {
            // The plan may be complete before the third roll; the bot then writes its category
            // without using the rest.
            if (plan.RollsNeeded.Max() == roll)
            {
                turns.After(BotLooks, () => Choose(plan.Category));
                return;
            }
            turns.After(BotThinks / 2, () =>
            {
                for (int die = 0; die < DiceTurn.Dices; die++)
                {
                    if (plan.RollsNeeded[die] > roll) continue;
                    // Holding is allowed here because a later roll is still needed, so at least
                    // one is left.
                    Match.Turn.SetHeld(die, true);
                    dicePlaces[die].SetSelected(true);
                }
                Sounds.ToggleOn.Play();
                turns.After(BotThinks / 2, () => BotRoll(plan, roll + 1));
            });
        });
    }

    /// <summary>
    /// Adds 1 to 5 and wraps round, so the face itself cannot come up: 3 gives 4, 5, 6, 1 or 2.
    /// Otherwise a die would show its target before the bot keeps it.
    /// </summary>
    private int OtherThan(int face) => (face + World.Random.Next(5)) % 6 + 1;

    private void UpdateChances()
    {
        foreach ((int i, SpriteRenderer chance) in chances.Index())
        {
            // With two rolls left, places 0 and 1 are lit and those after them are dark.
            Picture now = FiveDiceArt.Chance(i < Match.Turn.Turns);
            if (chance.Picture == now) continue;
            chance.Picture = now;
            VelmaroTween.Punch(chance.GameObject, 1.3f);
        }
    }

    private void SetupTurn()
    {
        // Must be called again whenever the player, rollingDice or the state of the turn changes,
        // as the cells do not follow by themselves.
        foreach (RowElement cell in rows.SelectMany(row => row)) cell.SetFocus(currentPlayer, !rollingDice && Match.Turn.CanChoose);
    }

    private static int ColumnOf(Player player) => player == Player.RED ? 1 : 2;
}
