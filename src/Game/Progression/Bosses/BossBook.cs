namespace Trovano;

/// <summary>All bosses, in the order of their numbers.</summary>
static class BossBook
{
    /// <summary>The names of templates and variants that belong to a boss end with this.</summary>
    public const string Ending = "Boss";

    static readonly PerGame<Boss[]> all = new(Read);

    public static Boss[] All => all.Value;

    static Boss[] Read()
    {
        Boss[] bosses = [.. Content.Names("Bosses").Select(static name => Content.Read<Boss>("Bosses/" + name)).OrderBy(static boss => boss.Number)];
        foreach (var boss in bosses)
            foreach (var (language, text) in boss.Trick) Texts.Add(language, boss.TrickTerm, text);
        return bosses;
    }

    /// <summary>The bosses of a world, in the order of its boss levels.</summary>
    public static Boss[] In(Area world) => Array.FindAll(All, boss => boss.World == world);

    /// <summary>The boss with this template; null for an ordinary animal.</summary>
    public static Boss? Find(string template) =>
        template.EndsWith(Ending, StringComparison.Ordinal) ? Array.Find(All, boss => boss.Skin == template || boss.VisitorTemplate == template) : null;

    public static IEnumerable<BossAnimalVariantMeta> SkinsOf(GenusName species)
    {
        foreach (var boss in All)
        {
            if (boss.Animal != species) continue;
            yield return new() { id = boss.Skin, captureReplacementId = boss.Prize };
            if (boss.Visitor is { } visitor) yield return new() { id = visitor, captureReplacementId = visitor, specialBoss = true };
        }
    }
}
