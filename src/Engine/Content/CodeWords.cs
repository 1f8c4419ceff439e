using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Engine;

/// <summary>
/// Every text that stands in quotes in the code. Buttons and settings get their names all over it, and no list of them
/// would stay true; but a file that names one which the code never spells cannot be right.
/// </summary>
public static class CodeWords
{
    /// <summary>Of a game and of the engine under it.</summary>
    public static readonly Func<Assembly, IReadOnlySet<string>> Of =
        Memo.Of<Assembly, IReadOnlySet<string>>(static game => TextsIn(game).Concat(TextsIn(typeof(CodeWords).Assembly)).ToHashSet());

    static IEnumerable<string> TextsIn(Assembly assembly)
    {
        using var program = new PEReader(File.OpenRead(assembly.Location));
        var reader = program.GetMetadataReader();
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = reader.GetNextHandle(text))
            if (reader.GetUserString(text) is { Length: > 0 } written) yield return written;
    }
}
