/*
 * Puts a last row under the list, with thanks between two figures, and makes the whole row a
 * button. A tap plays a sound that is put together in code and lets both figures jump.
 * BuildListEnd keeps the figures in an array that the tap's action holds on to, so the class needs
 * no field for them.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix;

/// <summary>Whoever gets to the very end of the list is thanked, aloud if they tap.</summary>
public sealed class Thanks : HubPart
{
    private const float Width = 1000, Height = 270, FriendSize = 236;

    /// <summary>Two small voices, one after the other.</summary>
    private static readonly Sound suonoGrazie = new("Hub/Thanks", () => new Mix()
        .Add(Tone(Pitch.Hz("D5"), Pitch.Hz("B5"), .07f, Swell(.02f, .05f, .08f), .5f, .04f, 30))
        .Add(Tone(Pitch.Hz("G5"), Pitch.Hz("D6"), .08f, Swell(.02f, .07f, .12f), .5f, .04f, 30), 1, .17f)
        .Notes("G5 D6", .17f, hz => Strike(Marimba, hz, .4f), .5f).Room(.1f, .4f), -22);

    public override void BuildListEnd(UiBox rows)
    {
        UiBox row = rows.Child("thanks", new() { Size = new(Width, Height) });
        UiBox middle = row.Child("middle", new() { Size = new(Width, Height) });
        // The sign is the side: the figures stand at -376 and 376, and just the right one is drawn
        // with faces set. With half their size of 118 they reach 494, within the row's half width
        // of 500.
        GameObject[] friends = [AddFriend(middle, Palette.Red, -1), AddFriend(middle, Palette.Blue, 1)];
        Label words = MenuKit.Title(middle, new() { Size = new(500, 190), Offset = new(0, -10) }, MenuKit.Caption("opinion.thankyou"), 56, Palette.Sun);
        words.Wraps = true;
        row.GameObject.Add(new Bottone()).callback.onTap.Wire(() => ThankFor(friends));
    }

    private static GameObject AddFriend(UiBox parent, SkiaSharp.SKColor team, int side) =>
        MenuKit.Image(parent, new() { Size = new(FriendSize), Offset = new Vector2(side * 376, -10) }, MenuArt.Player(team, faces: side > 0)).GameObject;

    private static void ThankFor(GameObject[] friends)
    {
        suonoGrazie.Play();
        foreach (GameObject friend in friends)
        {
            // A quick second tap would otherwise start a new jump on top of one still running.
            VelmaroTween.Cancella(friend);
            // The jump runs on real time, so it also plays while game time is slowed or stopped.
            VelmaroTween.Punch(friend, 1.2f, 1, .3f).SetIgnoreTimeScale(true);
        }
    }
}
