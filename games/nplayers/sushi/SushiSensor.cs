using Doravix.Engine;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>Tells the bot when a piece is about to come under its chopsticks.</summary>
public sealed class SushiSensor : Component, ITriggers2D
{
    public required BacchetteSushi chopsticks { get; init; }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Get<Sashimi>() is not null) chopsticks.PizzicoCPU();
    }
}
