using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>
/// A bean bag. Whoever holds it lifts it the higher the further they reach; thrown, it rises and falls on its way over the ground, lands, slides
/// and sags over whatever it lies on.
/// </summary>
public sealed partial class CornBag : Component, IContacts2D
{
    private const float ShortSeconds = .1f, Seconds = .3f, FoldSeconds = 1, LeastHeight = .1f, GrownAtTop = .9f, GoneScale = .5f, LoudSpeed = 18;
    private const int FastestSpin = 360;
    private float height, zSpeed;
    private Swing swing;
    private int rotationDirection = 1;
    private bool dragging;

    private ControllerCornhole controller => field ??= GameObject.NeedInParents<ControllerCornhole>();
    public required Player player { get; init; }
    public required bool ai { get; init; }
    public required Draggable draggable { get; init; }
    public required Touchable touchable { get; init; }
    public required Collider2D body { get; init; }
    public required Body2D rigid { get; init; }

    /// <summary>The cloth, which is drawn before the finger while somebody holds the bag.</summary>
    public required GameObject sprite { get; init; }
    public required MeshRenderer look { get; init; }
    public required TrailRenderer trail { get; init; }
    public required SpriteRenderer shadow { get; init; }
    public required LimitaPosizione limitPosition { get; init; }
    public required LimitaVelocita limitSpeed { get; init; }

    /// <summary>Shown around a bag that may be taken.</summary>
    public required GameObject circle { get; init; }

    /// <summary>How much the cloth gives way after the landing, and how high a held bag is for how far it is carried.</summary>
    public required Curve landAnimationCurve { get; init; }
    public required Curve dragSizeCurve { get; init; }

    public bool thrown { get; private set; }

    /// <summary>It was faster than a crawl since it last lay still.</summary>
    public bool moving { get; private set; }
    public bool landed { get; private set; }

    /// <summary>Somebody may take it.</summary>
    public bool IsReady { get; private set; }

    public Vector2 Position => rigid.Position;

