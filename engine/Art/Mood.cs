namespace Doravix.Engine;

public enum Mood { Happy, Joy, Cheeky, Angry, Sad, Shocked, Sleepy, Dizzy }
