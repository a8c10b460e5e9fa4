using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Pool;

/// <summary>
/// Two people shoot in turns at a table with seven balls for each and the black, which decides the match: whoever sinks it wins if the own
/// seven are down, and loses if not.
/// </summary>
public sealed partial class ControllerPool : ControllerLivello
{
    private const int BallsEach = PoolTemplate.BallsEach, PocketChannel = 5, WhistleChannel = 1;
    private const float WhiteSeconds = .5f, TintSeconds = .3f, MarkSeconds = .3f;
    private int palleInBucaROSSEnelTurno, palleInBucaBLUnelTurno;

    /// <summary>Who shoots.</summary>
    public Giocatore turno { get; private set; }
    public required PallaBiliardoBianca pallaBiancaScript { get; init; }

    /// <summary>Every ball, the white one first.</summary>
    public required TagPallaBiliardo[] listaPalle { get; init; }
    public required BallRack redRack { get; init; }
    public required BallRack blueRack { get; init; }
    public required Camera telecamera { get; init; }
    public required Stillness stillness { get; init; }

    /// <summary>Grows around the cue ball when it may be shot.</summary>
    public required SpriteRenderer indicatorePallaFerma { get; init; }

    /// <summary>Where the cue ball begins, and returns to from a pocket.</summary>
    public required Transform posizioneBiancaIniziale { get; init; }

    /// <summary>Balls that are slower than this lie down at the edge of a pocket.</summary>
    public required float velocitaMassimaPerEntrareInBuca { get; init; }

    /// <summary>What happens when the black falls too early.</summary>
    public required Mockery mockery { get; init; }
    public required NearMiss nearMiss { get; init; }

    /// <summary>Shots that are over.</summary>
    public int numeroTiri { get; private set; }
    public bool isFallo { get; private set; }
    public bool isAzioneFinita { get; private set; } = true;
    public bool biancaHaColpito { get; set; }

    public Body2D WhiteBall => pallaBiancaScript.myRigidbody;
    private bool TurnoCPU => IsBots(turno);

    /// <summary>Sets the table before anything on it takes its measure.</summary>
    protected override void Created()
    {
        MatchController match = MatchController.Instance!;
        turno = match.CPU ? Giocatore.BLU : match.GetNextStartingPlayer().Inverso();
        telecamera.Background = turno.Inverso().ToPlayer().GetBackgroundColor();
        if (turno == Giocatore.BLU) return;
        // Blue breaks: the table is set for the other end.
        foreach (TagPallaBiliardo ball in listaPalle) ball.myRigidbody.Position *= -1;
        posizioneBiancaIniziale.Position *= -1;
    }

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        CambiaTurno();
        ShowStill();
    }

    protected override void PhysicsStep()
    {
        WhiteBall.Drag = PoolTemplate.WhiteDrag(WhiteBall.Velocity.Length());
        if (!isAzioneFinita) nearMiss.Watch(Target);
        if (!isAzioneFinita && stillness.IsStill && !Array.Exists(listaPalle, static ball => VelmaroTween.IsTweening(ball.GameObject))) AzioneFinita();
    }

    /// <summary>The cue ball met its first ball.</summary>
    public void FirstContact(TipoPallaBiliardo ball)
    {
        if (ball == turno.Inverso().ToBall() && numeroTiri > 0) Fallo();
        if (ball == TipoPallaBiliardo.NERA && GetPunteggioGiocatore(turno) < BallsEach) Fallo();
    }

    /// <summary>A ball came over a pocket.</summary>
    public void PallaInBuca(Body2D body, Pocket pocket)
    {
        if (body.Get<TagPallaBiliardo>() is not { } ball || body.Velocity.Length() <= velocitaMassimaPerEntrareInBuca) return;
        pocket.Sink(body);
        switch (ball.tipoPalla)
        {
            case TipoPallaBiliardo.ROSSA: Count(Giocatore.ROSSO, ball, pocket, ref palleInBucaROSSEnelTurno, redRack); break;
            case TipoPallaBiliardo.BLU: Count(Giocatore.BLU, ball, pocket, ref palleInBucaBLUnelTurno, blueRack); break;
            case TipoPallaBiliardo.BIANCA:
                PoolSounds.Pocket.Play(channel: PocketChannel);
                VelmaroTween.DelayedCall(GameObject, BiancaInBuca, WhiteSeconds);
                break;
            case TipoPallaBiliardo.NERA: NeraInBuca(pocket); break;
        }
    }

    public void Fallo()
    {
        if (isAzioneFinita || isFallo) return;
        isFallo = true;
        Sounds.Whistle.Play(channel: WhistleChannel);
    }

    private void Count(Giocatore side, TagPallaBiliardo ball, Pocket pocket, ref int potted, BallRack rack)
    {
        potted++;
        Moment.Point(pocket.Transform.Position2, side, PoolSounds.Pocket);
        AumentaPunteggioGiocatore(side, chiamaCallbackVittoriaAutomatica: false);
        rack.Show(GetPunteggioGiocatore(side));
        if (side != turno) Fallo();
        else if (ball.cushions > 0) Sounds.Cheer.Play(volume: .8f);
    }

    private void BiancaInBuca()
    {
        Pocket.GiveBack(WhiteBall, FreeSpot.Near(World.Physics2D, posizioneBiancaIniziale.Position2, PoolTable.BallRadius, PoolTemplate.BallMask(World), PoolTable.Cloth));
        Fallo();
        if (biancaHaColpito) stillness.Stop();
        else AzioneFinita();
    }

    private void NeraInBuca(Pocket pocket)
    {
        stillness.Stop();
        bool isEarned = GetPunteggioGiocatore(turno) >= BallsEach;
        if (!isEarned) mockery.Ridi(pocket.Transform.Position2);
        Vittoria(isEarned ? turno : turno.Inverso(), isEarned ? 0 : Mockery.Seconds);
    }

    private void AzioneFinita()
    {
        stillness.Stop();
        numeroTiri++;
        bool potted = (turno == Giocatore.ROSSO ? palleInBucaROSSEnelTurno : palleInBucaBLUnelTurno) > 0, passes = !biancaHaColpito || isFallo || !potted;
        nearMiss.Finish(isMissed: !potted && !isFallo && !vinto);
        (palleInBucaROSSEnelTurno, palleInBucaBLUnelTurno, isFallo, isAzioneFinita) = (0, 0, false, true);
        if (vinto) return;
        if (passes) CambiaTurno();
        else if (TurnoCPU) TiroCPU();
        ShowStill();
    }

    private void CambiaTurno()
    {
        turno = turno.Inverso();
        VelmaroTween.Colore(telecamera.GameObject, telecamera.Background!.Value, turno.ToPlayer().GetBackgroundColor(), TintSeconds)
            .SetOnUpdate((Color color) => telecamera.Background = color);
        controller.Turno(turno);
        slingshot.Color = turno.ToColor();
        if (TurnoCPU) TiroCPU();
    }

    private void ShowStill()
    {
        indicatorePallaFerma.Color = turno.ToColor();
        VelmaroTween.Cancella(indicatorePallaFerma.GameObject);
        VelmaroTween.Scala(indicatorePallaFerma.GameObject, 1, MarkSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }
}
