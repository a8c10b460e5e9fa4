using System.Globalization;
using System.Text;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    private const string DayFormat = "dd/MM/yyyy", TimeFormat = "dd/MM/yyyy HH:mm:ss";

    /// <summary>Puts something in the place of every run of separators, and nothing in that of those at the ends.</summary>
    public static string Replace(this string s, char[] separators, string newVal) => string.Join(newVal, s.Split(separators, StringSplitOptions.RemoveEmptyEntries));

    /// <summary>No text contains nothing.</summary>
    public static bool Contains(string? source, string parolaDaTrovare, StringComparison tipoComparazione) => source?.Contains(parolaDaTrovare, tipoComparazione) == true;

    /// <summary>A curve's key, for whoever looks for a fault.</summary>
    public static string StampaKeyframe(this CurveKey key) =>
        $"Time: {key.Time} ♦ Value: {key.Value} ♦ InTangent: {key.InTangent} ♦ OutTangent: {key.OutTangent} ♦ " +
        $"InWeight: {key.InWeight} ♦ OutWeight: {key.OutWeight} ♦ Weighted Mode: {(key.Weighted ? "Both" : "None")}";

    /// <param name="stringa">Any text.</param>
    /// <param name="safeMode">Writes - and _ for + and /, so that the result can name a file.</param>
    public static string ToBase64(string stringa, bool safeMode = false)
    {
        string text = Convert.ToBase64String(Encoding.UTF8.GetBytes(stringa));
        return safeMode ? text.Replace('+', '-').Replace('/', '_') : text;
    }

    public static string FromBase64(string stringa, bool safeMode = false) =>
        Encoding.UTF8.GetString(Convert.FromBase64String(safeMode ? stringa.Replace('-', '+').Replace('_', '/') : stringa));

    /// <summary>Day, month and year, with the time of day if wanted: the same in every language.</summary>
    public static string ToStringa(this DateTime dateTime, bool orario = true) => dateTime.ToString(orario ? TimeFormat : DayFormat, CultureInfo.InvariantCulture);

    /// <inheritdoc cref="ToStringa"/>
    public static string ConvertiDateTimeInStringa(this DateTime dateTime, bool orario = true) => dateTime.ToStringa(orario);

    /// <summary>Reads what <see cref="ToStringa"/> has written.</summary>
    public static DateTime ToDateTime(this string stringa) =>
        DateTime.ParseExact(stringa, stringa.Length == DayFormat.Length ? DayFormat : TimeFormat, CultureInfo.InvariantCulture);

    /// <inheritdoc cref="ToDateTime"/>
    public static DateTime ConvertiStringaInDateTime(this string stringa) => stringa.ToDateTime();
}
