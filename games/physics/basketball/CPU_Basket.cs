/*
 * Plays blue by moving its own Transform as a hand and holding the ball with a virtual touch.
 * Frame waits until the ball has been free to take for long enough, then PrendiPalla touches it
 * and starts a tween, Frame keeps the touch on the moving Transform, and the tween's end calls
 * Lancia. The tocco field is the state between them: null means waiting, anything else means
 * carrying.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Basket;

/// <summary>The bot's finger. It waits a moment, takes the ball where it lies, carries it aside, and throws.</summary>
public sealed class CPU_Basket : Component
{
    private const float CarrySeconds = 1, MaxShift = 5, MaxError = 6, Velocita = 27, SpeedError = 8;
    private Vector3 posizioneIniziale;

    public ControllerBasket controller => field ??= GameObject.NeedInParents<ControllerBasket>();
    public required Transform canestroRosso { get; init; }
    public Tocco? tocco { get; private set; }
    public float timerCanPrenderePalla { get; private set; }
    public bool pallaPresa => tocco is not null;

    /// <summary>Seconds that a ball lies there before it is taken.</summary>
    public float velocitaConCuiPrendePalla { get; private set; } = .5f;

    public void Inizializza() => velocitaConCuiPrendePalla = controller.PrendiVelocitaConCuiPrendeLaPallaCPU();

    public void PrendiPalla()
    {
        // The hand jumps to the ball before it touches it, so the carry starts there without a
        // jerk. Older holds and touches go first, because the ball accepts one hold at most.
        Transform.Position = controller.pallaRigid.Position;
        controller.draggablePalla.DistruggiTuttiVincoli();
        controller.touchablePalla.CancellaTuttiTocchi();
        timerCanPrenderePalla = 0;
        tocco = controller.touchablePalla.CreaToccoVirtuale(Transform.Position, usaPosizioneWorld: true);
        Vector3 goal = posizioneIniziale + new Vector3(World.Random.Between(-MaxShift, MaxShift), 0, 0);
        VelmaroTween.Muovi(GameObject, goal, CarrySeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(Lancia);
    }

    public void Lancia()
    {
        // The tween runs on even if Frame has dropped the touch after a basket, so this can be
        // called with nothing in the hand.
        if (tocco is null) return;
        // The touch ends before the velocity is set, since LanciaPalla is wired to the end of a
        // drag and writes the velocity too.
        controller.touchablePalla.DistruggiTocco(tocco);
        tocco = null;
        if (!controller.canTap) return;
        float error = controller.difficoltaCalcolataInversa;
        Vector3 aim = canestroRosso.Position + new Vector3(World.Random.Between(-MaxError, MaxError) * error, 0, 0);
        // The error scales both slips: at .5 the aim is off by up to 3 units and the speed lies
        // between 23 and 31.
        float speed = Velocita + World.Random.Between(-SpeedError, SpeedError) * error;
        controller.pallaRigid.Velocity = Vector3.Normalize(aim - Transform.Position) * speed + new Vector3(0, controller.potenzaLancioAlto, 0);
    }

    protected override void Created() => posizioneIniziale = Transform.Position;

    protected override void Frame()
    {
        // A ball that was taken from its hand, by a basket or the end, is no longer its own.
        if (tocco is { isFinished: true }) tocco = null;
        if (tocco is not null)
        {
            tocco.SetPosizioneVirtuale(Transform.Position, usaPosizioneWorld: true);
            return;
        }
        // Blue counts as free because a ball it let fall in its own half still belongs to it. One
        // frame that fails a condition sets the wait back to 0.
        bool isFree = controller.possessoPalla is PossessoPalla.Nessuno or PossessoPalla.Blu;
        if (!controller.canTap || controller.pallaRigid.Kind != BodyKind.Dynamic || !controller.PallaInCampoNord() || !isFree) timerCanPrenderePalla = 0;
        else if ((timerCanPrenderePalla += World.Clock.DeltaTime) >= velocitaConCuiPrendePalla) PrendiPalla();
    }
}
