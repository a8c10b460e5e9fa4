namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>What begins anew with every kick-off.</summary>
public interface IOneButtonFootballResettable
{
    /// <summary>Makes itself known to the controller.</summary>
    void Register();

    /// <summary>GO.</summary>
    void Initialize();

    /// <summary>Back to where it stood.</summary>
    void Reset();
}
