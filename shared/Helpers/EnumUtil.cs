namespace Harrowmint.Shared.Utils;

public static class EnumUtil
{
    /// <summary>All values in ascending order.</summary>
    public static T[] GetValues<T>() where T : struct, Enum => Enum.GetValues<T>();

    /// <summary>The value with exactly this name. A number, or a name that there is not, is an error.</summary>
    public static T Parse<T>(string s) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), s) ? Enum.Parse<T>(s) : throw new ArgumentException($"{typeof(T).Name} has no value '{s}'.");
}
