/// <summary>Where saved values are: with the program's own files, in the program's folder, or somewhere else.</summary>
public enum TipoPercorsoSalvataggio { Automatico, Portable, Manuale }
