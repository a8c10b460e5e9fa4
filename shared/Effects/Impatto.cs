using Doravix.Engine;

namespace Harrowmint.Shared.Osmerith;

/// <summary>
/// The burst of an impact: a star that stands for a blink, comes apart, and leaves splinters. It switches its object off when it is over,
/// which gives it back to its pool.
/// </summary>
public sealed class Impatto : Component
{
    /// <summary>World units from tip to tip at size 1.</summary>
    public const float Width = 5;

    // Seconds at which the star begins and ends to come apart, and at which the last splinter is gone.
    private const float Holds = .05f, Apart = .17f, Over = .45f;

    // The angles of the shards in their order: those that stay in a burst to one side (0, 1, 6) are neighbours.
    private static readonly float[] angles = [0, 45, 90, 135, 180, 225, 315, 270];
    private static readonly int[] radialOnly = [2, 3, 4, 5, 7];

    private readonly Shard[] spicchi = new Shard[angles.Length];
    private SpriteRenderer glow = null!, core = null!;
    private SortingGroup sortingGroup = null!;
    private float age;

    public TipoImpatto tipoImpatto { get; set; }

    /// <summary>Fills an object of the pool.</summary>
    internal static void Build(GameObject burst)
    {
        var impact = new Impatto
        {
            sortingGroup = burst.Add<SortingGroup>(),
            glow = ImpattoArt.Glow(burst.Child("glow")),
            core = ImpattoArt.Core(burst.Child("core")),
        };
        for (int i = 0; i < angles.Length; i++) impact.spicchi[i] = new(burst, i, angles[i], angles[i] % 90 == 0 ? 1 : .8f);
        burst.Add(impact);
    }

    /// <summary>Plays from the beginning.</summary>
    public void Play()
    {
        foreach (Shard shard in spicchi) shard.Thing.SetActive(tipoImpatto != TipoImpatto.RadialePiccolo || World.Random.NextSingle() > .5f);
        if (tipoImpatto == TipoImpatto.Direzione)
            foreach (int i in radialOnly) spicchi[i].Thing.SetActive(false);
        GameObject.SetActive(true);
        age = 0;
        Arrange();
    }

    /// <summary>Black stands for neither player: such a burst is yellow, like all that belongs to both.</summary>
    public void CambiaColore(Color colore)
    {
        if (colore is { R: 0, G: 0, B: 0 }) colore = ((Color)Palette.Sun).WithAlpha(colore.A);
        foreach (Shard shard in spicchi) shard.Colore = colore;
        glow.Color = core.Color = colore;
    }

    public void SetSortingLayer(int numero) => sortingGroup.Order = numero;

    protected override void Frame()
    {
        age += World.Clock.DeltaTime;
        if (age < Over) Arrange();
        else GameObject.SetActive(false);
    }

    private void Arrange()
    {
        float size = .85f + .15f * MathF.Min(age / Holds, 1), gone = Math.Clamp((age - Holds) / (Apart - Holds), 0, 1), left = 1 - age / Over;
        foreach (Shard shard in spicchi) shard.Arrange(size, gone, left);
        core.Transform.LocalScale = new(size * (1 - gone));
        glow.Color = glow.Color.WithAlpha(1 - gone);
    }
}
