/// <summary>How the program draws. The names are those in the file.</summary>
public sealed class OpzioniGrafiche
{
    /// <summary>Pictures a second at most.</summary>
    public int fpsMassimi { get; set; } = 60;

    /// <summary>Share of the screen's pixels, along each side, that is really drawn.</summary>
    public float renderScale { get; set; } = 1;

    /// <summary>Kept for the file's sake: soft edges are part of the art.</summary>
    public int antialias { get; set; } = 2;
}
