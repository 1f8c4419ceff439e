using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds all classes that derive from another, so that a new one takes part without being listed anywhere.</summary>
public static class Subclasses
{
    /// <summary>
    /// This class and all that derive from it in the same assembly, without the abstract ones. They are read from the assembly's metadata:
    /// reflection would load all types of the program, which takes a twentieth of a second.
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
        type == root
        || !type.IsNil && type.Kind == HandleKind.TypeDefinition && StandsOn(reader, reader.GetTypeDefinition((TypeDefinitionHandle)type).BaseType, root);
}
