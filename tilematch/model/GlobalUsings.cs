global using Quillster.Mahjong.Game.Model.AddOns;
global using Quillster.Mahjong.Game.Model.Boosters;
global using Quillster.Mahjong.Game.Model.Goals;
global using Quillster.Mahjong.Game.Model.Levels;
global using Quillster.Mahjong.Game.Model.Tiles;
global using Quillster.Mahjong.Map.Model;
global using Quillster.Mahjong.Shared.Model;
