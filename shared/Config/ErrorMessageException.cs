namespace Harrowmint.Shared.Models;

/// <summary>Carries an error of the log to the crash reports.</summary>
public sealed class ErrorMessageException(string message) : Exception(message);
