global using Harrowmint.Shared.NPlayers;
global using Chess2Board = Harrowmint.Doravix.Chess2.Engine.Board;
