/*
 * Lists the art kit's figures as pictures, each with a fixed name, pose and colour. Actor builds
 * an entry from a short name and a drawing action, All holds the entries in the order written
 * here, and Named finds one again by its short name. Actor and Named both put the same folder
 * before the name, so callers never write it themselves.
 */
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Every member of the cast as a picture.</summary>
internal static class Actors
{
    /// <summary>
    /// A constant, so it is already there when the initializer of All runs; changing it renames
    /// every picture at once.
    /// </summary>
    private const string Folder = "cast/";

    /// <summary>
    /// Built once, when the class is first used. One drawing method may appear under several names
    /// with other arguments, as King does for "king" and "fat-king" or Hand for its four poses, so
    /// the name and not the method tells entries apart. A new entry needs a name of its own, since
    /// Named returns the first match.
    /// </summary>
    public static IReadOnlyList<Picture> All { get; } =
    [
        Actor("penguin", k => k.Penguin(Palette.Blue)), Actor("crab", k => k.Crab(Palette.Red)), Actor("frog", k => k.Frog()),
        Actor("hippo", k => k.Hippo(open: true)), Actor("cat", k => k.Cat(mood: Mood.Happy)), Actor("octopus", k => k.Octopus(Palette.Blue)),
        Actor("robot", k => k.Robot(Palette.Red)), Actor("knight", k => k.Knight(Palette.Blue)), Actor("ninja", k => k.Ninja(Palette.Red)),
        Actor("sumo", k => k.Sumo(Palette.Blue)), Actor("chick", k => k.Chick(mood: Mood.Joy)), Actor("bee", k => k.Bee()),
        Actor("snail", k => k.Snail(Palette.Red)), Actor("fish", k => k.Fish()), Actor("tank", k => k.Tank(Palette.Blue)),
        Actor("race-car", k => k.RaceCar(Palette.Red)), Actor("pirate-ship", k => k.PirateShip(Palette.Blue)), Actor("rocket", k => k.Rocket(Palette.Red)),
        Actor("cannon", k => k.Cannon(Palette.Red)), Actor("bomb", k => k.Bomb(Mood.Angry)), Actor("pizza", k => k.Pizza()),
        Actor("apple", k => k.Apple()), Actor("melon", k => k.Melon()), Actor("cherries", k => k.Cherries()),
        Actor("donut", k => k.Donut()), Actor("die", k => k.Die()), Actor("pawn", k => k.Pawn(Palette.Red)),
        Actor("queen", k => k.Queen(Palette.Blue)), Actor("horse", k => k.Horse(Palette.Red)), Actor("card", k => k.Card("A", Suit.Hearts)),
        Actor("draught", k => k.Draught(Palette.Red, true)), Actor("cross", k => k.Cross(Palette.Blue)), Actor("nought", k => k.Nought(Palette.Red)),
        Actor("mallet", k => k.Mallet(Palette.Blue)), Actor("puck", k => k.Puck()), Actor("football", k => k.Football()),
        Actor("basketball", k => k.Basketball()), Actor("glove", k => k.Glove(Palette.Red)), Actor("paddle", k => k.Paddle(Palette.Blue)),
        Actor("pin", k => k.Pin(Palette.Red)), Actor("knife", k => k.Knife(), 40), Actor("chest", k => k.Chest()),
        Actor("crown", k => k.Crown()), Actor("trophy", k => k.Trophy()), Actor("coin", k => k.Coin()),
        Actor("gem", k => k.Gem(Palette.Aqua)), Actor("ghost", k => k.Ghost()), Actor("red-die", k => k.Die(Palette.Red)),
        Actor("king", k => k.King(Palette.Red, Mood.Happy)), Actor("fat-king", k => k.King(Palette.Blue, Mood.Cheeky, fat: true)),
        Actor("rook", k => k.Rook(Palette.Red)), Actor("bishop", k => k.Bishop(Palette.Blue)),
        Actor("fist", k => k.Hand(HandPose.Fist, Palette.Red)), Actor("flat-hand", k => k.Hand(HandPose.Flat, Palette.Blue, ring: true)),
        Actor("scissors", k => k.Hand(HandPose.Scissors, Palette.Red)), Actor("grab", k => k.Hand(HandPose.Grab, Palette.Blue, Palette.Coal)),
        Actor("thief", k => k.Runner(Outfit.Thief, Palette.Red, -1)), Actor("guard", k => k.Runner(Outfit.Guard, Palette.Blue, 1)),
        Actor("pyjamas", k => k.Runner(Outfit.Pyjamas, Palette.Red, 1)), Actor("dragonfly", k => k.Dragonfly(Palette.Blue)),
        Actor("fly", k => k.Fly()), Actor("note", k => k.Note()), Actor("beach-ball", k => k.BeachBall()),
    ];

    /// <summary>
    /// Expects the short name, such as "crab", in exactly the same letters; a name that is not in
    /// the list makes First throw an InvalidOperationException.
    /// </summary>
    public static Picture Named(string name) => All.First(picture => picture.Name == Folder + name);

    /// <summary>
    /// Hands the action on instead of calling it here. The turn is 0 unless given, and the knife
    /// alone gives one, of 40.
    /// </summary>
    private static Picture Actor(string name, Action<ArtKit> draw, float turn = 0) => Picture.Figure(Folder + name, draw, turn);
}
