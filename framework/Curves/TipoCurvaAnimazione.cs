/// <summary>The easing curves that come with the toolkit.</summary>
public enum TipoCurvaAnimazione { Lineare, LineareInversa, Smooth, Esponenziale, Logaritmica, LogaritmicaInversa, BackOut, BackIn, Pulse }
