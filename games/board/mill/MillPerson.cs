/*
 * Plays one side by tapping the board's points. A turn spans several Act calls: the first searches
 * for a whole move and keeps it in plan, and later ones tap its remaining points.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mill;

/// <summary>Closes the mills it sees, and grows tired when nobody does for long.</summary>
internal sealed class MillPerson : ScriptedPerson
{
    private readonly Patience patience = new(60);
    private ControllerMill game = null!;
    private MillBot mind = null!;
    private MillMove plan;

    protected override (float Low, float High) Pace => (.6f, 1.2f);

    /// <summary>
    /// Ten to the power of .2 to 2 gives about 1 to 100 iterations; GetMove needs at least one to
    /// expand its root.
    /// </summary>
    protected override void Created()
    {
        game = GameObject.Need<ControllerMill>();
        // From a careless to an attentive child.
        mind = new((int)MathF.Pow(10, Random.Between(.2f, 2)), Random);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.Match.CurrentPlayer != Player) return;
        // RemoveMode follows only a mill with a stone to take, so plan.Remove is not -1 here.
        if (game.Match.RemoveMode) Tap(game.punti.InWorld(plan.Remove));
        else if (game.Scelta is not null) Tap(game.punti.InWorld(plan.To));
        else
        {
            int mills = game.Match.MillsMade(Player.RED) + game.Match.MillsMade(Player.BLUE);
            if (patience.EndsAt(mills))
            {
                GiveUp();
                return;
            }
            plan = mind.GetMove(game.Match.Position);
            Tap(game.punti.InWorld(plan.From < 0 ? plan.To : plan.From));
        }
    }
}
