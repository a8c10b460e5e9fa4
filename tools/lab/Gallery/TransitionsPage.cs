/*
 * Shows the slide, snap and fade transitions on panels and a row of pictures that come and go
 * without end. Build makes the boxes and hands each to Loop, which adds the transition to the box
 * and a Turns to its parent. Turns then calls Appari and Scompari in turn, and the transition on
 * the box gives them their look.
 */
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>The usual ways to come and go, over and over. A row of pieces arrives one after the other.</summary>
internal sealed class TransitionsPage : IGalleryPage
{
    /// <summary>
    /// Both waits count from the start of a move, so Stays includes the arrival and Away the
    /// departure. A round takes 1.7 seconds.
    /// </summary>
    private const float Stays = 1.2f, Away = .5f;

    public string Name => "transitions";

    public void Build(World world)
    {
        Canvas canvas = Canvas.Create("transitions");
        canvas.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Plum });
        UiBox top = Widgets.Panel(canvas, new() { Anchor = new(.5f, 1), Pivot = new(.5f, 1), Offset = new(0, -60), Size = new(900, 200) }, Palette.Cream);
        Write(top, "Slides in");
        // The panel's lower edge lies 60 + 200 = 260 below the top of the canvas, so a shift of
        // 340 takes it wholly out of view.
        Loop(top, Transitions.Slide(new(0, 340, 0)));
        for (int i = 0; i < 4; i++)
        {
            // Centres the four at x = -360, -120, 120 and 360, with 40 between neighbours.
            UiBox piece = canvas.Child("piece", new() { Offset = new(i * 240 - 360, 300), Size = new(200) });
            piece.GameObject.Add(new Image { Picture = Actors.All[i] });
            Loop(piece, Transitions.Snap(i * .04f));
        }
        UiBox middle = Widgets.Panel(canvas, new() { Offset = new(0, -150), Size = new(900, 360) }, Palette.Cream);
        Write(middle, "Pops up");
        Loop(middle, Transitions.Snap());
        UiBox low = Widgets.Panel(canvas, new() { Offset = new(0, -600), Size = new(900, 360) }, Palette.Cream);
        Write(low, "Fades, as one piece");
        Loop(low, Transitions.Fade(.4f));
    }

    private static void Write(UiBox parent, string text) =>
        parent.Child("text", new UiBox()).Span().GameObject.Add(new Label { Text = text, Size = 56, Style = TextStyle.Bold, Color = Palette.Ink });

    private static void Loop(UiBox box, Transizione transition)
    {
        GameObject thing = box.GameObject;
        thing.Add(transition);
        // The clock of the page: the things themselves are switched off in between.
        thing.Parent!.Add(new Turns(thing));
    }

    private sealed class Turns(GameObject thing) : Component
    {
        protected override void Started()
        {
            // Hidden before the first round, so that the page opens with an arrival.
            thing.SetActive(false);
            Run(Go());
        }

        private System.Collections.IEnumerator Go()
        {
            while (true)
            {
                yield return Wait.Seconds(Away);
                thing.Appari();
                yield return Wait.Seconds(Stays);
                thing.Scompari();
            }
        }
    }
}
