/*
 * Compares whole results of the array helpers and component searches, so order and length count as
 * well as content. The array tests work on plain values and need no world. The last test builds
 * one and hangs two children, one of them switched off, under a parent.
 */
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class ListTests
{
    [Theory]
    [InlineData(false, false, 0, 1, 2)]
    [InlineData(true, false, 3, 1, 2)]
    [InlineData(false, true, 2, 3, 0)]
    [InlineData(true, true, 2, 3, 1)]
    public void Everything_moves_on_by_one_place(bool isLoop, bool goesBack, params int[] expected)
    {
        int[] numbers = [1, 2, 3];
        // Without a loop the vacated place takes 0; with one it takes the number pushed off the
        // other end. Going back, [1, 2, 3] becomes [2, 3, 0] or [2, 3, 1].
        numbers.Shift(isLoop, goesBack);
        Assert.Equal(expected, numbers);
    }

    [Fact]
    public void Arrays_grow_join_and_are_copied()
    {
        int[] one = [1], same = one, other = new int[5];
        VelmaroFramework.ConcatenaArray(ref one, []);
        Assert.Same(same, one);
        VelmaroFramework.ConcatenaArray(ref one, [2, 3]);
        VelmaroFramework.AggiungiAllArray(ref one, 4);
        // The target starts five long and must come out four long, so the array behind the ref is
        // replaced and not just filled.
        VelmaroFramework.CopiaArray(one, ref other);
        Assert.Equal([1, 2, 3, 4], other);
        Assert.True(VelmaroFramework.ComparaArray(one, other));
        one.Ordina((a, b) => b - a);
        Assert.Equal([4, 3, 2, 1], one);
        Assert.Equal((10, 1.5f), (one.Somma(), new[] { 1, .5f }.Somma()));
        // The sum wraps round past int.MaxValue instead of throwing.
        Assert.Equal(int.MinValue, new[] { int.MaxValue, 1 }.Somma());
    }

    [Fact]
    public void Gaps_are_nothing_to_be_found()
    {
        string?[] words = ["a", null, "b"];
        Assert.Equal(["a", "b"], VelmaroFramework.EliminaValoriNullDaArray(words));
        // Null counts as not found even though the array holds one.
        Assert.Equal((true, false, false), (VelmaroFramework.Contains(words, "b"), VelmaroFramework.Contains(words, "c"), VelmaroFramework.Contains(words, null)));
    }

    /// <summary>
    /// With no values at all, the all-true and the all-false question are both answered with true.
    /// </summary>
    [Theory]
    [InlineData(true, true, 0, 0)]
    [InlineData(false, false, 1, 2, true, false, false)]
    [InlineData(true, false, 1, 0, true)]
    [InlineData(false, true, 0, 2, false, false)]
    public void Truths_are_counted(bool areTrue, bool areFalse, int yes, int no, params bool[] values) =>
        Assert.Equal((areTrue, areTrue, areFalse, yes, no), (values.IsTrue(), values.IsArrayTrue(), values.IsFalse(), values.ContaTrue(), values.ContaFalse()));

    [Fact]
    public void Components_are_found_object_by_object_even_on_those_switched_off()
    {
        var world = new World();
        GameObject parent = new("parent"), one = parent.Child("one"), two = parent.Child("two", active: false);
        Camera camera = two.Add(new Camera());
        Assert.Equal([one.Transform, two.Transform], parent.Transform.PrendiChildrenList());
        // The result keeps one slot for each child, null where the child has no camera.
        Assert.Equal([null, camera], parent.Transform.PrendiChildren().GetComponentInArray<Camera>());
        Assert.Equal([camera], VelmaroFramework.FindObjectsOfTypeAll<Camera>());
        two.SetActiveSeNecessario(true);
        Assert.True(two.IsActive);
        Assert.Same(world, two.World);
    }
}
