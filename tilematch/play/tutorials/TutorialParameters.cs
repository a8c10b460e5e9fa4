/*
 * Carries the facts of a moment to the rules in TutorialRule, which match on the record type, so
 * null fails there.
 */
namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>What a trigger has to tell.</summary>
public abstract record TutorialParameters;

public sealed record EnterLevelTutorialParameters(Level level) : TutorialParameters;

public sealed record BombModeActivatedTutorialParameters(Booster booster) : TutorialParameters;

public sealed record OpenPopupTutorialParameters(string name) : TutorialParameters;
