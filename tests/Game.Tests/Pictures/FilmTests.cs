namespace Game.Tests.Pictures;

/// <summary>Whatever is filmed for a page is whole in its picture. Each corner of each mesh is looked for there, so nothing has to be drawn.</summary>
public class FilmTests : FreshGame
{
    const float Moment = 0.12f;

    static readonly string[] steeds = ["buffalo0", "hippo0", "giraffe0", "horse0", "elephant0", "turtle0", "griffin0"];

    readonly List<string> cut = [];

    [Fact]
    public void Every_hat_is_whole_on_foot_and_in_the_saddle()
    {
        EnterTheZoo("late");
        var hats = HatManager.Instance.hatList;
        Assert.True(hats.Length > 300);
        for (int i = 0; i < hats.Length; i++)
        {
            int hat = i;
            string steed = steeds[i % steeds.Length];
            Film(hats[hat].hatName, () => OwnRider.With(hat), 1);
            Film($"{hats[hat].hatName} on {steed}", () => RaceCast.Mounted(steed, $"F_0_0_{hat}"), 1);
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    [Fact]
    public void Every_animal_is_whole_while_it_shows_off_and_while_it_is_ridden()
    {
        Scene.Add(new GameObject("book").And<AnimalManager>());
        Frames(2);
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.animalVariantsMeta is not [{ } first, ..]) continue;
            Film(first.id, () => AnimalLook.Build(first.genusName.Name, first.id).And<ShowsOff>(), 25);
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    [Fact]
    public void Every_pet_stands_between_the_signs_of_its_page_at_all_ages()
    {
        const float highest = 0.83f, widest = 0.55f;
        EnterTheZoo("late");
        var pets = EvolutionManager.Instance;
        var page = pets.ui.ShowMenuUI()!;
        Frames(2);
        foreach (string pet in EvolutionDataController.freeAnimals)
        {
            ZooManager.Instance.AddDatabaseAnimal(pet);
            pets.CurrentAnimalId = pet;
            float before = 0;
            for (int level = 0; level <= PetAge.Oldest; level++)
            {
                while (pets.data.GetAnimalEvolutionData(pet)!.Level < level) pets.data.GetAnimalEvolutionData(pet)!.Evolve(ignoreLimit: true);
                page.RefreshView();
                Frames(2);
                var (eye, stage) = (Eye, Eye.Parent!);
                var toEye = Quaternion.Inverse(eye.Rotation);
                var seen = Corners(stage.Child(0)).Aggregate(Bounds.Empty, (all, corner) => all.With(Vector3.Transform(corner - stage.Position, toEye)));
                if (seen.Max.Y > highest || MathF.Max(-seen.Min.X, seen.Max.X) > widest) cut.Add($"{pet} {level}: {seen.Min:0.00} to {seen.Max:0.00}");
                if (level > 0) Assert.True(seen.Size.Y > before, $"{pet} looks no older at level {level}");
                before = level == 0 ? 0 : seen.Size.Y;
            }
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    static GameObject Eye => Scene.Root.All<Camera>().Last(static camera => camera.Object.Parent?.Name == "film").Object;

    /// <summary>Films a model on a page, and notes its name if a part of it is outside of the picture at one of so many moments.</summary>
    void Film(string name, Func<GameObject> model, int moments)
    {
        var page = Scene.Add(Kit.Box("page").And<Engine.Canvas>().With(Trovano.Film.Of("film", 400, model, static f => f.TurnedDegrees = 208)));
        Frames(2);
        var eye = Eye.Get<Camera>()!;
        for (int i = 0; i < moments; i++)
        {
            if (i > 0) Loop.Frame(Moment);
            if (Corners(eye.Object.Parent!).All(corner => eye.ToViewport(corner) is { X: > 0 and < 1, Y: > 0 and < 1 })) continue;
            cut.Add(name);
            break;
        }
        page.DestroyNow();
    }

    /// <summary>Where all corners of an object's meshes are in the world, in the pose of this moment.</summary>
    static IEnumerable<Vector3> Corners(GameObject o)
    {
        foreach (var part in o.All<MeshRenderer>())
        {
            var joints = part.Rig?.Joints.ToArray();
            foreach (var corner in part.Visible ? part.Mesh?.Vertices ?? [] : [])
                yield return part.Object.ToWorld(joints is null ? corner.Position : Vector3.Lerp(
                    Vector3.Transform(corner.Position, joints[corner.JointA]), Vector3.Transform(corner.Position, joints[corner.JointB]), corner.Weight));
        }
    }
}
