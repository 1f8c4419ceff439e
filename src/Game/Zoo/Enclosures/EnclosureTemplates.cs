namespace Trovano;

/// <summary>
/// A pen for every species, in the colours of its world. Its origin is the middle of its left side: it lies from there to
/// x 20, or 40 for giants, and 10 to both sides.
/// </summary>
static class EnclosureTemplates
{
    const int Homes = 10, Pieces = 9, Width = 20;
    const float WallHeight = 3, WallThickness = 1;

    /// <summary>They would only cast a shadow on themselves.</summary>
    static readonly string[] flat = ["penGround", "penGroundBig", "penEmpty", "penEmptyBig", "penPiece1", "penPiece4", "penPiece7"];

    static readonly Vector3 home = new(5.6f, 0, 5.6f);

    /// <summary>From the middle of the pen.</summary>
    static readonly Vector3[] pieces =
        [new(-7, 0, 7), new(-7.5f, 0, -6.5f), new(-2.4f, 0, 7.6f), new(-5.5f, 0, 1.5f), new(7.4f, 0, -1), new(1.5f, 0, -7.6f), new(6.8f, 0, -7), new(0.2f, 0, 7), new(-1.5f, 0, -1.5f)];

    /// <summary>From the pen's origin; where the homes and pieces leave room.</summary>
    static readonly Vector2[] animals = [new(10, 1), new(13, -3), new(7, -3.5f), new(14, 1), new(10.5f, -5), new(8, 2.5f), new(15, -5.5f), new(4.5f, -4), new(12, 3), new(5, -1), new(9, -1.5f), new(12, -0.5f)];

    [Template("ZooAirship/Enclosures/{genus}")]
    static GameObject? Build(string genus)
    {
        if (!Enum.TryParse(genus, out GenusName species) || AnimalManager.Instance.GetAnimalMeta(species) is not { } meta) return null;
        var root = new GameObject(genus + "Enclosure") { Layer = Layers.Ground };
        string suffix = meta.isBig ? "Big" : "";
        var middle = new Vector3(meta.isBig ? Width : Width / 2, 0, 0);
        string place = meta.area.ToString(), zone = ZoneOf(place, meta.zooSlot);
        var pen = root.Add<ZooEnclosureSection>();
        (pen.genus, pen.areaNameEnum, pen.isBig) = (species, meta.area, meta.isBig);
        pen.emptyStuff = Stage(root, "emptyStuff", Prop("penEmpty" + suffix, "groundUnbuilt", middle));
        pen.unbuiltStuff = Stage(root, "unbuiltStuff", Prop("penSite" + suffix, "site", middle));
        var ground = Prop("penGround" + suffix, "ground", middle);
        pen.builtStuff = Stage(root, "builtStuff", ground);
        pen.sceneryUpgrades = [.. Enumerable.Range(0, Pieces).Select(i => pen.builtStuff.Add(Popping(Prop($"penPiece{i + 1}", $"scenery{i + 1}", middle + pieces[i]))))];
        pen.shelterUpgrades = Shelters(root, middle + home);
        pen.animalSpawnPoints = [.. animals.Select(at => Point(root, new(at.X, 0.15f, at.Y)))];
        AddWalls(root, meta.isBig ? 2 * Width : Width);
        root.Add(EnclosureSign.Build(middle));
        return root;

        GameObject Prop(string prop, string name, Vector3 at)
        {
            var built = Scenery.Build(place, zone, prop);
            (built.Name, built.LocalPosition) = (name, at);
            built.Get<MeshRenderer>()!.CastsShadow = !flat.Contains(prop);
            return built;
        }

        ZooEnclosureShelters Shelters(GameObject on, Vector3 at)
        {
            var all = on.Add(new GameObject("shelters"));
            all.LocalPosition = at;
            return all.Add<ZooEnclosureShelters>(s => s.shelters = [.. Enumerable.Range(0, Homes).Select(i => all.Add(Prop($"shelter{i}", $"shelter{i}", default)))]);
        }
    }

    /// <summary>Neighbours of one world look like its different corners.</summary>
    static string ZoneOf(string place, int slot) => Place.Named(place).Zones.Keys.ToArray() is { Length: > 0 } zones ? zones[slot % zones.Length] : "";

    static GameObject Stage(GameObject root, string name, GameObject ground)
    {
        var stage = root.Add(new GameObject(name));
        stage.Add(ground);
        return stage;
    }

    static GameObject Popping(GameObject piece) => piece.And<Animator>(static a => (a.Controller, a.Enabled) = (PartMoves.PopUp, false));

    static GameObject Point(GameObject root, Vector3 at)
    {
        var point = root.Add(new GameObject("animalSpawnPoint"));
        point.LocalPosition = at;
        return point;
    }

    /// <summary>Animals turn back before them. The ground is what a tap finds, and what the camera looks for.</summary>
    static void AddWalls(GameObject root, int width)
    {
        root.Add<Collider>(c => (c.Centre, c.Size) = (new(width / 2f, 0, 0), new(width, 0.4f, Width)));
        Wall(new(0, 1, 0), new(WallThickness, WallHeight, Width));
        Wall(new(width, 1, 0), new(WallThickness, WallHeight, Width));
        Wall(new(width / 2f, 1, Width / 2), new(width, WallHeight, WallThickness));
        Wall(new(width / 2f, 1, -Width / 2), new(width, WallHeight, WallThickness));

        void Wall(Vector3 at, Vector3 size)
        {
            var wall = root.Add(new GameObject("wall") { Layer = Layers.Obstacle });
            wall.LocalPosition = at;
            wall.Add<Collider>(c => c.Size = size);
        }
    }
}
