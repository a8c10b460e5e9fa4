namespace Harrowmint.Doravix.Screens;

/// <summary>All that a result screen needs to know.</summary>
/// <param name="Winner">Nobody is a draw.</param>
/// <param name="AgainstBot">Blue is a bot: only red reads.</param>
/// <param name="Alone">The points of somebody who played alone: no second person has lost or won.</param>
internal readonly record struct Result(Giocatore? Winner, bool AgainstBot, long Red, long Blue, long? Alone = null);
