using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>Sits on its branch, follows the dragonfly with both eyes, and shoots its tongue where its owner points.</summary>
public sealed class Camaleonte : Component
{
    private const float MoveSeconds = .3f, FullSeconds = .4f, SatisfiedSeconds = .25f, ImpactSize = .4f, NoTongue = .01f;

    /// <summary>Keys point less finely and later than a finger: so far, the tongue goes by itself to where the dragonfly will be.</summary>
    private const float KeysHelp = .9f, Lead = .8f;
    private const int ImpactOrder = 100, Struggles = 5;
    private static readonly Curve swing = CurvaAnimazione.Pulse();
    private Vector3 posizioneDentro;
    private float timerFrequenzaCPU, waiting;

    /// <summary>Seconds of the tongue's way out and back, and how it moves.</summary>
    public required float velocitaColpo { get; init; }
    public required Curve curvaColpo { get; init; }
    public required float velocitaRitrarre { get; init; }
    public required Curve curvaRitrarre { get; init; }

    /// <summary>Seconds without a shot after which it cannot hold back and snaps at nothing, so that nobody waits for ever.</summary>
    public required float patience { get; init; }

    /// <summary>The tongue, and the same in ink below it.</summary>
    public required Corda[] lingua { get; init; }
    public required Transform posizioneInizialeLingua { get; init; }
    public required GameObject posizioneFinaleLingua { get; init; }

    /// <summary>Where it waits out of view.</summary>
    public required Vector3 posizioneFuori { get; init; }

    /// <summary>Where it lies in wait, with no more than its eyes in view.</summary>
    public required Vector3 ambushPosition { get; init; }
    public required GameObject mesh { get; init; }
    public required Transform testa { get; init; }
    public required ChameleonEyes eyes { get; init; }

    /// <summary>Red's looks and blue's.</summary>
    public required IReadOnlyList<ChameleonSkin> skins { get; init; }

    /// <summary>What its owner touches, and the keys that do it for red and for blue.</summary>
    public required Touchable triggerTouchable { get; init; }
    public required IReadOnlyList<SeatControl> aimKeys { get; init; }
    public ControllerCamaleonti controller => field ??= GameObject.NeedInParents<ControllerCamaleonti>();

    public bool canLick { get; set; }

    /// <summary>Misses of this turn.</summary>
    public int tentativi { get; private set; }
    public bool isLinguaFuori { get; private set; }

    private LibellulaCamaleonte libellula => controller.libellulaCamaleonte;

    public void OnPress(Tocco tocco)
    {
        controller.SomebodyAims();
        Vector2 place = tocco.posizioneWorld.AsVector2();
        if (aimKeys[(int)controller.turnoCamaleonte].Aim is { } keys && Vector2.Distance(keys, tocco.posizionePixel.AsVector2()) < 1)
        {
            Vector2 way = libellula.Ahead(Lead) - place;
            place += way * MathF.Min(1, KeysHelp / MathF.Max(way.Length(), .01f));
        }
        Colpisci(new(place, 0));
    }

    public void Colpisci(Vector3 posizione)
    {
        if (controller.canTap && canLick && !isLinguaFuori) Run(StrikeCo(posizione with { Z = 0 }));
    }

    /// <summary>Peeps over the edge, so that both see whose turn comes.</summary>
    public void Peek()
    {
        // It may still be leaving, and would hide at the end of that.
        VelmaroTween.Cancella(GameObject);
        mesh.SetActive(true);
        VelmaroTween.Muovi(GameObject, ambushPosition, MoveSeconds).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Entra()
    {
        mesh.SetActive(true);
        (canLick, timerFrequenzaCPU, tentativi) = (false, 0, 0);
        VelmaroTween.Muovi(GameObject, posizioneDentro, MoveSeconds).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Sounds.Footstep.Play(.8f, .06f);
    }

    public void Esci()
    {
        canLick = false;
        VelmaroTween.Muovi(GameObject, posizioneFuori, MoveSeconds).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn).SetOnComplete(() => mesh.SetActive(false));
    }

    public void Colora(Giocatore giocatore)
    {
        foreach (ChameleonSkin skin in skins) skin.Show(skin.giocatore == giocatore);
        HandOverControls(giocatore);
    }

    /// <summary>From now on only that side's fingers and keys point.</summary>
    public void HandOverControls(Giocatore giocatore)
    {
        triggerTouchable.CancellaTuttiTocchi();
        triggerTouchable.GameObject.SetActive(!controller.CPU || giocatore == Giocatore.ROSSO);
        foreach (SeatControl control in aimKeys) control.Enabled = control.Seat == giocatore.ToSeat();
    }

    protected override void Started()
    {
        posizioneDentro = Transform.Position;
        Transform.Position = ambushPosition;
        Extend(posizioneInizialeLingua.Position, 0);
    }

