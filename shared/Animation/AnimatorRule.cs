namespace Harrowmint.Shared.Animation;

/// <summary>
/// When an animated object goes over to another state by itself. Of its rules the first that holds decides, so a list such as "falls, else
/// slides, else stands, else walks" needs no more than one condition each.
/// </summary>
/// <param name="To">The state to play.</param>
/// <param name="When">
/// The parameter that has to have a value. Without it the rule waits for the end of the state, and keeps the rules behind it waiting too: a
/// jump is not broken off by walking.
/// </param>
/// <param name="Is">That value; 1 for a switch that is on, and for a trigger.</param>
/// <param name="From">The state that is left; any without it.</param>
/// <param name="Fade">Seconds in which the poses melt into each other.</param>
public sealed record AnimatorRule(string To, string? When = null, int Is = 1, string? From = null, float Fade = .1f);
