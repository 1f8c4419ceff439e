namespace Trovano;

/// <summary>All props of all places as their files describe them, and the parts that were made from them.</summary>
static class SceneryStore
{
    readonly record struct PartKey(string Place, string Name, int Variant, bool Far, bool Darkened);

    static readonly Func<string, IReadOnlyDictionary<string, Prop>> books = Memo.WhileAsked<string, IReadOnlyDictionary<string, Prop>>(Read);
    static readonly Func<PartKey, MeshBuilder> parts = Memo.Of<PartKey, MeshBuilder>(Make);

    static readonly Func<string, string> recipes = Memo.Of<string, string>(static place =>
        Shelf.Seal(string.Concat(Content.Matching($"Places/{place}/**.json").Select(Content.Text))));

    /// <summary>Changes whenever any text changes from which the meshes of a place are made.</summary>
    public static string RecipeOf(string place) => string.Concat(Place.Named(place).Kin.Select(recipes));

    public static IReadOnlyDictionary<string, Prop> BookOf(string place) => books(place);

    static Dictionary<string, Prop> Read(string place)
    {
        var book = new Dictionary<string, Prop>();
        foreach (string file in Content.Names($"Places/{place}/Props"))
            foreach (var (name, prop) in Content.Read<Dictionary<string, Prop>>($"Places/{place}/Props/{file}"))
                if (!book.TryAdd(name, prop)) throw Content.Wrong(prop, "", $"{place} has two props named \"{name}\"");
        return book;
    }

    public static IEnumerable<string> NamesIn(Place place) => place.Kin.SelectMany(static kin => books(kin).Keys).Distinct();

    public static Prop Find(Place place, string name) =>
        place.Kin.Select(kin => books(kin).GetValueOrDefault(name)).FirstOrDefault(static prop => prop is not null)
        ?? throw new FormatException($"no prop \"{name}\"{Nearest.Question(name, NamesIn(place))}");

    /// <summary>A prop as a part of something larger. If it is not darkened, the whole gets its shadows later.</summary>
    public static MeshBuilder Part(Place place, string name, int seed, bool far, bool darkened) =>
        parts(new(place.Name, name, seed % Find(place, name).Variants, far, darkened));

    /// <summary>A prop by itself. It is only needed once, so it is not kept like a part.</summary>
    public static MeshBuilder Whole(string place, string name, int variant, bool far) => Make(new(place, name, variant, far, Darkened: true));

    static MeshBuilder Make(PartKey key)
    {
        var place = Place.Named(key.Place);
        var prop = Find(place, key.Name);
        var builder = new MeshBuilder { Far = key.Far && !prop.Large };
        new PropMaker(place, prop.Paint, builder, new(SeedOf(key.Name, key.Variant))).Add(prop.Shape);
        if (key.Darkened && prop.Shadows > 0) BakedLight.Bake(builder, prop.Shadows);
        return builder;
    }

    /// <summary>A seed that depends only on the name and the variant, so that it is the same on every computer and in every run of the program.</summary>
    public static ulong SeedOf(string name, int variant)
    {
        ulong seed = 14695981039346656037;
        foreach (char letter in name) seed = (seed ^ letter) * 1099511628211;
        return seed + (ulong)variant * 7919;
    }
}
