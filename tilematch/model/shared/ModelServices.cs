namespace Quillster.Mahjong.Shared.Model;

/// <summary>Everything the model takes from the program around it.</summary>
public sealed class ModelServices
{
    public required IModelLog Log { get; init; }

    public required IPreferences Preferences { get; init; }

    public required IGameUser GameUser { get; init; }

    /// <summary>The shared generator behind every choice that need not repeat.</summary>
    public required Random Random { get; init; }

    /// <summary>Running game time in seconds; it drives the level clock.</summary>
    public required Func<float> GameTime { get; init; }

    /// <summary>Real time in seconds; it only serves the duration lines of the log.</summary>
    public required Func<double> RealTime { get; init; }

    /// <summary>Takes diamonds from the player; false if there are not enough.</summary>
    public Func<int, bool> PayDiamonds { get; init; } = static _ => false;

    public Func<bool> HasNetwork { get; init; } = static () => false;

    /// <summary>Reads a text resource by its path below the resources root, without extension.</summary>
    public required Func<string, string> LoadText { get; init; }
}
