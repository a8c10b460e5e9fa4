/*
 * Sets up threads and the hub, then a camera over a 9 by 16 field with dotted ground, and fills
 * one half per Giocatore value. Each half is attached to the parent of the camera's object, so the
 * camera has to be added before the loop. After Build the only wiring left is each pad's onPress,
 * which punches that pad.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>Both halves of a shared field, each with three buttons in a row that hop when they are pressed.</summary>
internal sealed class HalvesPage : IGalleryPage
{
    private const float ButtonHeight = 1.7f;
    private static readonly Vector2 field = new(9, 16);

    public string Name => "halves";

    public void Build(World world)
    {
        ThreadUtil.Initialize();
        HubTemplate.Create();
        Camera camera = GameCamera.Add(new GameObject("Game"), field, Palette.Mint);
        GameGround.Add(camera, Pattern.Dots);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            HalfField half = HalfField.Add(camera.GameObject.Parent!, side, field);
            GameObject figure = half.GameObject.Child("Figure");
            // The figure's height is 62 percent of the half's own height, and the score below uses
            // the same figure with x at -3, so the two stay level if the field changes.
            figure.Transform.LocalPosition = new(0, half.Size.Y * .62f, 0);
            figure.Add(new SpriteRenderer { Picture = Picture.Figure($"halves/{side}", k => k.Penguin(side.ToColor())), Size = 3.4f });
            GroundScore.Add(half, new(-3, half.Size.Y * .62f), 2);
            foreach (SeatPad pad in half.AddThree(ButtonHeight))
            {
                pad.GameObject.Add(new SpriteRenderer { Picture = Picture.Figure($"halves/button {side}", k => k.Body(Shape.Circle(0, 0, 46), side.ToColor())), Size = 1.9f });
                pad.onPress.Wire(() => VelmaroTween.Punch(pad.GameObject, 1.3f, 1, .25f));
            }
        }
        world.Input.ShowsKeys = true;
        new GameObject("show").Add(new ShowHand(new(.4f, new(.2f, .1f), new(.2f, .1f), 2), new(.5f, new(.2f, .9f), new(.2f, .9f), 2)));
    }
}
