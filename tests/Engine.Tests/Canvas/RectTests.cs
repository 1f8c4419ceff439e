/*
 * Checks that the different ways to state a rectangle's place agree and stay in step, on a child
 * in a 200 by 100 parent that Boxes builds anew for each test.
 */
namespace Engine.Tests.Canvas;

public class RectTests : Fresh
{
    static (GameObject Parent, GameObject Child) Boxes()
    {
        var child = Kit.Box("child");
        var parent = Kit.Box("parent").Sized(200, 100).With(child);
        Scene.Add(parent);
        return (parent, child);
    }

    [Fact]
    public void Anchors_offsets_and_sizes_tell_the_same_place()
    {
        var (parent, o) = Boxes();
        var rect = o.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        (rect.OffsetMin, rect.OffsetMax) = (new(10, -60), new(-30, -20));

        // The size delta is the difference of the offsets: -30 - 10 = -40 and -20 + 60 = 40. The
        // pivot at half the width puts x at 10 - 20 = -10.
        Assert.Equal((new Vector2(-10, -20), new Vector2(-40, 40)), (rect.AnchoredPosition, rect.SizeDelta));
        Assert.Equal((new Vector2(160, 40), new Vector3(-10, 30, 0)), (rect.Size, o.LocalPosition));
        parent.Rect.SizeDelta = new(400, 100);
        Assert.Equal(360, rect.Width);
        Assert.Equal(new Vector2(10, -60), rect.OffsetMin);
    }

    [Fact]
    public void Whoever_moves_the_object_moves_its_rectangle()
    {
        var (parent, o) = Boxes();
        o.At(Anchor.TopLeft, 10, -10, 50, 50);
        o.LocalPosition += new Vector3(5, 0, 0);
        Assert.Equal(new Vector2(15, -10), o.Rect.AnchoredPosition);

        var other = Kit.Box("other").Sized(20, 20);
        other.LocalPosition = new(300, 0, 0);
        Scene.Add(other);
        var before = o.Position;
        o.SetParent(other);
        // The new size grows around the pivot, so the position kept through the change of parent
        // must hold.
        o.Rect.SizeDelta = new(60, 60);
        Assert.Equal(before, o.Position);
    }
}
