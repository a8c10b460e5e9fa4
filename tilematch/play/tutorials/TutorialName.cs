namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>The tutorials there are. Of several that one trigger could start, the first does.</summary>
public enum TutorialName { FreeTiles, Welcome }
