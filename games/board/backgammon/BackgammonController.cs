/*
 * Leads a backgammon match through its turns. BeginTurn gives the turn, Throw draws the dice, and
 * GoOn decides after each change whether the match is won, the turn passes or another play
 * follows. People choose with Tap and the buttons, bots through Think, and both end in Execute,
 * which changes Position at once, moves the pieces on the table and returns to GoOn. Withdraw
 * clears the offers before a play, an undo or a hand-over, and must run while turns still names
 * the old side.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>A match of backgammon on the screen: throw, play while the dice allow it, take back what you like, and hand over.</summary>
public sealed class BackgammonController : LevelController
{
    /// <summary>
    /// Origins of the plays on offer, without repeats. Empty while a piece from the bar must be
    /// played, since that one is chosen at once.
    /// </summary>
    private readonly HashSet<int> selectable = [];
    /// <summary>
    /// The plays of Position as GoOn last found them; stale as soon as Position changes.
    /// </summary>
    private List<BackgammonPlay> moves = [];
    /// <summary>
    /// The point of the lifted piece, or null. The bar counts too, so -1 and 24 are valid values.
    /// </summary>
    private int? chosen;

    /// <summary>Counts what was begun, so that a turn that is about to pass stays when somebody takes a play back.</summary>
    private int action;

    public required Turns turns { get; init; }
    public required Places<int> punti { get; init; }
    public required Lights lights { get; init; }
    public required PlaySigns signs { get; init; }
    public required WayArrows arrows { get; init; }
    public required BackgammonTable table { get; init; }
    public required IReadOnlyDictionary<Player, BackgammonDice> dice { get; init; }
    public required IReadOnlyDictionary<Player, BackgammonButtons> buttons { get; init; }
    public required Shout shout { get; init; }

    /// <summary>Seconds until the dice may be thrown, and that people have to see that nothing can be played.</summary>
    public float turnTime { get; init; } = .4f;
    public float noMoveTime { get; init; } = 1.3f;

    public BackgammonPosition Position { get; private set; } = new();

    /// <summary>The dice lie there and can be played.</summary>
    public bool HasRolled { get; private set; }
    public int? ChosenPoint => chosen;

    private Player Mover => turns.Current;
    private BackgammonButtons Buttons => buttons[Mover];

    protected override void Started()
    {
        base.Started();
        table.Deal(Position);
        punti.Pressed += Tap;
        foreach (BackgammonButtons side in buttons.Values)
        {
            side.Rolled += Throw;
            side.Undone += Cancel;
            side.Completed += PassTurn;
            // The button is shown only while the chosen piece can leave, so First finds a play.
            // The search runs before Withdraw forgets the chosen point.
            side.BorneOff += () => Execute(moves.First(move => move.IsBearOff && move.OriginIndex == ChosenPoint));
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn(World.Random.Next(2) == 0 ? Player.RED : Player.BLUE);
    }

    private void BeginTurn(Player player)
    {
        action++;
        turns.Give(player);
        turns.After(turnTime, () =>
        {
            if (turns.IsBots) Throw();
            else
            {
                BackgammonButtons.Show(Buttons.Roll, true);
                punti.Offer([], Buttons.Roll);
                turns.Open();
            }
        });
    }

    private void Throw()
    {
        turns.Close();
        lights.Hide(Light.Last);
        // The numbers are drawn here, 1 to 6 each as 7 is excluded; the dice on the table then
        // only act out the result.
        Position.StartTurn(Mover, World.Random.Next(1, 7), World.Random.Next(1, 7));
        dice[Mover].Throw(Position.Roll, () =>
        {
            HasRolled = true;
            GoOn();
        });
    }

    private void PassTurn()
    {
        Withdraw();
        HasRolled = false;
        dice[Mover].Clear();
        BeginTurn(Mover.Invert());
    }

    /// <summary>After the throw and after every play: what can be done now?</summary>
    private void GoOn()
    {
        // Asked first: a winner can have dice left but no piece to play, which would otherwise
        // count as blocked.
        if (Position.IsBoardEmptyByPlayer(Mover))
        {
            GameFinished(Mover, 1);
            return;
        }
        bool isOver = Position.Roll.AllDicesUsed;
        moves = Position.LoadPlays();
        if (turns.IsBots)
        {
            // With all dice used there are no plays either, so isOver is tested before the empty
            // list. The other way round a finished turn would be announced as blocked.
            if (isOver) PassTurn();
            else if (moves.Count == 0) GiveUp();
            else Think();
            return;
        }
        BackgammonButtons.Show(Buttons.Undo, Position.CanUndo);
        BackgammonButtons.Show(Buttons.Complete, isOver);
        turns.Open();
        if (isOver)
        {
            punti.Offer([], Buttons.Complete, Buttons.Undo);
            punti.Suggest(Buttons.Complete);
        }
        else if (moves.Count == 0) GiveUp();
        else if (Position.HasPieceOnBar) Choose(Position.BarIndex);
        else ShowChoices();
    }

    /// <summary>Nothing can be played. The turn passes, unless somebody takes a play back meanwhile.</summary>
    private void GiveUp()
    {
        shout.Say(BackgammonGame.Gioco.TextOf("blocked"), noMoveTime - .3f);
        Sounds.Locked.Play();
        punti.Offer([], Buttons.Undo);
        // Say this makes action 8. Taking a play back calls Withdraw, which makes it 9, so the
        // waiting call finds 9 instead of 8 and leaves the turn alone.
        int current = ++action;
        turns.After(noMoveTime, () =>
        {
            if (action == current) PassTurn();
        });
    }

    private void ShowChoices()
    {
        selectable.Clear();
        selectable.UnionWith(moves.Select(move => move.OriginIndex));
        foreach (int point in selectable)
        {
            Vector3 place = table.Top(point).Transform.LocalPosition;
            lights.Show(Light.Must, place);
            arrows.Show(place, BackgammonTable.WayFrom(point, Mover));
        }
        punti.Offer(selectable, Buttons.Undo);
        punti.SuggestPlace();
    }

    private void Tap(int point)
    {
        if (!turns.IsOpen || !HasRolled || !punti.Counts(point)) return;
        // A destination wins over a new choice when the point is both. One piece never has two
        // moves to the same point: from 8 with 3 and 5 red reaches 11, 13 or 16.
        if (chosen is not null && moves.Find(move => move.OriginIndex == chosen && !move.IsBearOff && move.DestinationIndex == point) is { } move) Execute(move);
        else if (Position.HasPieceOnBar) return;
        else if (chosen == point) Release();
        else if (selectable.Contains(point)) Choose(point);
    }

    private void Choose(int point)
    {
        if (chosen is { } before) table.Top(before).PutDown();
        signs.Hide();
        chosen = point;
        Sounds.Tap.Play();
        table.Top(point).Lift();
        BackgammonPlay[] own = [.. moves.Where(move => move.OriginIndex == point)];
        foreach (BackgammonPlay move in own)
            if (!move.IsBearOff)
                signs.Show(table.Landing(move.DestinationIndex, Position.IsPilonAvailableForStealing(move.DestinationIndex)), move, Position.Roll,
                    move.Steps.Skip(1).Any(Position.IsPilonAvailableForStealing));
        BackgammonButtons.Show(Buttons.Out, own.Any(move => move.IsBearOff));
        // The other selectable points stay open so that people can change their mind. Distinct is
        // needed because a destination may be one of them.
        punti.Offer(own.Where(move => !move.IsBearOff).Select(move => move.DestinationIndex).Concat(selectable).Distinct(), Buttons.Out, Buttons.Undo);
    }

    private void Release()
    {
        if (chosen is { } before) table.Top(before).PutDown();
        chosen = null;
        signs.Hide();
        BackgammonButtons.Show(Buttons.Out, false);
        punti.Offer(selectable, Buttons.Undo);
    }

    /// <summary>Takes everything away that offered a choice.</summary>
    private void Withdraw()
    {
        action++;
        turns.Close();
        if (chosen is { } before) table.Top(before).PutDown();
        chosen = null;
        selectable.Clear();
        signs.Hide();
        lights.Hide(Light.Must);
        arrows.Hide();
        Buttons.HideAll();
        punti.Offer([]);
    }

    private void Execute(BackgammonPlay move)
    {
        Withdraw();
        int[] hits = Position.Execute(move);
        // Read before the piece moves off. A piece from the bar has no point to mark, so the light
        // goes to the zero position.
        lights.Show(Light.Last, move.IsFromBar ? default : table.Top(move.OriginIndex).Transform.LocalPosition);
        if (move.IsBearOff)
        {
            table.BearOff(move.OriginIndex, Mover, Done);
            // Victory is left to GoOn, which runs when the piece has arrived.
            IncreasePlayerScore(Mover, 1, callVictoryCallbackAutomatically: false);
        }
        else Step(0);

        // Steps of 8, 11 and 16 give two slides: Step(0) goes to 11, Step(1) to 16, and Step(2)
        // finds the end. Each starts when the one before has landed.
        void Step(int i)
        {
            if (i + 1 == move.Steps.Length) Done();
            else table.Step(move.Steps[i], move.Steps[i + 1], Mover, hits.Contains(move.Steps[i + 1]), () => Step(i + 1));
        }

        void Done()
        {
            if (!move.IsBearOff) lights.Show(Light.Last, table.Top(move.DestinationIndex).Transform.LocalPosition);
            dice[Mover].Show(Position.Roll);
            GoOn();
        }
    }

    private void Cancel()
    {
        Withdraw();
        lights.Hide(Light.Last);
        if (Position.Undo() is not { } last)
        {
            GoOn();
            return;
        }
        (BackgammonPlay move, int[] hits) = last;
        Sounds.Slide.Play();
        if (move.IsBearOff)
        {
            table.ReturnFromTray(move.OriginIndex, Mover, Done);
            DecreasePlayerScore(Mover, 1, callVictoryCallbackAutomatically: false);
        }
        else Step(move.Steps.Length - 1);

        // Walks the same path backwards, from the last stop to the origin, and tells the table at
        // which stops a piece had been hit.
        void Step(int i)
        {
            if (i == 0) Done();
            else table.StepBack(move.Steps[i - 1], move.Steps[i], Mover, hits.Contains(move.Steps[i]), () => Step(i - 1));
        }

        void Done()
        {
            dice[Mover].Show(Position.Roll);
            GoOn();
        }
    }

    private void Think()
    {
        CalculateDifficulty(DifficultyCalculationType.Variable);
        (int level, float strength) = (BackgammonBot.Level(difficultySetting), difficultyCalculated);
        // GoOn calls this only when there are plays, so SelectPlay finds one and the result is not
        // null. It chooses a single play; GoOn asks again after it.
        turns.Think((random, _) => new BackgammonBot(level, strength, random).SelectPlay(Position)!, move =>
        {
            table.Top(move.OriginIndex).Lift();
            turns.After(.2f, () => Execute(move));
        });
    }
}
