/*
 * Reads a dotted text into three whole numbers and orders versions by them, the first number
 * weighing most. ToString writes a form that the constructor can read back.
 */
using System.Globalization;
using Doravix.Engine;

/// <summary>A version in three numbers. What is missing counts as 0, so "2.10" is the same as "2.10.0" and newer than "2.9.7".</summary>
public readonly record struct Versione(int majorVersion, int minorVersion, int hotfixVersion) : IComparable<Versione>
{
    public Versione(string stringa) : this(Part(stringa, 0), Part(stringa, 1), Part(stringa, 2)) { }

    /// <summary>
    /// Tuples compare from the left and stop at the first difference: for 2.10.0 and 2.9.7, 10
    /// against 9 decides.
    /// </summary>
    public int CompareTo(Versione other) => (majorVersion, minorVersion, hotfixVersion).CompareTo((other.majorVersion, other.minorVersion, other.hotfixVersion));
    public static bool operator <(Versione a, Versione b) => a.CompareTo(b) < 0;
    public static bool operator >(Versione a, Versione b) => a.CompareTo(b) > 0;
    public static bool operator <=(Versione a, Versione b) => a.CompareTo(b) <= 0;
    public static bool operator >=(Versione a, Versione b) => a.CompareTo(b) >= 0;

    /// <summary>
    /// Replaces the text a record would generate, with its member names.
    /// </summary>
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{majorVersion}.{minorVersion}.{hotfixVersion}");

    public void Stampa() => EngineLog.Info(ToString());

    private static int Part(string stringa, int index)
    {
        string[] parts = stringa.Trim().Split('.');
        if (index >= parts.Length) return 0;
        // Text that is no whole number, or too large for an int, counts as 0 with a warning:
        // "2.x.1" becomes 2.0.1. A missing part gives 0 silently, above.
        if (int.TryParse(parts[index], CultureInfo.InvariantCulture, out int number)) return number;
        EngineLog.Warning("VERSIONE: Devi nominare la versione dello script in formato 1.0.0");
        return 0;
    }
}
