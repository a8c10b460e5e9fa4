using System.Globalization;
using System.Reflection;
using Doravix.Engine;

// Members found by their names in a text. Slow: for occasional checks, never for every frame, and only for texts that a template wrote.
public static partial class VelmaroFramework
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Reads a member, or calls a method without arguments. "punti" is a member of the given object, "stato.punti" a member of its member,
    /// and "Arbitro.punti" one of the first running component of that type. What cannot be read is logged and gives the type's default.
    /// </summary>
    public static T? SendMessage<T>(string nomeEvento, object? destinatario = null)
    {
        string[] path = nomeEvento.Split('.');
        object? at = destinatario;
        int i = 0;
        if (path.Length > 1 && World.Current.FindAll<Component>().Find(c => c.GetType().Name == path[0]) is { } found) (at, i) = (found, 1);
        for (; i < path.Length && at is not null; i++)
        {
            if (TryRead(at, path[i], out object? value)) at = value;
            else
            {
                EngineLog.Warning($"SendMessage: non trovo nè metodi nè variabili chiamate :{path[i]} in {at.GetType()}");
                return default;
            }
        }
        // A method without a result, or nothing to ask.
        if (at is null)
        {
            if (i == 0) EngineLog.Warning($"SendMessage: campo non trovato! {nomeEvento}");
            return default;
        }
        if (at is T fits) return fits;
        try { return (T)Convert.ChangeType(at, typeof(T), CultureInfo.InvariantCulture); }
        catch (Exception fault) when (fault is InvalidCastException or FormatException or OverflowException)
        {
            EngineLog.Warning($"Send Message: valore di ritorno errato! {nomeEvento}");
            return default;
        }
    }

    private static bool TryRead(object owner, string name, out object? value)
    {
        value = null;
        for (Type? type = owner.GetType(); type is not null; type = type.BaseType)
        {
            if (type.GetMethod(name, Own, []) is { } method) value = method.Invoke(owner, null);
            else if (type.GetProperty(name, Own) is { } property) value = property.GetValue(owner);
            else if (type.GetField(name, Own) is { } field) value = field.GetValue(owner);
            else continue;
            return true;
        }
        return false;
    }
}
