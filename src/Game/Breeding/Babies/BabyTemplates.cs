namespace Trovano;

/// <summary>Builds a baby for every variant that can have one.</summary>
static class BabyTemplates
{
    // Places where nothing hides the baby: beside the rider, always a little behind him, and on the side of its parent that faces the player.
    static readonly Vector3 besideRider = new(2, 0, 0.4f), besideParent = new(1.6f, 0, -2.5f);

    /// <summary>Large babies need more room, or the lower edge of the screen would cut their feet off.</summary>
    static readonly Vector3 bigBesideRider = new(2.9f, 0, 2.2f);

    /// <summary>The radius of the body for touches.</summary>
    const float TouchRadius = 1.1f;

    const float WingBeats = 1.8f;

    [Template("Worlds/{area}/BabyAnimals/{id}")]
    static GameObject? OfWorld(string area, string id) => Build(id);

    [Template("StandaloneAnimals/Babies/{id}")]
    static GameObject? Build(string id)
    {
        if (AnimalTemplates.SpeciesOf(id) is not { } species) return null;
        var shape = AnimalLook.Shape(species);
        var root = new GameObject(id) { Layer = Layers.Animal };
        var baby = root.Add<BabyAnimal>();
        baby.regularAnimalModel = root.Add(AnimalLook.BuildBaby(species, id));
        baby.upgradeModifiers = SpeciesBook.SkillsOfBaby(id);
        bool isBig = AnimalManager.Existing?.GetAnimalMeta(GenusName.Find(species) ?? GenusName.none) is { isBig: true };
        (baby.followOffsetGame, baby.followOffsetZoo) = (isBig ? bigBesideRider : besideRider, besideParent);
        bool flies = AnimalTemplates.ClassOf(shape.Run).IsAssignableTo(typeof(AnimalFlyer));
        if (flies) baby.flyingAnimalModel = root.Add(Flying(species, id));
        (baby.hopTypeGame, baby.hopTypeZoo) = flies ? (HopType.GameFlying, HopType.ZooFlying)
            : shape.Afloat ? (HopType.GameFloating, HopType.ZooFloating)
            : isBig ? (HopType.GameBig, HopType.ZooBig)
            : (HopType.GameDefault, HopType.ZooDefault);
        root.Add<Collider>(static c => (c.Shape, c.Radius, c.Centre) = (Shape.Sphere, TouchRadius, new(0, TouchRadius, 0)));
        root.Add<Disc>(static shadow => shadow.Size = new(1.2f, 1.7f));
        return root;
    }

    static GameObject Flying(string species, string id)
    {
        var model = AnimalLook.BuildBaby(species, id);
        model.On = false;
        var moves = model.Get<Animator>()!;
        moves.Controller = AnimalMoves.InTheRun(species);
        moves.SetFloat("runAnimScale", WingBeats);
        return model;
    }
}
