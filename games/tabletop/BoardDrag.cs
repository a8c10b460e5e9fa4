using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>The one finger that drags something over a board which is touched. Places are seen from the board.</summary>
public sealed class BoardDrag : Component
{
    private Tocco? leader;

    /// <summary>It began to move, having come down here.</summary>
    public event Action<Vector2>? Began;
    public event Action<Vector2>? Moved;

    /// <summary>It was lifted, or taken away and means nothing.</summary>
    public event Action<bool>? Ended;

    /// <summary>A flick that began here, and its way. The drag still ends after it.</summary>
    public event Action<Vector2, Vector2>? Flicked;

    protected override void Created()
    {
        EventiTocco touches = GameObject.Need<Touchable>().eventiTocco;
        touches.onBeginDrag.Wire(touch =>
        {
            if (leader is not null) return;
            leader = touch;
            Began?.Invoke(ToBoard(touch.posizioneInizialeWorld));
        });
        touches.onDrag.Wire(touch =>
        {
            if (touch == leader) Moved?.Invoke(ToBoard(touch.planeWorldPosition));
        });
        touches.onSwipe.Wire(touch =>
        {
            if (touch == leader) Flicked?.Invoke(ToBoard(touch.posizioneInizialeWorld), ToBoard(touch.planeWorldPosition) - ToBoard(touch.posizioneInizialeWorld));
        });
        touches.onRelease.Wire(touch => End(touch, true));
        touches.onCancel.Wire(touch => End(touch, false));
    }

    private void End(Tocco touch, bool isLifted)
    {
        if (touch != leader) return;
        leader = null;
        Ended?.Invoke(isLifted);
    }

    private Vector2 ToBoard(Vector3 world) => Transform.ToLocal(world).AsVector2();
}
