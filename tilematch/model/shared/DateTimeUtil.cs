using System.Globalization;

namespace Quillster.Mahjong.Shared.Model;

public static class DateTimeUtil
{
    private const long SECONDS_PER_DAY = 86400;

    /// <summary>Whole seconds since 1970.</summary>
    public static long unixTime => (long)SecondsSinceEpoch(DateTime.UtcNow);

    public static long unixTimeMillis => UnixTimeMillis(DateTime.UtcNow);

    public static long UnixTimeMillis(DateTime dateTime) => (long)(SecondsSinceEpoch(dateTime) * 1000);

    /// <summary>The date to the second: what is below is dropped.</summary>
    public static DateTime UtcFromUnixTimeMillis(long unixTimeMillis) => DateTime.UnixEpoch.AddSeconds(unixTimeMillis / 1000);

    /// <summary>Negative for the past, 0 for no date at all.</summary>
    public static long SecondsUntil(DateTime utcDateTime) => utcDateTime.Ticks == 0 ? 0 : (long)Math.Round((utcDateTime - DateTime.UtcNow).TotalSeconds);

    public static string UntilString(DateTime utcDateTime, bool full) => UntilString(SecondsUntil(utcDateTime), full);

    /// <summary>A countdown: 4:05 or 1:04:05. From a day on it names the whole days, unless <paramref name="full"/> asks for the hours.</summary>
    public static string UntilString(long seconds, bool full)
    {
        if (seconds <= 0)
            return "0:00";
        if (seconds >= SECONDS_PER_DAY && !full)
            return daysString(seconds / SECONDS_PER_DAY);

        long hours = seconds / 3600;
        long minutes = seconds / 60 % 60;
        return hours == 0
            ? string.Create(CultureInfo.InvariantCulture, $"{minutes}:{seconds % 60:00}")
            : string.Create(CultureInfo.InvariantCulture, $"{hours}:{minutes:00}:{seconds % 60:00}");
    }

    public static string daysString(long days) => Count(days, "day");

    public static string hoursString(long hours) => Count(hours, "hour");

    public static string minutesString(long minutes) => Count(minutes, "minute");

    private static string Count(long count, string unit) => string.Create(CultureInfo.InvariantCulture, $"{count} {unit}{(count == 1 ? "" : "s")}");

    private static double SecondsSinceEpoch(DateTime dateTime) => (dateTime - DateTime.UnixEpoch).TotalSeconds;
}
