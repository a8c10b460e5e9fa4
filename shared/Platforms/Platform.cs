namespace Harrowmint.Shared.Platforms;

/// <summary>What lies outside the program. Tests and other systems put their own in place.</summary>
public sealed class Platform
{
    public IDevice Device { get; set; } = new DesktopDevice();
}
