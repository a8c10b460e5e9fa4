using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>The black fell too early: it grins up from its pocket, and the lamp over the table flickers.</summary>
public sealed class Mockery : Component
{
    public const float Seconds = 1.5f;
    private const float RiseSeconds = .35f, FlickerSeconds = .08f;
    private const int Flickers = 7;

    /// <summary>The black's face, away until it is needed.</summary>
    public required GameObject grin { get; init; }
    public required SpriteRenderer darkness { get; init; }
    public required Shout shout { get; init; }

    public void Ridi(Vector2 pocket)
    {
        Sounds.Buzz.Play(volume: .5f);
        shout.Say(PoolGame.Gioco.TextOf("oops"), Seconds);
        grin.Transform.Position2 = pocket * .93f;
        grin.SetActive(true);
        VelmaroTween.Scala(grin, 1, RiseSeconds).SetFrom(Vector3.Zero).SetDelay(RiseSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        for (int i = 0; i < Flickers; i++)
        {
            Color color = darkness.Color.WithAlpha(i % 2 == 0 ? .5f : 0);
            VelmaroTween.DelayedCall(GameObject, () => darkness.Color = color, i * FlickerSeconds);
        }
    }
}
