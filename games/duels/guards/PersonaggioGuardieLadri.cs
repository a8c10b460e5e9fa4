using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>A side's figure, thief in one round and guard in the next. The light of the other's torch slows a thief down.</summary>
public sealed class PersonaggioGuardieLadri : Component
{
    private const float Abbagliato = .4f, Tremolio = .2f, RaggioPresa = .85f;
    private const float PeriodoIniziale = 3, LungoRaggio = 20, Risposta = 25, Decisione = 1, ForzaMinima = .6f, PauraDegliAngoli = .16f;
    private const int StratoMoneta = 9;
    private Vector2 posizioneIniziale, direzioneVoluta, direzioneFuga;
    private float timerPosizioneRandom, sogliaTimerRandom = PeriodoIniziale, timerDecisione = Decisione, timerTentaDiPrendereMoneta;
    private bool insegui, isScoperto;

    public enum Stato { FugaDallaGuardia, FugaDalFascio, RaccoltaMonete }

    public required Giocatore giocatore { get; init; }
    public required Personaggio personaggio { get; init; }
    public required float velocitaMassimaLadro { get; init; }
    public float velocitaLadro { get; init; } = 800;
    public required float velocitaMassimaGuardia { get; init; }
    public float velocitaGuardia { get; init; } = 400;

    /// <summary>The bot's thief runs from a guard who is nearer than this, and gives up money that it has tried to get for so long.</summary>
    public float sogliaFugaDallaGuardia { get; init; } = 3;
    public float tempoMassimoPerRaccogliereMoneta { get; init; } = 5;
    public required FascioTorcia fascioLuce { get; init; }
    public required ParticleEmitter gocceSudore { get; init; }
    public required AudioSource tremolio { get; init; }

    /// <summary>What moves it, unless the bot does.</summary>
    public JoystickMobile? levetta { get; set; }
    public ControllerGuardieLadri controller => field ??= GameObject.NeedInParents<ControllerGuardieLadri>();
    public bool CPU { get; set; }
    public TipoGuardieLadri ruolo { get; private set; }
    public Stato stato { get; private set; }
    public bool isColpitoDalFascio { get; private set; }
    public bool isInOmbra { get; private set; }

    private PersonaggioGuardieLadri Altro => controller.Of(giocatore.Inverso());

    public bool IsLadro() => ruolo == TipoGuardieLadri.Ladro;
    public TipoGuardieLadri RuoloInverso() => IsLadro() ? TipoGuardieLadri.Guardia : TipoGuardieLadri.Ladro;

    public void ImpostaPersonaggio(TipoGuardieLadri ruolo)
    {
        this.ruolo = ruolo;
        (timerPosizioneRandom, timerTentaDiPrendereMoneta) = (0, 0);
        personaggio.myRigid.Position = posizioneIniziale;
        personaggio.abito = IsLadro() ? Outfit.Thief : Outfit.Guard;
        personaggio.posa = null;
        fascioLuce.GameObject.SetActive(!IsLadro());
        isColpitoDalFascio = isInOmbra = false;
        Nascosto();
    }

    /// <summary>Freezes it, or lets it run.</summary>
    public void SetCanTap(bool valore)
    {
        personaggio.Enabled = valore;
        personaggio.myRigid.Kind = valore ? BodyKind.Dynamic : BodyKind.Kinematic;
        personaggio.Blocca();
        personaggio.Fermati();
        tremolio.Mute = !valore;
    }

    /// <summary>Hands up.</summary>
    public void Arrenditi()
    {
        Nascosto();
        personaggio.aspetto.Picture = personaggio.posa = GuardsArt.HandsUp(giocatore);
    }

    protected override void Created() => posizioneIniziale = Transform.Position2;

    protected override void Frame()
    {
        if (!controller.matchInCorso) return;
        if (IsLadro())
        {
            Guardati();
            Raccogli();
        }
        if (CPU) Pensa();
        else if (levetta is { isPremuto: true }) personaggio.Corri(levetta.direzione);
        else personaggio.Fermati();
    }

    private void Guardati()
    {
        FascioTorcia torch = Altro.fascioLuce;
        isColpitoDalFascio = torch.Colpisce(Transform.Position2);
        isInOmbra = isColpitoDalFascio && torch.IsInOmbra(Transform.Position2);
        bool isSeen = isColpitoDalFascio && !isInOmbra;
        if (isSeen == isScoperto) return;
        if (isSeen) Scoperto();
        else Nascosto();
    }

