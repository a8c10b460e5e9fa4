/*
 * Runs one figure through a match, for a player or for the bot. ImpostaPersonaggio gives it a role
 * and puts it back at its start, and Frame then works only while the match is on: a thief first
 * checks the other's torch and picks up money, and then the bot or the stick moves the figure.
 * LookAround keeps the light flags that the bot's thief reads in the same frame, so it has to run
 * before Think. The bot's methods only choose direzioneFuga; Think smooths it into direzioneVoluta
 * and passes that to Personaggio.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>A side's figure, thief in one round and guard in the next. The light of the other's torch slows a thief down.</summary>
public sealed class PersonaggioGuardieLadri : Component
{
    private const float Dazzled = .4f, TremorSeconds = .2f, MoneyReach = .85f;
    private const float InitialPeriod = 3, LongRange = 20, Response = 25, Decision = 1, MinForce = .6f, CornerFear = .16f;
    /// <summary>
    /// Between the money at 8 and the figures at 10, so the burst covers the coin but not the
    /// thief.
    /// </summary>
    private const int CoinOrder = 9;

    /// <summary>Where it is drawn in the yard, and before the closed door.</summary>
    public const int YardOrder = 10, DoorOrder = 62;

    /// <summary>How much larger it stands before the closed door.</summary>
    private const float Near = 1.5f, DoorSeconds = .3f;
    private Vector2 posizioneIniziale, direzioneVoluta, direzioneFuga;
    /// <summary>
    /// timerDecisione starts full, so a thief caught in the beam picks a way out in the first frame
    /// and not a second later; Scoperto fills it again.
    /// </summary>
    private float timerPosizioneRandom, sogliaTimerRandom = InitialPeriod, timerDecisione = Decision, timerTentaDiPrendereMoneta;
    private bool insegui, isDiscovered;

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
    public JoystickMobile? stick { get; set; }
    /// <summary>
    /// Looked up on first use, because the figures are made before the controller is added to the
    /// game.
    /// </summary>
    public ControllerGuardieLadri controller => field ??= GameObject.NeedInParents<ControllerGuardieLadri>();
    public bool CPU { get; set; }
    public TipoGuardieLadri ruolo { get; private set; }
    public Stato stato { get; private set; }
    public bool isColpitoDalFascio { get; private set; }
    public bool isInOmbra { get; private set; }

    private PersonaggioGuardieLadri Other => controller.Of(giocatore.Inverso());

    public bool IsLadro() => ruolo == TipoGuardieLadri.Ladro;
    public TipoGuardieLadri RuoloInverso() => IsLadro() ? TipoGuardieLadri.Guardia : TipoGuardieLadri.Ladro;

    public void ImpostaPersonaggio(TipoGuardieLadri ruolo)
    {
        // The role comes first: the outfit, the torch, Nascosto and PoseAtDoor all depend on it.
        // Nascosto in turn sets the mood that PoseAtDoor draws, so those two calls keep their
        // order as well.
        this.ruolo = ruolo;
        (timerPosizioneRandom, timerTentaDiPrendereMoneta) = (0, 0);
        personaggio.myRigid.Position = posizioneIniziale;
        personaggio.currentOutfit = IsLadro() ? Outfit.Thief : Outfit.Guard;
        personaggio.currentPose = null;
        // Only the guard's torch is lit. LookAround asks the other figure's torch, and runs for
        // the thief alone.
        fascioLuce.GameObject.SetActive(!IsLadro());
        isColpitoDalFascio = isInOmbra = false;
        Nascosto();
        PoseAtDoor();
    }

    /// <summary>Leaves its place before the door, which opens.</summary>
    public void EnterYard(float seconds)
    {
        // The order drops only when the shrinking is done. At YardOrder the figure lies under the
        // cover, so dropping it sooner would make it vanish halfway.
        VelmaroTween.Scala(personaggio.mesh.GameObject, 1, seconds).SetOnComplete(() => personaggio.look.Order = YardOrder);
    }

    /// <summary>Freezes it, or lets it run.</summary>
    public void SetCanTap(bool valore)
    {
        personaggio.Enabled = valore;
        // A kinematic body is not pushed by others, so a frozen figure stays where it is.
        personaggio.myRigid.Kind = valore ? BodyKind.Dynamic : BodyKind.Kinematic;
        personaggio.Blocca();
        personaggio.Fermati();
        tremolio.Mute = !valore;
    }

    /// <summary>Hands up.</summary>
    public void Surrender()
    {
        // Nascosto ends the sweat, the trembling and the slowness first. The pose is shown at once
        // and also kept as currentPose, until ImpostaPersonaggio clears it.
        Nascosto();
        personaggio.look.Picture = personaggio.currentPose = GuardsArt.HandsUp(giocatore);
    }

    protected override void Created() => posizioneIniziale = Transform.Position2;

    protected override void Frame()
    {
        if (!controller.matchInCorso) return;
        if (IsLadro())
        {
            LookAround();
            Collect();
        }
        // The bot goes before the stick. With no stick, or one that is not held, the figure is
        // told to stop.
        if (CPU) Think();
        else if (stick is { isPremuto: true }) personaggio.Corri(stick.direzione);
        else personaggio.Fermati();
    }

    /// <summary>While the door hides the yard, everybody sees who is thief now and who is guard.</summary>
    private void PoseAtDoor()
    {
        personaggio.look.Picture = RunnerLook.Of(personaggio.currentOutfit, giocatore, personaggio.mood, 0);
        personaggio.look.Order = DoorOrder;
        personaggio.mesh.LocalAngle = Rotations.AngleOf(new Vector2(0, giocatore.ToForward()));
        VelmaroTween.Scala(personaggio.mesh.GameObject, Near, DoorSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    private void LookAround()
    {
        FascioTorcia torch = Other.fascioLuce;
        isColpitoDalFascio = torch.Hits(Transform.Position2);
        // A thief behind an obstacle is hit by the beam but not seen. Both flags are kept because
        // the bot treats a shadow as shelter and goes on collecting there.
        isInOmbra = isColpitoDalFascio && torch.IsInShadow(Transform.Position2);
        bool isSeen = isColpitoDalFascio && !isInOmbra;
        // Scoperto and Nascosto start fades and particles, so they run when the state changes and
        // not in each frame.
        if (isSeen == isDiscovered) return;
        if (isSeen) Scoperto();
        else Nascosto();
    }

    private void Scoperto()
    {
        isDiscovered = true;
        timerDecisione = Decision;
        gocceSudore.Play();
        VelmaroTween.Audio(tremolio, 1, TremorSeconds).SetCancellaTweenSimili(true);
        personaggio.mood = Mood.Shocked;
        (personaggio.velocitaCorsa, personaggio.velocitaMassima) = (velocitaLadro * Dazzled, velocitaMassimaLadro * Dazzled);
    }

    /// <summary>
    /// Also serves the guard: ImpostaPersonaggio calls it for either role to set mood and speeds,
    /// so ruolo must be right by then.
    /// </summary>
    private void Nascosto()
    {
        isDiscovered = false;
        gocceSudore.Stop();
        VelmaroTween.Audio(tremolio, 0, .75f).SetCancellaTweenSimili(true);
        personaggio.mood = IsLadro() ? Mood.Happy : Mood.Angry;
        (personaggio.velocitaCorsa, personaggio.velocitaMassima) = IsLadro() ? (velocitaLadro, velocitaMassimaLadro) : (velocitaGuardia, velocitaMassimaGuardia);
    }

    private void Collect()
    {
        // Only the nearest piece is tried, so a frame takes one at most. The lookup may find
        // nothing, and it takes nothing itself: Prendi does that.
        if (controller.PrendiMonetaPiuVicina(Transform.Position2) is not { } money || Vector2.Distance(money.Transform.Position2, Transform.Position2) > MoneyReach) return;
        timerTentaDiPrendereMoneta = 0;
        money.Prendi();
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, money.Transform.Position, Palette.Sun, .8f, CoinOrder);
        Sounds.Coin.Play();
        controller.AumentaPunteggioGiocatore(giocatore, money.valore, chiamaCallbackVittoriaAutomatica: false, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno);
    }

    private void Think()
    {
        float strength = controller.difficoltaCalcolata;
        if (IsLadro()) ThinkAsThief(strength);
        else ThinkAsGuard(strength);
        // Closes part of the gap in each frame: at 1/60 second, 25 / 60 or about .42 of it. The
        // clamp matters from .04 seconds on, where a slow frame would otherwise overshoot.
        direzioneVoluta = Vector2.Lerp(direzioneVoluta, direzioneFuga, Math.Clamp(World.Clock.DeltaTime * Response, 0, 1));
        // A thief's force runs from .6 to 1, so strength .5 gives .8. The guard has no factor here
        // because its chase is already scaled by strength.
        personaggio.Corri(direzioneVoluta * (IsLadro() ? float.Lerp(MinForce, 1, strength) : 1));
    }

    private void ThinkAsThief(float strength)
    {
        float seconds = World.Clock.DeltaTime;
        Vector2 here = Transform.Position2;
        Loot? money = controller.PrendiMonetaPiuVicina(here);
        // The time grows only while the thief is collecting, so running from the guard does not
        // use up its patience. Collect sets it back to 0.
        if (timerTentaDiPrendereMoneta > tempoMassimoPerRaccogliereMoneta)
        {
            money = controller.PrendiNuovaMoneta(money);
            timerTentaDiPrendereMoneta = 0;
        }
        // A near guard comes before everything else, even the beam.
        if (Vector2.Distance(here, Other.Transform.Position2) < sogliaFugaDallaGuardia)
        {
            // The pull towards the middle grows with the distance from it. With strength .5, a
            // thief at (5, 9) and a guard at (5, 7), away is (0, 1) and the pull is .08 * (5, 9) =
            // (.4, .72). The sum (-.4, .28) leads out along the wall instead of into the corner.
            stato = Stato.FugaDallaGuardia;
            // The better it is, the less it lets itself be driven into a corner.
            direzioneFuga = Vector2.Normalize(Vector2.Normalize(here - Other.Transform.Position2) - here * (CornerFear * strength));
        }
        else if (!isColpitoDalFascio || isInOmbra)
        {
            stato = Stato.RaccoltaMonete;
            timerTentaDiPrendereMoneta += seconds;
            // With no money about, the last direction stays.
            if (money is not null) direzioneFuga = Vector2.Normalize(money.Transform.Position2 - here);
        }
        else
        {
            stato = Stato.FugaDalFascio;
            timerDecisione += seconds;
            // The chosen side is kept for a second. Choosing again in each frame could make the
            // thief waver between left and right.
            if (timerDecisione <= Decision) return;
            timerDecisione = 0;
            // Sideways is the short way out of a beam. Each side is measured by a ray that meets
            // only the Walls layer and counts 20 when it hits nothing; if both are equal, -right
            // wins.
            Vector2 right = Other.fascioLuce.Transform.Right.AsVector2();
            direzioneFuga = FreeDistance(right) > FreeDistance(-right) ? right : -right;
        }
    }

    /// <summary>How far it could run this way.</summary>
    private float FreeDistance(Vector2 way) => World.Physics2D.Raycast(Transform.Position2, way, LongRange, 1 << GuardsTemplate.Walls)?.Distance ?? LongRange;

    private void ThinkAsGuard(float strength)
    {
        timerPosizioneRandom += World.Clock.DeltaTime;
        Vector2 chase = Vector2.Normalize(Other.Transform.Position2 - Transform.Position2) * strength;
        // Periods alternate. With insegui the guard follows the thief frame by frame; without it,
        // it keeps the direction picked when the period began. The first period lasts 3 seconds
        // without insegui and direzioneFuga is still zero, so a new guard waits.
        if (timerPosizioneRandom < sogliaTimerRandom)
        {
            if (insegui) direzioneFuga = chase;
            return;
        }
        (timerPosizioneRandom, sogliaTimerRandom, insegui) = (0, World.Random.Between(.5f, 1.5f), !insegui);
        // Strength .4 gives a random direction in 60 of 100 cases and the thief's in the rest; at
        // 1 it is the thief's each time. The pick lasts only in a period without insegui, since
        // otherwise the next frame replaces it with the chase.
        direzioneFuga = World.Random.NextSingle() < 1 - strength ? Chance.Direction(World.Random).AsVector2() : chase;
    }
}
