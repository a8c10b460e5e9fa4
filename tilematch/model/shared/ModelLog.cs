using System.Globalization;
using System.Runtime.CompilerServices;

namespace Quillster.Mahjong.Shared.Model;

/// <summary>Diagnostic lines of the rules and of the board. Debug lines cost nothing while the log does not want them.</summary>
public static class ModelLog
{
    private static IModelLog Log => ModelHost.Current.Services.Log;

    public static void Debug(string message)
    {
        if (Log.DebugEnabled)
            Log.Debug(message);
    }

    public static void Debug(DebugLine line)
    {
        if (line.Enabled)
            Log.Debug(line.ToText());
    }

    public static void Warning(string message) => Log.Warning(message);

    /// <summary>An interpolated text that is only built when debug lines are wanted.</summary>
    [InterpolatedStringHandler]
    public ref struct DebugLine
    {
        private DefaultInterpolatedStringHandler text;

        public DebugLine(int literalLength, int formattedCount, out bool enabled)
        {
            Enabled = enabled = Log.DebugEnabled;
            if (enabled)
                text = new(literalLength, formattedCount, CultureInfo.InvariantCulture);
        }

        public bool Enabled { get; }

        public void AppendLiteral(string value) => text.AppendLiteral(value);

        public void AppendFormatted<T>(T value, string? format = null) => text.AppendFormatted(value, format);

        public string ToText() => text.ToStringAndClear();
    }
}
