/// <summary>How a request ended. The text is the server's answer, or what went wrong. The status is 0 if none came.</summary>
/// <param name="RetryAfter">For how many seconds the server wants no further question.</param>
public readonly record struct WebAnswer(bool IsSuccess, string Text, int Status = 0, float RetryAfter = 0);
