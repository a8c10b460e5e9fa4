namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Has a button too, which leads on without any waiting.</summary>
public sealed class ViralSpawnTileTutorialView : EnterLevelTutorialView
{
    protected override void Created() => FindButton().callback.onTap.Wire(ContinueButtonPressed);

    private void ContinueButtonPressed() => ShowStep(currentStepNumber + 1);
}
