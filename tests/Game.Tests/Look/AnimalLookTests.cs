/*
 * Builds every species, and the named skins with a shape of their own, and measures seat, near
 * mesh and far mesh against each other.
 */
namespace Game.Tests.Look;

public class AnimalLookTests : FreshGame
{
    public static TheoryData<string> Everyone => [.. AnimalLook.All, .. NamedSkins.WithOwnShape];

    [Theory, MemberData(nameof(Everyone))]
    public void An_animal_can_be_ridden_seen_and_drawn_cheaply_from_afar(string species)
    {
        var look = Scene.Add(AnimalLook.Build(species));
        var renderer = look.Get<MeshRenderer>()!;
        Frames(1);

        var (near, far) = (renderer.Mesh!.Bounds, renderer.FarMesh!.Bounds);
        var seat = look.Find("playerJoint")!.Position;
        // Nobody sits on the human, who runs with a hobby horse.
        if (species != "human") Assert.InRange(seat.Y, near.Min.Y + near.Size.Y * 0.3f, near.Max.Y + 0.3f);
        Assert.InRange(seat.X, -0.1f, 0.1f);
        Assert.InRange(near.Centre.X, -0.15f, 0.15f);
        // If the near mesh has 1000 indices, the far one may have 599.
        Assert.True(renderer.FarMesh.Indices.Length < renderer.Mesh.Indices.Length * 0.6f, "the far mesh saves too little");
        // Divided by the near size, so small and large animals are held to the same 12 percent.
        Assert.InRange(Vector3.Distance(near.Size, far.Size) / near.Size.Length(), 0, 0.12f);
    }
}
