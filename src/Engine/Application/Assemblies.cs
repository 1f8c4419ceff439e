using System.Reflection;

namespace Engine;

/// <summary>The engine and all of the program that stands on it: where templates and scenes are looked for.</summary>
static class Assemblies
{
    static readonly Assembly engine = typeof(Assemblies).Assembly;

    public static IEnumerable<Assembly> OfProgram()
    {
        // A published program loads each assembly at the first call into it, and one that only takes pictures has made none yet.
        foreach (var name in Assembly.GetEntryAssembly()?.GetReferencedAssemblies() ?? [])
            if (File.Exists(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))) Assembly.Load(name);
        return AppDomain.CurrentDomain.GetAssemblies().Where(static assembly => assembly == engine || StandsOnEngine(assembly));
    }

    static bool StandsOnEngine(Assembly assembly) =>
        !assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(static other => other.Name == engine.GetName().Name);
}
