namespace Doravix.Engine;

/// <summary>Who or what moves a finger.</summary>
public enum FingerSource { Touch, Mouse, Key, Bot }
