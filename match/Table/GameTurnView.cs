/*
 * Brings up the sign at a seat when Show is called and takes it down on Hide, while a GoesAway
 * added in Created can also end it after a set time.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.Shared.NPlayers;

/// <summary>The sign at one seat that says whose turn it is. It goes away by itself.</summary>
public sealed class GameTurnView : Component
{
    private GoesAway? leaving;

    public required Player player { get; init; }
    public required GameObject _turnObject { get; init; }
    public bool _hideTurnMessage { get; init; } = true;
    public float _hideTurnMessageAfterSeconds { get; init; } = 1;
    public float _turnObjectScale { get; init; } = 1.3f;

    public void Show()
    {
        _turnObject.Appari();
        leaving?.Stay();
    }

    public void Hide()
    {
        // A sign that has already gone is left alone, so it does not disappear twice.
        if (_turnObject.IsActive) _turnObject.Scompari();
    }

    protected override void Created()
    {
        // If this is switched off, leaving stays null and the sign remains until Hide.
        if (_hideTurnMessage) leaving = _turnObject.Add(new GoesAway { Seconds = _hideTurnMessageAfterSeconds });
        _turnObject.Transform.LocalScale = new Vector3(_turnObjectScale);
        GameView.instance?.InitTurnView(this);
    }
}
