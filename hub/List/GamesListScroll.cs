using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>
/// Tells taps on cards from attempts to stop the moving list, and takes people to its sections. Whether a tap counts is decided when the
/// finger comes down.
/// </summary>
public sealed class GamesListScroll : Component
{
    private const float SecondsUntilForgotten = .1f;

    /// <summary>Units of the interface per second.</summary>
    public float _cancelTapVelocityThreshold { get; init; } = 40;
    public required ScrollView _scrollRect { get; init; }

    /// <summary>The places that the shortcuts lead to.</summary>
    public required UiBox _topBarScrollTarget { get; init; }
    public required UiBox _singlePlayerScrollTarget { get; init; }

    /// <summary>Units at the upper end that something else covers.</summary>
    public float TopMargin { get; init; }

    /// <summary>Taps on cards mean nothing for now.</summary>
    public bool CancelGameSelection { get; private set; }

    private Vector2 lastPlace;
    private float _scrollVelocity;
    private Tween? glide;
    private Routine? forgetting;
    private bool _isMovingWithTween;

    private Transform Content => _scrollRect.Content.Transform;

    public void ButtonPressedDuringScroll()
    {
        // Whoever presses a key means the card in the frame, wherever the list is by then.
        CancelGameSelection = !IsTouched(FingerSource.Key) && (_isMovingWithTween || _scrollVelocity > _cancelTapVelocityThreshold);
        forgetting?.Stop();
        StopGlide();
    }

    public void ButtonReleasedDuringScroll() => forgetting = ThreadUtil.CallLater(this, SecondsUntilForgotten, () => CancelGameSelection = false);

    public void ScrollToTop() => ScrollTo(_topBarScrollTarget);
    public void ScrollToSinglePlayer() => ScrollTo(_singlePlayerScrollTarget);

    public void MoveScrollToPosition(Vector2 startPosition, Vector2 endPosition)
    {
        StopGlide();
        _isMovingWithTween = true;
        _scrollRect.StopMovement();
        glide = VelmaroTween.Valore(GameObject, startPosition, endPosition, GetScrollDuration()).SetCurvaAnimazione(CurvaAnimazione.Logaritmica()).SetIgnoreTimeScale(true)
            .SetOnUpdate((Vector2 place) => Content.LocalPosition = new(place, 0)).SetOnComplete(() => _isMovingWithTween = false);
    }

    public static float GetScrollDuration() => .8f;

    protected override void Frame()
    {
        // Wheel and keys move the list without a throw, so the way itself is measured.
        Vector2 place = Content.LocalPosition.AsVector2();
        _scrollVelocity = (place - lastPlace).Length() / World.Clock.UnscaledDeltaTime;
        lastPlace = place;
        if (_isMovingWithTween && (World.Input.Wheel != Vector2.Zero || IsTouched())) StopGlide();
    }

    protected override void OnDisabled()
    {
        StopGlide();
        CancelGameSelection = false;
    }

    private bool IsTouched(FingerSource? by = null)
    {
        foreach (Finger finger in World.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && (by is null || finger.Source == by)) return true;
        return false;
    }

    private void ScrollTo(UiBox target)
    {
        Vector2 now = Content.LocalPosition.AsVector2();
        float top = Transform.ToLocal(new(target.WorldCorners.UpperLeft, 0)).Y, way = GameObject.Need<UiBox>().Area.Max.Y - (target == _topBarScrollTarget ? 0 : TopMargin) - top;
        float room = MathF.Max(_scrollRect.Content.Extent.Y - GameObject.Need<UiBox>().Extent.Y, 0), hidden = room * (1 - _scrollRect.NormalizedPosition.Y);
        // The last section may be too short to reach the top.
        MoveScrollToPosition(now, now + new Vector2(0, Math.Clamp(way, -hidden, room - hidden)));
    }

    private void StopGlide()
    {
        if (!_isMovingWithTween) return;
        VelmaroTween.Cancella(glide);
        _isMovingWithTween = false;
    }
}
