using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.NPlayers;

/// <summary>The sign at one seat that says whose turn it is. It goes away by itself.</summary>
public sealed class GameTurnView : Component
{
    private Routine? hiding;

    public required Player player { get; init; }
    public required GameObject _turnObject { get; init; }
    public bool _hideTurnMessage { get; init; } = true;
    public float _hideTurnMessageAfterSeconds { get; init; } = 1;
    public float _turnObjectScale { get; init; } = 1.3f;

    public void Show()
    {
        hiding?.Stop();
        _turnObject.Appari();
        if (_hideTurnMessage) hiding = Run(HideCo());
    }

    public void Hide()
    {
        hiding?.Stop();
        if (_turnObject.IsActive) _turnObject.Scompari();
    }

    protected override void Created()
    {
        _turnObject.Transform.LocalScale = new Vector3(_turnObjectScale);
        GameView.instance?.InitTurnView(this);
    }

    private IEnumerator HideCo()
    {
        yield return Wait.Seconds(_hideTurnMessageAfterSeconds);
        _turnObject.Scompari();
    }
}
