using System.Globalization;

namespace Harrowmint.Shared.Models;

/// <summary>Numbers as text in preferences, the same in every language.</summary>
internal static class NumberText
{
    public static string Of(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);

    public static bool TryRead(string text, out long value) => long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    /// <summary>Older versions wrote in the device's language: a comma is a decimal point, since nobody ever grouped digits.</summary>
    public static bool TryRead(string text, out double value) => double.TryParse(text.Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out value);
}
