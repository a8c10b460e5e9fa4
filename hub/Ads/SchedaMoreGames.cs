using Doravix.Engine;

/// <summary>A card in the list of other products. Its scene plays only while the card is well in sight.</summary>
public sealed class SchedaMoreGames : Component
{
    /// <summary>The part of the screen's height, at its top and at its bottom, where a scene rests.</summary>
    private const float Edge = .1f;

    public required VideoStreaming videoStreaming { get; init; }

    public void InizializzaVideo() => videoStreaming.Play();
    public void Riprendi() => videoStreaming.Riprendi();
    public void Pausa() => videoStreaming.Pausa();

    protected override void Frame()
    {
        bool isSeen = (GameObject.Need<UiBox>().ToScreen(default).Y / World.Screen.Height).IsCompreso(Edge, 1 - Edge);
        if (isSeen == videoStreaming.isPlaying) return;
        if (!isSeen) Pausa();
        else if (videoStreaming.inizializzato) Riprendi();
        else InizializzaVideo();
    }
}
