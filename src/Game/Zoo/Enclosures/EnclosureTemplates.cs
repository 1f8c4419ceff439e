namespace Trovano;

/// <summary>
/// Builds a pen for every species, in the look of its habitat. Its origin is the middle of its left side: from there it reaches 20 metres
/// to the right, 40 for giants, and 10 metres to the front and to the back.
/// </summary>
static class EnclosureTemplates
{
    const int Homes = 10, Width = 20;
    const float WallHeight = 6, WallThickness = 1, AnimalHeight = 0.2f, TreeRoom = 4;

    /// <summary>Homes and props are smaller than life and animals larger, so that the animals have room even in a pen of the last level.</summary>
    const float HomeSize = 0.95f, PieceSize = 0.7f;

    const string SecondTree = "second tree";

    // Props stand at the fence and leave the middle to the animals. Tall ones stand at the far sides, where they hide nobody. Places are
    // measured from the middle of a small pen; in a big one they move out with the fence.
    static readonly Vector2 home = new(6.6f, 6.6f), firstTree = new(-7.6f, 7.6f);

    /// <summary>Each level of the pen adds one of these.</summary>
    static readonly (string Prop, Vector2 Place, bool IsTall)[] pieces =
    [
        ("manger", new(-7.4f, -8.4f), false), ("toys", new(7.4f, -8.2f), false), (SecondTree, new(1.6f, 8.4f), true),
        ("pond", new(-7.6f, 3.4f), false), ("blossoms", new(8.4f, 2), false), ("lantern", new(8.8f, -1.4f), false),
        ("flowerBed", new(0, -8.8f), false), ("waterfall", new(-2.8f, 8.2f), false), ("trophy", new(8.6f, -4.8f), false),
    ];

    // Where new animals walk first, measured from the pen's origin, in a big pen from its middle.
    static readonly Vector2[]
        places = [new(9, -1.5f), new(14, -4), new(5.5f, -4.5f), new(6, 2.5f), new(10, -5), new(11, 3), new(14, 0), new(5, -1)],
        // In the breeding pen: one pair stands side by side in the nest, the other one behind it.
        nestPlaces = [new(6.2f, -2), new(10.6f, -2), new(6.4f, 4.8f), new(11.4f, 4.4f)],
        bigPlaces = [new(0, -3), new(-12, -3), new(12, -3.5f), new(-3, 4), new(-12, 3.5f), new(7, 3), new(-4, -4.5f), new(14, -1),
            new(6, -6), new(-8, -6), new(1, 7), new(-16, -1)];

    [Template("ZooAirship/Enclosures/{genus}")]
    static GameObject? Build(string genus)
    {
        if (GenusName.Find(genus) is not { } species || species == GenusName.none) return null;
        var root = new GameObject(genus + "Enclosure") { Layer = Layers.Ground };
        var habitat = Habitat.Of(species);
        bool isTank = WorldOf(species) == Area.ocean, isBig = habitat.IsBig || SpeciesFiles.Of(species)?.Zoo?.Read("isBig", false) == true;
        ZooEnclosureSection pen = species.IsGroup ? root.Add<ZooSpecialEnclosure>()
            : isTank ? root.Add<ZooEnclosureSectionOcean>()
            : root.Add<ZooEnclosureSection>();
        (pen.genus, pen.areaNameEnum, pen.isBig) = (species, WorldOf(species), isBig);
        string big = isBig ? "Big" : "";
        pen.emptyStuff = Stage(pen, "emptyStuff", ShipParts.Shadowless(habitat.Build("penEmpty" + big)), "groundUnbuilt");
        pen.unbuiltStuff = Stage(pen, "unbuiltStuff", habitat.Build("penSite" + big), "site");
        pen.builtStuff = Stage(pen, "builtStuff", ShipParts.Shadowless(habitat.Build(habitat.Ground + big)), "ground");
        if (habitat.Dress != "")
        {
            pen.builtStuff.Add(ShipParts.Shadowless(habitat.Build(habitat.Dress + "Ground"))).LocalPosition = InPen(pen, default);
            pen.ownFence = habitat.Build(habitat.Dress + "Fence");
        }
        AddTree(pen, habitat);
        pen.sceneryUpgrades = [.. pieces.Select(piece => AddPiece(pen, habitat, piece))];
        pen.shelterUpgrades = AddShelters(pen, habitat);
        pen.animalSpawnPoints = [.. (isBig ? bigPlaces : places).Select(at => Point(root, at))];
        AddWalls(root, isBig ? 2 * Width : Width);
        root.Add(EnclosureSign.Build(InPen(pen, default)));
        if (habitat.Ship == ShipKit.Space.Place) SpaceShip.AddDome(root, InPen(pen, default), isBig);
        return root;
    }

