using Harrowmint.Shared.Utils;

/// <summary>A text in one language, and the size of its letters; 0 leaves that as it is.</summary>
public sealed record Traduzione(SystemLanguage lingua, string testo, int resize = 0);
