using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Marks the trigger around a boot: a ball in it can be kicked with aim.</summary>
public sealed class OneButtonFootballFoot : Component;
