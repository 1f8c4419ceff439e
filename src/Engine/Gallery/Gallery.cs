using System.Reflection;

namespace Engine;

/// <summary>All scenes of the running program.</summary>
public static class Gallery
{
    static readonly Lazy<SceneEntry[]> all = new(Find);

    public static IReadOnlyList<SceneEntry> All => all.Value;

    /// <summary>The scenes whose names contain all these words, in any order.</summary>
    public static IEnumerable<SceneEntry> Matching(params IReadOnlyCollection<string> words) =>
        All.Where(s => words.All(w => s.Name.Contains(w, StringComparison.OrdinalIgnoreCase)));

    /// <summary>Finds all scenes again, including those of files that were added since the start.</summary>
    public static SceneEntry[] Find()
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        return
        [
            .. from assembly in Assemblies.OfProgram()
               from type in assembly.GetTypes()
               where type.IsSubclassOf(typeof(Scenes)) && !type.IsAbstract
               from method in type.GetMethods(any)
               let mark = method.GetCustomAttribute<SceneAttribute>()
               where mark is not null
               orderby type.Name, method.Name
               from name in Names(type, mark)
               select new SceneEntry(type, method, name),
        ];
    }

    static IEnumerable<string?> Names(Type family, SceneAttribute mark)
    {
        if (mark.ForEach is null) return [null];
        var list = family.GetProperty(mark.ForEach, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic);
        return (IEnumerable<string>)list!.GetValue(null)!;
    }
}

/// <summary>A scene. Opening it begins a new game.</summary>
public sealed class SceneEntry(Type family, MethodInfo method, string? of = null)
{
    /// <summary>The date and time at which every scene begins, so that its picture is always the same.</summary>
    static readonly DateTime day = new(2026, 6, 1, 9, 0, 0, DateTimeKind.Utc);

    /// <summary>The scene's name: "Buffalo/Gallop" for `BuffaloScenes.Gallop`, and "Animal/Portrait zebra" for one of a ForEach.</summary>
    public string Name { get; } = $"{family.Name.Replace("Scenes", "")}/{method.Name}{(of is null ? "" : " " + of)}";

    public Stage Open()
    {
        Loop.Reset(day);
        var stage = new Stage();
        var scenes = (Scenes)Activator.CreateInstance(family)!;
        scenes.Stage = stage;
        try { method.Invoke(scenes, of is null ? null : [of]); }
        catch (TargetInvocationException error) { Log.Error($"scene {Name}", error.InnerException); }
        return stage;
    }

    public override string ToString() => Name;
}
