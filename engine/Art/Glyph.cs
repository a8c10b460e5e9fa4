/*
 * Names the signs that GlyphShapes turns into outlines; a new value needs its path data there too.
 */
namespace Doravix.Engine;

/// <summary>The signs on buttons and badges.</summary>
public enum Glyph
{
    Home, Back, Play, Pause, Restart, Close, Check, Plus, Minus,
    Star, Heart, Gear, Trophy, Crown, Lock, Cup, Sound, Mute,
    Music, Globe, Player, Players, Bot, Search, Shuffle, Info, Timer,
    Pad, Mouse, Bolt, Exit, Bulb, Grid, Flag, Swap, Chat, Undo,
}
