using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>Pushes the stick so that the member nearest to the ball gets behind it, and then through it. Thinks of nobody else.</summary>
internal sealed class TeamFootballPerson : ScriptedPerson
{
    private const float Behind = 1.9f, Error = .35f;
    private ControllerCalcio game = null!;

    protected override (float Low, float High) Pace => (.14f, .3f);

    protected override void Created() => game = GameObject.Need<ControllerCalcio>();

    protected override void Act()
    {
        float forward = Giocatore.ToForward();
        Vector2 ball = game.palla.Position2;
        GiocatoreCalcio? nearest = game.squadre[(int)Giocatore].giocatoriSquadra.Where(member => member.ruolo != GiocatoreCalcio.Ruolo.Portiere && member.myRigid.Simulated)
            .MinBy(member => member.DistanzaPalla());
        if (nearest is null) return;
        Vector2 place = nearest.myRigid.Position, aim = new(0, forward * TeamFootballPitch.HalfHeight);
        Vector2 shot = Vector2.Normalize(aim - ball), goal = (place.Y - ball.Y) * forward < -.4f ? ball : ball - shot * Behind;
        Push(goal - place, Error);
    }
}
