using System.Collections.Concurrent;

namespace Engine;

/// <summary>Models take a moment to make, mostly for their baked light. They are made behind the game and kept on the shelf.</summary>
public static class ModelStore
{
    static readonly ConcurrentDictionary<(string Name, string Seal), Lazy<Task<Model>>> models = [];

    /// <summary>Starts making it unless it is there or under way. The recipe is all the text that it is made from.</summary>
    public static Task<Model> Ask(string name, string recipe, Func<Model> make) =>
        models.GetOrAdd((name, Seal(recipe, make)), _ => new(() => Task.Run(() => Keep(name, recipe, make)))).Value;

    /// <summary>Waits for it.</summary>
    public static Model Get(string name, string recipe, Func<Model> make) => Ask(name, recipe, make).GetAwaiter().GetResult();

    /// <summary>The same without keeping it in memory: there is much scenery, and once drawn it is no longer needed here.</summary>
    public static Model Load(string name, string recipe, Func<Model> make) =>
        Shelf.Fetch(name, Seal(recipe, make), make, Model.Read, static (model, file) => model.Write(file));

    // The model stays for the whole game, its corners only until the graphics card has them.
    static Model Keep(string name, string recipe, Func<Model> make)
    {
        var model = Load(name, recipe, make);
        var mesh = model.Mesh.From(() => Load(name, recipe, make).Mesh);
        Resources.Tidying += mesh.Forget;
        return model with { Mesh = mesh };
    }

    static string Seal(string recipe, Func<Model> make) =>
        Shelf.Seal($"{recipe}\n{make.Method.Module.ModuleVersionId}\n{typeof(ModelStore).Module.ModuleVersionId}{BakedLight.Off}");
}
