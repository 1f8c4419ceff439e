/*
 * Checks that a head-only portrait is measured by the corners of the head joint, and by the whole
 * mesh when there is none.
 */
namespace Engine.Tests.Drawing;

public class PortraitTests : Fresh
{
    [Theory]
    [InlineData(Joint.Hips, 2)]
    [InlineData(Joint.Head, 0.5f)]
    public void Only_of_those_who_have_a_head_it_shows_no_more(Joint upper, float halfSize)
    {
        static Vertex Corner(Joint joint, float height) => new() { Position = new(0, height, 0), JointA = (byte)joint };
        var mesh = new Mesh("animal", [Corner(Joint.Root, 0), Corner(upper, 3), Corner(upper, 4)], [0, 1, 2]);
        var animal = Scene.Add(new GameObject("animal").And<MeshRenderer>(r => r.Mesh = mesh));
        // Without a head the heights 0 to 4 count, (4 - 0) / 2 = 2; with one only 3 to 4, (4 - 3)
        // / 2 = 0.5.
        Assert.Equal(halfSize, PortraitStudio.Subject(animal, Quaternion.Identity, headOnly: true).HalfSize, 0.001f);
    }
}
