namespace Trovano;

/// <summary>
/// Makes all models in advance and stores them. The game can make them when they are first needed, but then the first start and the first ride in
/// each land would be slow.
/// </summary>
public static class Provisions
{
    public static void Make()
    {
        List<Task> work = [Headstart.PaintIcons(), .. Content.Folders("Places").Select(Scenery.Prepare)];
        // This scene also makes the visitors who stand in it.
        Resources.Build("Scenes/GameScene");
        foreach (string who in PeopleLook.All("Crew/")) PeopleLook.Build(who);
        foreach (var ship in (ShipKit[])[ShipKit.Sky, ShipKit.Ocean, ShipKit.Space])
            foreach (var part in Enum.GetValues<HullPart>())
                foreach (var renderer in ship.Hull(part).All<MeshRenderer>(hidden: true)) _ = (renderer.Mesh?.Bounds, renderer.FarMesh?.Bounds);
        foreach (string species in AnimalLook.All)
            foreach (string skin in AnimalLook.Skins(species)) AnimalLook.Build(species, skin);
        foreach (var group in GenusName.Groups)
            foreach (var animal in NamedSkins.Of(group)) AnimalLook.Build(animal.Species, animal.Name);
        foreach (var pet in NamedSkins.Of(GenusName.evolution))
            for (int level = 1; level <= PetAge.Oldest; level++) PetAge.Build(pet.Name, level);
        MakeTheWardrobe();
        Task.WaitAll(work);
        TitleLogo.Keep();
    }

    static void MakeTheWardrobe()
    {
        var rider = RiderLook.Build().GetInChildren<MeshRenderer>()!;
        for (int clothes = 0; clothes < RiderLook.ClothesCount; clothes++) RiderLook.Dress(rider, clothes, complexion: 0);
        foreach (var entry in HatEntry.ReadAll())
        {
            var hat = entry.Build().Get<HatDef>()!;
            hat.Shape();
            if (hat.customClothes is { } costume) RiderLook.Dress(rider, clothes: 0, complexion: 0, costume);
        }
        foreach (string lasso in LassoLook.All) LassoLook.Build(lasso);
    }
}
