using System.Globalization;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    // The longer ones first, or "<=" would be taken for "<".
    private static readonly string[] operators = ["==", "!=", "<=", ">=", "<", ">"];

    /// <summary>
    /// Whether a condition such as "punti >= 3 &amp; !finito" is true of an object. Its parts are taken strictly from left to right. They compare
    /// a member (see <see cref="SendMessage"/>) with a number, a "text", the name of an enumeration's value or another member.
    /// </summary>
    public static bool ControllaCondizione(string condizione, object oggetto)
    {
        string rest = condizione.Replace(" ", "").Replace("()", "").Replace("&&", "&").Replace("||", "|").Trim('&', '|');
        if (rest == "")
        {
            EngineLog.Warning("Controllo Condizione: nessuna condizione ricevuta!");
            return false;
        }
        bool result = false;
        for (char link = '|'; ;)
        {
            int end = rest.AsSpan().IndexOfAny('&', '|');
            bool part = CheckPart(end < 0 ? rest : rest[..end], oggetto);
            result = link == '&' ? result && part : result || part;
            if (end < 0) return result;
            (link, rest) = (rest[end], rest[(end + 1)..]);
        }
    }

    private static bool CheckPart(string clause, object oggetto)
    {
        if (Array.Find(operators, clause.Contains) is not { } sign) return IsTrue(SendMessage<object>(clause.Replace("!", ""), oggetto)) != clause.Contains('!');
        string[] sides = clause.Split(sign);
        object? left = SendMessage<object>(sides[0], oggetto), right;
        if (left is Enum) (left, right) = (left.ToString(), sides[1].Trim('"'));
        else if (char.IsAsciiDigit(sides[1].FirstOrDefault())) right = ParseNumber(sides[1].TrimEnd('f'), left);
        else right = sides[1].StartsWith('"') ? sides[1].Replace("\"", "") : SendMessage<object>(sides[1], oggetto);

        if (left is null || left.GetType() != right?.GetType())
        {
            EngineLog.Warning($"Controlla condizione: {sides[0]} e {sides[1]} sono tipo diverso!");
            return false;
        }
        if (sign is "==" or "!=") return left.Equals(right) == (sign == "==");
        if (left is not (int or float))
        {
            EngineLog.Warning("Controlla condizione: valori non supportati!");
            return false;
        }
        int order = ((IComparable)left).CompareTo(right);
        return sign switch { "<" => order < 0, "<=" => order <= 0, ">" => order > 0, _ => order >= 0 };
    }

    /// <summary>Reads a number as the type of what it is compared with.</summary>
    private static object? ParseNumber(string testo, object? sample) => sample switch
    {
        int when int.TryParse(testo, CultureInfo.InvariantCulture, out int whole) => whole,
        float when float.TryParse(testo, CultureInfo.InvariantCulture, out float number) => number,
        _ => null,
    };

    private static bool IsTrue(object? valore) => valore switch { null => false, bool b => b, int i => i != 0, float f => f != 0, string s => s != "", _ => true };
}
