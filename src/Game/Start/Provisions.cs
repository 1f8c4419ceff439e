namespace Trovano;

/// <summary>
/// Makes what a new player sees first and leaves it on the shelf. The game would make it behind the splash, but that first
/// start would be slow and stumble.
/// </summary>
public static class Provisions
{
    static readonly string[] places = ["Tutorial", "Airship", "Savannah"];

    public static void Make()
    {
        List<Task> work = [Headstart.PaintIcons(), .. places.Select(Scenery.Prepare)];
        // People are made by the scene that they stand in.
        Resources.Build("Scenes/GameScene");
        foreach (var part in Enum.GetValues<HullPart>())
            foreach (var renderer in ShipKit.Sky.Hull(part).All<MeshRenderer>(hidden: true)) _ = (renderer.Mesh?.Bounds, renderer.FarMesh?.Bounds);
        foreach (var world in SpeciesBook.Read().Worlds.Where(static world => world.area is Area.Tutorial or Area.Savannah))
            foreach (string species in world.animalsMeta.Select(static meta => meta.genusName.Name))
                foreach (string skin in AnimalLook.Skins(species)) AnimalLook.Build(species, skin);
        Task.WaitAll(work);
    }
}
