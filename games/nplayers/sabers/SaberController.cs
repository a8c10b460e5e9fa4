using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>A saber at one edge of the table. It swings once when asked, and goes back to rest.</summary>
public sealed class SaberController : Component
{
    private bool isSwinging;

    public required GameObject _saberInput { get; init; }
    public required SaberBlade _saberBlade { get; init; }
    public required GameObject _saberTrail { get; init; }

    /// <summary>Fly round the blade while it still rings.</summary>
    public required DizzyStars dizzy { get; init; }
    public required SaberAnimation _saberCutAnimation { get; init; }
    public required SaberAnimation _saberFailAnimation { get; init; }
    public required SaberAnimation _saberCutResetAnimation { get; init; }
    public required SaberAnimation _saberFailResetAnimation { get; init; }

    public SaberBlade Blade => _saberBlade;

    /// <summary>Somebody wants it to swing.</summary>
    public event Action? OnInteractionStarted;

    /// <summary>The swing is over; the way back begins.</summary>
    public event Action? OnInteractionCompleted;

    public void SetInputActive(bool active) => _saberInput.SetActive(active);

    public void TapInteraction()
    {
        if (!isSwinging) OnInteractionStarted?.Invoke();
    }

    /// <summary>A swing that is under way cuts nothing any more: what it was meant for is gone.</summary>
    public void Blunt()
    {
        if (isSwinging) _saberBlade.SetColliderActive(false);
    }

    public void ExecuteCutAnimation() => Swing(_saberCutAnimation);
    public void ExecuteFailAnimation() => Swing(_saberFailAnimation);

    protected override void Frame()
    {
        if (!isSwinging) return;
        float seconds = World.Clock.DeltaTime;
        if (_saberCutResetAnimation.Advance(Transform, seconds) || _saberFailResetAnimation.Advance(Transform, seconds)) Rest();
        if (_saberCutAnimation.Advance(Transform, seconds))
        {
            _saberBlade.PlayResetAnimation();
            Return(_saberCutResetAnimation);
        }
        if (_saberFailAnimation.Advance(Transform, seconds))
        {
            dizzy.GameObject.SetActive(true);
            _saberBlade.PlayDullAnimation();
            Return(_saberFailResetAnimation);
        }
    }

    private void Swing(SaberAnimation animation)
    {
        isSwinging = true;
        _saberTrail.SetActive(true);
        animation.StartAnimation(Transform);
    }

    private void Return(SaberAnimation animation)
    {
        _saberBlade.SetColliderActive(false);
        _saberTrail.SetActive(false);
        animation.StartAnimation(Transform);
        OnInteractionCompleted?.Invoke();
    }

    private void Rest()
    {
        isSwinging = false;
        _saberBlade.SetColliderActive(true);
        if (!dizzy.GameObject.ActiveSelf) return;
        dizzy.GameObject.SetActive(false);
        _saberBlade.PlayResetAnimation();
    }
}
