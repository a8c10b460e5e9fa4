/*
 * Plays a seat by itself. Created draws one skill for the whole game, and each Act looks at both
 * pads and taps at their place, as long as the controller allows taps.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>Taps when a note lies on its pad, a little early or late, overlooks some and hears a few that are not there.</summary>
internal sealed class DiscoPerson : ScriptedPerson
{
    private const float LeastSkill = .55f, MostSkill = .95f, Slip = .16f, Twitch = .004f;
    private readonly HashSet<(Direzione, float)> seen = [];
    private GiocatoreDiscoDance dancer = null!;
    private float skill;

    protected override (float Low, float High) Pace => (.02f, .04f);

    protected override void Created()
    {
        dancer = GameObject.Need<ControllerDiscoDance>().Of(Giocatore);
        skill = Random.Between(LeastSkill, MostSkill);
    }

    protected override void Act()
    {
        if (!dancer.controller.canTap) return;
        Watch(dancer.pedanaSinistra);
        Watch(dancer.pedanaDestra);
    }

    private void Watch(PedanaDiscoDance pad)
    {
        if (Random.NextSingle() < Twitch * (1 - skill)) Tap(pad.Transform.Position2);
        // The slip is drawn anew at each look, up to .16 beats or .08 seconds at normal pitch.
        // Adding to seen comes before the roll of skill, so an overlooked note isn't tried again
        // at the next look.
        foreach (NotaDiscoDance note in pad.noteInCuiCercare)
            if (note.attivo && dancer.controller.currentBeat > note.arrival + Random.Between(-Slip, Slip) && seen.Add((pad.direzione, note.arrival)) && Random.NextSingle() < skill)
                Tap(pad.Transform.Position2);
    }
}
