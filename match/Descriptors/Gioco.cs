using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

/// <summary>
/// All that the rest of the program knows about a game. Its texts stand in a table of their own, named after the game: "12_TICTACTOE" has
/// <c>resources/texts/en/tictactoe.json</c> with "title", "description" and "step1", "step2" ... for its tutorial.
/// </summary>
public sealed class Gioco
{
    /// <summary>A number, "_" and a name in capitals. Records are kept under it, so it never changes.</summary>
    public required string id { get; init; }

    /// <summary>Builds the game on its empty root object. Without one, the world's template of that name is taken.</summary>
    public Action<GameObject>? template { get; init; }
    public bool excludeFromTournament { get; init; }
    public bool includeInRelease { get; init; } = true;

    /// <summary>Its part of the list. The collection sorts it in.</summary>
    public GameFamily family { get; set; }

    /// <summary>For one person alone.</summary>
    public bool isSingle { get; init; }
    public bool showMenuNextLevel { get; init; }

    /// <summary>How many levels there are, if they come to an end.</summary>
    public int levels { get; init; } = int.MaxValue;
    public bool skipDifficulty { get; init; }
    public bool skipWinAnimation { get; init; }
    public bool supportsOnlineMode { get; init; }

    /// <summary>The game's own pieces on a stage 100 units high, for its card and the head of its menu.</summary>
    public required Action<ArtKit> immagineHeader { get; init; }
    public required SKColor coloreSfondoGioco { get; init; }
    public Pattern backgroundPattern { get; init; } = Pattern.Shapes;

    /// <summary>What plays during the match.</summary>
    public Sound? musica { get; init; }

    /// <summary>A drawn scene for each step of the tutorial, on the same kind of stage.</summary>
    public IReadOnlyList<Action<ArtKit>> tutorial { get; init; } = [];

    /// <summary>The keys that each person needs.</summary>
    public GameKeys keys { get; init; }

    /// <summary>Escape means something in the game itself. Held, it still leaves, but a short press needs no explanation.</summary>
    public bool usesEsc { get; init; }

    /// <summary>How points and the way out are shown during the match.</summary>
    public SeatStyle seats { get; init; }

    /// <summary>Both players have a figure on the field, so that a wide window shows only their names beside it.</summary>
    public bool showsPlayers { get; init; }

    /// <summary>The sign of the turn shows in the middle of the screen, where nothing important lies, and not near its side's edge.</summary>
    public bool turnSignInMiddle { get; init; }

    /// <summary>The result shows the points. Not where they count something else, such as pieces, and the winner may have fewer.</summary>
    public bool pointsAreResult { get; init; } = true;

    /// <summary>What the number of somebody who plays alone counts, drawn beside it, if these are no points.</summary>
    public Picture? countSign { get; init; }

    /// <summary>Somebody who plays this game by a simple script, to try it out.</summary>
    public Func<ScriptedPerson>? persona { get; init; }

    public StringaTradotta nome => TextOf("title");
    public StringaTradotta descrizione => TextOf("description");

    /// <summary>A text from the game's own table.</summary>
    public StringaTradotta TextOf(string name) => new($"{id[(id.IndexOf('_') + 1)..].ToLowerInvariant()}.{name}");

    public override string ToString() => id;
}