    protected override void Frame()
    {
        timerFrequenzaCPU += World.Clock.DeltaTime;
        waiting = canLick && controller.canTap && !isLinguaFuori ? waiting + World.Clock.DeltaTime : 0;
        if (controller.IsBots(controller.turnoCamaleonte) && canLick && controller.canTap) StrikeCPU();
        else if (waiting > patience) SnapAtNothing(libellula.areaMovimento);
    }

    protected override void LateFrame()
    {
        if (!isLinguaFuori) Extend(posizioneInizialeLingua.Position, 0);
    }

    private void SnapAtNothing(Box air) => Colpisci(air.centro with { X = libellula.Transform.Position.X < air.centro.X ? air.xMassima : air.xMinima });

    private void StrikeCPU()
    {
        float strength = Math.Clamp(controller.difficoltaCalcolata, 0, 1);
        if (timerFrequenzaCPU < VelmaroFramework.Lerpa(controller.intervalloFrequenzaCPU, strength)) return;
        timerFrequenzaCPU = 0;
        Vector3 error = Chance.Direction(World.Random) * MathF.Cbrt(World.Random.NextSingle()) * VelmaroFramework.Lerpa(controller.intervalloPrecisioneCPU, strength);
        Vector3 aim = new Vector3(libellula.Ahead(1), 0) + error;
        Colpisci((aim with { Z = 0 }).ClampBox(libellula.areaMovimento));
    }

    private IEnumerator StrikeCo(Vector3 target)
    {
        isLinguaFuori = true;
        Vector3 root = posizioneInizialeLingua.Position;
        foreach (Corda rope in lingua) rope.estensioneMassima = root.Distanza2D(target);
        Run(TurnHeadCo(target));
        // The roles may swap before the tongue is back.
        ChameleonSkin skin = skins[(int)controller.turnoCamaleonte];
        skin.testa.Strike(ChameleonArt.Head(skin.giocatore, Mouth.Open));
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / velocitaColpo)
        {
            Extend(target, curvaColpo.At(t));
            yield return null;
        }
        Extend(target, 1);
        bool isCaught = Hit(target);
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / velocitaRitrarre)
        {
            Extend(target, 1 - curvaRitrarre.At(t));
            if (isCaught) libellula.Transform.Position = posizioneFinaleLingua.Transform.Position;
            yield return null;
        }
        isLinguaFuori = false;
        if (isCaught) yield return SwallowCo(skin);
        else
        {
            skin.testa.Relax();
            if (tentativi >= controller.tentativiMassimi) controller.CambiaTurno();
        }
    }

    /// <returns>Whether the dragonfly was there.</returns>
    private bool Hit(Vector3 target)
    {
        bool isCaught = libellula.Transform.Position.Distanza2D(target) < libellula.raggio;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, target, new(0, 0, 0), ImpactSize, ImpactOrder);
        Sounds.Slap.Play(1.3f, .1f);
        if (isCaught)
        {
            Moment.Point(target.AsVector2(), controller.turnoCamaleonte, ChameleonSounds.Slurp);
            float meal = velocitaRitrarre + FullSeconds + SatisfiedSeconds;
            if (!controller.PrendiLibellula(meal)) controller.CambiaTurno(meal);
        }
        else
        {
            tentativi++;
            libellula.Ridi();
            controller.ColpoMancato();
        }
        return isCaught;
    }

    /// <summary>Its cheeks are full, they hum, and the wings stick out; then all of it goes down at once.</summary>
    private IEnumerator SwallowCo(ChameleonSkin skin)
    {
        Figure face = skin.testa;
        libellula.Vanish();
        face.Strike(ChameleonArt.Head(skin.giocatore, Mouth.Full));
        Sounds.Buzz.Play(1.5f, volume: .8f);
        for (int i = 0; i < Struggles; i++)
        {
            face.Squash(i % 2 == 0 ? 1 : -.6f);
            yield return Wait.Seconds(FullSeconds / Struggles);
        }
        face.Relax();
        face.Squash(-1.4f);
        eyes.Roll(SatisfiedSeconds);
        ChameleonSounds.Gulp.Play();
    }

    private IEnumerator TurnHeadCo(Vector3 target)
    {
        float angle = MathF.IEEERemainder(Rotations.AngleOf((target - testa.Position).AsVector2()), 360), seconds = velocitaColpo + velocitaRitrarre;
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / seconds)
        {
            testa.LocalAngle = angle * swing.At(t);
            yield return null;
        }
        testa.LocalAngle = 0;
    }

    /// <summary>Puts the tongue's tip on its way between the mouth and a place.</summary>
    private void Extend(Vector3 target, float share)
    {
        Vector3 root = posizioneInizialeLingua.Position;
        posizioneFinaleLingua.Transform.Position = Vector3.Lerp(root + new Vector3(0, NoTongue, 0), target, share);
        bool isSeen = share > 0;
        posizioneFinaleLingua.SetActive(isSeen);
        foreach (Corda rope in lingua) rope.GameObject.SetActive(isSeen);
    }
}
