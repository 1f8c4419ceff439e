using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds classes that take part by being there.</summary>
public static class Subclasses
{
    /// <summary>
    /// This class and all of the same file that stand on it, without those that are only half a class. Asked for its types, the
    /// program would load them all, which takes a twentieth of a second; the list in the file tells it at once.
    /// </summary>
    public static unsafe Type[] Of<T>() where T : class
    {
        var assembly = typeof(T).Assembly;
        if (!assembly.TryGetRawMetadata(out byte* file, out int length)) return [];
        var reader = new MetadataReader(file, length);
        var root = MetadataTokens.EntityHandle(typeof(T).MetadataToken);
        return
        [
            .. from handle in reader.TypeDefinitions
               where !reader.GetTypeDefinition(handle).Attributes.HasFlag(TypeAttributes.Abstract) && StandsOn(reader, handle, root)
               select assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(handle)),
        ];
    }

    static bool StandsOn(MetadataReader reader, EntityHandle type, EntityHandle root) =>
        type == root || !type.IsNil && type.Kind == HandleKind.TypeDefinition && StandsOn(reader, reader.GetTypeDefinition((TypeDefinitionHandle)type).BaseType, root);
}
