using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

/// <summary>A head that never stops. Its body grows joint by joint, and goes the way that the head went, over the edges too.</summary>
public sealed class Snake : Component, ITriggers2D
{
    public const string HeadTag = "TestaSerpente";
    private const int SmokeChannel = 3, Neck = 3;
    private const float AppearSeconds = .5f, FadeSeconds = .1f, FadeStep = .05f, LongestFade = .7f, ResetSeconds = .5f, FirstDistance = 1.5f, Steering = .1f;
    private const float BumpStep = .04f, LongestBumps = .7f, BumpSeconds = .3f, Crushed = .45f, BumpPitch = .05f, HighestPitch = 1.6f, BumpPause = .12f, BumpVolume = .65f;
    private const float TongueSeconds = .22f, TonguePause = 1.3f, Fright = 2, FrightSeconds = .25f, NoseDistance = .9f, NodHeight = .45f, Slim = .55f, Fuller = .15f;
    private static readonly float[] turns = [.8f, -.8f, 1.6f, -1.6f];
    private readonly List<RayHit2D> hits = [];
    private Vector3 posizioneIniziale;
    private Quaternion rotazioneIniziale;
    private float timerNuovoPezzo, timerCambioDirezione, sogliaSecondiCambioDirezione = .01f;
    private Vector2 wantedDirezione;

    public required Giocatore giocatore { get; init; }

    /// <summary>Units a second, and how quickly the head turns.</summary>
    public required float modificatoreVelocita { get; init; }
    public required float velocitaLerp { get; init; }
    public required ParticleEmitter particellaFumo { get; init; }
    public required JoystickMobile joystick { get; init; }
    public required Figure figure { get; init; }

    /// <summary>The neck, which touches nobody.</summary>
    public required SpriteRenderer primoPezzo { get; init; }
    public required PoolSystem poolCorpo { get; init; }
    public required float sogliaSecondiNuovoPezzo { get; init; }

    /// <summary>Drawing order of the joint behind the neck; each further one lies below.</summary>
    public required int livelloSprite { get; init; }

    /// <summary>How far ahead the bot sees a body, from the weakest to the strongest.</summary>
    public required Vector2 botSight { get; init; }
    public required int bodyLayer { get; init; }
    public ControllerSnake controllerLivello => field ??= GameObject.NeedInParents<ControllerSnake>();

    /// <summary>Where the head turns to.</summary>
    public Vector2 direzione { get; private set; }
    public bool colluso { get; private set; }

    /// <summary>From the head to the tail.</summary>
    public List<GameObject> listaPezziAggiunti { get; } = [];
    public Vector2 Forward => Transform.Up.AsVector2();
    private bool IsBot => controllerLivello.IsBots(giocatore);

    public void OnJoystickMoved(Vector2 way)
    {
        if (!IsBot) direzione = way == Vector2.Zero ? way : Vector2.Normalize(way);
    }

    public void Avvia()
    {
        particellaFumo.Play();
        Sounds.Puff.Play(channel: SmokeChannel, waitForComplete: true, playOnEmptyChannel: false);
        Segui(true);
    }

    public void Fermo() => Segui(false);

    public void CompariPrimiPezzi()
    {
        foreach (SpriteRenderer part in new[] { primoPezzo, figure.Sprite }) VelmaroTween.Alpha(part, 1, AppearSeconds).SetFrom(0).SetCancellaTweenSimili(true);
    }

    /// <summary>
    /// The head has stopped, and the body runs into it like a train. Then all of it fades, the tail first. Tells the seconds until the next round.
    /// </summary>
    /// <param name="isHeard">One of two trains is enough for the ear.</param>
    public float Bump(bool isHeard = true)
    {
        int n = listaPezziAggiunti.Count;
        float step = MathF.Min(BumpStep, LongestBumps / MathF.Max(n, 1)), fade = MathF.Min(FadeStep, LongestFade / MathF.Max(n, 1)), train = n * step, heard = 0;
        Vector3[] way = [primoPezzo.Transform.Position, .. listaPezziAggiunti.Select(joint => joint.Transform.Position)];
        for (int i = 0; i < n; i++)
        {
            GameObject joint = listaPezziAggiunti[i];
            float pitch = MathF.Min(1 + i * BumpPitch, HighestPitch);
            VelmaroTween.Valore(joint, i + 1, (i + 1) * Crushed, BumpSeconds).SetDelay(i * step).SetCurvaAnimazione(CurvaAnimazione.BackOut())
                .SetOnUpdate(place => joint.Transform.Position = Along(way, place));
            if (isHeard && i * step >= heard)
            {
                heard += BumpPause;
                VelmaroTween.DelayedCall(joint, () => Sounds.Bounce.Play(pitch, volume: BumpVolume), i * step);
            }
            VelmaroTween.Alpha(joint, 0, FadeSeconds).SetDelay(train + BumpSeconds + (n - i) * fade);
        }
        train += BumpSeconds;
        float last = train + MathF.Max(n - 1, 0) * fade + ResetSeconds / 2;
        figure.Daze(last);
        foreach (SpriteRenderer part in new[] { primoPezzo, figure.Sprite }) VelmaroTween.Alpha(part, 0, FadeSeconds).SetDelay(last);
        return train + n * fade + ResetSeconds;
    }

