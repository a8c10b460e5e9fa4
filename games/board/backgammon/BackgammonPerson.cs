/*
 * Plays one side through the same buttons and points that people use, with at most one tap per
 * call of Act. A play usually takes two calls: the first taps the origin and keeps the play in
 * plan, the second taps the destination or the bear-off button and drops the plan.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>Throws, plays by the bot's rules of thumb, and sometimes takes a play back just to try the button.</summary>
internal sealed class BackgammonPerson : ScriptedPerson
{
    private const float ChangesMind = .03f;
    private BackgammonController game = null!;
    private BackgammonBot mind = null!;
    private BackgammonPlay? plan;

    protected override (float Low, float High) Pace => (.35f, .8f);

    protected override void Created()
    {
        game = GameObject.Need<BackgammonController>();
        // The level is 1 to 3, as 4 is excluded.
        mind = new(Random.Next(1, 4), Random.NextSingle(), Random);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player) return;
        BackgammonButtons buttons = game.buttons[Player];
        if (buttons.Roll.IsOn) Press(buttons.Roll);
        else if (buttons.Undo.IsOn && Random.NextSingle() < ChangesMind) Press(buttons.Undo);
        else if (buttons.Complete.IsOn) Press(buttons.Complete);
        else if (game.ChosenPoint is { } chosen && (plan?.OriginIndex == chosen || game.Position.HasPieceOnBar))
        {
            // The controller lifts a piece on the bar by itself, so there may be no plan for it
            // yet.
            if (plan?.OriginIndex != chosen) plan = mind.SelectPlay(game.Position);
            if (plan!.IsBearOff) Press(buttons.Out);
            else Tap(game.punti.InWorld(plan.DestinationIndex));
            plan = null;
        }
        else if (mind.SelectPlay(game.Position) is { } next)
        {
            plan = next;
            // A piece that is lifted already is left alone, since a second tap would put it down.
            if (game.ChosenPoint != next.OriginIndex) Tap(game.punti.InWorld(next.OriginIndex));
        }
    }

    private void Press(Component button) => Tap(button.Transform.Position2);
}
