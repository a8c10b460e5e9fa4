/*
 * Plays one seat by itself. Act predicts where the turning plate will have carried each starting
 * place and taps once one that holds a piece comes near the catching spot. After a tap it rests
 * and draws a new error for its next prediction.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>Watches the plate and pinches when a piece should be there in a moment, more or less.</summary>
internal sealed class SushiPerson : ScriptedPerson
{
    private const float Steadiest = .05f, Shakiest = .15f, Patience = 1;
    private ControllerSushi game = null!;
    private BacchetteSushi own = null!;
    private float shake, lead;
    private double rests;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<ControllerSushi>();
        own = game.players[Seat == Seat.Red ? 0 : 1];
        shake = Random.Between(Steadiest, Shakiest);
        lead = own.velocitaRaccolta;
    }

    protected override void Act()
    {
        if (!game.canTap || World.Clock.Time < rests) return;
        Vector2 spot = own.posizioneSushi.Position2;
        // The places are turned about the world's origin, which works because the plate is centred
        // there.
        Quaternion turn = Rotations.Turn(game.scriptRotazione.rotazione.Z * 100 * lead);
        foreach (Transform place in game.posizioniInizialiPezzi)
            if (Vector2.Distance(Vector2.Transform(place.Position2, turn), spot) < .35f && HasPiece(place.Position2))
            {
                Tap(Control);
                rests = World.Clock.Time + Patience + Random.Between(0, .5f);
                // Two draws added together make small errors likelier than large ones. With a
                // shake of .1 the lead is off by .2 at most.
                lead = own.velocitaRaccolta + shake * (Random.Between(-1, 1) + Random.Between(-1, 1));
                return;
            }
    }

    private bool HasPiece(Vector2 place) => World.Physics2D.OverlapCircle(place, .1f, own.layerMaskSushi) is not null;
}
