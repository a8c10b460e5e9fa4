using Doravix.Engine;

namespace Harrowmint.Shared.Osmerith;

/// <summary>One shard of a burst with the splinters that fly in its direction. It points along its object's y.</summary>
internal sealed class Shard
{
    private const int Splinters = 2;
    private readonly Transform spike;
    private readonly SpriteRenderer body;
    private readonly SpriteRenderer[] splinters = new SpriteRenderer[Splinters];
    private readonly float length;
    private readonly int index;

    /// <param name="length">Compared to the longest.</param>
    public Shard(GameObject burst, int index, float angle, float length)
    {
        (this.index, this.length) = (index, length);
        Thing = burst.Child($"shard {index}");
        Thing.Transform.LocalAngle = angle;
        body = ImpattoArt.Spike(Thing.Child("spike"));
        spike = body.Transform;
        for (int i = 0; i < Splinters; i++) splinters[i] = ImpattoArt.Splinter(Thing.Child("splinter"));
    }

    public GameObject Thing { get; }

    /// <summary>One splinter takes the colour as well; the other stays white.</summary>
    public Color Colore
    {
        get => body.Color;
        set => body.Color = splinters[index & 1].Color = value;
    }

    /// <param name="size">Of the star, compared to its largest.</param>
    /// <param name="gone">How far the star has come apart, 0 to 1.</param>
    /// <param name="left">The part of the splinters' time that is left, 1 to 0.</param>
    public void Arrange(float size, float gone, float left)
    {
        float flown = 1 - left * left;
        spike.LocalPosition = new(0, gone * Impatto.Width * .2f, 0);
        spike.LocalScale = new(size * (1 - gone), size * length * (1 - gone * .6f), 1);
        for (int i = 0; i < Splinters; i++)
        {
            // Fixed differences: no two splinters fly alike, and yet nothing is drawn by lot.
            int number = index * Splinters + i;
            float own = number * .618f % 1, side = (number * .377f % 1 - .5f) * .8f;
            float away = Impatto.Width * (.2f + flown * (.15f + own * .6f));
            Transform splinter = splinters[i].Transform;
            splinter.LocalPosition = new(MathF.Sin(side) * away, MathF.Cos(side) * away, 0);
            splinter.LocalAngle = own * 360 + flown * (i == 0 ? 400 : -300);
            splinter.LocalScale = new((.65f + own * .6f) * MathF.Min(1, left * 3));
        }
    }
}
