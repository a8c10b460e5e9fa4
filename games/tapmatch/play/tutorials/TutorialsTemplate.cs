/*
 * Builds the whole object tree for the lessons once, with everything in it switched off. Add makes
 * the root, the tap cover and one object per lesson, then hands the list and the cover to a
 * TutorialsView, which registers the lessons and later switches one on by request. The local
 * function Lesson pairs each lesson's view with its single step from AddStep, and AddChoice puts
 * two buttons on the step of the lost-match lesson, so it can run only after that lesson exists.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Shared.Animation;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>Lays out the lessons.</summary>
internal static class TutorialsTemplate
{
    private const float ShadeStrength = .55f, PointerSize = 260;
    private static readonly Vector2 bubbleSize = new(900, 190);
    private static readonly Picture hand = new("tapmatch/pointer", 100, 100, static k => k.Tap(0, 0, 50), 20);

    /// <param name="behindRack">Order of a shade that leaves the rack visible.</param>
    /// <param name="beforeRack">Order of one that covers it.</param>
    public static void Add(GameObject game, Canvas canvas, TapMatchController controller, CompletePowerController completePower, int behindRack, int beforeRack)
    {
        GameObject root = canvas.GameObject.Child("Tutorials");
        // The cover has to start inactive: TutorialsView.TapToContinueCo throws if it finds it
        // active, and takes its going inactive as the sign that the tap has come.
        UiBox cover = root.Add(new UiBox()).Span().GameObject.Child("ClickCover", active: false).Add(new UiBox { Blocks = true }).Span();
        FirstTimeLoseTutorialView lost = Lesson("learnlost", behindRack, steps => new FirstTimeLoseTutorialView { tutorialSteps = steps, CompletePower = completePower });
        AddChoice(lost);
        TutorialView[] lessons =
        [
            Lesson("learntriple", behindRack, steps => new SolveTriplesTutorialView { tutorialSteps = steps }),
            Lesson("learnback", beforeRack, steps => new PowerBackTutorialView { tutorialSteps = steps }),
            Lesson("learncomplete", beforeRack, steps => new PowerCompleteTutorialView { tutorialSteps = steps }),
            Lesson("learnreshuffle", beforeRack, steps => new PowerReshuffleTutorialView { tutorialSteps = steps }),
            lost,
        ];
        root.Add(new TutorialsView { tutorialViews = lessons, clickCoverChild = cover.GameObject.Add(new Bottone()), StartOrder = -1 });

        // The text serves as the object's name and as what the bubble says. The step is built
        // first and passed to make, so that a view has its steps from the moment it is created.
        T Lesson<T>(string text, int order, Func<IReadOnlyDictionary<int, TutorialStepView>, T> make) where T : TutorialView
        {
            GameObject thing = root.Child(text, active: false);
            thing.Add(new UiBox()).Span();
            // The key 1 is also what AddChoice looks up, so the two must change together.
            return thing.Add(make(new Dictionary<int, TutorialStepView> { [1] = AddStep(thing, game, text, order) }));
        }
    }

    private static TutorialStepView AddStep(GameObject lesson, GameObject game, string text, int order)
    {
        // The shade hangs under the game and not under the lesson, because its order has to place
        // it among the sprites of the field. Switching the lesson off therefore does not switch
        // the shade off; the step view holds a reference to it for that.
        GameObject shade = game.Child("Shade", active: false), step = lesson.Child("Step1", active: false);
        shade.Add(new SpriteRenderer { Area = new(Screen.MaxHeight), Color = ((Color)Palette.Ink).WithAlpha(ShadeStrength), Order = order });
        UiBox area = step.Add(new UiBox()).Span();
        UiBox bubble = area.Child("SpeechBubbleHolder", new() { Anchor = new(.5f, 1), Offset = new(0, -250), Size = bubbleSize });
        bubble.GameObject.Add(new Image { Picture = Skin.Panel(bubbleSize.X, bubbleSize.Y, Palette.Cream, 50) });
        bubble.GameObject.Add(Transitions.Snap(onEnable: true));
        TapMatchArt.Write(bubble, text, new(0, 6), 48, TextStyle.Bold);
        // The holder has no size, so it is a mere point to aim with, while the finger below it
        // carries picture and animator and can move relative to that point.
        UiBox pointer = area.Child("PointerHolder", new() { Size = Vector2.Zero });
        pointer.GameObject.SetActive(false);
        GameObject finger = pointer.Child("Pointer", new() { Size = new(PointerSize) }).GameObject;
        finger.Add(new Image { Picture = hand });
        return step.Add(new TutorialStepView { Shade = shade, PointerHolder = pointer, Pointer = finger.Add(new Animator { Clips = PointerClips.All }) });
    }

    private static void AddChoice(FirstTimeLoseTutorialView lesson)
    {
        UiBox area = lesson.tutorialSteps[1].GameObject.Need<UiBox>();
        TapMatchArt.AddButton(area, new() { Anchor = new(.5f, 0), Offset = new(0, 700), Size = new(620, 140) }, Palette.Green, "continue", Glyph.Play,
            lesson.ButtonContinuePressed);
        TapMatchArt.AddButton(area, new() { Anchor = new(.5f, 0), Offset = new(0, 545), Size = new(420, 110) }, Palette.Slate, "giveup", null, lesson.CloseButtonPressed);
    }
}
