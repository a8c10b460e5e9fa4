using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>A match of ludo on the screen: throw, wake a pawn, and throw again after a six or a capture.</summary>
public sealed class LudoController : LevelController
{
    public required Turns turni { get; init; }

    /// <summary>Every place that a finger can mean, by its number: see <see cref="LudoTemplate"/>.</summary>
    public required Places<int> posti { get; init; }
    public required LudoPawns pedine { get; init; }
    public required Lights luci { get; init; }
    public required SpriteRenderer anello { get; init; }
    public required Die dice { get; init; }
    public required Shout grido { get; init; }
    public float delayToShowButtonAtStart { get; init; } = .4f;
    public float delayToShowButtonAtTurnChange { get; init; } = .25f;
    public float delayAfterThirdSix { get; init; } = 1;
    public float delayBetweenDiceAndMove { get; init; } = .1f;

    /// <summary>Seconds to see that a throw cannot be played.</summary>
    public float delayAfterNothing { get; init; } = .45f;
    public float delayBotTurn { get; init; } = .45f;
    public LudoMatch Match { get; private set; } = null!;

    /// <summary>The person in turn has to throw, not to choose.</summary>
    public bool AspettaTiro { get; private set; }

    /// <summary>The places that mean something now.</summary>
    public IEnumerable<int> Scelte => AspettaTiro ? [LudoTemplate.Tray(Io)] : Playable().Select(pawn => LudoTemplate.Number(Match.Board, pawn)).Distinct();

    private Player Io => Match.CurrentPlayer;

    protected override void Started()
    {
        base.Started();
        Match = new(new LudoBoard(Player.RED, Player.BLUE), gameView!.GetNextStartingPlayer());
        pedine.Deal(Match.Board);
        posti.Pressed += Tocca;
    }

    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn(delayToShowButtonAtStart);
    }

    /// <param name="pause">Seconds before the die comes.</param>
    private void BeginTurn(float pause = 0)
    {
        turni.Give(Io);
        Vector2 tray = LudoLayout.Tray(Io);
        VelmaroTween.Muovi(dice.GameObject, new Vector3(tray, 0), delayToShowButtonAtTurnChange).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        anello.Transform.LocalPosition = new(tray, 0);
        turni.After(pause + delayToShowButtonAtTurnChange, OfferThrow);
    }

    private void OfferThrow()
    {
        dice.IsSpent = false;
        anello.GameObject.Appari();
        if (turni.IsBots)
        {
            BotOption option = new LudoBot(Match.Board, Player.BLUE, LudoTuning.ChanceOf6WithAllLocked, World.Random).ChooseMove(LudoTuning.StrengthCurve(difficultySetting));
            turni.After(delayBotTurn, () => TakeTurn(option.Dice, option.Pawn));
            return;
        }
        (AspettaTiro, dice.IsWaiting) = (true, true);
        posti.Offer(Scelte);
        turni.Open();
    }

    private void Tocca(int place)
    {
        if (!turni.IsOpen) return;
        if (AspettaTiro)
        {
            if (place == LudoTemplate.Tray(Io)) TakeTurn(Match.DrawThrow(LudoTuning.ChanceOf6WithAllLocked, World.Random), null);
        }
        else if (Playable().FirstOrDefault(pawn => LudoTemplate.Number(Match.Board, pawn) == place) is { } chosen) Play(chosen);
        else if (Match.Board.GetPawns(Io).FirstOrDefault(pawn => LudoTemplate.Number(Match.Board, pawn) == place) is { } sleeper) pedine.Refuse(sleeper);
    }

    /// <param name="choice">What the bot wants to move.</param>
    private void TakeTurn(int value, Pawn? choice)
    {
        turni.Close();
        AspettaTiro = false;
        anello.GameObject.Scompari();
        luci.Hide(Light.Last);
        dice.Roll(value, () =>
        {
            if (value == 6) Sounds.Star.Play(1, 0, .5f);
            turni.After(delayBetweenDiceAndMove, () => Use(value, choice));
        });
    }

    private void Use(int value, Pawn? choice)
    {
        switch (Match.Throw(value))
        {
            case TurnOutcome.ThirdSix:
                dice.IsSpent = true;
                Sounds.Locked.Play();
                VelmaroTween.Shake(dice.GameObject, .4f, .12f);
                grido.Say(LudoGame.Gioco.Testo("thirdsix"), delayAfterThirdSix - .3f);
                turni.After(delayAfterThirdSix, ChangeTurn);
                break;
            case TurnOutcome.TurnPasses:
                dice.IsSpent = true;
                turni.After(delayAfterNothing, ChangeTurn);
                break;
            default:
                Pawn[] live = [.. Playable()];
                pedine.Wake(live);
                if (turni.IsBots)
                {
                    turni.After(delayBotTurn, () => Play(choice!));
                    return;
                }
                foreach (Vector2 place in live.Select(pedine.PlaceOf).Distinct()) luci.Show(Light.Must, new(place, 0));
                posti.Offer(Scelte);
                turni.Open();
                break;
        }
    }

    private IEnumerable<Pawn> Playable() => Match.Board.GetPawns(Io).Where(Match.CanPlay);

    private void Play(Pawn pawn)
    {
        turni.Close();
        luci.Hide(Light.Must);
        pedine.Sleep();
        Square? left = pawn.Square;
        luci.Show(Light.Last, new(pedine.PlaceOf(pawn), 0));
        LudoMove move = Match.Play(pawn);
        pedine.Move(pawn, move, left, () =>
        {
            luci.Show(Light.Last, new(pedine.PlaceOf(pawn), 0));
            if (move.Outcome == TurnOutcome.Won) EndGame(pawn);
            else
            {
                pedine.Sleep();
                if (move.Outcome == TurnOutcome.ThrowAgain) OfferThrow();
                else ChangeTurn();
            }
        });
    }

    private void ChangeTurn()
    {
        Match.ChangeTurn(Io.Invert());
        BeginTurn();
    }

    private void EndGame(Pawn winner)
    {
        Moment.Round(pedine.PlaceOf(winner), winner.Player.ToGiocatore(), Sounds.Star);
        pedine.Cheer(winner);
        GameFinished(winner.Player, 1.3f);
    }
}
