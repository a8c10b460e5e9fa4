using System.Numerics;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>The traffic of the whole race, made before it begins: rows of one, two or three cars that all drive at one speed.</summary>
public sealed class ZezidOrorObstacleSimulator
{
    private const int Lanes = 3;
    private readonly ZezidOrorSettings settings;
    private readonly List<ZezidOrorObstacleInformation> obstacles = [];
    private readonly Dictionary<Player, int> playerClosestObstacleIndex = [];

    public ZezidOrorObstacleSimulator(ZezidOrorSettings settings, Difficulty difficulty, bool isVsComputer, Random random)
    {
        this.settings = settings;
        currentVelocity = GetVelocity(difficulty);
        Vector3 chances = isVsComputer ? GetDifficultyInterval(difficulty) : settings.mediumDifficultyRowCarCountChance;
        (int Least, int Most) gap = GetWaveGapMultiplierRange(difficulty);
        int waveID = 0;
        for (float position = settings.firstSpawnPositionOffset; position < settings.roadLength; position += random.Next(gap.Least, gap.Most + 1))
            for (int rows = random.Next(settings.rowsSequenceRange.Least, settings.rowsSequenceRange.Most + 1); rows > 0; rows--, position += settings.distanceBetweenRows)
                AddRow(position, waveID++, CarsIn(random.NextSingle(), chances), random);
    }

    /// <summary>Of all cars, in road units a second.</summary>
    public float currentVelocity { get; }

    /// <summary>In the order of their places at the start.</summary>
    public IReadOnlyList<ZezidOrorObstacleInformation> Obstacles => obstacles;

    public float GetVelocity(Difficulty difficulty) => ZezidOrorSettings.Of(settings.obstacleVelocity, difficulty);

    public (int Least, int Most) GetWaveGapMultiplierRange(Difficulty difficulty) =>
        settings.waveGapMultiplierRangeEMH[difficulty.ToRow()];

    public Vector3 GetDifficultyInterval(Difficulty difficulty) =>
        difficulty.Choose(settings.easyDifficultyRowCarCountChance, settings.mediumDifficultyRowCarCountChance, settings.hardDifficultyRowCarCountChance);

    /// <summary>Replaces a list by all cars within the distance before or behind a player's own.</summary>
    /// <param name="time">Seconds since the start of the race.</param>
    public void GetClosestObstacles(float carPosition, float maxDistance, Player player, float time, List<ZezidOrorObstacleInformation> found)
    {
        found.Clear();
        int first = playerClosestObstacleIndex.GetValueOrDefault(player);
        while (first < obstacles.Count && carPosition - Place(first) > maxDistance) first++;
        playerClosestObstacleIndex[player] = first;
        for (int i = first; i < obstacles.Count && Place(i) - carPosition <= maxDistance; i++) found.Add(obstacles[i]);

        float Place(int i) => obstacles[i].GetRealPosition(time, currentVelocity, player);
    }

    private static int CarsIn(float chance, Vector3 chances) => chance < chances.X ? 1 : chance - chances.X < chances.Y ? 2 : Lanes;

    private void AddRow(float position, int waveID, int cars, Random random)
    {
        int lane = random.Next(Lanes), color = random.Next(settings.obstacleColors.Count);
        for (int i = 0; i < cars; i++)
            obstacles.Add(new(obstacles.Count, waveID, position, (lane + i) % Lanes, settings.obstacleColors[(color + i) % settings.obstacleColors.Count]));
    }
}
