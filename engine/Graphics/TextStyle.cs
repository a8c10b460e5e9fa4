namespace Doravix.Engine;

/// <summary>Outlined display lettering, running text, or bold running text.</summary>
public enum TextStyle { Title, Running, Bold }
