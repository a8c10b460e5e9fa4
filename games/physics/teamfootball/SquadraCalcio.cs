using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>A team that obeys one stick, all of it at once. Without a person, everybody runs behind the ball.</summary>
public sealed class SquadraCalcio : Component
{
    /// <summary>How hard the bot's players push, by role; each makes the most of it.</summary>
    private const float FieldPush = .35f, KeeperPush = .05f;

    public ControllerCalcio controller => field ??= GameObject.NeedInParents<ControllerCalcio>();
    public required Giocatore giocatore { get; init; }

    /// <summary>In the order in which they go home if nobody scores.</summary>
    public required GiocatoreCalcio[] giocatoriSquadra { get; init; }

    /// <summary>How strong each member is.</summary>
    public required IReadOnlyList<float> modificatoriGiocatori { get; init; }

    public void JoystickOnKeep(Vector2 direction)
    {
        if (!controller.canTap) return;
        foreach (GiocatoreCalcio member in giocatoriSquadra) member.Corri(direction);
    }

    public void JoystickOnRelease()
    {
        if (!controller.canTap) return;
        foreach (GiocatoreCalcio member in giocatoriSquadra) member.isRunning = false;
    }

    public void ResettaGiocatori()
    {
        foreach (GiocatoreCalcio member in giocatoriSquadra) member.Resetta();
    }

    protected override void Started()
    {
        for (int i = 0; i < giocatoriSquadra.Length; i++)
        {
            giocatoriSquadra[i].squadra = this;
            giocatoriSquadra[i].modificatorePotenzaGiocatore = modificatoriGiocatori[i];
        }
    }

    protected override void Frame()
    {
        if (!controller.IsBots(giocatore) || !controller.canTap) return;
        Vector2 behind = controller.palla.Position2 + Vector2.UnitY;
        foreach (GiocatoreCalcio member in giocatoriSquadra)
        {
            Vector2 way = behind - member.myRigid.Position;
            if (way == Vector2.Zero) continue;
            member.Corri(Vector2.Normalize(way) * (member.ruolo == GiocatoreCalcio.Ruolo.Portiere ? KeeperPush : FieldPush));
        }
    }
}
