/*
 * Moves one fish, steered by a player's stick or by the bot, and handles its injuries. Frame reads
 * the stick and turns the drawing; PhysicsStep lets the bot think, pushes the body where the
 * drawing points, then caps its speed and keeps it in view. Both ways of steering meet in Muovi,
 * which stores the push that the next physics step uses. Contacts lead to PrendiDanno, whose
 * coroutine holds off further harm until it has run out.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>A fish. It turns to the stick and swims where its nose points; corals scratch it, piranhas bite.</summary>
public sealed partial class PesceSottacqua : Component, IContacts2D
{
    /// <summary>
    /// These must equal the tags on the objects met, whatever the words say: contacts, the search
    /// for gates and the bot's detours all go by them.
    /// </summary>
    public const string Pirana = "Proiettile", Corallo = "TestaSerpente", Bubble = "Palla", Goal = "Porta";
    private const float EdgeMargin = 2, ShakeForce = .3f, ShakeSeconds = .1f, Impatto = 1, Near = .3f, BubbleTime = 4, Turns = 2, SomersaultSeconds = .7f;
    private const int ImpactOrder = 100;
    private float timerControlloCPU;
    private Vector2 push;

    public required Giocatore giocatore { get; init; }

    /// <summary>The part of the way that its drawing turns in a second.</summary>
    public required float velocitaRotazione { get; init; }

    /// <summary>Force at full deflection.</summary>
    public required float velocitaAccelerazione { get; init; }
    public required float velocitaMassima { get; init; }
    public required float durataInvicibilitaDanno { get; init; }
    public required float velocitaLampeggia { get; init; }
    public required Color coloreLampeggia { get; init; }
    public required int dannoPirana { get; init; }
    public required int dannoCorallo { get; init; }

    /// <summary>Units a second at which it is knocked away.</summary>
    public required float potenzaSbalzo { get; init; }

    /// <summary>How fast it wags, at rest and at full speed.</summary>
    public required Vector2 intervalloVelocitaPendolo { get; init; }
    public float distanzaMassimaCheckpoint { get; init; } = 10;

    /// <summary>Where the bot swims without a gate ahead.</summary>
    public required Transform checkpointSenzaMeta { get; init; }

    /// <summary>It stays this far from the middle of the view: aside, and ahead.</summary>
    public required Vector2 limits { get; init; }
    public required Body2D rigidbodyPesce { get; init; }
    public required Transform pesce { get; init; }

    /// <summary>What turns over when it is bitten.</summary>
    public required GameObject somersault { get; init; }
    public required Figure corpo { get; init; }
    public required Pendolo pendoloCoda { get; init; }
    public required Pendolo pendoloCorpo { get; init; }

    /// <summary>Sticks on its tail after a bite.</summary>
    public required GameObject plaster { get; init; }

    public required JoystickMobile joystick { get; init; }
    /// <summary>
    /// Looked up among the parents at first use and kept from then on.
    /// </summary>
    public ControllerSottacqua controller => field ??= GameObject.NeedInParents<ControllerSottacqua>();
    public bool CPU { get; set; }
    public Vector2 direzioneAttuale { get; private set; }
    public bool isPrendendoDanno { get; private set; }

    /// <summary>Swims on this way, at most 1 long, until told otherwise.</summary>
    public void Muovi(Vector2 direzione)
    {
        // A released stick sets the push to zero but keeps the last heading, so the fish glides on
        // without turning. The bot's heading is left alone, since Think sets it and passes a
        // scaled copy here.
        if (!controller.canTap) return;
        if (!CPU && direzione != Vector2.Zero) direzioneAttuale = direzione;
        push = direzione;
    }

    /// <summary>The next gate ahead of the view's middle, or of the fish if it has fallen behind.</summary>
    public Transform? PrendiCheckPoint(float distanzaMassimaRicerca)
    {
        // With the view's middle at 20 and the fish at 16 the search starts at 16.3. The small
        // lead drops a gate that the fish has all but reached, so that it looks to the one after.
        float from = MathF.Min(controller.containerCamera.Position.X, Transform.Position.X + Near), least = from + distanzaMassimaRicerca;
        Transform? found = null;
        foreach (IReadOnlyList<PoolSystem> grade in (ReadOnlySpan<IReadOnlyList<PoolSystem>>)[controller.prefabBlocchiFacili,
            controller.prefabBlocchiMedi, controller.prefabBlocchiDifficili])
            foreach (PoolSystem pool in grade)
                foreach (GameObject block in pool.oggettiPool)
                {
                    if (!block.ActiveSelf) continue;
                    // Only direct children of a stretch are looked at. Each hit lowers the upper
                    // bound, so the nearest gate wins: from 5 with a range of 10, a gate at 12
                    // gives way to one at 9. Without a hit the result is null.
                    for (int i = 0; i < block.Transform.ChildCount; i++)
                        if (block.Transform.Child(i) is { GameObject.Tag: Goal } gate && gate.Position.X is var x && x > from && x < least) (found, least) = (gate, x);
                }
        return found;
    }

    public void PrendiDanno(int danno, Vector2 posizione, Vector2 posizioneContatto, TipoDanno tipoDanno)
    {
        // Contacts report again and again while they last, so hits during the invincible time are
        // dropped.
        if (!isPrendendoDanno) Run(PrendiDannoCoroutine(danno, posizione, posizioneContatto, tipoDanno));
    }

    /// <summary>
    /// Gives the bot a way to swim before its first look, and the drawing something to turn to.
    /// </summary>
    protected override void Created() => direzioneAttuale = new(1, 0);

    protected override void Frame()
    {
        if (!CPU) Muovi(DownView.ToField(joystick.direzione));
        // Turns by a share of the way, not by a fixed angle: at 5 a second and a frame of .02
        // seconds that is a tenth. The clamp stops a long frame from turning too far.
        pesce.LocalAngle = Rotations.TurnTowards(pesce.LocalAngle, direzioneAttuale, Math.Clamp(World.Clock.DeltaTime * velocitaRotazione, 0, 1));
        pendoloCoda.velocita = pendoloCorpo.velocita = float.Lerp(intervalloVelocitaPendolo.X, intervalloVelocitaPendolo.Y,
            Math.Clamp(rigidbodyPesce.Velocity.Length() / velocitaMassima, 0, 1));
    }

    protected override void PhysicsStep()
    {
        if (!controller.canTap) return;
        if (CPU) Think();
        // The force follows the nose and not the stick, so a fish that is still turning swims in a
        // curve. The length of the push, at most 1, sets the strength.
        rigidbodyPesce.Push(pesce.Up.AsVector2() * (push.Length() * velocitaAccelerazione));
        // This also cuts a knock-back that is faster than velocitaMassima.
        rigidbodyPesce.CapSpeed(velocitaMassima);
        StayInView();
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        // BubbleTime serves as a speed here: a contact at 2 knocks at half strength, and 4 or more
        // at full.
        if (contact.Other.GameObject.Tag == Bubble) Sounds.Bubbles.Knock(MathF.Min(contact.Speed / BubbleTime, 1));
        Touch(contact);
    }

    /// <summary>
    /// A fish still touching coral or piranha when its invincible time ends is hurt again, without
    /// a new contact having to begin.
    /// </summary>
    void IContacts2D.ContactStay(in Contact2D contact) => Touch(contact);

    private void Touch(in Contact2D contact)
    {
        if (!controller.canTap) return;
        Vector2 place = contact.Other.Transform.Position2;
        if (contact.Other.GameObject.Tag == Pirana) PrendiDanno(dannoPirana, place, contact.Point, TipoDanno.Pirana);
        else if (contact.Other.GameObject.Tag == Corallo) PrendiDanno(dannoCorallo, place, contact.Point, TipoDanno.Corallo);
    }

    private void Think()
    {
        // The bot looks anew only when its interval has passed, but pushes at every step along the
        // heading it found last.
        timerControlloCPU += World.Clock.PhysicsStep;
        if (timerControlloCPU > PrendiFrequenzaControlloCPU())
        {
            timerControlloCPU = 0;
            // The strongest one sees what happens within a second.
            direzioneAttuale = FindWay(controller.difficoltaCalcolata);
        }
        // Scaling weakens the push of an easier bot: a heading of length 1 at difficulty .7 gives
        // .7, while one of length 5 is still capped at 1.
        Muovi((direzioneAttuale * controller.difficoltaCalcolata).Cap(1));
    }

    private float PrendiFrequenzaControlloCPU() => controller.impostazioneDifficolta.Choose(controller.frequenzaControlloCPUEasy,
        controller.frequenzaControlloCPUMedium, controller.frequenzaControlloCPUHard, controller.onlineCPUCheckInterval);

    /// <summary>Carried along by the edge behind it; the other edges only hold it.</summary>
    private void StayInView()
    {
        Vector2 here = rigidbodyPesce.Position;
        // The names follow the screen: limits.X bounds world y, and limits.Y the lead along x.
        // Math.Clamp throws if its lower bound exceeds the upper, so the edge plus its margin must
        // stay behind the point ahead.
        float behind = controller.posizioneBordoSinistro.Position.X + EdgeMargin, ahead = controller.containerCamera.Position.X + limits.Y;
        Vector2 kept = new(Math.Clamp(here.X, behind, ahead), Math.Clamp(here.Y, -limits.X, limits.X));
        if (kept != here) rigidbodyPesce.Position = kept;
    }

    /// <summary>Head over tail, and a plaster on what was bitten.</summary>
    private void Fly()
    {
        plaster.SetActive(true);
        corpo.Daze(durataInvicibilitaDanno);
        controller.Of(giocatore.Inverso()).corpo.Feel(Mood.Joy, durataInvicibilitaDanno);
        // Two full turns end at 720 degrees, which looks the same as 0, so nothing has to be
        // turned back.
        VelmaroTween.Valore(somersault, 0f, Turns * 360, SomersaultSeconds).SetOnUpdate((float angle) => somersault.Transform.LocalAngle = angle);
    }

    private IEnumerator PrendiDannoCoroutine(int danno, Vector2 posizione, Vector2 posizioneContatto, TipoDanno tipoDanno)
    {
        // Set before the first wait, so the contacts that follow find it raised.
        isPrendendoDanno = true;
        rigidbodyPesce.Velocity = Vector2.Normalize(Transform.Position2 - posizione) * potenzaSbalzo;
        // The score counts lives downwards from vitaMassima, hence the inverted condition for
        // winning.
        controller.DiminuisciPunteggioGiocatore(giocatore, danno, invertiCondizioneVittoria: true);
        (tipoDanno == TipoDanno.Pirana ? Sounds.Bite : Sounds.Thud).Play(1, .1f);
        corpo.Feel(Mood.Shocked, durataInvicibilitaDanno);
        if (tipoDanno == TipoDanno.Pirana) Fly();
        controller.shakerCamera.OneShot(ShakeForce, ShakeSeconds);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(posizioneContatto, 0), new(0, 0, 0), Impatto, ImpactOrder);
        // velocitaLampeggia is used as a time in seconds. With .2 of 1.5 seconds, the colour comes
        // in over .2 and fades over 1.3, so both waits add up to durataInvicibilitaDanno, which
        // must be the longer of the two.
        VelmaroTween.Colore(corpo.Sprite, coloreLampeggia, velocitaLampeggia);
        yield return Wait.Seconds(velocitaLampeggia);
        VelmaroTween.Colore(corpo.Sprite, Color.White, durataInvicibilitaDanno - velocitaLampeggia);
        yield return Wait.Seconds(durataInvicibilitaDanno - velocitaLampeggia);
        isPrendendoDanno = false;
    }
}
