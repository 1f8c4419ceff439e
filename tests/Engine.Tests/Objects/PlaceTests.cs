/*
 * Checks two things about the tree of objects: that a scene change reaches all siblings even if a
 * hook moves one of them away, and that points are converted correctly through nested parents.
 */
namespace Engine.Tests.Objects;

public class PlaceTests : Fresh
{
    sealed class Lender : Component
    {
        public GameObject Lent = null!;

        public override void OnDisable() => Pools.Return(Lent);
    }

    [Fact]
    public void A_hook_that_gives_its_neighbour_back_to_a_pool_lets_nobody_else_escape()
    {
        var template = new GameObject("mark");
        var lender = Scene.Add<Lender>("lender");
        Pools.Create(template, 1);
        lender.Lent = Pools.Take(template, default);
        // Puts the lent object between the lender and the last one, so its return changes the row
        // of siblings while the scene is being cleared.
        lender.Lent.SiblingIndex = lender.Object.SiblingIndex + 1;
        var last = Scene.Add(new GameObject("last"));
        Scene.Open("next", new GameObject());
        // The last one is gone with the scene, while the lent one lives on in its pool.
        Assert.Equal((false, true), (last.Alive, lender.Lent.Alive));
    }

    [Fact]
    public void A_point_is_scaled_turned_and_moved_by_its_object_and_then_by_each_parent()
    {
        var dice = new Dice(3);
        var last = Scene.Add(new GameObject());
        for (int i = 0; i < 6; i++)
            last = last.Add(new GameObject
            {
                LocalPosition = dice.InsideSphere * 5,
                LocalEuler = dice.InsideSphere * 180,
                LocalScale = new(i % 2 == 0 ? -1 : 1.5f, dice.Range(0.5f, 2), 1),
            });

        Vector3 point = new(1, 2, 3), expected = point;
        // Goes from the innermost object outwards, and at each level scales, then turns, then
        // moves. Another order would give another point.
        for (var o = last; o is not null; o = o.Parent) expected = Vector3.Transform(expected * o.LocalScale, o.LocalRotation) + o.LocalPosition;
        Assert.InRange(Vector3.Distance(expected, last.ToWorld(point)), 0, 0.001f);
        Assert.InRange(Vector3.Distance(point, last.ToLocal(expected)), 0, 0.001f);
    }
}
