/*
 * Creates the board's spaces as children of one object, each with a hole and a light that starts
 * switched off, and then links them to their neighbours. The list is in row order, and both the
 * links and the bot's choice of an inner space rest on that grid.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>Builds a board of spaces around the middle, row by row from the upper left, and joins neighbours.</summary>
/// <param name="HalfSpacing">Half the distance between two spaces.</param>
public sealed record CollapseBoardLayout(int Rows, int Columns, int HalfSpacing)
{
    public List<CollapseBoardSpace> ConstructBoardLayout(GameObject board)
    {
        List<CollapseBoardSpace> spaces = [];
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                GameObject place = board.Child($"BoardSpace_{Rows - row}{Columns - column}");
                // Centres the grid on the board: with five columns and HalfSpacing 1, x runs from
                // -4 to 4 in steps of 2, and y falls from 4 to -4.
                place.Transform.LocalPosition = new(new Vector2(2 * column - Columns + 1, Rows - 1 - 2 * row) * HalfSpacing, 0);
                place.Add(new SpriteRenderer { Picture = ChainReactionArt.Hole, Size = 1, Order = 1 });
                GameObject light = place.Child("Light", active: false);
                spaces.Add(place.Add(new CollapseBoardSpace { highlight = light.Add(new SpriteRenderer { Picture = ChainReactionArt.Light, Size = 1, Order = 2 }) }));
            }
        // Only now, since a space also links to ones created after it.
        ConnectBoardSpaces(spaces);
        return spaces;
    }

    private void ConnectBoardSpaces(List<CollapseBoardSpace> spaces)
    {
        for (int i = 0; i < spaces.Count; i++)
        {
            List<CollapseBoardSpace> near = [];
            // The remainder keeps links from wrapping round: with five columns, space 5 begins a
            // row and must not join space 4.
            if (i % Columns > 0) near.Add(spaces[i - 1]);
            if (i % Columns < Columns - 1) near.Add(spaces[i + 1]);
            if (i >= Columns) near.Add(spaces[i - Columns]);
            if (i + Columns < spaces.Count) near.Add(spaces[i + Columns]);
            spaces[i].SpacesConnected = near;
        }
    }
}
