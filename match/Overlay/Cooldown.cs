using System.Collections;
using Doravix.Engine;

/// <summary>3, 2, 1, GO: what every match, and many a round, begins with.</summary>
public sealed class Cooldown : Component
{
    private const int Channel = 4;

    /// <summary>Distance from the middle of the words for two who sit face to face.</summary>
    private const float TiePlace = 110;
    private static readonly Sound[] ticks = [Sounds.Count3, Sounds.Count2, Sounds.Count1];
    private Routine? running;

    /// <summary>Seconds of each step. Play begins after four of them.</summary>
    public float durataSecondo { get; set; } = .5f;
    public required GameObject overlay { get; init; }

    /// <summary>The signs for 3, 2, 1 and GO.</summary>
    public required IReadOnlyList<GameObject> signs { get; init; }

    /// <summary>The words that both have decided the match at once, for red and, if they sit face to face, for blue.</summary>
    public required IReadOnlyList<Label> ties { get; init; }
    public bool isTie => ties[0].GameObject.ActiveSelf;
    public bool isPlaying { get; private set; }

    /// <summary>Its signs stand over the field; GO stays for a moment of play.</summary>
    public bool isCovering { get; private set; }

    public float GetDurataComplessiva() => 4 * durataSecondo;

    /// <param name="rotation">Degrees by which the signs are turned.</param>
    /// <param name="callback">Called at GO.</param>
    public void Play(float rotation, Action? callback)
    {
        if (isPlaying) return;
        isPlaying = isCovering = true;
        running = Run(PlayCo(rotation, callback));
    }

    public void ShowTie()
    {
        bool isFaceToFace = Giocatore.BLU.ToReadingAngle() != 0;
        string words = new StringaTradotta("hub.tie").GetStringaTradotta().ToUpperInvariant();
        foreach (Giocatore side in isFaceToFace ? Enum.GetValues<Giocatore>() : [Giocatore.ROSSO])
        {
            Label sign = ties[(int)side];
            sign.Text = words;
            sign.Transform.LocalAngle = side.ToReadingAngle();
            sign.GameObject.Need<UiBox>().Offset = new(0, isFaceToFace ? -side.ToForward() * TiePlace : 0);
            sign.GameObject.Appari();
        }
        Sounds.Draw.Play();
    }

    public void StopCooldown()
    {
        foreach (Label sign in ties) sign.GameObject.SetActive(false);
        if (!isPlaying) return;
        isCovering = false;
        running?.Stop();
        Finish();
        foreach (GameObject sign in signs) sign.SetActive(false);
        overlay.SetActive(false);
    }

    private IEnumerator PlayCo(float rotation, Action? callback)
    {
        Transform.LocalAngle = rotation;
        World.Input.ShowsKeys = true;
        // The last GO may still stand there when a short round is over.
        signs[^1].Scompari();
        overlay.Appari();
        yield return Wait.Seconds(durataSecondo);
        for (int i = 0; i < ticks.Length; i++)
        {
            Show(i);
            ticks[i].Play(1, 0, .7f, Channel);
            yield return Wait.Seconds(durataSecondo);
        }
        Show(ticks.Length);
        Sounds.Go.Play(1, 0, 1, Channel);
        overlay.Scompari();
        callback?.Invoke();
        Finish();
        yield return Wait.Seconds(.7f);
        if (isPlaying) yield break;
        isCovering = false;
        signs[^1].Scompari();
    }

    private void Show(int step)
    {
        if (step > 0) signs[step - 1].Scompari();
        signs[step].Appari();
    }

    private void Finish() => isPlaying = World.Input.ShowsKeys = false;
}
