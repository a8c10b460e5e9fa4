namespace Harrowmint.Shared.Platforms;

/// <summary>The machine that the program runs on.</summary>
public interface IDevice
{
    /// <summary>The system reports that the program was tampered with.</summary>
    bool IsSandboxBroken { get; }

    /// <summary>Whether the machine is connected to anything. Asks nobody outside.</summary>
    bool HasNetwork { get; }

    /// <summary>The two letters of the country that the machine is set up for, if it tells.</summary>
    string? Country { get; }

    /// <summary>Hands an address to the program that the system keeps for it.</summary>
    void Open(Uri address);

    /// <summary>Lets people paste a text into another program. False if the machine cannot.</summary>
    bool Copy(string text);
}
