using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>
/// Both chop down the same tree, each their own. Every clean chop is a point; whoever meets a branch sees birds for a while. The first with
/// enough points wins.
/// </summary>
public sealed class LumberjackController : ControllerLivello
{
    private const float LastChops = 25, HighestPitch = .6f, ChopVolume = .5f;

    public required Lumberjack redPlayer { get; init; }
    public required Lumberjack bluePlayer { get; init; }

    /// <summary>Seconds between two chops of the bot: at full strength, and at none.</summary>
    public required Vector2 minMaxDelay { get; init; }

    /// <summary>The bot's chance of a clean chop: at no strength, and at full.</summary>
    public required Vector2 minMaxSuccessRate { get; init; }
    public required Sound hitSound { get; init; }

    public Lumberjack Of(Giocatore side) => side == Giocatore.ROSSO ? redPlayer : bluePlayer;

    /// <summary>One chop from the given side of the trunk, as its lumberjack sees it.</summary>
    public void Hit(Giocatore side, bool left)
    {
        if (!canTap || !Of(side).canHit || Of(side).Hit(left) != ChopOutcome.Clean) return;
        // The end can be heard coming.
        float toGo = (punteggioPerVincere - GetPunteggioGiocatore(side)) / LastChops;
        hitSound.Play(1 + HighestPitch * MathF.Max(1 - toGo, 0), volume: ChopVolume);
        AumentaPunteggioGiocatore(side);
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (giocatore is { } side)
        {
            Lumberjack winner = Of(side);
            Moment.Win(winner.figure, Of(side.Inverso()).figure);
            winner.tree.Topple(winner.standsLeft);
        }
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Started()
    {
        base.Started();
        var sequence = new ChopSequence(World.Random);
        redPlayer.tree.Setup(sequence);
        bluePlayer.tree.Setup(sequence);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        if (CPU) Run(CpuRoutine());
    }

    protected override void Frame()
    {
        if (!canTap) return;
        redPlayer.Watch();
        bluePlayer.Watch();
    }

    private IEnumerator CpuRoutine()
    {
        Tree tree = bluePlayer.tree;
        while (canTap)
        {
            float strength = Math.Clamp(difficoltaCalcolata, 0, 1);
            bool succeeds = World.Random.NextSingle() < float.Lerp(minMaxSuccessRate.X, minMaxSuccessRate.Y, strength);
            yield return Wait.Seconds(World.Random.Between(.8f, 1.2f) * float.Lerp(minMaxDelay.Y, minMaxDelay.X, strength));
            int here = tree.sequence[tree.currentIndex], branch = here != 0 ? here : tree.sequence[tree.currentIndex + 1];
            Hit(Giocatore.BLU, left: branch == 0 ? bluePlayer.standsLeft : branch > 0 == succeeds);
            yield return Wait.Until(() => bluePlayer.canHit);
        }
    }
}
