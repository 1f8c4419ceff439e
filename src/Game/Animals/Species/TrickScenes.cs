using System.Collections.Frozen;

namespace Trovano;

/// <summary>Each kind's trick as a strip of film: ridden in its own world, in eight pictures from the side.</summary>
sealed class TrickScenes : RideScenes
{
    const int Pictures = 8, Columns = 4, PictureSize = 400, Gap = 8;

    /// <param name="Between">Seconds from one picture to the next.</param>
    /// <param name="From">The stage of its anger at which the film begins.</param>
    /// <param name="Thing">Stands in its way, so many metres ahead.</param>
    /// <param name="Other">Runs before it.</param>
    /// <param name="IsFree">The rider only watches it.</param>
    readonly record struct Film(Area World, float Between, int From = 0, string? Thing = null, float Ahead = 0, string? Other = null, bool IsFree = false);

    static readonly FrozenDictionary<string, Film> films = new Dictionary<string, Film>
    {
        ["pegasus"] = new(Area.olympus, 0.32f),
        ["rooster"] = new(Area.greatwall, 0.2f),
        ["whale"] = new(Area.ocean, 0.24f, Thing: "wreck", Ahead: 46),
        ["greekdragon"] = new(Area.olympus, 0.2f, Thing: "column", Ahead: 42),
        ["kangaroo"] = new(Area.outback, 0.14f),
        ["seahorse"] = new(Area.ocean, 0.55f),
        ["seal"] = new(Area.arctic, 0.12f),
        ["crab"] = new(Area.ocean, 0.5f, IsFree: true),
        ["dimetrodon"] = new(Area.jurassic, 0.35f, IsFree: true),
        ["goat"] = new(Area.alpine, 0.16f, Thing: "logPile", Ahead: 22),
        ["monkey"] = new(Area.greatwall, 0.14f, Thing: "logPile", Ahead: 22),
        ["octopus"] = new(Area.ocean, 0.3f, Thing: "boulder", Ahead: 22),
        ["kirin"] = new(Area.greatwall, 0.22f),
        ["hippo"] = new(Area.jungle, 0.25f, Thing: "logPile", Ahead: 40),
        ["walrus"] = new(Area.arctic, 0.14f, From: 2),
        ["turtle"] = new(Area.olympus, 0.16f, From: 1),
        ["moose"] = new(Area.alpine, 0.14f, Thing: "shrub", Ahead: 16),
        ["raptor"] = new(Area.jurassic, 0.14f, Other: "parasaurolophus0", Ahead: 10),
        ["dropbear"] = new(Area.outback, 0.18f, Thing: "logPile", Ahead: 22),
        ["griffin"] = new(Area.olympus, 0.6f),
        ["shark"] = new(Area.ocean, 0.55f),
        ["boar"] = new(Area.jungle, 0.5f, From: 2),
        ["reindeer"] = new(Area.arctic, 0.5f, From: 2),
        ["pufferfish"] = new(Area.ocean, 0.25f, From: 2),
        ["swordfish"] = new(Area.ocean, 0.16f, Thing: "boulder", Ahead: 22),
        ["wolf"] = new(Area.alpine, 0.25f, From: 2),
        ["fox"] = new(Area.arctic, 0.2f, From: 3),
        ["trout"] = new(Area.ocean, 0.2f, From: 3),
        ["penguin"] = new(Area.arctic, 0.2f, From: 2),
        ["pillbug"] = new(Area.insect, 0.2f, From: 2),
        ["wombat"] = new(Area.outback, 0.22f, From: 2),
        ["butterfly"] = new(Area.insect, 0.24f, From: 2),
        ["camel"] = new(Area.outback, 0.25f),
        ["chinesedragon"] = new(Area.greatwall, 0.5f, From: 2),
        ["hydra"] = new(Area.olympus, 0.4f, From: 2),
        ["eel"] = new(Area.ocean, 0.14f, From: 2),
        ["panda"] = new(Area.greatwall, 0.14f, Other: "monkey0", Ahead: 10),
        ["dolphin"] = new(Area.ocean, 0.2f),
    }.ToFrozenDictionary();

    static string[] Tricks => [.. films.Keys];

