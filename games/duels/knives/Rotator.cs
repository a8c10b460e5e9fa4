namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>How a trunk turns: speed after speed, again and again, each reached by degrees.</summary>
/// <param name="transitionDuration">Seconds that each change of speed takes.</param>
public sealed class Rotator(float transitionDuration, params RotatorInfo[] rotator)
{
    private int index = -1;
    private float from, goal, age, duration;
    private bool isEnding;

    /// <summary>The trunk's present speed in degrees a second.</summary>
    public float speed { get; private set; }
    public bool isStill => isEnding && speed == 0;

    public void Begin()
    {
        (index, speed, isEnding) = (-1, 0, false);
        Next();
    }

    /// <summary>Comes to rest.</summary>
    public void End()
    {
        isEnding = true;
        Change(0, float.PositiveInfinity);
    }

    /// <summary>The degrees that it turns in some more seconds.</summary>
    public float Turn(float seconds)
    {
        age += seconds;
        speed = float.Lerp(from, goal, Math.Clamp(age / transitionDuration, 0, 1));
        if (age >= transitionDuration + duration) Next();
        return speed * seconds;
    }

    private void Next()
    {
        index = (index + 1) % rotator.Length;
        Change(rotator[index].speed, rotator[index].duration);
    }

    private void Change(float speed, float duration) => (from, goal, this.duration, age) = (this.speed, speed, duration, 0);
}