    private void Scoperto()
    {
        isScoperto = true;
        timerDecisione = Decisione;
        gocceSudore.Play();
        VelmaroTween.Audio(tremolio, Tremolio, 1).SetCancellaTweenSimili(true);
        personaggio.umore = Mood.Shocked;
        (personaggio.velocitaCorsa, personaggio.velocitaMassima) = (velocitaLadro * Abbagliato, velocitaMassimaLadro * Abbagliato);
    }

    private void Nascosto()
    {
        isScoperto = false;
        gocceSudore.Stop();
        VelmaroTween.Audio(tremolio, 0, .75f).SetCancellaTweenSimili(true);
        personaggio.umore = IsLadro() ? Mood.Happy : Mood.Angry;
        (personaggio.velocitaCorsa, personaggio.velocitaMassima) = IsLadro() ? (velocitaLadro, velocitaMassimaLadro) : (velocitaGuardia, velocitaMassimaGuardia);
    }

    private void Raccogli()
    {
        if (controller.PrendiMonetaPiuVicina(Transform.Position2) is not { } money || Vector2.Distance(money.Transform.Position2, Transform.Position2) > RaggioPresa) return;
        timerTentaDiPrendereMoneta = 0;
        money.Prendi();
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, money.Transform.Position, Palette.Sun, .8f, StratoMoneta);
        Sounds.Coin.Play();
        controller.AumentaPunteggioGiocatore(giocatore, money.valore, chiamaCallbackVittoriaAutomatica: false, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno);
    }

    private void Pensa()
    {
        float strength = controller.difficoltaCalcolata;
        if (IsLadro()) PensaDaLadro(strength);
        else PensaDaGuardia(strength);
        direzioneVoluta = Vector2.Lerp(direzioneVoluta, direzioneFuga, Math.Clamp(World.Clock.DeltaTime * Risposta, 0, 1));
        personaggio.Corri(direzioneVoluta * (IsLadro() ? float.Lerp(ForzaMinima, 1, strength) : 1));
    }

    private void PensaDaLadro(float strength)
    {
        float seconds = World.Clock.DeltaTime;
        Vector2 here = Transform.Position2;
        Bottino? money = controller.PrendiMonetaPiuVicina(here);
        if (timerTentaDiPrendereMoneta > tempoMassimoPerRaccogliereMoneta)
        {
            money = controller.PrendiNuovaMoneta(money);
            timerTentaDiPrendereMoneta = 0;
        }
        if (Vector2.Distance(here, Altro.Transform.Position2) < sogliaFugaDallaGuardia)
        {
            stato = Stato.FugaDallaGuardia;
            // The better it is, the less it lets itself be driven into a corner.
            direzioneFuga = Vector2.Normalize(Vector2.Normalize(here - Altro.Transform.Position2) - here * (PauraDegliAngoli * strength));
        }
        else if (!isColpitoDalFascio || isInOmbra)
        {
            stato = Stato.RaccoltaMonete;
            timerTentaDiPrendereMoneta += seconds;
            if (money is not null) direzioneFuga = Vector2.Normalize(money.Transform.Position2 - here);
        }
        else
        {
            stato = Stato.FugaDalFascio;
            timerDecisione += seconds;
            if (timerDecisione <= Decisione) return;
            timerDecisione = 0;
            Vector2 right = Altro.fascioLuce.Transform.Right.AsVector2();
            direzioneFuga = Libero(right) > Libero(-right) ? right : -right;
        }
    }

    /// <summary>How far it could run this way.</summary>
    private float Libero(Vector2 way) => World.Physics2D.Raycast(Transform.Position2, way, LungoRaggio, 1 << GuardsTemplate.Walls)?.Distance ?? LungoRaggio;

    private void PensaDaGuardia(float strength)
    {
        timerPosizioneRandom += World.Clock.DeltaTime;
        Vector2 chase = Vector2.Normalize(Altro.Transform.Position2 - Transform.Position2) * strength;
        if (timerPosizioneRandom < sogliaTimerRandom)
        {
            if (insegui) direzioneFuga = chase;
            return;
        }
        (timerPosizioneRandom, sogliaTimerRandom, insegui) = (0, World.Random.Between(.5f, 1.5f), !insegui);
        direzioneFuga = World.Random.NextSingle() < 1 - strength ? Chance.Direction(World.Random).AsVector2() : chase;
    }
}
