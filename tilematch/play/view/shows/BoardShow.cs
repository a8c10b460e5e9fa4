namespace Quillster.Mahjong.Game.View;

/// <summary>One of the large shows: it runs whenever its object is switched on.</summary>
public sealed class BoardShow : Component
{
    public required AnimationName animationName { get; init; }

    /// <summary>What happens, from the first moment to the last.</summary>
    public required Func<GameObject, IEnumerator> Script { get; init; }

    public bool HasEnded { get; private set; }

    protected override void OnEnabled()
    {
        HasEnded = false;
        Run(PlayCo());
    }

    private IEnumerator PlayCo()
    {
        yield return Script(GameObject);
        HasEnded = true;
    }
}
