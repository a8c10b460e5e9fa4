namespace Doravix.Engine;

/// <summary>
/// What the keys do at a control: press a place, deflect a stick from its middle, or lead a pointer over an area and press where it stands.
/// </summary>
public enum ControlKind { Button, Stick, Pointer }
