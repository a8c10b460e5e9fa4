using Harrowmint.Doravix.Loader;
using Harrowmint.Shared.Platforms;

/// <summary>Welcomes somebody new and tells in plain words what the program does with their data.</summary>
public sealed class MenuStart : StartMenu
{
    public void PlayPressed() => Close(user => user.startConsentGivenAt = World.Service<DeviceClock>().UtcNow);
}
