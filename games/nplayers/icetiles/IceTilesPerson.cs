/*
 * Plays one seat by script. Every Act rates eight directions with Worth, which walks four steps of
 * one unit over the grid, then adds a leaning towards the last way and some noise, and steers to
 * the highest sum.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>Looks a few steps ahead and goes where the ice is best, or where it believes it to be.</summary>
internal sealed class IceTilesPerson : ScriptedPerson
{
    private const int Ways = 8, Steps = 4;
    private const float Sharpest = .1f, Dullest = .9f;
    private BrokenTilesController game = null!;
    private Transform own = null!;
    private Vector2 last;
    private float error;

    protected override (float Low, float High) Pace => (.12f, .3f);

    protected override void Created()
    {
        game = GameObject.Need<BrokenTilesController>();
        own = (Seat == Seat.Red ? game.redPlayer : game.bluePlayer).Transform;
        error = Random.Between(Sharpest, Dullest);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        Vector2 best = Vector2.Zero;
        float most = float.NegativeInfinity;
        for (int i = 0; i < Ways; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / Ways);
            var way = new Vector2(cos, sin);
            // Going straight on gains .4 and turning back loses .4, which curbs zigzagging. The
            // error is drawn once in Created, so the noise stays within .2 for the sharpest player
            // and 1.8 for the dullest.
            float value = Worth(way) + Vector2.Dot(way, last) * .4f + Random.Between(-1, 1) * error * 2;
            if (value > most) (most, best) = (value, way);
        }
        last = best;
        Steer(best);
    }

    private float Worth(Vector2 way)
    {
        float worth = 0;
        for (int step = 1; step <= Steps; step++)
        {
            Cell cell = game.FindPlayerTileIndex(own.Position2 + way * step);
            // The grid check comes first so that TileAt is not asked for a cell outside. The
            // nearer the hole, the dearer: 3 at the first step, .75 at the fourth.
            if (!game.CheckGridPosition(cell) || game.TileAt(cell) is { isBroken: true }) return worth - 3f / step;
            // Whole ice adds 1, one crack .5 and two cracks nothing, so four whole slabs are worth
            // 4.
            worth += (2 - game.TileAt(cell).state) * .5f;
        }
        return worth;
    }
}
