namespace Harrowmint.Shared.Osmerith;

/// <summary>Which shards of a burst show: those towards one side, all, or some of them by chance.</summary>
public enum TipoImpatto { Direzione, Radiale, RadialePiccolo }
