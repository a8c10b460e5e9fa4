using Doravix.Engine;

/// <summary>Engines, saws, spinning blades: a loop whose pitch tells how fast it goes.</summary>
public static class Motor
{
    private const float Idle = .7f, Full = 1.6f, Softest = .55f, Follow = 6;

    /// <summary>Call it each frame. It follows as sluggishly as an engine does.</summary>
    /// <param name="speed">A part of the fastest.</param>
    /// <param name="voice">A factor of pitch, so that two engines side by side are two.</param>
    public static void Rev(this AudioSource motor, float speed, float voice = 1, float volume = 1)
    {
        float t = Math.Min(Follow * motor.World.Clock.DeltaTime, 1);
        speed = Math.Clamp(speed, 0, 1);
        motor.Volume = float.Lerp(motor.Volume, volume * float.Lerp(Softest, 1, speed), t);
        motor.Pitch = float.Lerp(motor.Pitch, voice * float.Lerp(Idle, Full, speed), t);
    }
}
