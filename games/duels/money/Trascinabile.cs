using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>
/// A coin or a note. It goes to the middle of all places that its fingers pull it to, so several of them play tug of war. A note that is
/// pulled too far apart tears.
/// </summary>
public sealed class Trascinabile : Component, ITriggers2D
{
    private const float Haste = 1.5f, Slope = 20, Tear = 1.7f, ScreenPerTear = .5f, BirthSeconds = .25f, TearVolume = .9f;

    /// <summary>Money that nobody holds is gone after so many seconds. Else what nobody wants would fill the counter for ever.</summary>
    private const float Patience = 9, FadeSeconds = 1.5f;
    private readonly List<(Tocco Tocco, RampinoRubasoldi Hook)> grips = [];
    private Vector3 direzione;
    private float current, lonely;

    /// <summary>The share of its way that it makes in a second.</summary>
    public float velocita { get; init; } = 10;
    public required bool isBanconota { get; init; }

    /// <summary>How far from its middle hooks hold it.</summary>
    public required float bordo { get; init; }

    /// <summary>How far from the middle it can be pulled: beside the window nobody would find it, and under the way out nobody could take it.</summary>
    public required Vector2 edge { get; init; }
    public required Transform mesh { get; init; }
    public required SpriteRenderer spriteRenderer { get; init; }

    /// <summary>How it looks at rest and while two pull.</summary>
    public required Picture calm { get; init; }
    public required Picture scream { get; init; }
    public required Collider2D colliderOggetto { get; init; }
    public required Touchable touchable { get; init; }
    public PoolSystem? tornPool { get; init; }
    public required Sound suonoStrappo { get; init; }
    public ControllerRubasoldi controllerLivello => field ??= GameObject.NeedInParents<ControllerRubasoldi>();

    /// <summary>Eaten by a safe.</summary>
    public bool inCassaforte { get; private set; }
    public int GripCount => grips.Count;

    /// <summary>Still on the counter.</summary>
    public bool IsFree => GameObject.ActiveSelf && !inCassaforte;

    public bool IsHeldBy(Seat seat)
    {
        foreach ((Tocco tocco, _) in grips)
            if (tocco.seat == seat) return true;
        return false;
    }

    public void OnPress(Tocco tocco)
    {
        if (!controllerLivello.canTap || inCassaforte || grips.Exists(each => each.Tocco == tocco)) return;
        if (controllerLivello.poolRampini.Istanzia(tocco.planeWorldPosition) is not { } hook) return;
        grips.Add((tocco, hook.Need<RampinoRubasoldi>()));
        lonely = 0;
        spriteRenderer.SetAlpha(1);
        Sounds.Ratchet.Knock(.7f);
    }

    public void OnRelease(Tocco tocco)
    {
        int index = grips.FindIndex(each => each.Tocco == tocco);
        if (index >= 0) Release(index);
    }

    /// <summary>Drops all fingers with their hooks.</summary>
    public void PulisciTocchi()
    {
        while (GripCount > 0) Release(GripCount - 1);
    }

    private void Release(int index)
    {
        grips[index].Hook.GameObject.SetActive(false);
        grips.RemoveAt(index);
    }

    public void StrappaBanconota()
    {
        suonoStrappo.Play(volume: TearVolume);
        Moment.Round(Transform.Position2, null, Sounds.Groan);
        tornPool?.Instantiate(Transform.Position, Transform.Rotation);
        PulisciTocchi();
        controllerLivello.Lose();
        GameObject.SetActive(false);
    }

    /// <summary>Flies into a safe and is gone.</summary>
    public void Cash(Vector3 safe, float seconds)
    {
        VelmaroTween.Cancella(GameObject);
        inCassaforte = true;
        colliderOggetto.Enabled = false;
        VelmaroTween.Muovi(GameObject, safe, seconds).SetOnComplete(() => GameObject.SetActive(false));
        VelmaroTween.Scala(GameObject, 0, seconds);
        VelmaroTween.Alpha(spriteRenderer, 0, seconds);
    }

    protected override void Created()
    {
        touchable.eventiTocco.onPress.Wire(OnPress);
        touchable.eventiTocco.onRelease.Wire(OnRelease);
        touchable.eventiTocco.onCancel.Wire(OnRelease);
    }

    protected override void OnEnabled()
    {
        (inCassaforte, colliderOggetto.Enabled, current, lonely) = (false, true, velocita, 0);
        (spriteRenderer.Color, spriteRenderer.Picture) = (Color.White, calm);
        (Transform.LocalAngle, mesh.LocalScale) = (0, Vector3.One);
        direzione = Transform.Position + Vector3.UnitY * (World.Random.Next(2) == 0 ? 1 : -1);
        VelmaroTween.Scala(GameObject, 1, BirthSeconds).SetFrom(new Vector3(.01f)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    protected override void OnDisabled() => PulisciTocchi();

    protected override void Frame()
    {
        if (inCassaforte) return;
        float seconds = World.Clock.DeltaTime;
        Vector2 lean = Vector2.UnitY;
        current = velocita;
        if (GripCount > 0)
        {
            direzione = Tira();
            current *= Haste;
            lean.X = direzione.X / Slope * (direzione.Y > 0 ? 1 : -1);
        }
        else if (GrowLonely(seconds)) return;
        Transform.LocalAngle = Rotations.TurnTowards(Transform.LocalAngle, lean, Math.Clamp(seconds, 0, 1));
        if (isBanconota && Stretch(Math.Clamp(2 * seconds * current, 0, 1))) return;
        Transform.Position = Vector3.Lerp(Transform.Position, direzione, Math.Clamp(seconds * current, 0, 1));
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (inCassaforte || !other.IsTrigger) return;
        PulisciTocchi();
        other.GameObject.Get<Cassaforte>()?.PrendiSoldo(this);
    }

    /// <summary>It fades first, so that somebody can still save it. True when it is gone.</summary>
    private bool GrowLonely(float seconds)
    {
        lonely += seconds;
        spriteRenderer.SetAlpha(Math.Clamp((Patience - lonely) / FadeSeconds, 0, 1));
        if (lonely < Patience) return false;
        controllerLivello.Lose();
        GameObject.SetActive(false);
        return true;
    }

    /// <summary>The middle of where all fingers want it. Their strings follow.</summary>
    private Vector3 Tira()
    {
        Vector3 sum = Vector3.Zero;
        foreach ((Tocco tocco, RampinoRubasoldi hook) in grips)
        {
            Vector3 finger = tocco.planeWorldPosition;
            sum += finger + tocco.offsetToccoInizialeWorld;
            hook.Tighten(finger.AsVector2(), Transform.Position2, bordo * mesh.LocalScale.Y);
        }
        return new(Vector2.Clamp((sum / GripCount).AsVector2(), -edge, edge), 0);
    }

    /// <summary>Paper gives way a little, and always wants back. True when it has torn.</summary>
    private bool Stretch(float share)
    {
        float length = mesh.LocalScale.Y;
        spriteRenderer.Picture = GripCount > 1 ? scream : calm;
        if (GripCount > 1)
        {
            (float low, float high) = (1, 0);
            foreach ((Tocco tocco, _) in grips) (low, high) = (MathF.Min(low, tocco.posizioneScreen.Y), MathF.Max(high, tocco.posizioneScreen.Y));
            length = float.Lerp(length, 1 + (high - low) / ScreenPerTear, share);
            if (length > Tear)
            {
                StrappaBanconota();
                return true;
            }
        }
        mesh.LocalScale = new(1, float.Lerp(length, 1, share), 1);
        return false;
    }
}
