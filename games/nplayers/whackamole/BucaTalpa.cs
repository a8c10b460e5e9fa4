using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>A molehill with its mole, which comes out with another bandana each time.</summary>
public sealed class BucaTalpa : Component
{
    private const float DazedSeconds = 1, MinLife = .35f, MaxLife = .9f;
    private float patience, secondsOut;

    public required ControllerWhackAMole controller { get; init; }

    /// <summary>The mole, which stands in the hole and grows out of it.</summary>
    public required GameObject mesh { get; init; }
    public required Figure mole { get; init; }
    public required SpriteRenderer bandana { get; init; }

    /// <summary>Earth that flies when it comes out, goes back, and is hit.</summary>
    public required ParticleEmitter particelle { get; init; }
    public required ParticleEmitter particelleRitorno { get; init; }
    public required ParticleEmitter particelleColpito { get; init; }

    /// <summary>Seconds of growing, and until it counts as out or in.</summary>
    public required float velocitaUscita { get; init; }
    public required float velocitaEntrata { get; init; }

    public Player coloreTalpa { get; private set; }
    public PosizioneTalpa posizioneTalpa { get; private set; } = PosizioneTalpa.Transizione;
    public bool IsFuori() => posizioneTalpa == PosizioneTalpa.Uscita;
    public bool IsNascosta() => posizioneTalpa == PosizioneTalpa.Nascosta;

    public void EsciTalpa(Player player)
    {
        controller.listaTalpeNascoste.Remove(this);
        coloreTalpa = player;
        bandana.Picture = WhackAMoleArt.Bandana(player);
        bandana.Color = Color.White;
        mole.Relax();
        particelle.Play();
        Switch(PosizioneTalpa.Uscita);
        Grow(1).SetFrom(new Vector3(1, 0, 1)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        float calm = 1 - controller.difficolta;
        patience = World.Random.Between(calm + MinLife, calm + MaxLife);
        secondsOut = 0;
    }

    public void Ritorna()
    {
        if (!controller.listaTalpeNascoste.Contains(this)) controller.listaTalpeNascoste.Add(this);
        particelleRitorno.Play();
        Switch(PosizioneTalpa.Nascosta);
        Grow(0);
    }

    /// <summary>Gives its side a point, whoever hit it.</summary>
    /// <param name="salutes">The wrong one did: it thanks them.</param>
    public void Colpita(bool salutes)
    {
        particelleColpito.Play();
        WhackAMoleSounds.Colpito.Play(coloreTalpa == Player.RED ? 1 : 1.1f);
        controller.Punto(coloreTalpa);
        posizioneTalpa = PosizioneTalpa.Stordita;
        if (salutes) mole.Strike(WhackAMoleArt.Salute(coloreTalpa), DazedSeconds);
        else mole.Daze(DazedSeconds);
        mole.Squash(1.8f);
        bandana.Color = Color.Clear;
        VelmaroTween.DelayedCall(GameObject, Ritorna, DazedSeconds);
    }

    protected override void Started()
    {
        mesh.Transform.LocalScale = new(1, 0, 1);
        Run(HideCo());
    }

    protected override void Frame()
    {
        if (!IsFuori()) return;
        if (secondsOut < patience) secondsOut += World.Clock.DeltaTime;
        else Ritorna();
    }

    private IEnumerator HideCo()
    {
        yield return Wait.RealSeconds(1);
        Ritorna();
    }

    private void Switch(PosizioneTalpa next)
    {
        posizioneTalpa = PosizioneTalpa.Transizione;
        // A hole may be chosen again while its mole still goes down.
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.DelayedCall(GameObject, () => posizioneTalpa = next, velocitaEntrata);
    }

    private Tween Grow(float height)
    {
        VelmaroTween.Cancella(mesh);
        return VelmaroTween.Scala(mesh, new Vector3(1, height, 1), velocitaUscita);
    }
}
