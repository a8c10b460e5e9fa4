namespace Harrowmint.Doravix.Chess2;

/// <summary>A square that a piece could go to; not valid when the own king would be left attacked.</summary>
/// <param name="Takes">It takes something there, or beside it in passing.</param>
public readonly record struct Chess2Move(byte Square, bool IsValid, bool Takes = false);
