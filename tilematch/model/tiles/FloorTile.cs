namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A cell of the floor, cleared by uncovering it.</summary>
public class FloorTile : Tile
{
    /// <summary>The clear animation is running.</summary>
    public bool solving { get; set; }

    /// <summary>Cannot count for a goal until a bomb opens it.</summary>
    public bool blocked { get; set; } = true;

    /// <summary>How often the tile was counted for its goal.</summary>
    public int solvedCount { get; set; }

    /// <summary>Made during play, so it goes for good when the floor tiles move.</summary>
    public bool dynamic { get; init; }

    /// <summary>The clear goal that the tile counts for.</summary>
    public int goalNumber { get; set; }

    /// <summary>Its clear animation has reached the goal.</summary>
    public void CountForGoal()
    {
        solvedCount++;
        (solved, solving) = (true, false);
    }

    public override bool WillSolve(Tile? tile) => false;

    public override void Select()
    {
    }
}
