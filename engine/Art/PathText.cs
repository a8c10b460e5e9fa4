using System.Globalization;
using System.Runtime.CompilerServices;

namespace Doravix.Engine;

/// <summary>The data of a path with numbers in it: written alike whatever language the person speaks.</summary>
[InterpolatedStringHandler]
public ref struct PathText(int literalLength, int formattedCount)
{
    private DefaultInterpolatedStringHandler text = new(literalLength, formattedCount, CultureInfo.InvariantCulture);

    public void AppendLiteral(string part) => text.AppendLiteral(part);
    public void AppendFormatted<T>(T part) => text.AppendFormatted(part);
    public void AppendFormatted<T>(T part, string? format) => text.AppendFormatted(part, format);
    public string Take() => text.ToStringAndClear();
}
