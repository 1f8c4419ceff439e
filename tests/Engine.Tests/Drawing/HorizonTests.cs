/*
 * Checks when Horizon may call a box hidden behind the bend of the ground: only if it is low and
 * far enough, and not when the road itself dips. Each test builds a Horizon from a camera 8 above
 * the ground and asks about one box.
 */
using Engine.Desktop;

namespace Engine.Tests.Drawing;

/// <summary>Objects that are not drawn must really be out of sight.</summary>
public class HorizonTests : Fresh
{
    const float Bend = 0.00045f;

    /// <summary>
    /// The cases fit a drop of GroundDrop times the distance squared: from 8 up the ground ends at
    /// about 133, and at 300 all below about 12.5 is out of sight. So 1 is hidden and 15 is not,
    /// and at 100 nothing is.
    /// </summary>
    [Theory]
    [InlineData(Bend, 300, 1, true)]
    [InlineData(Bend, 300, 15, false)] // a tree is high enough to be seen
    [InlineData(Bend, 100, 1, false)]
    [InlineData(0, 300, 1, false)]
    public void The_bend_of_the_ground_hides_what_is_low_and_far(float drop, float away, float height, bool hides)
    {
        var camera = Scene.Add<Camera>("camera", c => c.GroundDrop = drop);
        camera.Position = new(0, 8, 50);
        // The camera stands at 50, so the near side of the box is exactly "away" in front of it.
        var thing = new Bounds(new(-2, 0, 50 + away), new(2, height, 54 + away));
        Assert.Equal(hides, new Horizon(camera, aspect: 9 / 16f).Hides(thing));
    }

    [Fact]
    public void A_valley_of_the_road_hides_nothing()
    {
        var winding = new Winding();
        winding.Begin(0);
        for (int place = 0; place < Winding.Places; place++) winding.Set(place, new(0, -20));
        var camera = Scene.Add<Camera>("camera", c => (c.GroundDrop, c.Winding) = (Bend, winding));
        camera.Position = new(0, 8, 0);
        // By the bend alone a box 1 high would be hidden at 240, so the answer has to come from
        // the winding.
        Assert.False(new Horizon(camera, aspect: 9 / 16f).Hides(new(new(-2, 0, 240), new(2, 1, 244))));
    }
}
