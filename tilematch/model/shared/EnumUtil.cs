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

    public static bool TryParse<T>(string name, out T result) where T : struct, Enum
    {
        bool isKnown = Enum.IsDefined(typeof(T), name);
        result = isKnown ? Enum.Parse<T>(name) : default;
        return isKnown;
    }
}
