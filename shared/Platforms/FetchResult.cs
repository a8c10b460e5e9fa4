namespace Harrowmint.Shared.Platforms;

public enum FetchOutcome { Unknown, Pending, Succeeded, Failed, Throttled }

/// <summary>How a fetch ended and, if the server wants fewer questions, for how many more seconds.</summary>
public readonly record struct FetchResult(FetchOutcome Outcome, float ThrottledSeconds = 0);
