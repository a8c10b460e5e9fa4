using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>A sea battle in the bath: both hide their fleets, then fire in turns; a hit lets the same side fire again.</summary>
public sealed class ControllerBattleship : LevelController
{
    private const float AfterGo = .6f;
    private BattleshipBot? bot;

    public required Turns turni { get; init; }
    public required Places<(Player Basin, GridVector Cell)> celle { get; init; }
    public required IReadOnlyDictionary<Player, Basin> vasche { get; init; }
    public required IReadOnlyDictionary<Player, FleetDesk> tavoli { get; init; }
    public required IReadOnlyDictionary<Player, BattleshipCanon> cannoni { get; init; }

    /// <summary>Watches from the edge, and ducks.</summary>
    public required Figure papera { get; init; }
    public required Curtain tenda { get; init; }
    public required SpriteRenderer mirino { get; init; }
    public required Lights luci { get; init; }
    public required Shout grido { get; init; }
    public float delayToPassTurn { get; init; } = .35f;
    public float delayToStartTurn { get; init; } = .35f;
    public float delayAfterHit { get; init; } = .2f;
    public float delayAfterSinking { get; init; } = .8f;

    /// <summary>Of the person's own boats against the bot, and of those that were never found.</summary>
    public float vsBotShipOpacity { get; init; } = .8f;
    public float timeToPlaceShips { get; init; } = 60;
    public float messageTime { get; init; } = .8f;

    /// <summary>Null while the fleets are being hidden.</summary>
    public BattleshipMatch? Match { get; private set; }

    public BattleshipGrid GridOf(Player owner) => tavoli[owner].Editor.Grid;

    protected override void Started()
    {
        base.Started();
        foreach ((Player owner, FleetDesk desk) in tavoli)
        {
            desk.Prepare(new(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips));
            desk.Confirmed += () => PlacementOkButtonClicked(owner);
            desk.TimeRanOut += () => FinishFor(owner);
        }
        celle.Pointed += Aim;
        celle.Strayed += () => mirino.GameObject.SetActive(false);
        celle.Released += place =>
        {
            if (IsTarget(place)) OnTouchCell(place.Cell);
        };
        vasche[Player.BLUE].GameObject.SetActive(false);
    }

    protected override void Initialize()
    {
        base.Initialize();
        if (isVsComputer) SetupPlacingBoard(Player.RED);
        else turni.After(AfterGo, () => HandOver(Player.RED));
    }

    /// <summary>Draws the curtain before the next person hides a fleet.</summary>
    private void HandOver(Player next)
    {
        turni.Give(next);
        celle.Offer([]);
        tenda.Close(next, closed: () => celle.Offer([], tenda.Button), ready: () => SetupPlacingBoard(next));
    }

    private void SetupPlacingBoard(Player owner)
    {
        turni.Give(owner);
        foreach ((Player side, Basin basin) in vasche) basin.GameObject.SetActive(side == owner);
        tavoli[owner].Open(isVsComputer ? null : timeToPlaceShips);
    }

    private void FinishFor(Player owner)
    {
        FleetDesk desk = tavoli[owner];
        grido.Say(SeaBattleGame.Gioco.Testo(desk.Editor.IsComplete ? "allset" : "timeout"), messageTime);
        if (desk.Editor.IsComplete) turni.After(messageTime, Confirm);
        else Run(desk.DealRest(() => turni.After(messageTime, Confirm)));

        void Confirm() => PlacementOkButtonClicked(owner);
    }

    private void PlacementOkButtonClicked(Player owner)
    {
        tavoli[owner].Hide();
        if (owner == Player.RED && !isVsComputer)
        {
            HandOver(Player.BLUE);
            return;
        }
        if (isVsComputer) tavoli[Player.BLUE].Editor.DealAll(World.Random);
        celle.Offer([]);
        gameView!.ShowCountdown(0, BeginBattle);
        foreach ((Player side, Basin basin) in vasche)
        {
            basin.GameObject.SetActive(true);
            basin.ShowFleet(SeaBattleTemplate.FleetPlace(side));
        }
        if (isVsComputer)
            foreach (Ship ship in GridOf(Player.RED).PlacedShips) vasche[Player.RED].Reveal(ship, vsBotShipOpacity);
    }