    /// <summary>The other one has crashed.</summary>
    public void Cheer(float seconds)
    {
        figure.Relax();
        figure.Feel(Mood.Joy, seconds);
        figure.Hop(NodHeight, times: 3);
    }

    public void Resetta()
    {
        colluso = false;
        SvuotaCoda();
        foreach (GameObject joint in poolCorpo.oggettiPool)
        {
            VelmaroTween.Cancella(joint);
            joint.Need<SpriteRenderer>().Color = Color.White;
        }
        Transform.Position = posizioneIniziale;
        Transform.Rotation = rotazioneIniziale;
        float forward = giocatore.ToForward();
        direzione = new(0, forward);
        Vector3 back = new(0, -forward * FirstDistance, 0);
        Put(primoPezzo.GameObject, posizioneIniziale + back / 2);
        if (listaPezziAggiunti.Count > 0) Put(listaPezziAggiunti[0], posizioneIniziale + back);
        figure.Relax();
        Avvia();
        CompariPrimiPezzi();
    }

    /// <summary>Free way from the head in a direction, up to a distance. The own neck is no obstacle.</summary>
    public float GetRoom(Vector2 way, float distance)
    {
        World.Physics2D.CircleCastAll(Transform.Position2, .5f, way, distance, hits, bodyLayer);
        foreach (RayHit2D hit in hits)
            if (hit.Collider.GameObject != GameObject && !IsNeck(hit.Collider.GameObject)) return hit.Distance;
        return distance;
    }

    /// <summary>Of some ways around one, the one with the most room.</summary>
    public Vector2 Dodge(Vector2 way, float distance)
    {
        if (GetRoom(way, distance) >= distance) return way;
        (Vector2 best, float room) = (way, 0);
        foreach (float angle in turns)
        {
            Vector2 other = Vector2.Transform(Forward, Matrix3x2.CreateRotation(angle));
            float free = GetRoom(other, distance * 2);
            if (free > room) (best, room) = (other, free);
        }
        return best;
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (colluso || !controllerLivello.isCounting || IsNeck(other.GameObject)) return;
        bool isHead = other.GameObject.Tag == HeadTag;
        if (!isHead && other.Get<SeguiCatenaFisso>() is null) return;
        colluso = true;
        figure.Squash(2);
        // Two heads are told of the same blow.
        if (isHead && controllerLivello.Di(giocatore.Inverso()).colluso) return;
        Vector2 nose = controllerLivello.IntoView(Transform.Position2 + Forward * NoseDistance);
        Moment.Round(nose, isHead ? null : giocatore.Inverso(), isHead ? SnakesSounds.Heads : SnakesSounds.Hiss);
        controllerLivello.Punto(isHead ? Giocatore.ROSSO : giocatore.Inverso(), isHead);
    }

    protected override void Started()
    {
        (posizioneIniziale, rotazioneIniziale) = (Transform.Position, Transform.Rotation);
        direzione = Forward;
        // Everybody finds their own while the countdown runs.
        CompariPrimiPezzi();
    }

    protected override void Frame()
    {
        if (!controllerLivello.canTap) return;
        float seconds = World.Clock.DeltaTime;
        if (IsBot) Guida(seconds);
        timerNuovoPezzo += seconds;
        if (timerNuovoPezzo >= sogliaSecondiNuovoPezzo)
        {
            timerNuovoPezzo = 0;
            AggiungiPezzo();
        }
        Vector2 up = Vector2.Lerp(Forward, direzione, Math.Clamp(seconds * velocitaLerp, 0, 1));
        if (up.LengthSquared() > 1e-6f) Transform.LocalAngle = Rotations.AngleOf(up);
        Transform.Position = controllerLivello.Teleport(Transform.Position + Transform.Up * (seconds * modificatoreVelocita));
        if (GetRoom(Forward, Fright) < Fright) figure.Feel(Mood.Shocked, FrightSeconds);
        else if ((World.Clock.Time + (giocatore == Giocatore.BLU ? TonguePause / 2 : 0)) % TonguePause < seconds) figure.Strike(SnakesArt.Tongue(giocatore), TongueSeconds);
    }

