namespace Doravix.Lab.Benches;

/// <summary>A measurement with a limit that it has to keep. Every class that implements this is found by itself.</summary>
internal interface IBench
{
    string Name { get; }

    /// <summary>What the measured value may be at most, or at least where <see cref="MoreIsBetter"/>.</summary>
    double Limit { get; }
    bool MoreIsBetter => false;

    /// <summary>The graphics driver only takes the orders: what it does with them is not measured. Other drivers than Linux' own ones draw all the same.</summary>
    bool OnlyOrders => false;

    /// <summary>What else is worth knowing after a measurement.</summary>
    string Remark => "";

    /// <summary>Measures once. The bench command repeats this and keeps the best value, since other programs run beside it.</summary>
    double Measure();
}
