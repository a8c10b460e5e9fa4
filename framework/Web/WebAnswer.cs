/// <summary>How a request ended. The text is the server's answer, or what went wrong.</summary>
public readonly record struct WebAnswer(bool IsSuccess, string Text);
