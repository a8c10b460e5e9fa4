/*
 * Runs a sea battle from the hiding of the fleets to the last hit. Started wires desks and cells;
 * Initialize leads to red's desk, and PlacementOkButtonClicked goes on to the next person or to
 * the countdown. From BeginBattle on, each shot takes one path: NextShot, OnTouchCell, the
 * cannon's flight, Land. A hit leads back to NextShot, a miss changes the turn and goes through
 * BeginTurn. Rules and scores live in Match, which works on the same grids as the desks' editors,
 * while basins and cannons show the outcome.
 */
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
    /// <summary>
    /// Null between two people and before the battle, so it is used only where the turn is the
    /// bot's.
    /// </summary>
    private BattleshipBot? bot;

    public required Turns turns { get; init; }
    public required Places<(Player Basin, GridVector Cell)> celle { get; init; }
    public required IReadOnlyDictionary<Player, Basin> basins { get; init; }
    public required IReadOnlyDictionary<Player, FleetDesk> desks { get; init; }
    public required IReadOnlyDictionary<Player, BattleshipCanon> cannons { get; init; }

    /// <summary>Watches from the edge, and ducks.</summary>
    public required Figure duck { get; init; }
    public required Curtain curtain { get; init; }

    /// <summary>Nobody has points before the battle.</summary>
    public required IReadOnlyList<GameObject> scoreSigns { get; init; }
    public required SpriteRenderer crosshair { get; init; }
    public required Lights lights { get; init; }
    public required Shout shout { get; init; }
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

    /// <summary>
    /// The editor's grid is also the one that Match shoots at, so ships placed at the desk and hits
    /// from the battle are found in the same object.
    /// </summary>
    public BattleshipGrid GridOf(Player owner) => desks[owner].Editor.Grid;

    protected override void Started()
    {
        base.Started();
        foreach ((Player owner, FleetDesk desk) in desks)
        {
            desk.Prepare(new(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips));
            desk.Confirmed += () => PlacementOkButtonClicked(owner);
            desk.TimeRanOut += () => FinishFor(owner);
        }
        celle.Pointed += Aim;
        celle.Strayed += () =>
        {
            // Once a shot has closed the turn, the crosshair marks the landing place and must not
            // vanish because the finger leaves the cells.
            if (turns.IsOpen) crosshair.GameObject.SetActive(false);
        };
        celle.Released += place =>
        {
            if (IsTarget(place)) OnTouchCell(place.Cell);
        };
        basins[Player.BLUE].GameObject.SetActive(false);
        ShowScores(false);
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Against the bot, red is the person and nobody needs to look away, so the curtain is
        // skipped.
        if (isVsComputer) SetupPlacingBoard(Player.RED);
        else turns.After(AfterGo, () => HandOver(Player.RED));
    }

    /// <summary>Draws the curtain before the next person hides a fleet.</summary>
    private void HandOver(Player next)
    {
        turns.Give(next);
        // Nothing can be touched while the curtain moves; once closed, it offers its button alone,
        // and the desk opens only when the next person is ready.
        celle.Offer([]);
        curtain.Close(next, closed: () => celle.Offer([], curtain.Button), ready: () => SetupPlacingBoard(next));
    }

    private void SetupPlacingBoard(Player owner)
    {
        turns.Give(owner);
        foreach ((Player side, Basin basin) in basins) basin.GameObject.SetActive(side == owner);
        // Null in place of the 60 seconds: against the bot nobody is kept waiting.
        desks[owner].Open(isVsComputer ? null : timeToPlaceShips);
    }

    private void FinishFor(Player owner)
    {
        FleetDesk desk = desks[owner];
        shout.Say(SeaBattleGame.Gioco.TextOf(desk.Editor.IsComplete ? "allset" : "timeout"), messageTime);
        // A complete fleet is confirmed once the message has been read; otherwise the desk first
        // deals the missing ships, and the same wait follows.
        if (desk.Editor.IsComplete) turns.After(messageTime, Confirm);
        else Run(desk.DealRest(() => turns.After(messageTime, Confirm)));

        void Confirm() => PlacementOkButtonClicked(owner);
    }

    private void PlacementOkButtonClicked(Player owner)
    {
        desks[owner].Hide();
        // Between two people red's confirmation only hands over to blue. The rest runs once, after
        // blue's confirmation or, against the bot, after red's.
        if (owner == Player.RED && !isVsComputer)
        {
            HandOver(Player.BLUE);
            return;
        }
        // Must come before the battle: a grid without ships counts as a destroyed fleet, so Match
        // would be over before the first shot.
        if (isVsComputer) desks[Player.BLUE].Editor.DealAll(World.Random);
        ShowScores(true);
        celle.Offer([]);
        gameView!.ShowCountdown(0, BeginBattle);
        foreach ((Player side, Basin basin) in basins)
        {
            // Placement left just one side's waters active, so both are switched on again.
            basin.GameObject.SetActive(true);
            basin.ShowFleet(SeaBattleTemplate.FleetPlace(side));
        }
        // The person may see their own boats; between two people both fleets stay hidden.
        if (isVsComputer)
            foreach (Ship ship in GridOf(Player.RED).PlacedShips) basins[Player.RED].Reveal(ship, vsBotShipOpacity);
    }

    private void ShowScores(bool areShown)
    {
        foreach (GameObject sign in scoreSigns) sign.SetActive(areShown);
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
        // Runs once for each turn, not for each shot: after a hit the cannon stays out and the
        // waters keep their light.
        turns.Give(Match!.CurrentPlayer);
        foreach ((Player side, Basin basin) in basins) basin.Light(isTarget: side != Match.CurrentPlayer);
        cannons[Match.CurrentPlayer].Show();
        turns.After(delayToStartTurn, NextShot);
    }

    private void NextShot()
    {
        if (turns.IsBots)
        {
            // Done before each shot of the bot, since the score may have changed since the last
            // one; the result is the strength with which ChooseTarget aims.
            CalculateDifficulty(DifficultyCalculationType.Variable);
            turns.Think((_, _) => bot!.ChooseTarget(Match!.GridUnderFire, difficultyCalculated), OnTouchCell);
            return;
        }
        // Opened before the cells are offered, because IsTarget refuses every place while the turn
        // is closed.
        turns.Open();
        celle.Offer(celle.All.Where(IsTarget));
    }

    /// <summary>
    /// False while the fleets are being hidden, as Match is null then. The last test keeps out
    /// cells already shot at, for which the grid would throw.
    /// </summary>
    private bool IsTarget((Player Basin, GridVector Cell) place) =>
        Match is { } match && turns.IsOpen && place.Basin != match.CurrentPlayer && !match.GridUnderFire.HasBeenHit(place.Cell);

    /// <summary>While a ball flies, the crosshair stays where that will land.</summary>
    private void Aim((Player Basin, GridVector Cell) place)
    {
        if (!turns.IsOpen) return;
        crosshair.GameObject.SetActive(IsTarget(place));
        crosshair.Transform.LocalPosition = celle[place];
    }

    private void OnTouchCell(GridVector cell)
    {
        Player shooter = Match!.CurrentPlayer, target = shooter.Invert();
        // Closed before the ball flies, so a second touch cannot fire again or hit the same cell
        // twice.
        turns.Close();
        // Switched on here as well, because the bot's choice does not pass through Aim.
        crosshair.GameObject.SetActive(true);
        crosshair.Transform.LocalPosition = new(SeaLayout.Place(target, cell), 0);
        cannons[shooter].Shoot(SeaLayout.Place(target, cell), () => Land(shooter, target, cell));
    }

    private void Land(Player shooter, Player target, GridVector cell)
    {
        crosshair.GameObject.SetActive(false);
        lights.Hide(Light.Last);
        lights.Show(Light.Last, new(SeaLayout.Place(target, cell), 0));
        duck.Squash(.7f);
        // Read before the shot, so the difference below is what this shot earned: 1 for a hit, 1 +
        // 3 = 4 for one that sinks a ship.
        int before = Match!.ScoreOf(shooter);
        ShotResult result = Match.Shoot(cell);
        // Match.Shoot never changes the turn, so this still asks about the shooter. The bot hears
        // of its own shots only.
        if (turns.IsBots) bot!.Remember(cell, result);
        if (result == ShotResult.Miss)
        {
            Miss(shooter, target, cell);
            return;
        }
        Hit(shooter, target, cell, isSunk: result == ShotResult.Sunk);
        // No victory by score here: the battle ends when a fleet is gone, which the next line
        // checks.
        IncreasePlayerScore(shooter, Match.ScoreOf(shooter) - before, callVictoryCallbackAutomatically: false);
        if (Match.IsOver) EndGame(shooter);
        else turns.After(result == ShotResult.Sunk ? delayAfterSinking : delayAfterHit, NextShot);
    }

    private void Miss(Player shooter, Player target, GridVector cell)
    {
        Sounds.Splash.Play(1, .08f);
        basins[target].MarkMiss(cell);
        // The turn changes before BeginTurn, which reads the new player from Match for the lights
        // and the cannon.
        turns.After(delayToPassTurn, () =>
        {
            cannons[shooter].Hide();
            Match!.ChangeTurn();
            BeginTurn();
        });
    }

    private void Hit(Player shooter, Player target, GridVector cell, bool isSunk)
    {
        Vector2 place = basins[target].Transform.ToWorld(new(SeaLayout.Place(target, cell), 0)).AsVector2();
        basins[target].MarkHit(cell);
        if (!isSunk)
        {
            Moment.Point(place, shooter.ToGiocatore(), Sounds.Punch);
            return;
        }
        Moment.Round(place, shooter.ToGiocatore(), Sounds.Explosion);
        duck.Feel(Mood.Shocked, 1);
        // Never null here, since Sunk is returned only for a cell that a ship covers.
        basins[target].Sink(GridOf(target).FindShipWithCell(cell)!);
        shout.Say(SeaBattleGame.Gioco.TextOf("sunk"));
    }

    /// <summary>The loser sees where the boats were that nobody found.</summary>
    private void EndGame(Player winner)
    {
        // All the loser's ships are sunk, so only the winner's can be left to show. Those already
        // revealed against the bot are passed over by Reveal.
        foreach (Ship ship in GridOf(winner).PlacedShips)
            if (!ship.IsDestroyed) basins[winner].Reveal(ship, vsBotShipOpacity);
        GameFinished(1.6f);
    }
}
