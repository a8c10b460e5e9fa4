/// <summary>Where places are drawn: in a box, in a sphere, or on its surface.</summary>
public enum TipoPosizioneRandom { InsideBox, InsideSphere, OnSphere }
