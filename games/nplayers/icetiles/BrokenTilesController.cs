using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>
/// Two penguins on thin ice: every slab they stand on cracks and finally sinks. Who is left standing wins the round, and the next one begins
/// on fresh ice.
/// </summary>
public sealed class BrokenTilesController : LevelController
{
    /// <summary>Two who fall this close to each other went through the same hole.</summary>
    private const float SameHole = .55f;
    private const float TiePause = 2;
    private readonly List<IBrokenTilesResettable> resettables = [];
    private readonly List<BrokenTilesEntity> alivePlayers = [];
    private readonly List<BrokenTilesTile> underfoot = [];
    private double firmUntil;
    private BrokenTilesTile[,] grid = new BrokenTilesTile[0, 0];

    /// <summary>Columns and rows.</summary>
    public required Cell gridSize { get; init; }
    public required GameObject gridParent { get; init; }

    /// <summary>Fills the object of a tile.</summary>
    public required Func<GameObject, Cell, BrokenTilesController, BrokenTilesTile> tilePrefab { get; init; }

    /// <summary>In the order in which the ice is looked at under them.</summary>
    public required List<BrokenTilesEntity> players { get; init; }
    public required GameObject redPlayer { get; init; }
    public required GameObject bluePlayer { get; init; }
    public required JoystickMobile redJoystick { get; init; }
    public required JoystickMobile blueJoystick { get; init; }
    public required Shout shout { get; init; }

    /// <summary>How far a penguin's feet reach, as a part of its body: between people, and against the bot at easy, medium and hard.</summary>
    public required float defaultRadiusRatio { get; init; }
    public required IReadOnlyList<float> difficultyRadiusRatio { get; init; }

    /// <summary>Seconds after the last round until the victory screen, and after the others until the next.</summary>
    public required float endGameDelay { get; init; }
    public required float endRoundDelay { get; init; }

    /// <summary>Seconds after GO in which the ice holds everybody on Easy: who is new there still looks for the stick.</summary>
    public required float firmSeconds { get; init; }

    public float radiusGroundValue { get; private set; }
    public bool roundHasWinner { get; private set; }

    public event Action<Player>? OnRoundWon;
    public event Action<Cell>? OnTileBroken;

    public void TileBroken(Cell cell) => OnTileBroken?.Invoke(cell);

    public void RegisterPlayers(IBrokenTilesResettable entity)
    {
        resettables.Add(entity);
        entity.Reset();
    }

    public void AddAlivePlayer(BrokenTilesEntity entity)
    {
        if (!alivePlayers.Contains(entity)) alivePlayers.Add(entity);
    }

    /// <summary>Somebody has lost the ground. The last one standing wins, unless both went down together.</summary>
    public void HandleFall(BrokenTilesEntity fallen)
    {
        if (!canTap || alivePlayers.Count == 1) return;
        alivePlayers.Remove(fallen);
        if (alivePlayers is not [BrokenTilesEntity survivor]) return;
        Vector2 hole = fallen.Transform.Position2, other = survivor.Transform.Position2;
        if (!CheckPlayerGround(hole) && !CheckPlayerGround(other) && Vector2.Distance(hole, other) <= SameHole)
        {
            canTap = false;
            shout.Say(IceTilesGame.Gioco.TextOf("tie"), TiePause / 2);
            Run(ResetAfter(TiePause));
            return;
        }
        roundHasWinner = true;
        IncreasePlayerScore(survivor.myPlayer, victoryScreenDelay: endGameDelay);
        Moment.Round(other, survivor.myPlayer.ToGiocatore());
        OnRoundWon?.Invoke(survivor.myPlayer);
        foreach (BrokenTilesTile tile in grid) tile.OnRoundWon(survivor.myPlayer);
        canTap = false;
        if (!gameWon) Run(ResetAfter(endRoundDelay));
    }

    /// <summary>Fresh ice, and a countdown to the next round.</summary>
    public void Reset()
    {
        canTap = false;
        foreach (BrokenTilesTile tile in grid) tile.GameObject.Destroy();
        BuildGrid();
        PlacePlayers();
        gameView!.ShowCountdown(gameRotation, () =>
        {
            if (IsAlive) Initialize();
        });
    }