    [Scene(ForEach = nameof(Tricks))]
    void Trick(string species)
    {
        const float atTheLatest = 24, aMoment = 0.1f;
        Size = (Columns * (PictureSize + Gap) + Gap, Pictures / Columns * (PictureSize + Gap) + Gap);
        var strip = new List<Picture>();
        Ride(atTheLatest, () => Player.Instance.Run(Shoot(species, films[species], strip, () =>
        {
            Show(Develop(strip));
            Seconds = (float)Time.Real + aMoment;
        })), area: films[species].World);
    }

    static Steps Shoot(string species, Film film, List<Picture> strip, Action done)
    {
        RideIntoIt();
        // Nobody has to be told here whom he has never caught.
        AnimalSpawner.Instance.newAnimalPrefab = null;
        var rider = Player.Instance;
        AnimalManager.Instance.GetAnimalVariant(species + "0")!.animalUpgrades!.GetUpgrade(UpgradeKeys.special)?.Set(1);
        if (!film.IsFree) SitOn(species + "0");
        var star = film.IsFree ? Spawn(species + "0", ahead: 30) : rider.steed!;
        AnimalCaptureController.Instance.CancelCapturing();
        if (film.Thing is { } thing) Pools.Take(Resources.Template($"Worlds/{film.World}/Obstacles/{thing}")!, new(star.Position.X, 0, star.Position.Z + film.Ahead)).Get<Obstacle>()?.OnSpawn();
        var other = film.Other is { } skin ? Spawn(skin, film.Ahead) : null;
        if (film.From > 0)
        {
            (star.warningLength, star.angerTimer) = (0.3f, 0.05f);
            for (; star.angerStage < film.From; Tire(star)) yield return default;
        }
        else if (other is not null) yield return Waits.Until(() => other.Position.Z - star.Position.Z < 6);
        else if (film.Thing is not null)
        {
            const float justBefore = 9;
            float there = star.Position.Z + film.Ahead - justBefore;
            yield return Waits.Until(() => star.Position.Z > there || star.Position.Y > 0.3f);
        }
        var eye = Scene.Add(new GameObject("film")).Add<Camera>(static c => (c.Enabled, c.FieldOfViewDegrees) = (false, 44));
        for (int i = 0; i < Pictures; i++)
        {
            yield return Waits.FrameEnd;
            LookAt(star, eye);
            strip.Add(Photos.Take(eye, PictureSize));
            yield return Waits.Seconds(film.Between);
        }
        done();
    }

    static Animal Spawn(string skin, float ahead) =>
        AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant(skin)!, Player.Instance.steed!.Position with { Y = 0 } + new Vector3(0, 0, ahead), 0, true)!;

    /// <summary>Some have strength instead of patience.</summary>
    static void Tire(Animal animal)
    {
        if (animal is AnimalStopper stopper) stopper.energy = MathF.Min(stopper.energy, 0.05f);
        else if (animal is AnimalTurtle turtle) turtle.energy = MathF.Min(turtle.energy, 2);
        else animal.angerTimer = MathF.Min(animal.angerTimer, 0.3f);
    }

    /// <summary>From the side, a little from behind; it stays in the middle, and the ground tells how high it is.</summary>
    static void LookAt(Animal star, Camera eye)
    {
        const float follows = 0.6f;
        var at = star.Position with { Y = follows * star.Position.Y };
        eye.Position = at + new Vector3(14, 5, -5.5f);
        eye.Object.LookAt(at + new Vector3(0, 3, 0.6f));
        eye.Subject = star.Position + Vector3.UnitY;
    }

    static GameObject Develop(List<Picture> strip)
    {
        var size = new Vector2(Columns * (PictureSize + Gap) + Gap, Pictures / Columns * (PictureSize + Gap) + Gap);
        var page = Kit.Box("film").Fill().And<Canvas>(canvas => (canvas.Design, canvas.SortingOrder) = (size, 100));
        for (int i = 0; i < strip.Count; i++)
        {
            var picture = Texture.FromPicture(strip[i]);
            const float step = PictureSize + Gap;
            var middle = new Vector2((i % Columns + 0.5f) * step + Gap / 2 - size.X / 2, size.Y / 2 - (i / Columns + 0.5f) * step - Gap / 2);
            page.Add(Kit.Box("picture" + i).At(Anchor.Centre, middle.X, middle.Y, PictureSize, PictureSize)
                .And<RawImage>(image => (image.Texture, image.Radius) = (picture, 14)));
        }
        return page;
    }
}
