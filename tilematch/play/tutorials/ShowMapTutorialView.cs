namespace Quillster.Mahjong.Tutorials.View;

/// <summary>The map explains itself: whoever sees it has been introduced.</summary>
public sealed class ShowMapTutorialView : TutorialView
{
    protected override void StartTutorial() => Finish();
}
