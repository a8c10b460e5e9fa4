/*
 * Turns typed characters and editing keys into a string with a caret, and mirrors it into a label,
 * a hint and a blinking line. A click records the field in World.Ui.Typing, and Frame reads input
 * only while it finds itself there. Edits go through the Text setter, which limits the length,
 * keeps the caret inside and raises Changed; Show then brings the visible parts up to date.
 */
namespace Doravix.Engine;

/// <summary>Text that a person types, in one line unless its label wraps. It listens from a click on it until Enter, Escape or a press elsewhere.</summary>
public sealed class InputField : Component, IPointerTarget
{
    private const double BlinkSeconds = .5;
    private Finger? opener;
    private double activeSince;
    private int caret;
    private (int Place, string Text) shownCaret = (-1, "");

    /// <summary>Shows the text: plain, and from the left.</summary>
    public required Label Label { get; init; }

    /// <summary>The blinking line, a child of the label.</summary>
    public UiBox? Caret { get; init; }

    /// <summary>Shown while there is no text.</summary>
    public GameObject? Hint { get; init; }
    public int MaxLength { get; init; } = 60;

    /// <summary>Decides which characters are taken.</summary>
    public Func<char, bool> Accepts { get; init; } = static _ => true;

    /// <summary>
    /// The interface holds this state, so another field that activates ends this one without
    /// calling it.
    /// </summary>
    public bool IsActive => World.Ui.Typing == this;

    public string Text
    {
        get;
        set
        {
            value = value.Length > MaxLength ? value[..MaxLength] : value;
            if (value == field) return;
            field = value;
            caret = Math.Min(caret, value.Length);
            if (GameObject is not null) Show();
            Changed?.Invoke(value);
        }
    } = "";

    public event Action<string>? Changed;

    /// <summary>Enter was pressed.</summary>
    public event Action<string>? Submitted;

    public void Activate()
    {
        (World.Ui.Typing, caret, activeSince) = (this, Text.Length, World.Clock.UnscaledTime);
        Show();
    }

    public void Deactivate()
    {
        // OnDisabled also comes here for an inactive field, which must not end the typing of
        // another.
        if (IsActive) World.Ui.Typing = null;
        Show();
    }

    public void PointerClick(in PointerEvent e)
    {
        opener = e.Finger;
        Activate();
    }

    protected internal override void Created() => Show();
    protected internal override void OnDisabled() => Deactivate();

    protected internal override void Frame()
    {
        if (!IsActive)
        {
            // Another field may have taken over.
            Show();
            return;
        }
        foreach (Finger finger in World.Input.Fingers)
            if (finger != opener && finger.Phase == FingerPhase.Began && !GameObject.Need<UiBox>().Contains(finger.Position)) Deactivate();
        MoveCaret();
        foreach (char typed in World.Input.Typed) Take(typed);
        if (World.Input.BackPressed) Deactivate();
        Show();
    }

    private void MoveCaret()
    {
        InputStream input = World.Input;
        if (input.KeyDown(Key.Left)) caret = Math.Max(caret - 1, 0);
        if (input.KeyDown(Key.Right)) caret = Math.Min(caret + 1, Text.Length);
        if (input.KeyDown(Key.Home)) caret = 0;
        if (input.KeyDown(Key.End)) caret = Text.Length;
        if (input.KeyDown(Key.Delete) && caret < Text.Length) Text = Text.Remove(caret, 1);
    }

    private void Take(char typed)
    {
        if (typed == '\b')
        {
            if (caret == 0) return;
            // Steps back before the text shrinks: from 3 in "abc" the setter would already clamp
            // to 2, and a step after it would end at 1.
            caret--;
            Text = Text.Remove(caret, 1);
        }
        else if (typed is '\r' or '\n')
        {
            // Comes before the event, so that a handler can activate a field without this undoing
            // it.
            Deactivate();
            Submitted?.Invoke(Text);
        }
        else if (!char.IsControl(typed) && Text.Length < MaxLength && Accepts(typed))
        {
            Text = Text.Insert(caret, typed.ToString());
            caret++;
        }
    }

    private void Show()
    {
        Hint?.SetActive(Text == "" && !IsActive);
        // Has to precede PlaceOf below, which measures the pieces that the label lays out for this
        // text.
        Label.Text = Text;
        if (Caret is null) return;
        // An edit makes a new string, so the reference tells of it even where the caret stays, as
        // with Delete.
        bool moved = caret != shownCaret.Place || !ReferenceEquals(Text, shownCaret.Text);
        // Whoever types sees where.
        if (moved) activeSince = World.Clock.UnscaledTime;
        // Repeats after one second: 1.3 s since the last move gives .3, visible; 1.7 s gives .7,
        // hidden.
        double phase = (World.Clock.UnscaledTime - activeSince) % (BlinkSeconds * 2);
        Caret.GameObject.SetActive(IsActive && phase < BlinkSeconds);
        if (!moved) return;
        shownCaret = (caret, Text);
        Caret.Offset = Label.PlaceOf(caret);
    }
}
