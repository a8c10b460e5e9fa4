using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>The black fell too early: it grins up from its pocket, and the lamp over the table flickers.</summary>
public sealed class Beffa : Component
{
    public const float Secondi = 1.5f;
    private const float RiseSeconds = .35f, FlickerSeconds = .08f;
    private const int Flickers = 7;

    /// <summary>The black's face, away until it is needed.</summary>
    public required GameObject ghigno { get; init; }
    public required SpriteRenderer buio { get; init; }
    public required Shout grido { get; init; }

    public void Ridi(Vector2 pocket)
    {
        Sounds.Buzz.Play(1, 0, .5f);
        grido.Say(PoolGame.Gioco.Testo("oops"), Secondi);
        ghigno.Transform.Position2 = pocket * .93f;
        ghigno.SetActive(true);
        VelmaroTween.Scala(ghigno, 1, RiseSeconds).SetFrom(Vector3.Zero).SetDelay(RiseSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        for (int i = 0; i < Flickers; i++)
        {
            Color color = buio.Color.WithAlpha(i % 2 == 0 ? .5f : 0);
            VelmaroTween.DelayedCall(GameObject, () => buio.Color = color, i * FlickerSeconds);
        }
    }
}
