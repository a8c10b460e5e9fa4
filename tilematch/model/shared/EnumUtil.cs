using System.Globalization;
using System.Numerics;

namespace Quillster.Mahjong.Shared.Model;

public static class EnumUtil
{
    /// <summary>All members in ascending order of their values.</summary>
    public static IEnumerable<T> GetValues<T>() where T : struct, Enum => Enum.GetValues<T>();

    /// <summary>The member with exactly this name; any other text, a number included, is an error.</summary>
    public static T Parse<T>(string name) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), name)
            ? Enum.Parse<T>(name)
            : throw new ArgumentException($"{name} is no {typeof(T).Name}");

    /// <summary>False only for a number too large for the members; any other text that is none of them is an error, as in <see cref="Parse"/>.</summary>
    public static bool TryParse<T>(string name, out T result) where T : struct, Enum
    {
        bool isTooLarge = BigInteger.TryParse(name, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _) && !Enum.TryParse<T>(name, out _);
        result = isTooLarge ? default : Parse<T>(name);
        return !isTooLarge;
    }
}
