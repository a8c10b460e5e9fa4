namespace Doravix.Engine;

/// <summary>What a filter lets through.</summary>
public enum Band { Low, Middle, High }
