namespace Harrowmint.Doravix;

/// <summary>What two people press at one keyboard, as the menu shows it before the match.</summary>
public enum GameKeys
{
    /// <summary>All four directions and the button: pointers, on boards and for what is dragged.</summary>
    Pointer,

    /// <summary>The four directions alone: sticks, and what is led all the time.</summary>
    Directions,

    /// <summary>Two sticks, one for each thumb.</summary>
    TwoSticks,

    /// <summary>Left and right.</summary>
    Sides,

    /// <summary>Three in a row: left, down, right.</summary>
    Three,

    /// <summary>The button alone.</summary>
    Button,
}
