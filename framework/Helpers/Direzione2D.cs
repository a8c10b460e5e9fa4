/// <summary>The eight ways on a board, clockwise from the top.</summary>
public enum Direzione2D { Nord, NordEst, Est, SudEst, Sud, SudOvest, Ovest, NordOvest }
