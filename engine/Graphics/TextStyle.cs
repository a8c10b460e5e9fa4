namespace Doravix.Engine;

/// <summary>Outlined display lettering, running text, bold running text, or numbers painted on a ground with a pale rim.</summary>
public enum TextStyle { Title, Running, Bold, Painted }
