/// <summary>How loud the program is, from 0 to 1. The names are those in the file.</summary>
public sealed class OpzioniAudio
{
    public float volume { get; set; } = 1;
    public float volumeMusica { get; set; } = 1;
    public float volumeSFX { get; set; } = 1;
}
