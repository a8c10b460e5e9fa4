/// <summary>How a request ended. The text is the server's answer, or what went wrong. The status is 0 if none came.</summary>
public readonly record struct WebAnswer(bool IsSuccess, string Text, int Status = 0);
