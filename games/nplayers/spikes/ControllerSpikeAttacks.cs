/*
 * Runs a survival match: it lays out the lawn, sends one spike after another and keeps lives as
 * scores. Started picks a tempo and a layout, and LayOut places the presents before the grid is
 * made from them, after which each spike gets its safe nodes. Frame counts down and calls
 * ChooseSpike, which plans the flashes, the announcement and the strike as delayed calls. Bots
 * read attackingSpike, and players read tempo and take their own lives off the score.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.SpikeAttacks.PathFinder;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>
/// A garden party with four giant forks around it. Each announces itself before it strikes; whoever is not behind a present then loses one of
/// their lives. The match ends with the first who has none left.
/// </summary>
public sealed class ControllerSpikeAttacks : LevelController
{
    private const float LeadForEachSpike = .3f, LeadAtLeast = .2f, Flash = .2f, AnnouncedAfter = .25f, LitAfter = .5f;
    private const float ShakeStrength = .5f, ShakeSeconds = .15f;
    private static readonly float[] layoutAngles = [0, 90, 270];
    /// <summary>
    /// Starts at zero, so the first attack is chosen in the first frame that counts.
    /// </summary>
    private float timeTillNextAttack;

    // For easy, medium and hard.
    public required IReadOnlyList<SpikeTempo> tempos { get; init; }
    public required float delayBeforeGameEndsTwoPlayer { get; init; }
    public required int livesPerPlayer { get; init; }

    /// <summary>From the right, the top, the left and the bottom.</summary>
    public required IReadOnlyList<SpikesController> spikes { get; init; }
    public required GridManager gridManager { get; init; }
    public required Shaker cameraShaker { get; init; }
    public required IReadOnlyList<SpikeLayout> layouts { get; init; }

    /// <summary>Fills the object of a present, the how-manieth.</summary>
    public required Func<GameObject, int, ControllerSpikeAttacks, ObstacleSpikeAttack> obstaclePrefab { get; init; }
    public required IReadOnlyList<PlayerSpikeAttacks> playerList { get; init; }

    public List<ObstacleSpikeAttack> obstacles { get; } = [];
    public SpikeTempo tempo { get; private set; } = null!;

    /// <summary>The one that has announced itself.</summary>
    public SpikesController? attackingSpike { get; private set; }

    public void PlayCameraEffects()
    {
        cameraShaker.OneShot(ShakeStrength, ShakeSeconds);
        SpikesSounds.Blocked.Knock(1);
    }

    /// <summary>
    /// On a tie at the top both wear a crown. Sweat starts at exactly one life and is only switched
    /// on here.
    /// </summary>
    public void UpdateCrownsAndSweats()
    {
        long most = GetPlayerScore(GetPlayerWithHighestScore());
        foreach (PlayerSpikeAttacks player in playerList)
        {
            long lives = GetPlayerScore(player.player);
            player.SetCrownActive(lives == most);
            if (lives == 1) player.SetSweatActive(true);
        }
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtBottomCenter();
        tempo = tempos[difficultySetting.ToRow()];
        LayOut(layouts[World.Random.Next(layouts.Count)], Rotations.Turn(layoutAngles[World.Random.Next(layoutAngles.Length)]));
        // Index i has to mean the same side in both lists.
        for (int i = 0; i < spikes.Count; i++) spikes[i].safeNodes = gridManager.safeNodes[i];
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Lives are points given at the start; the automatic victory call is off, so that handing
        // them out does not end the match.
        foreach (PlayerSpikeAttacks player in playerList) IncreasePlayerScore(player.player, livesPerPlayer, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
    }

    protected override void Frame()
    {
        // The countdown comes last in the condition, so it stands still before the start and after
        // a win.
        if (!inited || gameWon || (timeTillNextAttack -= World.Clock.DeltaTime) > 0) return;
        ChooseSpike();
        timeTillNextAttack = tempo.CycleLength;
    }

    private void LayOut(SpikeLayout layout, Quaternion turn)
    {
        foreach (Vector2 place in layout.obstacles)
        {
            // Stays inactive until it is placed and filled.
            GameObject thing = GameObject.Child("Present", active: false);
            thing.Transform.Position2 = OnLawn(place);
            obstacles.Add(obstaclePrefab(thing, obstacles.Count, this));
            thing.SetActive(true);
        }
        gridManager.SpawnGrid([.. obstacles.Select(thing => thing.Transform.Position2)]);
        for (int i = 0; i < playerList.Count; i++) playerList[i].Setup(this, OnLawn(layout.playerPoses[i]));

        Vector2 OnLawn(Vector2 place) => Vector2.Transform(place, turn) * gridManager.gridDistanceSquare;
    }

    private void ChooseSpike()
    {
        SpikesController target = spikes[World.Random.Next(spikes.Count)];
        // Four spikes give a lead of 1.4 seconds: first flash at 1.4, announcement to the bots at
        // 1.65, steady light at 1.9, strike at 1.4 plus warningLead. The tempo quickens only when
        // the attack calls back, so the cycle that Frame sets right after this call still uses the
        // old one.
        float lead = LeadForEachSpike * spikes.Count + LeadAtLeast;
        After(lead, () => target.StartWarning(Flash, stayOn: false));
        After(lead + AnnouncedAfter, () => attackingSpike = target);
        After(lead + LitAfter, () => target.StartWarning(Flash, stayOn: true));
        After(lead + tempo.warningLead, () => target.Attack(tempo.spikeMove, tempo.spikeStay, tempo.spikeRetreat, () =>
        {
            attackingSpike = null;
            tempo = tempo.Faster();
        }));
    }

    private void After(float seconds, Action act) => VelmaroTween.DelayedCall(GameObject, act, seconds);
}
