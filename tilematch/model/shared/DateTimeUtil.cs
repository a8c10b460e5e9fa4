using System.Globalization;

namespace Quillster.Mahjong.Shared.Model;

public static class DateTimeUtil
{
    private const long SECONDS_PER_DAY = 86400;

    /// <summary>A countdown: 4:05 or 1:04:05. From a day on it names the whole days, unless <paramref name="full"/> asks for the hours.</summary>
    public static string UntilString(long seconds, bool full)
    {
        if (seconds <= 0)
            return "0:00";
        if (seconds >= SECONDS_PER_DAY && !full)
            return DaysString(seconds / SECONDS_PER_DAY);

        long hours = seconds / 3600;
        long minutes = seconds / 60 % 60;
        return hours == 0
            ? string.Create(CultureInfo.InvariantCulture, $"{minutes}:{seconds % 60:00}")
            : string.Create(CultureInfo.InvariantCulture, $"{hours}:{minutes:00}:{seconds % 60:00}");
    }

    private static string DaysString(long days) =>
        days == 1 ? "1 day" : string.Create(CultureInfo.InvariantCulture, $"{days} days");
}
