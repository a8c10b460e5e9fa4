/*
 * Checks the order in which a camera draws sprites: by Order, by place in the tree, by sorting
 * group, by depth, and limited by layers and scope. Sprite builds small trees of named objects,
 * and Drawn turns the camera's sequence into a string, first drawn first, so each rule can be read
 * from one line of names.
 */
namespace Doravix.Engine.Tests;

public class GraphicsOrderTests
{
    /// <summary>
    /// Must stay above the camera: fields are set up in the order written, and the camera's object
    /// joins this world.
    /// </summary>
    private readonly World world = new();
    private readonly Camera camera = new GameObject("Camera").Add(new Camera());

    [Fact]
    public void Order_counts_first_then_the_place_in_the_tree()
    {
        GameObject parent = Sprite("a", 1);
        GameObject first = Sprite("b", 1, parent), second = Sprite("c", 1, parent);
        Sprite("d", 0);
        Assert.Equal("d a b c", Drawn());

        first.Transform.SetAsLastSibling();
        Assert.Equal("d a c b", Drawn());

        // A child with a lower Order is drawn before its parent and even before d, so the tree
        // only decides between equal Orders.
        second.Get<SpriteRenderer>()!.Order = -1;
        Assert.Equal("c d a b", Drawn());

        second.Transform.SetParent(null);
        first.SetActive(false);
        Assert.Equal("c d a", Drawn());
    }

    [Fact]
    public void A_group_is_sorted_as_one_piece()
    {
        var card = new GameObject("card");
        var group = card.Add(new SortingGroup { Order = 1 });
        // The -100 and 100 count only inside the card. Seen from outside, both sprites have the
        // group's Order 1 and stay between table at 0 and hand at 2.
        Sprite("back", -100, card);
        Sprite("face", 100, card);
        Sprite("table", 0);
        Sprite("hand", 2);
        Assert.Equal("table back face hand", Drawn());

        group.Order = 3;
        Assert.Equal("table hand back face", Drawn());
    }

    [Fact]
    public void Depth_sorts_where_a_group_asks_for_it()
    {
        var board = new GameObject("board");
        board.Add(new SortingGroup { SortsByDepth = true });
        GameObject near = Sprite("near", 0, board), far = Sprite("far", 0, board);
        // The frame's depth of 0 lies between the other two, yet it comes last: Order decides
        // before depth, and a larger z is drawn earlier.
        Sprite("frame", 1, board);
        (near.Transform.LocalPosition, far.Transform.LocalPosition) = (new(0, 0, -1), new(0, 0, 2));
        Assert.Equal("far near frame", Drawn());

        near.Transform.LocalPosition = new(0, 0, 3);
        Assert.Equal("near far frame", Drawn());
    }

    [Fact]
    public void Cameras_see_their_layers_and_their_own_sheets()
    {
        GameObject secret = Sprite("secret", 0), sheet = Sprite("sheet", 0);
        Sprite("button", 0, sheet);
        secret.Layer = world.Layers["Secret"];
        Camera own = sheet.Add(new Camera { Scope = sheet });
        // Clears the one bit of the secret layer and keeps all others.
        camera.Mask = ~world.Layers.Mask("Secret");
        Sprite("open", 0);

        Assert.Equal("open", Drawn());
        // Objects within a scope appear only to the camera that has it, so the main camera shows
        // neither sheet nor button.
        Assert.Equal("sheet button", Drawn(own));
    }

    private static GameObject Sprite(string name, int order, GameObject? parent = null)
    {
        var made = new GameObject(name, parent);
        made.Add(new SpriteRenderer { Order = order });
        return made;
    }

    private string Drawn(Camera? by = null) => string.Join(' ', (by ?? camera).InOrder().Select(v => v.Name));
}