    private void BeginBattle()
    {
        Match = new(GridOf(Player.RED), GridOf(Player.BLUE), Player.RED);
        if (isVsComputer) bot = new(difficultySetting != Difficulty.Easy, new(World.Random.Next()));
        gameView!.ShowCloseButton(true);
        BeginTurn();
    }

    private void BeginTurn()
    {
        turni.Give(Match!.CurrentPlayer);
        foreach ((Player side, Basin basin) in vasche) basin.Light(isTarget: side != Match.CurrentPlayer);
        cannoni[Match.CurrentPlayer].Show();
        turni.After(delayToStartTurn, NextShot);
    }

    private void NextShot()
    {
        if (turni.IsBots)
        {
            CalculateDifficulty(DifficultyCalculationType.Variable);
            turni.Think((_, _) => bot!.ChooseTarget(Match!.GridUnderFire, difficultyCalculated), OnTouchCell);
            return;
        }
        turni.Open();
        celle.Offer(celle.All.Where(IsTarget));
    }

    private bool IsTarget((Player Basin, GridVector Cell) place) =>
        Match is { } match && turni.IsOpen && place.Basin != match.CurrentPlayer && !match.GridUnderFire.HasBeenHit(place.Cell);

    private void Aim((Player Basin, GridVector Cell) place)
    {
        mirino.GameObject.SetActive(IsTarget(place));
        mirino.Transform.LocalPosition = celle[place];
    }

    private void OnTouchCell(GridVector cell)
    {
        Player shooter = Match!.CurrentPlayer, target = shooter.Invert();
        turni.Close();
        mirino.GameObject.SetActive(true);
        mirino.Transform.LocalPosition = new(SeaLayout.Place(target, cell), 0);
        cannoni[shooter].Shoot(SeaLayout.Place(target, cell), () => Land(shooter, target, cell));
    }

    private void Land(Player shooter, Player target, GridVector cell)
    {
        mirino.GameObject.SetActive(false);
        luci.Hide(Light.Last);
        luci.Show(Light.Last, new(SeaLayout.Place(target, cell), 0));
        papera.Squash(.7f);
        BattleshipGrid grid = Match!.GridUnderFire;
        int before = Match.ScoreOf(shooter);
        ShotResult result = Match.Shoot(cell);
        if (turni.IsBots) bot!.Remember(cell, result);
        if (result == ShotResult.Miss)
        {
            Sounds.Splash.Play(1, .08f);
            vasche[target].MarkMiss(cell);
            turni.After(delayToPassTurn, () =>
            {
                cannoni[shooter].Hide();
                Match.ChangeTurn();
                BeginTurn();
            });
            return;
        }
        Vector2 place = vasche[target].Transform.ToWorld(new(SeaLayout.Place(target, cell), 0)).AsVector2();
        vasche[target].MarkHit(cell);
        if (result == ShotResult.Sunk)
        {
            Moment.Round(place, shooter.ToGiocatore(), Sounds.Explosion);
            papera.Feel(Mood.Shocked, 1);
            vasche[target].Sink(grid.FindShipWithCell(cell)!);
            grido.Say(SeaBattleGame.Gioco.Testo("sunk"));
        }
        else Moment.Point(place, shooter.ToGiocatore(), Sounds.Punch);
        IncreasePlayerScore(shooter, Match.ScoreOf(shooter) - before, callVictoryCallbackAutomatically: false);
        if (Match.IsOver) EndGame(shooter);
        else turni.After(result == ShotResult.Sunk ? delayAfterSinking : delayAfterHit, NextShot);
    }

    /// <summary>The loser sees where the boats were that nobody found.</summary>
    private void EndGame(Player winner)
    {
        foreach (Ship ship in GridOf(winner).PlacedShips)
            if (!ship.IsDestroyed) vasche[winner].Reveal(ship, vsBotShipOpacity);
        GameFinished(1.6f);
    }
}
