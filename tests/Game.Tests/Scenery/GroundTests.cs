namespace Game.Tests.Scenery;

public class GroundTests
{
    /// <summary>A piece that ends as wide as the next one begins leaves no seam, whatever lies in between.</summary>
    [Theory]
    [InlineData(-20, 20), InlineData(-31, -7), InlineData(4, 16)]
    public void Pieces_of_ground_join(float left, float right)
    {
        var before = Trovano.Scenery.BareGround([new(0, -20, 20), new(16, -12, 24), new(32, left, right)], variant: 3);
        var after = Trovano.Scenery.BareGround([new(32, left, right), new(80, -9, 9)], variant: 8);
        Assert.Equal(Seam(before), Seam(after));
        Assert.True(Seam(before).Length > 8);
    }

    static string[] Seam(Mesh mesh) =>
        [.. mesh.Vertices.Where(v => MathF.Abs(v.Position.Z - 32) < 0.001f && v.Position.Y == 0)
            .Select(v => $"{v.Position.X:0.00} {(LandColour)v.Slot}").Distinct().Order()];
}
