/// <summary>What a force means: a lasting push, the same whatever the body weighs, or all of it at once in either way.</summary>
public enum TipoForza { Force, Acceleration, Impulse, VelocityChange }
