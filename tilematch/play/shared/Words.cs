/*
 * Looks texts up under the prefix "mahjong." and fills a value into them in the same way whatever
 * the device's culture.
 */
using System.Globalization;

namespace Quillster.Mahjong.Shared.View;

/// <summary>This game's texts.</summary>
internal static class Words
{
    public static string Of(string name) => new StringaTradotta("mahjong." + name).GetStringaTradotta();

    public static string Of(string name, object value) => string.Format(CultureInfo.InvariantCulture, Of(name), value);
}
