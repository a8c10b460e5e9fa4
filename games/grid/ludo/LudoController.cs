/*
 * Runs a two-sided match, red against blue, as a chain of delayed steps: BeginTurn, OfferThrow,
 * TakeTurn, Use and Play, which leads back to OfferThrow, on to ChangeTurn or to EndGame.
 * LudoMatch settles each throw and move at once, and the screen catches up afterwards, so the next
 * step starts from the callback of the die or the pawns. A person's taps count only while turns is
 * open; a bot goes through the same steps on timers, with its throw and pawn picked beforehand.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>A match of ludo on the screen: throw, wake a pawn, and throw again after a six or a capture.</summary>
public sealed class LudoController : LevelController
{
    public required Turns turns { get; init; }

    /// <summary>Every place that a finger can mean, by its number: see <see cref="LudoTemplate"/>.</summary>
    public required Places<int> places { get; init; }
    public required LudoPawns pawns { get; init; }
    public required Lights lights { get; init; }
    public required SpriteRenderer ring { get; init; }
    public required Die dice { get; init; }
    public required Shout shout { get; init; }
    public float delayToShowButtonAtStart { get; init; } = .4f;
    public float delayToShowButtonAtTurnChange { get; init; } = .25f;
    public float delayAfterThirdSix { get; init; } = 1.5f;
    public float delayBetweenDiceAndMove { get; init; } = .1f;

    /// <summary>Seconds to see that a throw cannot be played.</summary>
    public float delayAfterNothing { get; init; } = .45f;
    public float delayBotTurn { get; init; } = .45f;
    public LudoMatch Match { get; private set; } = null!;

    /// <summary>The person in turn has to throw, not to choose.</summary>
    public bool AwaitsThrow { get; private set; }

    /// <summary>The places that mean something now.</summary>
    public IEnumerable<int> Choices => AwaitsThrow ? [LudoTemplate.Tray(Mover)] : Playable().Select(pawn => LudoTemplate.Number(Match.Board, pawn)).Distinct();

    /// <summary>
    /// Read afresh at each use, so it names the next player as soon as Match.ChangeTurn has run.
    /// </summary>
    private Player Mover => Match.CurrentPlayer;

    protected override void Started()
    {
        base.Started();
        // Deal and all later steps read the match, so it has to exist before the first turn
        // begins.
        Match = new(new LudoBoard(Player.RED, Player.BLUE), gameView!.GetNextStartingPlayer());
        pawns.Deal(Match.Board);
        places.Pressed += Tap;
    }

    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn(delayToShowButtonAtStart);
    }

    /// <param name="pause">Seconds before the die comes.</param>
    private void BeginTurn(float pause = 0)
    {
        turns.Give(Mover);
        Vector2 tray = LudoLayout.Tray(Mover);
        VelmaroTween.Muovi(dice.GameObject, new Vector3(tray, 0), delayToShowButtonAtTurnChange).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        ring.Transform.LocalPosition = new(tray, 0);
        // The die slides for .25 s and the offer waits at least that long, so it has arrived by
        // then. At the start the wait is .4 + .25 = .65 s.
        turns.After(pause + delayToShowButtonAtTurnChange, OfferThrow);
    }

    /// <summary>
    /// After a six or a capture this runs again without BeginTurn: the die is still in the mover's
    /// tray, and the match keeps counting sixes in a row.
    /// </summary>
    private void OfferThrow()
    {
        dice.IsSpent = false;
        ring.GameObject.Appari();
        if (turns.IsBots)
        {
            // Throw and pawn are fixed together here, before the die rolls. The pawn is null only
            // for a throw of 1 to 5 with all pawns locked.
            BotOption option = new LudoBot(Match.Board, Player.BLUE, LudoTuning.ChanceOf6WithAllLocked, World.Random).ChooseMove(LudoTuning.StrengthCurve(difficultySetting));
            turns.After(delayBotTurn, () => TakeTurn(option.Dice, option.Pawn));
            return;
        }
        (AwaitsThrow, dice.IsWaiting) = (true, true);
        // Choices depends on AwaitsThrow, so the flag is set first; the tray is then the only
        // place on offer.
        places.Offer(Choices);
        turns.Open();
    }

    /// <summary>
    /// Pawns that share a square share a number, so the first playable one stands for them all; the
    /// throw takes each of them to the same square. A tap on an own pawn that cannot move only
    /// makes it refuse, and the turn stays open.
    /// </summary>
    private void Tap(int place)
    {
        if (!turns.IsOpen) return;
        if (AwaitsThrow)
        {
            if (place == LudoTemplate.Tray(Mover)) TakeTurn(Match.DrawThrow(LudoTuning.ChanceOf6WithAllLocked, World.Random), null);
        }
        else if (Playable().FirstOrDefault(pawn => LudoTemplate.Number(Match.Board, pawn) == place) is { } chosen) Play(chosen);
        else if (Match.Board.GetPawns(Mover).FirstOrDefault(pawn => LudoTemplate.Number(Match.Board, pawn) == place) is { } sleeper) pawns.Refuse(sleeper);
    }

    /// <param name="choice">What the bot wants to move.</param>
    private void TakeTurn(int value, Pawn? choice)
    {
        // Closing first makes Tap ignore a second touch while the die rolls, which would otherwise
        // start another throw.
        turns.Close();
        AwaitsThrow = false;
        ring.GameObject.Scompari();
        lights.Hide(Light.Last);
        dice.Roll(value, () =>
        {
            // The match learns of the throw only when the die has landed; until then CanPlay is
            // false for every pawn.
            TurnOutcome outcome = Match.Throw(value);
            // Not every six is good news.
            if (value == 6 && outcome == TurnOutcome.ChoosePawn) Sounds.Star.Play(volume: .5f);
            turns.After(delayBetweenDiceAndMove, () => Use(outcome, choice));
        });
    }

    private void Use(TurnOutcome outcome, Pawn? choice)
    {
        switch (outcome)
        {
            case TurnOutcome.ThirdSix:
                // The match has stored no throw here, so the third six moves nothing and the turn
                // goes over after the pause.
                dice.IsSpent = true;
                Sounds.Locked.Play();
                VelmaroTween.Shake(dice.GameObject, .4f, .12f);
                shout.Say(LudoGame.Gioco.TextOf("thirdsix"), delayAfterThirdSix - .3f);
                turns.After(delayAfterThirdSix, ChangeTurn);
                break;
            case TurnOutcome.TurnPasses:
                dice.IsSpent = true;
                turns.After(delayAfterNothing, ChangeTurn);
                break;
            default:
                // What remains is ChoosePawn, which Throw returns only if at least one pawn can
                // move, so the list is not empty.
                Pawn[] live = [.. Playable()];
                pawns.Wake(live);
                if (turns.IsBots)
                {
                    // The choice is not null here: the bot's options without a pawn end in
                    // TurnPasses.
                    turns.After(delayBotTurn, () => Play(choice!));
                    return;
                }
                foreach (Vector2 place in live.Select(pawns.PlaceOf).Distinct()) lights.Show(Light.Must, new(place, 0));
                places.Offer(Choices);
                turns.Open();
                break;
        }
    }

    private IEnumerable<Pawn> Playable() => Match.Board.GetPawns(Mover).Where(Match.CanPlay);

    private void Play(Pawn pawn)
    {
        turns.Close();
        lights.Hide(Light.Must);
        pawns.Sleep();
        // Square and place are read before Match.Play changes them. Afterwards PlaceOf gives the
        // destination, which is what the callback lights up.
        Square? left = pawn.Square;
        lights.Show(Light.Last, new(pawns.PlaceOf(pawn), 0));
        LudoMove move = Match.Play(pawn);
        pawns.Move(pawn, move, left, () =>
        {
            lights.Show(Light.Last, new(pawns.PlaceOf(pawn), 0));
            if (move.Outcome == TurnOutcome.Won) EndGame(pawn);
            else
            {
                pawns.Sleep();
                if (move.Outcome == TurnOutcome.ThrowAgain) OfferThrow();
                else ChangeTurn();
            }
        });
    }

    private void ChangeTurn()
    {
        // Clears the throw and the count of sixes as well, and must come before BeginTurn, which
        // reads the new Mover.
        Match.ChangeTurn(Mover.Invert());
        BeginTurn();
    }

    private void EndGame(Pawn winner)
    {
        Moment.Round(pawns.PlaceOf(winner), winner.Player.ToGiocatore(), Sounds.Star);
        pawns.Cheer(winner);
        GameFinished(winner.Player, 1.3f);
    }
}
