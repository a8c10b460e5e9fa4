/*
 * Starts an easy bot match of Tap Match, then borrows its tutorial view to show the pointer clips
 * one by one. Build prepares the user and the match and adds Hand, whose coroutine waits, switches
 * on the second step of the first lesson and goes round the clips for as long as it runs.
 * TapToContinueCo holds each clip until a tap, real or delayed, lets it go on.
 */
using System.Collections;
using Doravix.Engine;
using Doravix.Lab.Playing;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Tutorials;
using Harrowmint.Shared.Models;

namespace Doravix.Lab.Gallery;

/// <summary>What the hand of Tap Match's lessons can show. A tap leads on to the next; after a while one comes by itself.</summary>
internal sealed class TapLessonsPage : IGalleryPage
{
    public string Name => "taplessons";

    public void Build(World world)
    {
        GameUser.FindOrInitialize(TapMatchUser.GAME_ID).levelNumber = 2;
        Playables.Find(TapMatchUser.GAME_ID).Start(world, PlayMode.Bot, BotLevel.Easy);
        new GameObject("Stage").Add(new Hand());
    }

    private sealed class Hand : Component
    {
        private const float MotionSeconds = 2.6f;

        protected override void Started() => Run(ShowAllCo());

        private IEnumerator ShowAllCo()
        {
            yield return Wait.Seconds(5);
            TutorialsView tutorials = World.FindAll<TutorialsView>().Single();
            TutorialView lesson = tutorials.tutorialViews[0];
            lesson.GameObject.SetActive(true);
            TutorialStepView step = lesson.tutorialSteps[1];
            step.GameObject.SetActive(true);
            step.PointTo(() => World.Screen.Center);
            string[] motions = [PointerClips.Point, PointerClips.DragUp, PointerClips.DragDown, PointerClips.DragLeft, PointerClips.DragRight];
            for (int i = 0; ; i++)
            {
                step.SetPointerAnimation(motions[i % motions.Length]);
                // Drops the call left from the round before. After a real tap at 1 s it would
                // still have 1.6 s to run, and would cut the next clip short.
                VelmaroTween.Cancella(tutorials.clickCoverChild.GameObject);
                VelmaroTween.DelayedCall(tutorials.clickCoverChild.GameObject, tutorials.clickCoverChild.callback.onTap.Invoke, MotionSeconds);
                yield return tutorials.TapToContinueCo();
            }
        }
    }
}
