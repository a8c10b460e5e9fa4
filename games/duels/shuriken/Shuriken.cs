using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>
/// The star. Whoever has it in their half can take it, drag it and fling it, and bend its flight by another drag. It spins, bounces off the
/// sides, and comes back after every cut, larger and larger: the end of a match falls fast.
/// </summary>
public sealed class Shuriken : Component, IContacts2D
{
    private const float Brake = .95f, StillSpeed = .05f, MaxSpin = 200, KeysSpin = 60, ForcePerDrag = 100, CPUThrowSpeed = 30;
    private const float PatienceSeconds = 8, WarningSeconds = 2, Tremble = .09f, TrembleSpeed = 60;
    private const float GrowsAfter = 25, GrownAfter = 110, Grown = 2, Heavy = 1.3f, Quick = 10;
    private const float RespawnSeconds = .4f, MaxShadow = .5f, ShadowAlpha = .3f, SeenRadius = 1;
    private const int Order = 100;
    private static readonly Color black = new(0, 0, 0);
    private bool wasRaccolto;
    private float effetto, oldY, size = 1;
    private double respawnsAt = double.PositiveInfinity, inHalfSince, began;
    private Giocatore oldSpawnGiocatore, lastThrow;

    public required Body2D myRigid { get; init; }
    public required Draggable scriptDraggable { get; init; }
    public required Touchable scriptTouchable { get; init; }

    /// <summary>The look at rest and the blur of a fast one, with a shadow each. They turn, the shadows' place does not.</summary>
    public required Transform sprite { get; init; }
    public required SpriteRenderer spriteNormale { get; init; }
    public required SpriteRenderer spriteFast { get; init; }
    public required Transform ombra { get; init; }
    public required SpriteRenderer ombraNormale { get; init; }
    public required SpriteRenderer ombraFast { get; init; }
    public required TrailRenderer trail { get; init; }
    public required SuonoInBaseAVelocita scriptSuono { get; init; }

    /// <summary>Units that the view is wide.</summary>
    public required float larghezza { get; init; }

    /// <summary>From its middle to the tips, as long as it is small.</summary>
    public required float lama { get; init; }

    /// <summary>From the middle of the field to where it reappears, and to where it is lost behind the canes.</summary>
    public required float respawnPlace { get; init; }
    public required float farEnd { get; init; }

    /// <summary>Seconds that it flies on after the first cane it cut.</summary>
    public required float secondsAfterCut { get; init; }

    /// <summary>Slower than this it comes to rest; at the greatest speed it spins with so many degrees a second.</summary>
    public float velocitaMinima { get; init; } = 3;
    public float velocitaMassima { get; init; } = 20;
    public float velocitaRotazioneMassima { get; init; } = 1000;
    public ControllerShuriken controller => field ??= GameObject.NeedInParents<ControllerShuriken>();

    public bool heldByCPU { get; private set; }

    /// <summary>In somebody's hand.</summary>
    public bool isRaccolto => heldByCPU || scriptDraggable.numeroVincoli > 0;

    /// <summary>So large that nobody catches it in its flight.</summary>
    public bool IsUnstoppable => size > Heavy && !isRaccolto && myRigid.Velocity.Length() > Quick;

    public void Begin(Giocatore first)
    {
        began = World.Clock.Time;
        oldSpawnGiocatore = first.Inverso();
        // Fingers may already lie on it, but nobody moves it before GO.
        myRigid.Kind = BodyKind.Kinematic;
        Rinasci();
    }

    public void AttivaInterazione()
    {
        scriptDraggable.Enabled = scriptTouchable.Enabled = true;
        myRigid.Kind = BodyKind.Dynamic;
        inHalfSince = World.Clock.Time;
    }

    public void DisattivaInterazione() => scriptDraggable.Enabled = scriptTouchable.Enabled = false;

    /// <summary>A finger has taken hold: one that only bends the flight does not.</summary>
    public void OnBeginDrag(Tocco tocco)
    {
        if (controller.canTap) Prendi();
    }

    /// <summary>A finger that moves while the star flies bends its way. It has to be on the side that threw.</summary>
    public void OnKeep(Tocco tocco)
    {
        float way = tocco.deltaPosizioneScreenSmooth.X * larghezza;
        if (isRaccolto || way == 0 || tocco.planeWorldPosition.Y * lastThrow.ToForward() > 0) return;
        effetto = Math.Clamp(way * ForcePerDrag, -MaxSpin, MaxSpin);
    }

    public void PrendiCPU()
    {
        heldByCPU = true;
        Prendi();
    }

