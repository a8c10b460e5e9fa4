namespace Quillster.Mahjong.Game.View;

/// <summary>Plays the large shows and takes them away again.</summary>
public sealed class AnimationsView : SingletonBaseView<AnimationsView>
{
    public required IReadOnlyList<BoardShow> shows { get; init; }

    /// <summary>Plays a show from its start; it is gone after these seconds at the latest.</summary>
    public GameObject PlayAnimation(AnimationName animationName, float duration)
    {
        GameObject show = Find(animationName).GameObject;
        VelmaroTween.Cancella(show);
        show.SetActive(false);
        show.SetActive(true);
        if (duration > 0) VelmaroTween.DelayedCall(show, () => show.SetActive(false), duration);
        return show;
    }

    public void StopAnimation(AnimationName animationName) => Find(animationName).GameObject.SetActive(false);

    /// <summary>The show has come to its end, or was taken away.</summary>
    public bool HasEnded(AnimationName animationName) => Find(animationName) is var show && (show.HasEnded || !show.GameObject.IsActive);

    private BoardShow Find(AnimationName animationName) => shows.First(show => show.animationName == animationName);
}