    public BrokenTilesTile TileAt(Cell cell) => grid[cell.Row, cell.Column];

    /// <summary>The cell under a position, which may lie outside the grid.</summary>
    public Cell FindPlayerTileIndex(Vector2 position)
    {
        Vector2 corner = grid[0, 0].startPos - new Vector2(.5f);
        return new((int)MathF.Floor(position.X - corner.X), (int)MathF.Floor(position.Y - corner.Y));
    }

    public bool CheckGridPosition(Cell cell) => cell.Column >= 0 && cell.Column < gridSize.Column && cell.Row >= 0 && cell.Row < gridSize.Row;

    public bool CheckPlayerGround(Vector2 position) => FindPlayerTile(position).Count > 0;

    /// <summary>All that carries somebody at a position. The list is good until the next question.</summary>
    public IReadOnlyList<BrokenTilesTile> FindPlayerTile(Vector2 position)
    {
        underfoot.Clear();
        Cell cell = FindPlayerTileIndex(position);
        if (!CheckGridPosition(cell)) return underfoot;
        float reach = radiusGroundValue + .5f;
        for (int column = -1; column <= 1; column++)
            for (int row = -1; row <= 1; row++)
                if (cell + new Cell(column, row) is var near && CheckGridPosition(near) && TileAt(near) is { isBroken: false } tile
                    && Vector2.Abs(tile.startPos - position) is var way && MathF.Max(way.X, way.Y) <= reach) underfoot.Add(tile);
        return underfoot;
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtBottomCenter();
        BuildGrid();
        if (isVsComputer) LetBotPlay();
        else
        {
            Connect(blueJoystick, bluePlayer);
            blueJoystick.SetJoystickActive(true);
        }
        Connect(redJoystick, redPlayer);
        float ratio = !isVsComputer ? defaultRadiusRatio : difficultyRadiusRatio[difficultySetting.ToRow()];
        radiusGroundValue = redPlayer.Need<CircleCollider>().Radius * ratio * redPlayer.Transform.LocalScale.X;
    }

    protected override void Initialize()
    {
        base.Initialize();
        roundHasWinner = false;
        firmUntil = isVsComputer && difficultySetting == Difficulty.Easy ? World.Clock.Time + firmSeconds : 0;
        PlacePlayers();
    }

    protected override void Frame()
    {
        if (!canTap || players[0].isSpawning || World.Clock.Time < firmUntil) return;
        foreach (BrokenTilesEntity entity in players)
        {
            if (entity.isDead) continue;
            IReadOnlyList<BrokenTilesTile> ground = FindPlayerTile(entity.Transform.Position2);
            if (ground.Count == 0) entity.Fall();
            foreach (BrokenTilesTile tile in ground) tile.ReceivePlayerStep();
        }
    }

    private static void Connect(JoystickMobile stick, GameObject penguin)
    {
        BrokenTilesPlayer player = penguin.Need<BrokenTilesPlayer>();
        stick.eventoOnKeep.Wire(player.OnButtonPress);
        stick.eventoOnPressEnd.Wire(player.OnButtonRelease);
    }

    private void PlacePlayers()
    {
        foreach (IBrokenTilesResettable entity in resettables) entity.Reset();
    }

    private void LetBotPlay()
    {
        BrokenTilesPlayer person = bluePlayer.Need<BrokenTilesPlayer>();
        BrokenTilesBot bot = bluePlayer.Need<BrokenTilesBot>();
        players.Remove(person);
        players.Add(bot);
        (person.Enabled, bot.Enabled) = (false, true);
    }

    private void BuildGrid()
    {
        grid = new BrokenTilesTile[gridSize.Row, gridSize.Column];
        float half = gridSize.Column % 2 == 0 ? .5f : 0;
        var corner = new Vector2(half + gridSize.Column / 2, half + gridSize.Row / 2);
        for (int row = 0; row < gridSize.Row; row++)
            for (int column = 0; column < gridSize.Column; column++)
            {
                GameObject tile = gridParent.Child($"Tile {column} {row}", active: false);
                tile.Transform.LocalPosition = new(new Vector2(column, row) - corner, 0);
                grid[row, column] = tilePrefab(tile, new(column, row), this);
                tile.SetActive(true);
            }
    }

    private IEnumerator ResetAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Reset();
    }
}