    private void Guida(float seconds)
    {
        timerCambioDirezione += seconds;
        if (timerCambioDirezione > sogliaSecondiCambioDirezione)
        {
            timerCambioDirezione = 0;
            sogliaSecondiCambioDirezione = VelmaroFramework.Random(controllerLivello.GetActionThreshold());
            Snake red = controllerLivello.serpenteRosso;
            Vector2 noise = Chance.Direction(World.Random).AsVector2(), away = Transform.Position2 - red.Transform.Position2;
            wantedDirezione = controllerLivello.impostazioneDifficolta switch
            {
                Difficolta.Hard => -red.Forward,
                Difficolta.Easy => noise + (away == Vector2.Zero ? away : Vector2.Normalize(away)),
                _ => noise - red.Forward,
            };
            if (wantedDirezione != Vector2.Zero) wantedDirezione = Vector2.Normalize(wantedDirezione);
        }
        // The stronger it is, the earlier it sees what it would run into.
        float sight = VelmaroFramework.Lerpa(botSight, controllerLivello.difficoltaCalcolata);
        Vector2 safe = Dodge(Forward, sight);
        direzione = safe == Forward ? Vector2.Lerp(direzione, wantedDirezione, Steering) : safe;
        joystick.SetDirezione(direzione);
    }

    private void AggiungiPezzo()
    {
        GameObject last = listaPezziAggiunti.Count > 0 ? listaPezziAggiunti[^1] : primoPezzo.GameObject;
        if (poolCorpo.Istanzia(last.Transform.Position) is not { } joint) return;
        SeguiCatenaFisso follower = joint.Need<SeguiCatenaFisso>();
        follower.target = last.Transform;
        follower.SvuotaLista();
        follower.attivo = true;
        int index = listaPezziAggiunti.Count;
        listaPezziAggiunti.Add(joint);
        joint.Transform.LocalScale = new(Slim);
        SpriteRenderer look = joint.Need<SpriteRenderer>();
        (look.Order, look.Picture) = (livelloSprite - index, SnakesArt.Joint(giocatore, index % 2 == 0));
        // It tapers towards its tail; the joints further ahead have their full size.
        for (int i = Math.Max(0, index - (int)MathF.Ceiling((1 - Slim) / Fuller)); i <= index; i++)
            VelmaroTween.Scala(listaPezziAggiunti[i], MathF.Min(Slim + (index - i) * Fuller, 1), AppearSeconds).SetCancellaTweenSimili(true);
    }

    /// <summary>All joints but the first go back.</summary>
    private void SvuotaCoda()
    {
        for (int i = 1; i < listaPezziAggiunti.Count; i++) listaPezziAggiunti[i].SetActive(false);
        if (listaPezziAggiunti.Count > 1) listaPezziAggiunti.RemoveRange(1, listaPezziAggiunti.Count - 1);
    }

    private void Segui(bool follows)
    {
        primoPezzo.GameObject.Need<SeguiCatenaFisso>().attivo = follows;
        foreach (GameObject joint in listaPezziAggiunti) joint.Need<SeguiCatenaFisso>().attivo = follows;
    }

    /// <summary>A place between the recorded ones. Two that lie at opposite edges have nothing between them.</summary>
    private Vector3 Along(Vector3[] way, float place)
    {
        int before = Math.Clamp((int)place, 0, way.Length - 1), after = Math.Min(before + 1, way.Length - 1);
        bool isCut = Vector3.Distance(way[before], way[after]) > controllerLivello.larghezzaTeletrasporto * 4;
        return isCut ? way[before] : Vector3.Lerp(way[before], way[after], place - before);
    }

    private static void Put(GameObject joint, Vector3 place)
    {
        joint.Need<SeguiCatenaFisso>().SvuotaLista();
        joint.Transform.Position = place;
    }

    private bool IsNeck(GameObject other)
    {
        for (int i = 0; i < Math.Min(Neck, listaPezziAggiunti.Count); i++)
            if (listaPezziAggiunti[i] == other) return true;
        return false;
    }
}