    public void LanciaCPU(Vector2 direzione)
    {
        heldByCPU = false;
        myRigid.Velocity = direzione == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direzione) * CPUThrowSpeed;
    }

    /// <summary>Comes back in the half where it was not the last time.</summary>
    public void Rinasci()
    {
        respawnsAt = double.PositiveInfinity;
        heldByCPU = false;
        scriptDraggable.DistruggiTuttiVincoli();
        oldSpawnGiocatore = oldSpawnGiocatore.Inverso();
        myRigid.Velocity = Vector2.Zero;
        myRigid.Position = new(0, -oldSpawnGiocatore.ToForward() * respawnPlace);
        effetto = 0;
        size = float.Lerp(1, Grown, Math.Clamp(((float)(World.Clock.Time - began) - GrowsAfter) / (GrownAfter - GrowsAfter), 0, 1));
        trail.Clear();
        ChangeHalf();
        oldY = myRigid.Position.Y;
        sprite.LocalScale = ombra.LocalScale = Vector3.Zero;
        foreach (Transform part in new[] { sprite, ombra }) VelmaroTween.Scala(part.GameObject, size, RespawnSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (isRaccolto) return;
        Sounds.Clang.Knock(contact.Speed / velocitaMassima);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(contact.Point, 0), black, .3f, Order);
    }

    protected override void Frame()
    {
        bool held = isRaccolto;
        if (held != wasRaccolto)
        {
            trail.IsEmitting = scriptSuono.Enabled = !held;
            if (held) (scriptSuono.myAudioSource.Volume, effetto) = (0, 0);
            else lastThrow = myRigid.Position.Y < 0 ? Giocatore.ROSSO : Giocatore.BLU;
        }
        wasRaccolto = held;
        if (!held && !controller.IsBots(lastThrow) && World.Input.Axis(lastThrow.ToSeat()).X is var way and not 0) effetto = way * KeysSpin;
        float y = myRigid.Position.Y;
        if (y * oldY < 0) ChangeHalf();
        // While the bot plays, a person cannot reach it up there.
        scriptTouchable.permettiSoloTocchiVirtuali = controller.CPU && y >= 0;
        scriptDraggable.vincoliMassimiSuOggetto = IsUnstoppable ? 0 : 1;
        oldY = y;
        if (controller.canTap) HurryUp(y);
        Spin(held ? 0 : myRigid.Velocity.Length());
        if (World.Clock.Time >= respawnsAt || (!held && MathF.Abs(y) > farEnd)) Rinasci();
    }

    protected override void PhysicsStep()
    {
        if (isRaccolto) return;
        float speed = myRigid.Velocity.Length();
        if (speed < StillSpeed) myRigid.Velocity = Vector2.Zero;
        else if (speed < velocitaMinima) myRigid.Velocity *= Brake;
        else myRigid.Push(new(effetto, 0));
        Taglia();
    }

    private void Prendi()
    {
        myRigid.Velocity = Vector2.Zero;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, black, .25f, Order);
        ShurikenSounds.Catch.Play();
    }

    private void Taglia()
    {
        if (!controller.inizializzato) return;
        Taglia(controller.listaCanneRosse);
        Taglia(controller.listaCanneBlu);
    }

    private void Taglia(IReadOnlyList<CannaBamboo> canes)
    {
        for (int i = 0; i < canes.Count; i++)
        {
            if (canes[i].tagliata || canes[i].DistanceTo(myRigid.Position) > lama * size) continue;
            controller.Taglia(canes[i]);
            respawnsAt = Math.Min(respawnsAt, World.Clock.Time + secondsAfterCut);
        }
    }

    /// <summary>Whoever keeps the star in their half for too long loses a cane to it, and then the star. Before that it trembles.</summary>
    private void HurryUp(float y)
    {
        double left = inHalfSince + PatienceSeconds - World.Clock.Time;
        sprite.LocalPosition = left is > 0 and < WarningSeconds ? new(Tremble * MathF.Sin((float)left * TrembleSpeed), 0, 0) : Vector3.Zero;
        if (left > 0) return;
        // Flung in the last moment, it is on its way over the middle.
        if (!isRaccolto && -y * myRigid.Velocity.Y > MathF.Abs(y) * velocitaMinima) return;
        oldSpawnGiocatore = y < 0 ? Giocatore.ROSSO : Giocatore.BLU;
        if (controller.CanesOf(oldSpawnGiocatore).Where(static cane => !cane.tagliata).MinBy(cane => cane.DistanceTo(myRigid.Position)) is { } nearest) controller.Taglia(nearest);
        Rinasci();
    }

    /// <summary>It crossed the middle: nobody holds it any more.</summary>
    private void ChangeHalf()
    {
        inHalfSince = World.Clock.Time;
        scriptTouchable.CancellaTuttiTocchi();
        scriptDraggable.DistruggiTuttiVincoli();
    }

    private void Spin(float speed)
    {
        float part = speed / velocitaMassima, blur = Math.Clamp(part, 0, 1);
        sprite.LocalAngle += part * velocitaRotazioneMassima * World.Clock.DeltaTime * (myRigid.Velocity.X > 0 ? 1 : -1);
        ombra.LocalAngle = sprite.LocalAngle;
        ombra.LocalPosition = new(0, -SeenRadius * .12f - part * MaxShadow, 0);
        spriteNormale.SetAlpha(1 - blur);
        spriteFast.SetAlpha(blur);
        ombraNormale.SetAlpha(ShadowAlpha * (1 - blur));
        ombraFast.SetAlpha(ShadowAlpha * blur);
    }
}
