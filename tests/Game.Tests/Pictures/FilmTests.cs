/*
 * Checks by calculation that hats, animals and pets fit into the pictures they are shown in. Film
 * puts a model on a page and Look steps through its movement, while Seen gives the box round all
 * mesh corners from the camera's view. Models that stick out are noted in the list of cut ones,
 * which must be empty at the end, so one run reports them all. One more test measures what a
 * running film costs in memory.
 */
namespace Game.Tests.Pictures;

/// <summary>Whatever is filmed for a page is whole in its picture. Each corner of each mesh is looked for there, so nothing has to be drawn.</summary>
public class FilmTests : FreshGame
{
    /// <summary>
    /// The step of time between two looks; 25 of them cover 3 seconds of a movement.
    /// </summary>
    const float Moment = 0.12f;

    readonly List<string> cut = [];

    /// <summary>One animal of each species.</summary>
    static AnimalVariantMeta[] Herd =>
        [.. AnimalManager.Instance.GetAnimalsMeta().Select(static species => species.animalVariantsMeta.FirstOrDefault()).OfType<AnimalVariantMeta>()];

    [Fact]
    public void Every_hat_is_whole_in_the_wardrobe_and_in_the_saddle()
    {
        EnterTheZoo("late");
        var wardrobe = UIController.Instance.characterEquipmentSettingUI!;
        wardrobe.Show(isTutorial: false, CharacterEquipmentUIBase.UIType.Hat);
        wardrobe.Object.On = false;
        var eye = UIController.Instance.hatSelectionCamera!.Object.Get<Camera>()!;
        var hats = HatManager.Instance.hatList;
        // Herd builds a new list at each use, so it is taken once.
        var steeds = Herd;
        // With an empty list the loop would check nothing and the test would pass.
        Assert.True(hats.Length > 300 && steeds.Length > 80);
        for (int i = 0; i < hats.Length; i++)
        {
            // The function below captures this copy; the loop's own variable would change under
            // it.
            int hat = i;
            // The animals are reused in turn when there are more hats than animals.
            string steed = steeds[i % steeds.Length].id;
            var rider = Scene.Add(new GameObject("rider") { LocalPosition = HatRewardScreen.Stage, LocalEuler = HatRewardScreen.FacesTheEye }
                .With(OwnRider.Wearing(hats[hat].Object.Name)));
            Look(hats[hat].hatName, eye, rider, 2);
            rider.DestroyNow();
            Film($"{hats[hat].hatName} on {steed}", () => RaceCast.Mounted(steed, $"F_0_0_{hat}"), 1);
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    [Fact]
    public void Every_animal_is_whole_while_it_shows_off()
    {
        // Herd needs only the book of animals, so no zoo is entered.
        Scene.Add(new GameObject("book").And<AnimalManager>());
        Frames(2);
        foreach (var animal in Herd) Film(animal.id, () => AnimalLook.Build(animal.genusName.Name, animal.id).And<ShowsOff>(), 25);
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    [Fact]
    public void Every_pet_stands_between_the_signs_of_its_page_at_all_ages()
    {
        // Limits in the scene's own units, measured from the stage along the camera's axes and not
        // in parts of the picture.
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
                // Moves the stage to the origin and turns the view with the camera. No lens is
                // applied, so sizes at different ages can be compared.
                var seen = Seen(stage.Child(0), Matrix4x4.CreateTranslation(-stage.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(eye.Rotation)));
                if (seen.Max.Y > highest || MathF.Max(-seen.Min.X, seen.Max.X) > widest) cut.Add($"{pet} {level}: {seen.Min:0.00} to {seen.Max:0.00}");
                if (level > 0) Assert.True(seen.Size.Y > before, $"{pet} looks no older at level {level}");
                // The height at level 0 is not kept, because the egg may be taller than the young
                // animal. Growth is compared from level 2 on.
                before = level == 0 ? 0 : seen.Size.Y;
            }
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    [Fact]
    public void A_page_with_a_film_costs_no_garbage()
    {
        Scene.Add(Kit.Box("page").And<Engine.Canvas>().With(Trovano.Film.Of("film", 400, static () => AnimalLook.Build("moose", "moose0"))));
        // Whatever is allocated once, at the start, has to be over before the 60 measured frames.
        Frames(600);
        Assert.Equal(0, Garbage(static () => Frames(60)));
    }

    static GameObject Eye => Scene.Root.All<Camera>().Last(static camera => camera.Object.Parent?.Name == "film").Object;

    /// <summary>Films a model on a page and looks at it there.</summary>
    void Film(string name, Func<GameObject> model, int moments)
    {
        var page = Scene.Add(Kit.Box("page").And<Engine.Canvas>().With(Trovano.Film.Of("film", 400, model, static f => f.TurnedDegrees = 208)));
        Frames(1);
        Look(name, Eye.Get<Camera>()!, Eye.Parent!, moments);
        // Gone at once, so that Eye does not find this film's camera for the next model.
        page.DestroyNow();
    }

    /// <summary>Notes the model's name if a part of it is outside of the picture at one of so many moments.</summary>
    void Look(string name, Camera eye, GameObject model, int moments)
    {
        for (int i = 0; i < moments; i++)
        {
            Loop.Frame(Moment);
            var seen = Seen(model, eye.View * eye.Lens(eye.Aspect));
            // After the lens, the picture reaches from -1 to 1 both ways. Depth is not checked.
            if (MathF.Max(seen.Max.X, seen.Max.Y) < 1 && MathF.Min(seen.Min.X, seen.Min.Y) > -1) continue;
            cut.Add(name);
            // One bad moment is enough, so a model is noted once per look.
            break;
        }
    }

    /// <summary>The box round all corners of an object's meshes, in the pose of this moment and from this view.</summary>
    static Bounds Seen(GameObject o, in Matrix4x4 view)
    {
        var seen = Bounds.Empty;
        foreach (var part in o.All<MeshRenderer>())
        {
            if (!part.Visible || part.Mesh is not { } mesh) continue;
            var place = part.Object.World * view;
            // A mesh without a rig has no joints, and its corners stay where the mesh puts them.
            var joints = part.Rig is { } rig ? rig.Joints : default;
            foreach (ref readonly var corner in mesh.Vertices.AsSpan())
            {
                var at = corner.Position;
                // Each corner hangs on two joints: weight 0 follows the first, 1 the second, and
                // 0.25 lies a quarter of the way between them.
                if (!joints.IsEmpty) at = Vector3.Lerp(Vector3.Transform(at, joints[corner.JointA]), Vector3.Transform(at, joints[corner.JointB]), corner.Weight);
                var point = Vector4.Transform(at, place);
                // Dividing by W gives the perspective of a lens. In a view without one W is 1 and
                // nothing changes.
                seen = seen.With(new Vector3(point.X, point.Y, point.Z) / point.W);
            }
        }
        return seen;
    }
}
