using System.Collections;
using Doravix.Engine;

/// <summary>3, 2, 1, GO: what every match, and many a round, begins with.</summary>
public sealed class Cooldown : Component
{
    private const int Channel = 4;
    private static readonly Sound[] ticks = [Sounds.Count3, Sounds.Count2, Sounds.Count1];
    private Routine? running;

    /// <summary>Seconds of each step. Play begins after four of them.</summary>
    public float durataSecondo { get; set; } = .5f;
    public required GameObject overlay { get; init; }

    /// <summary>The signs for 3, 2, 1 and GO.</summary>
    public required IReadOnlyList<GameObject> signs { get; init; }

    /// <summary>Stands in the same place when both decide the match at once.</summary>
    public required Label tie { get; init; }
    public bool isPlaying { get; private set; }

    public float GetDurataComplessiva() => 4 * durataSecondo;

    /// <param name="rotation">Degrees by which the signs are turned.</param>
    /// <param name="callback">Called at GO.</param>
    public void Play(float rotation, Action? callback)
    {
        if (isPlaying) return;
        isPlaying = true;
        running = Run(PlayCo(rotation, callback));
    }

    public void ShowTie(float rotation)
    {
        Transform.LocalAngle = rotation;
        tie.Text = new StringaTradotta("hub.tie").GetStringaTradotta().ToUpperInvariant();
        tie.GameObject.Appari();
        Sounds.Draw.Play();
    }

    public void StopCooldown()
    {
        tie.GameObject.SetActive(false);
        if (!isPlaying) return;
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
        if (!isPlaying) signs[^1].Scompari();
    }

    private void Show(int step)
    {
        if (step > 0) signs[step - 1].Scompari();
        signs[step].Appari();
    }

    private void Finish() => isPlaying = World.Input.ShowsKeys = false;
}
