/*
 * Turns Sails a little each frame, at a speed that Spin sets high and Frame lets sink back to
 * Breeze.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.Mill;

/// <summary>Turns lazily, and whirls when somebody closes a mill.</summary>
public sealed class Windmill : Component
{
    private const float Breeze = 14, Whirl = 900, Calms = 1.1f;
    private float speed = Breeze;

    public required Transform Sails { get; init; }

    public void Spin() => speed = Whirl;

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        // The exponent makes the decay independent of the frame rate: a second after Spin, a third
        // of the surplus is left, about 14 + 886 * .33 = 309.
        speed = float.Lerp(Breeze, speed, MathF.Exp(-seconds * Calms));
        Sails.LocalAngle -= speed * seconds;
    }
}
