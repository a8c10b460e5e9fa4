using System.Globalization;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Pictures;

/// <summary>
/// Something in a match to take a picture of: a second, "go", "point", "end", or a text that is shown or logged. "point+0.3" is a little
/// later.
/// </summary>
internal sealed class Moment
{
    public const string Words = "2,go,point+0.3,end+1,TEXT";
    private const float Patience = 300;
    private readonly string what;
    private readonly float? second;
    private readonly float delay;

    private Moment(string name)
    {
        Name = what = name;
        if (float.TryParse(name, CultureInfo.InvariantCulture, out float seconds)) second = seconds;
        else if (name.LastIndexOf('+') is > 0 and var plus && float.TryParse(name.AsSpan(plus + 1), CultureInfo.InvariantCulture, out delay)) what = name[..plus];
    }

    public string Name { get; }

    /// <summary>Those named on the command line, or the usual ones.</summary>
    public static Moment[] Parse(Arguments arguments, string usual)
    {
        string list = arguments.Has("at") || arguments.Has("when") ? $"{arguments.Text("at", "")},{arguments.Text("when", "")}" : usual;
        return [.. list.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(name => new Moment(name.Trim()))];
    }

    /// <summary>Lets the match run on until then. False if it never comes.</summary>
    public bool Await(World world, IMatch? match)
    {
        if (second is { } time) return HeadlessHost.Run(world, () => world.Clock.UnscaledTime >= time - Clock.FrameLength / 2, time + 1);
        bool isLogged = false;
        // Some games lay out their points before they begin.
        if (what == "point") HeadlessHost.Run(world, () => match is null or { HasBegun: true }, Patience);
        int points = Points(match);
        EngineLog.Heard += Listen;
        try
        {
            bool isThere = HeadlessHost.Run(world, () => what switch
            {
                "go" => match is { HasBegun: true },
                "point" => Points(match) != points,
                "end" => match is { IsOver: true },
                _ => isLogged || ScreenText.Find(world, what) is not null,
            }, Patience);
            // Several moments after GO count from there, not from each other.
            HeadlessHost.Run(world, what == "go" && match is { BeganAt: > 0 } ? match.BeganAt + delay - world.Clock.UnscaledTime : delay);
            return isThere;
        }
        finally { EngineLog.Heard -= Listen; }

        void Listen(LogLine line) => isLogged |= line.Message.Contains(what, StringComparison.OrdinalIgnoreCase);
    }

    private static int Points(IMatch? match) => match is null ? 0 : match.PointsOf(Seat.Red) + match.PointsOf(Seat.Blue);
}
