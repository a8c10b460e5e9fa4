/*
 * Puts one text and one size in front of a Label, a TextRenderer or both, so callers need not know
 * which of them the object carries.
 */
using Doravix.Engine;

/// <summary>The text of an object, be it part of the interface or of the scene.</summary>
public sealed class Scritta
{
    private readonly Label? label;
    private readonly TextRenderer? testo;

    public Scritta(GameObject oggetto)
    {
        (label, testo) = (oggetto.Get<Label>(), oggetto.Get<TextRenderer>());
        if (!IsInizializzata) EngineLog.Warning($"SCRITTA: Non trovo una scritta sull'oggetto! {oggetto}");
    }

    public Scritta(Label label) => this.label = label;
    public Scritta(TextRenderer testo) => this.testo = testo;

    public bool IsInizializzata => label is not null || testo is not null;

    public string text
    {
        get => label?.Text ?? testo?.Text ?? "";
        set
        {
            // Both are written when both exist, though the getter reads the Label first. With
            // neither, the value is dropped and reading gives an empty string.
            if (label is not null) label.Text = value;
            if (testo is not null) testo.Text = value;
        }
    }

    public void SetSize(float fontSize)
    {
        if (label is not null) label.Size = fontSize;
        if (testo is not null) testo.Size = fontSize;
    }
}
