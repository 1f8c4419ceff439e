using System.Collections.Concurrent;

namespace Trovano;

/// <summary>All props of all places as they were read, and what has been made of them so far.</summary>
static class SceneryStore
{
    static readonly ConcurrentDictionary<string, IReadOnlyDictionary<string, Prop>> books = new(StringComparer.OrdinalIgnoreCase);
    static readonly ConcurrentDictionary<(string Place, string Name, int Variant, bool Far), Lazy<MeshBuilder>> parts = new();

    public static IReadOnlyDictionary<string, Prop> BookOf(string place) => books.GetOrAdd(place, static place =>
    {
        var book = new Dictionary<string, Prop>();
        foreach (string file in Content.Names($"Places/{place}/Props"))
            foreach (var (name, prop) in Content.Read<Dictionary<string, Prop>>($"Places/{place}/Props/{file}"))
                if (!book.TryAdd(name, prop)) throw Content.Wrong(prop, "", $"{place} has two props named \"{name}\"");
        return book;
    });

    public static Prop Find(Place place, string name) =>
        BookOf(place.Name).GetValueOrDefault(name) ?? BookOf(Place.Common).GetValueOrDefault(name)
        ?? throw new FormatException($"no prop \"{name}\"{Nearest.Question(name, BookOf(place.Name).Keys.Concat(BookOf(Place.Common).Keys))}");

    /// <summary>A prop that is to become part of something larger, not yet darkened in its folds.</summary>
    public static MeshBuilder Part(Place place, string name, Paint paint, int seed, bool far)
    {
        var prop = Find(place, name);
        if (prop.Paint != paint) throw new FormatException($"\"{name}\" has the colours of {prop.Paint}, not of {paint}");
        return parts.GetOrAdd((place.Name, name, seed % prop.Variants, far), key => new(() => Make(place, prop, key))).Value;
    }

    static MeshBuilder Make(Place place, Prop prop, (string Place, string Name, int Variant, bool Far) key)
    {
        var builder = new MeshBuilder { Far = key.Far };
        new PropMaker(place, prop.Paint, builder, new(SeedOf(key.Name, key.Variant))).Add(prop.Shape);
        return builder;
    }

    /// <summary>The same for a name on every machine and in every run.</summary>
    public static ulong SeedOf(string name, int variant)
    {
        ulong seed = 14695981039346656037;
        foreach (char letter in name) seed = (seed ^ letter) * 1099511628211;
        return seed + (ulong)variant * 7919;
    }
}
