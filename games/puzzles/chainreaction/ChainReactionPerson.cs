using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>Loves to burst beside the other's pieces, keeps out of reach when it thinks of it, and otherwise feeds anything.</summary>
internal sealed class ChainReactionPerson : ScriptedPerson
{
    private CollapseController game = null!;
    private float attention;

    protected override (float Low, float High) Pace => (.6f, 1.3f);

    protected override void Created()
    {
        game = GameObject.Need<CollapseController>();
        attention = Random.Between(.3f, .95f);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player) return;
        CollapseBoardSpace[] choices = [.. game.BoardSpaces.Where(game.CanPlay)];
        if (choices.Length == 0) return;
        // Nobody lays their first grain where it would be taken at once.
        if (choices[0].PieceIsEmpty) choices = [.. choices.Where(space => !space.SpacesConnected.Any(IsRivals))];
        CollapseBoardSpace choice = choices[Random.Next(choices.Length)];
        if (!choice.PieceIsEmpty && Random.NextSingle() < attention)
            choice = choices.FirstOrDefault(space => space.PieceNumber == 3 && space.SpacesConnected.Any(near => IsRivals(near) && near.PieceNumber == 3))
                ?? choices.Where(space => !space.SpacesConnected.Any(near => IsRivals(near) && near.PieceNumber == 3)).MaxBy(space => space.PieceNumber % 3)
                ?? choice;
        Tap(choice.Transform.Position2);
    }

    private bool IsRivals(CollapseBoardSpace space) => space.GetPiecePlayerValid() == Player.Invert();
}
