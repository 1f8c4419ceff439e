/*
 * Checks what a copy of a template takes over and what a pool does with its objects. Door holds a
 * reference into its own tree, a plain value and a list, which a copy has to treat in different
 * ways. Pools.Create fills a pool from a template, Take hands out an object and Return puts it
 * back. The last test checks that rotations survive being read and written below a mirrored
 * parent.
 */
namespace Engine.Tests.Objects;

public class TemplateTests : Fresh
{
    sealed class Door : Component
    {
        public GameObject Leaf = null!;
        public int Price = 1;
        public readonly List<GameObject> Guests = [];
        /// <summary>
        /// Static, so the test can read the name of the parent under which a door was last
        /// disabled.
        /// </summary>
        public static string? HiddenUnder;

        public override void OnDisable() => HiddenUnder = Object.Parent?.Name;
    }

    static GameObject Template()
    {
        var door = new GameObject("door");
        var leaf = door.Add(new GameObject("leaf"));
        door.Add<Door>(d => d.Leaf = leaf);
        return door;
    }

    [Fact]
    public void A_copy_has_parts_of_its_own_and_the_values_last_written()
    {
        var template = Template();
        // Written after the component was added, so a copy must take the present value and not the
        // initial 1.
        template.Get<Door>()!.Price = 7;
        var first = template.Copy(new(1, 2, 3)).Get<Door>()!;
        // Changes only the first copy; the second, made afterwards, must not see this guest.
        first.Guests.Add(first.Object);
        var second = template.Copy().Get<Door>()!;

        Assert.Equal(("door(Clone)", 7, new Vector3(1, 2, 3)), (first.Object.Name, first.Price, first.Position));
        // The reference must lead to the leaf of the copy, not to that of the template.
        Assert.Same(first.Object.Find("leaf"), first.Leaf);
        Assert.NotSame(first.Leaf, second.Leaf);
        Assert.Empty(second.Guests);
    }

    [Fact]
    public void A_pool_grows_and_its_objects_know_when_they_are_put_back()
    {
        var template = Template();
        template.LocalScale = new(2);
        Pools.Create(template, 3);
        // One more than the pool was made with, so it has to grow.
        var taken = Enumerable.Range(0, 4).Select(i => Pools.Take(template, new(i, 0, 0))).ToList();
        Assert.Equal(4, taken.Distinct().Count());

        // Must not survive the return: the next Take gives the scale of the template again, (2, 2,
        // 2).
        taken[0].LocalScale = new(-1, 1, 1);
        Pools.Return(taken[0]);
        // When OnDisable runs, the object already hangs below its pool.
        Assert.Equal("Pool of door", Door.HiddenUnder);
        var again = Pools.Take(template, new(9, 0, 0));
        Assert.Same(taken[0], again);
        Assert.Equal((new Vector3(2), new Vector3(9, 0, 0), true), (again.LocalScale, again.Position, again.Shown));
    }

    [Fact]
    public void What_waits_in_a_pool_is_created_at_once_and_enabled_when_it_is_taken()
    {
        var template = new GameObject("diary");
        template.Add<Diary>();
        // Only empties the list, so that what was noted before does not count.
        Diary.Take();
        Pools.Create(template, 2);
        Assert.Equal("created, created", Diary.Take());
        Pools.Take(template, default);
        Assert.Equal("enabled", Diary.Take());
    }

    [Fact]
    public void A_turned_child_of_a_mirrored_object_keeps_its_world_rotation()
    {
        var dice = new Dice(4);
        for (int i = 0; i < 200; i++)
        {
            // Mirrors in x, in z, in both or in neither. With both, the two mirrorings amount to a
            // half turn about y.
            var parent = new GameObject("parent")
            {
                LocalScale = new(dice.Chance(0.5f) ? -1 : 1, 1, dice.Chance(0.5f) ? -1 : 1),
                LocalEuler = dice.InsideSphere * 180
            };
            var child = parent.Add(new GameObject("child") { LocalEuler = dice.InsideSphere * 180 });
            var before = child.Rotation;
            var place = child.Position;
            // Writes back what was just read, which must change nothing even though a mirroring
            // cannot be expressed as a rotation.
            child.Rotation = before;
            child.Position = place;
            // The absolute value is needed because a quaternion and its negative are the same
            // rotation.
            Assert.True(MathF.Abs(Quaternion.Dot(before, child.Rotation)) > 0.9999f);
            // The mirrored axis lies on the same line as the one from the rotation.
            var axis = Vector3.TransformNormal(Vector3.UnitZ, child.World);
            Assert.True(MathF.Abs(Vector3.Dot(child.Forward, axis)) > 0.999f);
        }
    }
}
