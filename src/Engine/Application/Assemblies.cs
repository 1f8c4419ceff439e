using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds the program's own assemblies, the engine and those that use it: templates and scenes are looked for in them.</summary>
static class Assemblies
{
    static readonly Assembly engine = typeof(Assemblies).Assembly;

    public static IEnumerable<Assembly> OfProgram()
    {
        // A published program loads an assembly only when its code is first called. One that only takes pictures has not called most of them yet.
        foreach (var name in Assembly.GetEntryAssembly()?.GetReferencedAssemblies() ?? [])
            if (File.Exists(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))) Assembly.Load(name);
        return AppDomain.CurrentDomain.GetAssemblies().Where(static assembly => assembly == engine || StandsOnEngine(assembly));
    }

    static bool StandsOnEngine(Assembly assembly) =>
        !assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(static other => other.Name == engine.GetName().Name);

    /// <summary>
    /// The methods that carry an attribute. They are read from the assembly's metadata: reflection would load all methods of the
    /// program, which takes a tenth of a second and some megabytes.
    /// </summary>
    public static unsafe MethodInfo[] Marked<TMark>(Assembly assembly) where TMark : Attribute
    {
        if (!assembly.TryGetRawMetadata(out byte* file, out int length)) return [];
        var reader = new MetadataReader(file, length);
        return
        [
            .. from handle in reader.CustomAttributes
               let mark = reader.GetCustomAttribute(handle)
               where mark.Parent.Kind == HandleKind.MethodDefinition && NameOf(reader, mark.Constructor) == typeof(TMark).Name
               select MetadataTokens.GetToken(mark.Parent) into token
               group token by token into one
               select (MethodInfo)assembly.ManifestModule.ResolveMethod(one.Key)!,
        ];
    }

    static string? NameOf(MetadataReader reader, EntityHandle constructor) => constructor.Kind switch
    {
        HandleKind.MethodDefinition =>
            reader.GetString(reader.GetTypeDefinition(reader.GetMethodDefinition((MethodDefinitionHandle)constructor).GetDeclaringType()).Name),
        HandleKind.MemberReference when reader.GetMemberReference((MemberReferenceHandle)constructor).Parent is { Kind: HandleKind.TypeReference } type =>
            reader.GetString(reader.GetTypeReference((TypeReferenceHandle)type).Name),
        _ => null,
    };
}
