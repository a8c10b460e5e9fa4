using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>A molehill with its mole, which comes out with another bandana each time.</summary>
public sealed class BucaTalpa : Component
{
    private const float SecondiStordita = 1, VitaMinima = .35f, VitaMassima = .9f;
    private float vita, timerVita;

    public required ControllerWhackAMole controller { get; init; }

    /// <summary>The mole, which stands in the hole and grows out of it.</summary>
    public required GameObject mesh { get; init; }
    public required Figure talpa { get; init; }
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
        talpa.Relax();
        particelle.Play();
        Passa(PosizioneTalpa.Uscita);
        Cresci(1).SetFrom(new Vector3(1, 0, 1)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        float calma = 1 - controller.difficolta;
        vita = World.Random.Between(calma + VitaMinima, calma + VitaMassima);
        timerVita = 0;
    }

    public void Ritorna()
    {
        if (!controller.listaTalpeNascoste.Contains(this)) controller.listaTalpeNascoste.Add(this);
        particelleRitorno.Play();
        Passa(PosizioneTalpa.Nascosta);
        Cresci(0);
    }

    /// <summary>Gives its side a point, whoever hit it.</summary>
    /// <param name="saluta">The wrong one did: it thanks them.</param>
    public void Colpita(bool saluta)
    {
        particelleColpito.Play();
        WhackAMoleSounds.Colpito.Play(coloreTalpa == Player.RED ? 1 : 1.1f);
        controller.Punto(coloreTalpa);
        posizioneTalpa = PosizioneTalpa.Stordita;
        if (saluta) talpa.Strike(WhackAMoleArt.Saluto(coloreTalpa), SecondiStordita);
        else talpa.Daze(SecondiStordita);
        talpa.Squash(1.8f);
        bandana.Color = Color.Clear;
        VelmaroTween.DelayedCall(GameObject, Ritorna, SecondiStordita);
    }

    protected override void Started()
    {
        mesh.Transform.LocalScale = new(1, 0, 1);
        Run(NasconditiCo());
    }

    protected override void Frame()
    {
        if (!IsFuori()) return;
        if (timerVita < vita) timerVita += World.Clock.DeltaTime;
        else Ritorna();
    }

    private IEnumerator NasconditiCo()
    {
        yield return Wait.RealSeconds(1);
        Ritorna();
    }

    private void Passa(PosizioneTalpa poi)
    {
        posizioneTalpa = PosizioneTalpa.Transizione;
        // A hole may be chosen again while its mole still goes down.
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.DelayedCall(GameObject, () => posizioneTalpa = poi, velocitaEntrata);
    }

    private Tween Cresci(float altezza)
    {
        VelmaroTween.Cancella(mesh);
        return VelmaroTween.Scala(mesh, new Vector3(1, altezza, 1), velocitaUscita);
    }
}
