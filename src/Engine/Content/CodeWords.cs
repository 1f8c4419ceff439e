using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Engine;

/// <summary>
/// All texts in quotes in the code. Content files refer to buttons and settings by names that are defined all over the code. A name that
/// stands nowhere in the code must be a mistake in the file.
/// </summary>
public static class CodeWords
{
    /// <summary>The texts of a game's assembly and of the engine.</summary>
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
