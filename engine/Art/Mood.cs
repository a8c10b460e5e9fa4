namespace Doravix.Engine;

/// <summary>What a face shows.</summary>
public enum Mood { Happy, Joy, Cheeky, Angry, Sad, Shocked, Sleepy, Dizzy }
