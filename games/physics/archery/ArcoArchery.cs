using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>
/// A bow. It points away from the finger that draws it, and shoots when that lets go; its string follows the finger only for the eye. The bot
/// turns it by itself.
/// </summary>
public sealed partial class ArcoArchery : Component
{
    private const float StringSeconds = .1f, ArrowPlace = .1f, BackSeconds = .15f;

    /// <summary>Whoever takes hold of the bow itself has not pulled yet: so far around its middle, and not yet so far behind it.</summary>
    private const float GripRadius = 2.2f, Behind = .6f;
    private float coordinataInizialeCordaCentrale;

    /// <summary>The finger that draws it. Others may rest there, and the other person's move on the same screen.</summary>
    private Tocco? dito;
    private Tween? tweenRitornoCorda;

    public required Giocatore giocatore { get; init; }
    public ControllerArchery controller => field ??= GameObject.NeedInParents<ControllerArchery>();

    /// <summary>Seconds of an arrow's flight.</summary>
    public required float velocitaThrow { get; init; }

    /// <summary>How quickly the bow follows a finger, and the bot's mind: part of the way in a second.</summary>
    public required float lerpRotazione { get; init; }
    public required float velocitaLerpRotazione { get; init; }
    public required Transform arco { get; init; }

    /// <summary>Part of the full draw for each unit that the finger is behind the bow.</summary>
    public required float sensibilitaCaricamento { get; init; }

    /// <summary>How far the string moves at full draw.</summary>
    public required float tensioneMassimaCorda { get; init; }

    /// <summary>Seconds until the next arrow is nocked.</summary>
    public required float secondiCooldown { get; init; }
    public required LineRenderer corda { get; init; }
    public required Transform ancoraCordaSinistra { get; init; }
    public required Transform ancoraCordaDestra { get; init; }
    public required Transform ancoraCordaCentrale { get; init; }

    /// <summary>Shows a finger where the bow points.</summary>
    public required LineRenderer aimLine { get; init; }
    public required Touchable triggerTouchable { get; init; }

    /// <summary>Arrows that are left.</summary>
    public int munizioni { get; set; }

    /// <summary>How far the string is drawn, 0 to 1.</summary>
    public float caricamento { get; private set; }
    public FrecciaArchery? frecciaIncoccata { get; private set; }

    public void OnPress(Tocco tocco)
    {
        if (!CanAim || dito?.GivesWayTo(tocco) == false) return;
        dito = tocco;
        tweenRitornoCorda?.Cancella();
        ArcherySounds.Draw.Play();
    }

    public void OnKeep(Tocco tocco)
    {
        // Whoever draws early, or goes on holding, aims as soon as there is something to shoot.
        if (tocco.oggettoPremuto) OnPress(tocco);
        if (tocco != dito || !CanAim) return;
        Vector2 finger = tocco.planeWorldPosition.AsVector2() - arco.Position2;
        float ahead = finger.Y * giocatore.ToForward();
        bool onlyGrips = ahead > -Behind && finger.Length() < GripRadius;
        if (!onlyGrips) Turn(ahead > 0 ? finger with { X = -finger.X } : -finger, lerpRotazione);
        Draw(Math.Clamp(Vector2.Dot(-finger, arco.Up.AsVector2()) * sensibilitaCaricamento, 0, 1));
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco != dito) return;
        dito = null;
        if (CanAim) LanciaFreccia();
        else ReleaseString();
    }

    public void OnCancel(Tocco tocco)
    {
        if (tocco != dito) return;
        dito = null;
        ReleaseString();
    }

    /// <summary>Whatever finger is on the bow shoots nothing. If it stays, it draws again for the next targets.</summary>
    public void LasciaTouchable()
    {
        if (dito is { } finger) OnCancel(finger);
    }

    public void FrecciaConclusa(FrecciaArchery freccia) => controller.FrecciaLanciata(freccia);

    protected override void Started() => coordinataInizialeCordaCentrale = ancoraCordaCentrale.LocalPosition.Y;

    protected override void Frame()
    {
        if (CPU) ThinkCPU();
        aimLine.Enabled = dito is not null && frecciaIncoccata is not null;
    }

    protected override void LateFrame() => corda.SetPoints(ancoraCordaSinistra.Position2, ancoraCordaCentrale.Position2, ancoraCordaDestra.Position2);

    private bool CanAim => controller.canTap && !controller.isCambiandoSchema && munizioni > 0;

    private void Turn(Vector2 aim, float quickness) =>
        arco.Rotation = Quaternion.Slerp(arco.Rotation, Rotations.Look(Vector3.UnitZ, new(aim, 0)), MathF.Min(World.Clock.DeltaTime * quickness, 1));

    private void Draw(float part)
    {
        caricamento = part;
        ancoraCordaCentrale.LocalPosition = ancoraCordaCentrale.LocalPosition with { Y = coordinataInizialeCordaCentrale - part * tensioneMassimaCorda };
        if (frecciaIncoccata is { } arrow) arrow.Transform.LocalPosition = new(0, ArrowPlace - part * tensioneMassimaCorda, 0);
    }

    private void ReleaseString()
    {
        caricamento = 0;
        tweenRitornoCorda = VelmaroTween.MuoviY(ancoraCordaCentrale.GameObject, coordinataInizialeCordaCentrale, StringSeconds).SetLocalCoordinate(true)
            .SetCurvaAnimazione(CurvaAnimazione.BackOut());
        if (frecciaIncoccata is { } arrow) arrow.Transform.LocalPosition = new(0, ArrowPlace, 0);
    }

    private void LanciaFreccia()
    {
        FrecciaArchery? arrow = frecciaIncoccata;
        frecciaIncoccata = null;
        ReleaseString();
        if (arrow is null)
        {
            ArcherySounds.Empty.Play(1, .1f, .6f);
            return;
        }
        ArcherySounds.Arrow.Play();
        munizioni--;
        arrow.Transform.SetParent(poolFrecce.Transform);
        arrow.Lancia(velocitaThrow);
        controller.ArrowShot(arrow);
        if (munizioni > 0) SpawnaFreccia();
        else VelmaroTween.Ruota(arco.GameObject, Vector3.Zero, BackSeconds).SetDelay(StringSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }
}
