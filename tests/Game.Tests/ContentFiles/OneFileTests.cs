namespace Game.Tests.ContentFiles;

/// <summary>What the README promises to whoever adds an animal.</summary>
public sealed class OneFileTests : FreshGame, IDisposable
{
    readonly string shipped = Content.Folder;
    readonly DirectoryInfo copy = Directory.CreateTempSubdirectory();

    public OneFileTests()
    {
        Content.Folder = Path.Combine(copy.FullName, "content");
        foreach (string file in Directory.EnumerateFiles(shipped, "*", SearchOption.AllDirectories))
            File.Copy(file, PlaceFor(Path.GetRelativePath(shipped, file)));
    }

    public void Dispose()
    {
        Content.Folder = shipped;
        copy.Delete(recursive: true);
    }

    static string PlaceFor(string file)
    {
        string path = Path.Combine(Content.Folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }

    [Fact]
    public void A_new_species_has_its_scene_and_is_checked()
    {
        File.WriteAllText(PlaceFor("Animals/okapi.json"), """{ "like": "zebra", "colours": { "main": "#5a2d1e" } }""");
        var stage = Assert.Single(Gallery.Find(), static scene => scene.Name == "Animal/Portrait okapi").Open();
        Frames(5);
        Assert.Contains(stage.Root.All<MeshRenderer>(), static part => part is { Skin.Name: "okapi0", Mesh.Triangles: > 500 });
        NothingWentWrong();

        File.WriteAllText(PlaceFor("Animals/okapi.json"), "{ \"like\": \"zebra\",\n  \"colors\": {} }");
        Assert.Contains(ContentChecks.Problems(typeof(GameInfo).Assembly), static problem => problem.Contains("okapi.json:2: ") && problem.Contains("\"colours\""));
    }

    [Fact]
    public void A_new_skin_can_be_caught()
    {
        File.WriteAllText(PlaceFor("Animals/zebra/zebra9.json"), """{ "colours": { "main": "#ff00aa" } }""");
        EnterTheZoo();
        var skin = AnimalManager.Instance.GetAnimalVariant("zebra9")!;
        Assert.Equal(GenusName.zebra, skin.genusName);
        Assert.Equal("zebra9", AnimalSpawner.Instance.LoadAnimalPrefab(skin)?.Object.GetInChildren<Rig>(hidden: true)?.Get<MeshRenderer>()?.Skin?.Name);
        NothingWentWrong();
    }
}
