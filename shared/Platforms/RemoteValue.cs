using System.Globalization;

namespace Harrowmint.Shared.Platforms;

/// <summary>A setting as the server wrote it. Reading it as something that it is not throws.</summary>
public readonly record struct RemoteValue(string Text)
{
    public long Long => long.Parse(Text, CultureInfo.InvariantCulture);
    public double Double => double.Parse(Text, NumberStyles.Float, CultureInfo.InvariantCulture);
    public bool Bool => bool.Parse(Text);
}
