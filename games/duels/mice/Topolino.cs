using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>A mouse that runs straight on while its button is held, and otherwise turns on the spot. Under a paw it becomes very flat.</summary>
public sealed class Topolino : Component, ITriggers2D
{
    private const float StunSeconds = 3, FlatSeconds = 1.7f, StrideSeconds = .07f, MunchSeconds = .6f, LookAhead = 2, FacingStep = .5f, SoundSeconds = .2f;
    private bool wasFermo = true, isWaiting;
    private float timerCPU;
    private int shadows;

    public required Giocatore giocatore { get; init; }

    /// <summary>Degrees a second, and units a second.</summary>
    public required float velocitaGirata { get; init; }
    public required float velocitaMovimento { get; init; }

    /// <summary>How far around itself the bot looks for paws, and how little it minds running past the cheese.</summary>
    public required float raggioCollisione { get; init; }
    public float sogliaAngoloDotProduct { get; init; } = .1f;
    public required int layerPericolo { get; init; }

    /// <summary>Seconds between two decisions, from the weakest bot to the strongest.</summary>
    public required Vector2 intervalloFrequenzaCPU { get; init; }
    public float volumeSuonoCorsa { get; init; } = .3f;
    public required AudioSource suonoWindUp { get; init; }
    public required Body2D myRigid { get; init; }

    /// <summary>Turns with the mouse, which runs to where this points up.</summary>
    public required Transform myTrans { get; init; }
    public required Figure figure { get; init; }
    public required ParticleEmitter gocceSudore { get; init; }
    public ControllerTopolini controller => field ??= GameObject.NeedInParents<ControllerTopolini>();

    public bool isFermo { get; private set; } = true;
    public bool isStunnato { get; private set; }

    /// <summary>-1 is clockwise.</summary>
    public float direzioneGirata { get; init; } = -1;

    private bool IsBot => controller.IsBots(giocatore);

    public void OnPress()
    {
        // Whoever presses too early runs at GO.
        isWaiting = !controller.canTap;
        if (!isWaiting && !isStunnato) isFermo = false;
    }

    public void OnRelease()
    {
        isWaiting = false;
        if (!isStunnato) isFermo = true;
    }

    /// <summary>A paw came down on it.</summary>
    public void PrendiDanno()
    {
        if (isStunnato) return;
        Moment.Point(Transform.Position2, giocatore.Inverso(), Sounds.Thud);
        Blocca();
        Run(StunCo());
    }

    /// <summary>Stays where it is, whoever pushes.</summary>
    public void Blocca()
    {
        isFermo = true;
        myRigid.Velocity = Vector2.Zero;
        myRigid.Kind = BodyKind.Kinematic;
    }

    public void Sblocca() => myRigid.Kind = BodyKind.Dynamic;

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (IsShadow(other)) shadows++;
        if (controller.vinto || !controller.canTap) return;
        if (other.Get<ZampaDanno>() is not null) PrendiDanno();
        else if (other.Get<FormaggioTopolini>() is { } cheese) controller.Nearer(cheese).Eat(cheese);
    }

    void ITriggers2D.TriggerExit(Collider2D own, Collider2D other)
    {
        if (IsShadow(other)) shadows--;
    }

    protected override void Frame()
    {
        if (IsBot) Decide();
        if (isWaiting && controller.canTap) OnPress();
        if (!controller.canTap) isFermo = true;
        if (isFermo != wasFermo) Cambia();
        wasFermo = isFermo;
        if (!isFermo) myRigid.Velocity = myTrans.Up.AsVector2() * velocitaMovimento;
        else if (!isStunnato && controller.canTap) myTrans.LocalAngle += velocitaGirata * direzioneGirata * World.Clock.DeltaTime;
        if (!controller.vinto) figure.Mood = shadows > 0 ? Mood.Shocked : Mood.Happy;
        if (!isFermo) figure.Strike(MiceArt.Run(giocatore, figure.Mood, (int)(World.Clock.Time / StrideSeconds) % 2 == 0), StrideSeconds);
    }

    private void Decide()
    {
        if (!controller.canTap) return;
        float strength = Math.Clamp(controller.difficoltaCalcolata, 0, 1);
        timerCPU += World.Clock.DeltaTime;
        if (timerCPU < VelmaroFramework.Lerpa(intervalloFrequenzaCPU, strength)) return;
        timerCPU = 0;
        Vector2 place = Transform.Position2, up = myTrans.Up.AsVector2();
        if (IsThreatened(place, 1)) isFermo = false;
        else if (IsThreatened(place + up * LookAhead, 2)) isFermo = true;
        else
        {
            Vector2 back = place - controller.formaggio.Transform.Position2;
            bool faces = controller.IsFormaggioAttivo() && Vector2.Dot(up, Vector2.Normalize(back)) + 1 <= sogliaAngoloDotProduct + FacingStep * (1 - strength);
            isFermo = !faces;
        }
        isFermo |= isStunnato;
    }

    private bool IsThreatened(Vector2 place, float factor) => World.Physics2D.OverlapCircle(place, raggioCollisione * factor, layerPericolo) is not null;

    private bool IsShadow(Collider2D other) => other.IsTrigger && (layerPericolo >> other.GameObject.Layer & 1) != 0 && other.Get<ZampaDanno>() is null;

    private void Cambia()
    {
        if (isFermo) gocceSudore.Stop();
        else gocceSudore.Play();
        VelmaroTween.Audio(suonoWindUp, isFermo ? 0 : volumeSuonoCorsa, SoundSeconds).SetCancellaTweenSimili(true);
    }

    private void Eat(FormaggioTopolini cheese)
    {
        Moment.Point(cheese.Transform.Position2, giocatore, Sounds.Snack);
        cheese.Scompari();
        figure.Strike(MiceArt.Munch(giocatore), MunchSeconds);
        figure.Squash();
        controller.Punto(giocatore);
    }

    /// <summary>Flat as long as the paw lies on it and a little longer; then it pops up and sees stars.</summary>
    private IEnumerator StunCo()
    {
        isStunnato = true;
        figure.Strike(MiceArt.Flat(giocatore));
        yield return Wait.Seconds(FlatSeconds);
        figure.Relax();
        figure.Squash(-2);
        figure.Daze(StunSeconds - FlatSeconds);
        Sounds.Squeak.Play(1.2f);
        yield return Wait.Seconds(StunSeconds - FlatSeconds);
        isStunnato = false;
        if (!controller.vinto) Sblocca();
    }
}