    // Read from the species' file, because the ship is built before the animals are loaded.
    static Area WorldOf(GenusName species) => SpeciesFiles.Of(species)?.Home.World is { } world and not Area.None ? world : Area.Savannah;

    /// <summary>The pen in which any two animals can breed.</summary>
    public static GameObject BreedingPen(GameObject nest, GenusName firstOfShip)
    {
        var root = new GameObject("breedingPen") { Layer = Layers.Ground };
        var pen = root.Add<ZooBreedingEnclosure>();
        (pen.firstOfShip, pen.areaNameEnum) = (firstOfShip, WorldOf(firstOfShip));
        var habitat = Habitat.Of(firstOfShip);
        pen.builtStuff = Stage(pen, "builtStuff", ShipParts.Shadowless(habitat.Build(habitat.Ground)), "ground");
        // The nest stands aside, which leaves a corner for the home.
        pen.builtStuff.Add(nest);
        (nest.LocalPosition, nest.LocalScale) = (InPen(pen, new(-1.7f, -1.7f)), new(0.8f));
        pen.shelterUpgrades = AddShelters(pen, habitat);
        pen.animalSpawnPoints = [.. nestPlaces.Select(at => Point(root, at))];
        AddWalls(root, Width);
        return root;
    }

    static Vector3 InPen(ZooEnclosureSection pen, Vector2 fromMiddle)
    {
        float half = Width / 2f;
        return pen.isBig ? new(Width + fromMiddle.X + MathF.Sign(fromMiddle.X) * half, 0, fromMiddle.Y) : new(half + fromMiddle.X, 0, fromMiddle.Y);
    }

    static GameObject Stage(ZooEnclosureSection pen, string name, GameObject ground, string groundName)
    {
        var stage = pen.Object.Add(new GameObject(name));
        stage.Add(ground);
        (ground.Name, ground.LocalPosition) = (groundName, InPen(pen, default));
        return stage;
    }

    /// <summary>The first tree is an obstacle, so animals walk round it.</summary>
    static void AddTree(ZooEnclosureSection pen, Habitat habitat)
    {
        var tree = pen.builtStuff!.Add(habitat.Build(habitat.Trees[0]));
        (tree.LocalPosition, tree.Layer) = (InPen(pen, firstTree), Layers.Obstacle);
        tree.Add<Collider>(static c => c.Size = new(TreeRoom));
    }

    static GameObject AddPiece(ZooEnclosureSection pen, Habitat habitat, (string Prop, Vector2 Place, bool IsTall) piece)
    {
        var place = pen.builtStuff!.Add(new GameObject("place") { LocalPosition = InPen(pen, piece.Place), LocalScale = new(PieceSize) });
        var built = place.Add(Popping(habitat.Build(piece.Prop == SecondTree ? habitat.Trees[1] : piece.Prop)));
        built.Get<MeshRenderer>()!.CastsShadow = piece.IsTall;
        return built;
    }

    static ZooEnclosureShelters AddShelters(ZooEnclosureSection pen, Habitat habitat)
    {
        var all = pen.Object.Add(new GameObject("shelters"));
        (all.LocalPosition, all.LocalScale) = (InPen(pen, home), new(HomeSize));
        return all.Add<ZooEnclosureShelters>(s => s.shelters =
            [.. Enumerable.Range(0, Homes).Select(i => all.Add(habitat.Build(habitat.Dress == "" ? $"shelter{i}" : habitat.Dress + "Home")))]);
    }

    static GameObject Popping(GameObject piece) => piece.And<Animator>(static a => (a.Controller, a.Enabled) = (PartMoves.PopUp, false));

    static GameObject Point(GameObject root, Vector2 at)
    {
        var point = root.Add(new GameObject("animalSpawnPoint"));
        point.LocalPosition = new(at.X, AnimalHeight, at.Y);
        return point;
    }

    /// <summary>
    /// Adds the invisible walls at which animals turn back, also those that swim high above the floor, and the ground that
    /// a tap hits and the camera looks for.
    /// </summary>
    static void AddWalls(GameObject root, int width)
    {
        root.Add<Collider>(c => (c.Centre, c.Size) = (new(width / 2f, 0, 0), new(width, 0.4f, Width)));
        Wall(new(0, WallHeight / 2, 0), new(WallThickness, WallHeight, Width));
        Wall(new(width, WallHeight / 2, 0), new(WallThickness, WallHeight, Width));
        Wall(new(width / 2f, WallHeight / 2, Width / 2), new(width, WallHeight, WallThickness));
        Wall(new(width / 2f, WallHeight / 2, -Width / 2), new(width, WallHeight, WallThickness));

        void Wall(Vector3 at, Vector3 size)
        {
            var wall = root.Add(new GameObject("wall") { Layer = Layers.Obstacle });
            wall.LocalPosition = at;
            wall.Add<Collider>(c => c.Size = size);
        }
    }
}
