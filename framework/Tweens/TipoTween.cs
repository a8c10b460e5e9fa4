/// <summary>What a tween drives.</summary>
public enum TipoTween { Default, Muovi, Scala, Ruota, ValoreFloat, Alfa, DelayedCall, Punch, Colore, ValoreVector3, ValoreVector2, Salto, Audio }
