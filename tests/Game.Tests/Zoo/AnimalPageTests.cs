using Game.Tests.Airship;

namespace Game.Tests.Zoo;

/// <summary>The page of an animal shows it from head to foot beside its panel, however tall, long or deep down it is.</summary>
public sealed class AnimalPageTests : ShipGame
{
    static readonly (int Width, int Height)[] windows = [(540, 960), (1280, 720)];

    [Theory, InlineData(ZooAirshipType.REGULAR), InlineData(ZooAirshipType.SPACE), InlineData(ZooAirshipType.OCEAN)]
    public void Each_species_and_its_young_are_whole_on_their_pages(ZooAirshipType type)
    {
        Settle(type);
        var cut = new List<string>();
        int seen = 0;
        foreach (var pen in Ship.PenChain)
        {
            if (pen.animalMeta is not { } species || pen.IsPark() || pen == Ship.breedingEnclosure) continue;
            Ship.SelectEnclosure(pen);
            pen.SpawnAnimalImmediate(out _, out _, species.animalVariantsMeta[0], -1, checkForDuplicates: true);
            LetGo(3);
            Ship.SelectAdultAnimal(pen.animalList[0].zooAnimal);
            Judge(pen.animalList[0].skinnedMeshRenderer!);
            seen++;
            if (pen.babyAnimalList is not [var baby, ..]) continue;
            Ship.SelectBabyAnimal(baby);
            Judge(baby.regularAnimalModel!.Get<MeshRenderer>()!, baby);
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
        Assert.True(seen > 10);

        void Judge(MeshRenderer body, BabyAnimal? young = null)
        {
            foreach (var (width, height) in windows)
            {
                Screen.Resize(width, height);
                LetGo(2.5f);
                // While it hops after its parent, it is a little ahead of the camera.
                while (young is { following: true }) LetGo(2.5f);
                var (least, most) = InTheWindow(body);
                // The panel covers the lower part, or the right half of a wide window.
                var free = width > height ? new Rectangle(0, 0, 0.5f, 1) : new(0, 0.47f, 1, 0.53f);
                if (least.X < free.X || least.Y < free.Y || most.X > free.Max.X || most.Y > free.Max.Y)
                    cut.Add($"{body.Mesh!.Name}, {width}x{height}: from {least:0.00} to {most:0.00}");
            }
        }
    }

    /// <summary>One adult and one young animal of each species. Adults are largest while they live alone.</summary>
    static void Settle(ZooAirshipType type)
    {
        Grow(24);
        if (type != ZooAirshipType.REGULAR)
        {
            var levels = ZooAirshipUpgradeManager.Instance.GetUpgradeController(type)!;
            foreach (var (i, area) in levels.areaUnlockOrder.Index()) levels.UpdateAreaLevel(i, levels.GetAreaMaxUpgradeLevel(area));
        }
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.animalVariantsMeta is not [var first, ..]) continue;
            species.HasZooSlotVerified(false);
            Own(first.id);
            first.hasBeenBred.Value = true;
            Owned.UpgradeGenus(species.genusName, prepaidUpgrade: true);
        }
        Ships.SkipNotices();
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(type, ZooTransitionReason.None);
        Ship.currentState = ZooAirshipState.INTERACTABLE;
        Eye.ResetCameraToDefaultPos();
    }

    /// <summary>Takes long frames to save time. Nothing moves fast enough for that to matter.</summary>
    static void LetGo(float seconds)
    {
        const float step = 0.1f;
        for (float left = seconds; left > 0; left -= step) Loop.Frame(step);
    }

    static (Vector2 Least, Vector2 Most) InTheWindow(MeshRenderer body)
    {
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var corner in body.Mesh!.Vertices.AsSpan())
        {
            var at = Camera.Main!.ToViewport(body.Object.ToWorld(corner.Position)).AsVector2();
            (least, most) = (Vector2.Min(least, at), Vector2.Max(most, at));
        }
        return (least, most);
    }
}
