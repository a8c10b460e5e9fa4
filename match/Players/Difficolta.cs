/// <summary>What was chosen in the menu. Online is the match for one's country, which the bot plays too.</summary>
public enum Difficolta { Easy, Medium, Hard, Online }
