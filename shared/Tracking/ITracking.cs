namespace Harrowmint.Shared.Trackings;

/// <summary>Records what happens: it subscribes to the events that it cares about.</summary>
public interface ITracking
{
    /// <summary>Whether it works also where the system reports that the program was tampered with.</summary>
    bool trackIfSandboxBroken { get; }

    void Initialize();
}
