namespace Doravix.Lab.Playing;

/// <summary>Two people against each other, or one, Red, against the bot.</summary>
public enum PlayMode { Two, Bot }
