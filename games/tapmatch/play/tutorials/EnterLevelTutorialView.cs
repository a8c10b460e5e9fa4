using System.Collections;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Shared.View;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>A lesson that belongs to a level, and is given whenever that level is started.</summary>
public abstract class EnterLevelTutorialView(int levelNumber) : TutorialView
{
    public override void Register() => Game.OnBeforePlay += OnBeforePlay;

    public override void Activate() => levelView.OnPlay += OnPlay;

    /// <summary>Holds everything still and shows the first step.</summary>
    protected virtual IEnumerator OnPlayCo()
    {
        levelView.BlockInput();
        ButtonExtension.DisableButtons();
        yield return FadeInStepCo(1);
    }

    private void OnBeforePlay(Level level)
    {
        if (level.number == levelNumber) RequestActivation();
    }

    private void OnPlay()
    {
        levelView.OnPlay -= OnPlay;
        Run(OnPlayCo());
    }
}
