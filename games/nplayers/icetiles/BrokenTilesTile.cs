using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>A slab of ice. Every step cracks it further; from the last crack on nothing can save it.</summary>
public sealed class BrokenTilesTile : Component, IChangesPictures
{
    private const float StepForce = .35f, TilesPitch = .12f;

    public required Cell gridIndex { get; init; }
    public required BrokenTilesController controller { get; init; }
    public required SpriteRenderer look { get; init; }

    /// <summary>From whole to gone.</summary>
    public required IReadOnlyList<Picture> tileStates { get; init; }

    /// <summary>Seconds from one crack to the next while somebody stands on it.</summary>
    public required float breakDuration { get; init; }
    public required Shaker shaker { get; init; }
    public required ParticleEmitter onStepParticle { get; init; }

    public Vector2 startPos { get; private set; }
    public int state { get; private set; }
    public bool isBreaking { get; private set; }
    public bool isBroken { get; private set; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => tileStates.Select(picture => (look, picture));

    public void ReceivePlayerStep()
    {
        if (isBreaking || isBroken) return;
        isBreaking = true;
        IceTilesSounds.IceCrack.Knock(StepForce, 1 + state * TilesPitch);
        Run(BreakRoutine());
    }

    /// <summary>The round is over: whatever still floats stays as it is.</summary>
    public void OnRoundWon(Player winner)
    {
        if (isBroken) return;
        StopAllRoutines();
        shaker.intensitaCostante = 0;
        look.Transform.Position2 = startPos;
    }

    protected override void Created() => startPos = Transform.Position2;

    private IEnumerator BreakRoutine()
    {
        if (state + 2 < tileStates.Count)
        {
            Show(state + 1);
            yield return Wait.Seconds(breakDuration);
            isBreaking = false;
            yield break;
        }
        shaker.intensitaCostante = 1;
        yield return Wait.Seconds(breakDuration);
        shaker.intensitaCostante = 0;
        isBroken = true;
        isBreaking = false;
        Show(state + 1);
        IceTilesSounds.Break.Knock(1);
        controller.TileBroken(gridIndex);
    }

    private void Show(int next)
    {
        state = next;
        look.Picture = tileStates[next];
        onStepParticle.Play();
    }
}
