using System.Reflection;
using System.Runtime.CompilerServices;

namespace Trovano;

/// <summary>
/// A species, known by the name of its file in content/Animals. Saved values, texts and paths contain only that name, so it doesn't matter
/// which other files come and go.
/// </summary>
public readonly partial record struct GenusName
{
    const int NoNumber = -1, FirstGroup = 1000;

    static readonly Func<string, GenusName> named = Memo.Of(static (string name) =>
        typeof(GenusName).GetField(name, BindingFlags.Public | BindingFlags.Static)?.GetValue(null) as GenusName? ?? new(null, name));

    readonly string? name;
    readonly int? number;

    GenusName(int? number, [CallerMemberName] string name = "") => (this.number, this.name) = (number, name);

    public string Name => name ?? nameof(none);

    /// <summary>The species' number in the publisher's tables. Species that only have a file have none, so this must never be saved.</summary>
    public int? Number => name is null ? NoNumber : number;

    public bool IsGroup => Number >= FirstGroup;

    public static GenusName[] Groups => [standalone, vip, epic, evolution, custom];

    /// <summary>Every species that has a file, and then the groups.</summary>
    public static GenusName[] All => [.. AnimalLook.All.Select(named), .. Groups];

    /// <summary>Null if there is no such file or group.</summary>
    public static GenusName? Find(string name) => named(name) is var genus && (genus.IsGroup || HasFile(name)) ? genus : null;

    /// <summary>On some systems a search for "Zebra" would also find zebra.json.</summary>
    static bool HasFile(string name) => name.All(char.IsAsciiLetterLower) && Content.File($"Animals/{name}.json") is not null;

    [Example("zebra")]
    public static GenusName Parse(string name) =>
        Find(name) ?? throw new FormatException($"no species \"{name}\"{Nearest.Question(name, All.Select(static genus => genus.Name))}");

    public bool IsAnyOf(params ReadOnlySpan<GenusName> these) => these.Contains(this);

    public override string ToString() => Name;
}
