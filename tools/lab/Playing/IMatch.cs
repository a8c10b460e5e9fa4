using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>A match that runs in a world.</summary>
public interface IMatch
{
    bool IsOver { get; }

    /// <summary>None while it runs and after a draw.</summary>
    Seat Winner { get; }
    int PointsOf(Seat seat);

    /// <summary>Seats somebody who plays by a simple script, with fingers like everybody else.</summary>
    void Seat(Seat seat, int seed);
}
