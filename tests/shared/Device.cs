using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Doravix.Shared.Tests;

/// <summary>A machine whose files, clock and language the test controls. The program can be started on it again and again.</summary>
internal sealed class Device : TimeProvider, IDevice
{
    private readonly AppFolder disk = new();

    public DateTimeOffset Now { get; set; } = new(2030, 5, 10, 12, 0, 0, TimeSpan.Zero);
    public List<string> Opened { get; } = [];
    public bool IsSandboxBroken { get; init; }
    public bool HasNetwork { get; set; } = true;
    public string? Country { get; set; } = "IT";
    public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(2), "test", "test");

    public override DateTimeOffset GetUtcNow() => Now;
    public bool Copy(string text) => false;
    public void Open(Uri address) => Opened.Add(address.AbsoluteUri);

    /// <summary>The program as it is after a start in some language.</summary>
    public World Start(string culture = "en-US")
    {
        World world = Prepare(culture);
        ThreadUtil.Initialize();
        world.Step();
        return world;
    }

    /// <summary>The program before it does anything.</summary>
    public World Prepare(string culture = "en-US")
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(culture);
        var world = new World();
        world.Provide(disk);
        world.Provide(new Preferences(disk));
        world.Provide(new DeviceClock(this));
        world.Service<Platform>().Device = this;
        return world;
    }
}
