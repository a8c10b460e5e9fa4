using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>The one finger that drags something over a board which is touched. Places are seen from the board.</summary>
public sealed class BoardDrag : Component
{
    /// <summary>By how much of the view a tap may slip.</summary>
    private const float Slip = .02f;
    private Tocco? leader;

    /// <summary>A finger began to move, having come down here. Answers whether it has taken something: one that only slips leads nothing.</summary>
    public event Func<Vector2, bool>? Began;
    public event Action<Vector2>? Moved;

    /// <summary>It was lifted, or taken away and means nothing.</summary>
    public event Action<bool>? Ended;

    /// <summary>A flick that began here, and its way. The drag still ends after it.</summary>
    public event Action<Vector2, Vector2>? Flicked;

    /// <summary>Asked for a newer touch: not while a finger drags a thing, but whoever only leans on one loses hold of it.</summary>
    internal bool GivesWay()
    {
        if (leader is { IsStill: true, HasPulled: false } touch) End(touch, false);
        return leader is null;
    }

    protected override void Created()
    {
        Touchable board = GameObject.Need<Touchable>();
        board.sogliaDistanzaDrag = Slip;
        EventiTocco touches = board.eventiTocco;
        touches.onBeginDrag.Wire(touch =>
        {
            if (leader is not null) return;
            Vector2 start = ToBoard(touch.posizioneInizialeWorld);
            foreach (Func<Vector2, bool> take in Delegate.EnumerateInvocationList(Began))
                if (take(start)) leader = touch;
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
