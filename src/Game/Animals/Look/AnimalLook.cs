using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>Builds what an animal looks like from the files in content/Animals: its shape, its skins and its joints.</summary>
public static class AnimalLook
{
    /// <summary>Begins to build a species in the background, so that the game doesn't have to wait for it later.</summary>
    public static Task Prepare(string species) => Prepare(species, species);

    /// <summary>Begins to build one skin of a species, or an animal of a group, in the background.</summary>
    public static Task Prepare(string species, string skin)
    {
        species = BodyOf(species, skin);
        if (Content.File(FileOf(species)) is null) return Task.CompletedTask;
        var (near, far) = Models(species, skin);
        return Task.WhenAll(near, far);
    }

    /// <summary>The species that gives an animal its body. Some animals of a group have a body of their own.</summary>
    internal static string BodyOf(string species, string skin) => NamedSkins.Find(skin)?.Body ?? species;

    static string FileOf(string body) => NamedSkins.Find(body)?.Path ?? "Animals/" + body;

    /// <summary>Every species that has a shape.</summary>
    public static string[] All => Content.Names("Animals");

    /// <summary>The natural skin, then the others in the order of their numbers.</summary>
    public static string[] Skins(string species) => [species + "0", .. Content.Names("Animals/" + species).OrderBy(static skin => skin.Length)];

    /// <summary>
    /// Whether a file has a valid name for a skin: the species, and then a number from 1 on, "sp0" for a special boss, or the occasion on
    /// which it is sold, like "Spring26".
    /// </summary>
    public static bool IsNamedAsASkin(string skin, string species) =>
        Regex.IsMatch(skin, $"^{Regex.Escape(species)}([1-9][0-9]*|sp0|[A-Z][a-z]+([1-9][0-9]*)?)$");

    public static IEnumerable<string> AllSkins => All.SelectMany(Skins);

    /// <summary>
    /// The visible part of an animal, to be placed in a template: a renderer with its rig and animator, and below it "playerJoint", where
    /// the rider sits. It moves as in the zoo until it gets another controller. An unknown skin gives the natural one.
    /// </summary>
    public static GameObject Build(string species, string skin = "")
    {
        species = BodyOf(species, skin);
        var shape = Shape(species);
        var (near, far) = Models(species, skin);
        var look = new GameObject("Ctrl_MAIN");
        var rig = look.Add<Rig>(r => r.Skeleton = near.Result.Skeleton!);
        look.Add<MeshRenderer>(r => (r.Mesh, r.FarMesh, r.Skin, r.Rig) = (near.Result.Mesh, far.Result.Mesh, Skin(species, skin), rig));
        look.Add<Animator>(a => a.Controller = AnimalMoves.InTheZoo(species));
        look.Add<Individual>();
        AddSaddle(look, species, rig);
        look.Add(new GameObject("playerJoint")).Add<RigSocket>(s => s.Joint = Joint.Seat);
        return look;
    }

    static readonly string[] cloth = ["#1fa7a0", "#fff1d8", "#ffcf3f"];

    static void AddSaddle(GameObject look, string species, Rig rig)
    {
        var saddle = SaddleOf(species);
        if (saddle.Mesh.Triangles == 0) return;
        var on = look.Add(new GameObject("saddle") { On = false });
        on.Add<MeshRenderer>(r => (r.Mesh, r.Skin, r.Rig, r.CastsShadow) = (saddle.Mesh, Engine.Skin.Of("saddle", cloth), rig, false));
        look.Add<Saddle>(s => s.Cloth = on);
    }

    // A method of its own, because the store keeps the function that makes a model. Inside the method above, that function would keep the whole animal
    // in memory.
    static Model SaddleOf(string species) =>
        ModelStore.Get(species + "-saddle", RecipeOf(species), () => Sculptor.Saddle(species, Shape(species)));

    /// <summary>Builds the animal as a calf: the mesh of its mother, on a skeleton with a larger head and shorter legs.</summary>
    public static GameObject BuildBaby(string species, string skin = "")
    {
        var look = Build(species, skin);
        var (shape, rig) = (Shape(BodyOf(species, skin)), look.Get<Rig>()!);
        rig.Skeleton = shape.Baby.Grow(rig.Skeleton, shape);
        look.LocalScale = new(shape.Baby.Size);
        return look;
    }

    public static Skin Skin(string species, string skin)
    {
        var natural = Shape(species).Colours;
        return FindSkin(species, skin) is { } other ? other.Colours.ToSkin(skin, natural) : natural.ToSkin(species + "0");
    }

    internal static Species Shape(string species) => shapes(species);

    static readonly Func<string, Species> shapes = Memo.UntilCleanUp(static body =>
        NamedSkins.Find(body) is { } own ? FindSkin(body, body)!.BodyLike(Shape(own.Species)) : Content.Read<Species>(FileOf(body)));

    /// <summary>Reads the files of all species in the background as soon as the game starts, because it needs them soon.</summary>
    public static Task ReadAhead() => Task.Run(static () =>
    {
        foreach (var genus in GenusName.All.Where(static genus => !genus.IsGroup))
            foreach (string skin in Skins(genus.Name)) _ = (Shape(genus.Name), FindSkin(genus.Name, skin));
        foreach (var group in GenusName.Groups)
            foreach (var place in NamedSkins.Of(group)) _ = (Shape(place.Body), FindSkin(place.Species, place.Name));
    });

    static string SkinPath(string species, string skin) => NamedSkins.Find(skin)?.Path ?? $"Animals/{species}/{skin}";

    /// <summary>The file of a skin. Null for the natural skin, whose colours stand in the file of the species.</summary>
    internal static AnimalSkin? FindSkin(string species, string skin) =>
        SkinPath(species, skin) is var path && Content.File(path) is null ? null : skins(path);

    static readonly Func<string, AnimalSkin> skins = Memo.UntilCleanUp(Content.Read<AnimalSkin>);
    static readonly Func<string, string> recipes = Memo.UntilCleanUp(Content.Recipe);

    static string RecipeOf(string body) => recipes(FileOf(body)) + (NamedSkins.Find(body) is { } own ? recipes("Animals/" + own.Species) : "");

    /// <summary>Skins share the mesh of their species unless they add something to it.</summary>
    static (Task<Model> Near, Task<Model> Far) Models(string species, string skin)
    {
        Parts? worn = FindSkin(species, skin);
        if (PetAge.Of(skin) is > 0 and var age && worn is AnimalSkin { Ages.Length: > 0 } pet) worn = pet.With(pet.Ages[Math.Min(age, pet.Ages.Length) - 1]);
        bool own = worn is { HasParts: true };
        string recipe = RecipeOf(species) + (own ? recipes(SkinPath(species, skin)) : "");
        Task<Model> Ask(bool far) => ModelStore.Ask(
            (own ? skin : species) + (far ? "-far" : ""), recipe, () => Sculptor.Animal(species, Shape(species), own ? worn : null, far));
        return (Ask(false), Ask(true));
    }
}