    /// <summary>Takes its place in the row.</summary>
    public void Initialize(int number)
    {
        rigid.Kind = BodyKind.Kinematic;
        (touchable.tocchiMassimiConsentiti, draggable.vincoliMassimiSuOggetto) = (0, 0);
        body.Enabled = limitPosition.Enabled = trail.IsEmitting = false;
        limitSpeed.velocitaMassima = controller.maxBagSpeed;
        shadow.Color = shadow.Color.WithAlpha(0);
        draggable.eventoOnBeginDrag.Wire(OnBeginDrag);
        draggable.eventoOnEndDrag.Wire(OnEndDrag);
        touchable.eventiTocco.onCancel.Wire(tocco => { if (dragging && tocco.oggettoPremuto) GoBack(); });
        Transform.LocalScale = Vector3.Zero;
        VelmaroTween.Scala(GameObject, controller.standbyBagScale, Seconds).SetDelay(number * ShortSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    public void MakeReadyToThrow()
    {
        VelmaroTween.Cancella(GameObject);
        (rigid.Velocity, rigid.Position) = (Vector2.Zero, CornholeTable.Launch);
        VelmaroTween.Scala(GameObject, controller.bagScale, Seconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetOnComplete(() =>
        {
            rigid.Kind = BodyKind.Dynamic;
            body.Enabled = limitPosition.Enabled = true;
            VelmaroTween.Alpha(shadow, controller.bagShadowOpacity, Seconds);
            circle.Appari();
            if (ai) Run(AIRoutine());
            // The other person may rest a finger somewhere.
            else (touchable.tocchiMassimiConsentiti, draggable.vincoliMassimiSuOggetto, IsReady) = (10, 1, true);
        });
    }

    public void OnBeginDrag(Tocco? tocco)
    {
        if (tocco is { fromKeys: true })
        {
            // Keys pull instead of throwing.
            draggable.DistruggiTuttiVincoli();
            return;
        }
        Take();
    }

    /// <summary>Throws the bag if it is fast enough; otherwise, and if it was only pulled back, it returns to its place.</summary>
    public void OnEndDrag(Tocco? tocco)
    {
        if (!dragging) return;
        RememberSwing();
        rigid.Velocity = swing.Way;
        if (swing.Way.Y > 0 && swing.Way.Length() > controller.speedToTriggerThrow) LetFly();
        else GoBack();
    }

    /// <summary>Leaves the hand.</summary>
    /// <param name="velocity">The height that the fastest throw gains in the first step of physics.</param>
    public void Launch(float velocity)
    {
        (thrown, trail.IsEmitting, draggable.vincoliMassimiSuOggetto) = (true, true, 0);
        zSpeed = MathF.Min(rigid.Velocity.Length() / controller.maxBagSpeed, 1) * velocity;
        rigid.Drag = controller.bagAirborneDrag;
        rigid.AngularVelocity = World.Random.Next(-FastestSpin, FastestSpin);
        rotationDirection = rigid.AngularVelocity >= 0 ? 1 : -1;
        limitPosition.maxLimit = new(float.PositiveInfinity);
        Face(CornholeArt.Flying(player));
    }

    /// <summary>Vanishes, into the hole or where it lies.</summary>
    public void Despawn(Vector2? target = null)
    {
        body.Enabled = draggable.Enabled = trail.IsEmitting = false;
        rigid.Kind = BodyKind.Kinematic;
        rigid.Velocity = Vector2.Zero;
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Alpha(shadow, 0, Seconds);
        VelmaroTween.Scala(GameObject, target is null ? 0 : GoneScale * controller.bagScale, Seconds).SetCurvaAnimazione(CurvaAnimazione.BackIn());
        VelmaroTween.Muovi(GameObject, new Vector3(target ?? Position, 0), Seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.RuotaZ(sprite, rotationDirection * -180, Seconds).SetOnComplete(() => GameObject.SetActive(false));
    }

    public void ContactEnter(in Contact2D contact)
    {
        CornholeSounds.Bags.Knock(contact.Speed / LoudSpeed);
        if (landed && !moving && contact.Other.Body is not null) Face(CornholeArt.Flying(player));
    }

    protected override void PhysicsStep()
    {
        float speed = rigid.Velocity.Length(), step = World.Clock.PhysicsStep;
        moving |= thrown && speed > controller.bagStopSpeed;
        if (thrown && height > 0)
        {
            zSpeed -= step * controller.gravityMultiplier;
            height += zSpeed;
            if (!ai && controller.BagIntersectsWithMagnet(this)) rigid.Velocity += new Vector2((CornholeTable.Hole.X - Position.X) * controller.MagnetStrength * step, 0);
        }
        else if (thrown && !landed) Land();
        if (dragging)
        {
            height = EvaluateDragCurve(Position.Y);
            RememberSwing();
        }
        if (landed && body.Enabled && speed <= controller.MaxSpeedToEnterHole && controller.BagIntersectsWithHole(this)) controller.BagInHole(this);
        else if (landed && moving && speed < controller.bagStopSpeed) EndMove();
    }

    protected override void LateFrame()
    {
        float part = Math.Clamp(height / controller.maxBagHeight, 0, 1);
        sprite.Transform.LocalScale = new(1 + part * GrownAtTop);
        shadow.Transform.Position2 = Transform.Position2 + controller.bagShadowOffset + part * controller.bagShadowMaxHeightOffset;
    }

    private void Take()
    {
        dragging = true;
        swing.Forget();
        IsReady = body.Enabled = false;
        controller.GrabBag(this);
        circle.Scompari();
        rigid.FreezeRotation = true;
        VelmaroTween.Muovi(sprite, new Vector3(controller.bagHeldOffset, 0), ShortSeconds).SetLocalCoordinate(true);
    }

    /// <summary>Only the way forwards counts.</summary>
    private void RememberSwing() => swing.Remember(rigid.Velocity, rigid.Velocity.Y, World.Clock.Time);

    private void LetFly()
    {
        Release();
        controller.LaunchBag(this);
    }

    private void GoBack()
    {
        Release();
        (rigid.Velocity, rigid.AngularVelocity, rigid.Angle, height) = (Vector2.Zero, 0, 0, 0);
        controller.DropBag();
        circle.Appari();
        IsReady = body.Enabled = true;
    }

    private void Release()
    {
        dragging = rigid.FreezeRotation = false;
        VelmaroTween.Muovi(sprite, Vector3.Zero, ShortSeconds).SetLocalCoordinate(true);
    }

    /// <summary>The height of a held bag: people lift what they swing forwards.</summary>
    private float EvaluateDragCurve(float y)
    {
        float reach = (y - CornholeTable.Launch.Y) / controller.aiThrowPosition.Y;
        return LeastHeight + Math.Clamp(dragSizeCurve.At(reach), 0, 1) * (controller.bagMaxDragHeight - LeastHeight);
    }

    private void Land()
    {
        (landed, height) = (true, 0);
        rigid.Drag = rigid.AngularDrag = controller.bagLandedDrag;
        bool onBoard = controller.BagLanded(this);
        Face(CornholeArt.Lying(player));
        if (!onBoard)
        {
            EndMove();
            return;
        }
        body.Enabled = true;
        Run(FoldCo());
    }

    private void EndMove()
    {
        if (!moving) return;
        trail.IsEmitting = moving = false;
        Face(CornholeArt.Lying(player));
        controller.BagStoppedMoving(this, fellIntoHole: false);
    }

    private void Face(Picture picture) => look.Picture = picture;
}
