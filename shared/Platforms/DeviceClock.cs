namespace Harrowmint.Shared.Platforms;

/// <summary>Date and time of the device, for what has to do with calendar days or outlives the program. Matches never ask it.</summary>
public sealed class DeviceClock(TimeProvider source)
{
    public DeviceClock() : this(TimeProvider.System) { }

    public DateTime UtcNow => source.GetUtcNow().UtcDateTime;
    public DateTime LocalNow => source.GetLocalNow().DateTime;

    /// <summary>The local day, at midnight.</summary>
    public DateTime Today => LocalNow.Date;
    public DateTime ToLocal(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), source.LocalTimeZone);
}
