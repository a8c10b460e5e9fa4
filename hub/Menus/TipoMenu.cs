/// <summary>Which kind of menu is on top. <see cref="ScrollView"/> is the bare list of games.</summary>
public enum TipoMenu { GiocoSelezionato, Opzioni, Other, ScrollView, SelettoreDifficolta, Suggerimento }
