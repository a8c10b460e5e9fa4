using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>A match that runs in a world.</summary>
public interface IMatch
{
    /// <summary>The countdown is over.</summary>
    bool HasBegun { get; }

    /// <summary>The second in which it was over; only once it has begun.</summary>
    double BeganAt { get; }
    bool IsOver { get; }

    /// <summary>Why it is over, or that it is not.</summary>
    MatchEnd End { get; }

    /// <summary>None while it runs and after a draw. Whoever gives up has lost.</summary>
    Seat Winner { get; }

    /// <summary>People move in turns, and wait for each other.</summary>
    bool HasTurns { get; }
    int PointsOf(Seat seat);

    /// <summary>Seats somebody who plays by a simple script, with fingers like everybody else.</summary>
    /// <param name="slowness">How many times as long that person takes over every decision.</param>
    void Seat(Seat seat, int seed, float slowness = 1);
}
