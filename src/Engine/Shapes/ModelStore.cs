using System.Collections.Concurrent;

namespace Engine;

/// <summary>Builds models on other threads and keeps them on the disk, because computing their shading takes a moment.</summary>
public static class ModelStore
{
    static readonly ConcurrentDictionary<(string Name, string Seal), Lazy<Task<Model>>> models = [];

    /// <summary>Starts building a model, unless that has happened already. The recipe is all the text from which the model is made.</summary>
    public static Task<Model> Ask(string name, string recipe, Func<Model> make) =>
        models.GetOrAdd((name, Seal(recipe, make)), _ => new(() => Task.Run(() => Keep(name, recipe, make)))).Value;

    /// <summary>Builds a model, or waits until it is built.</summary>
    public static Model Get(string name, string recipe, Func<Model> make) => Ask(name, recipe, make).GetAwaiter().GetResult();

    /// <summary>
    /// Builds a model or reads it from the disk, without keeping it in memory. For scenery, which is large and not needed here once it was
    /// drawn.
    /// </summary>
    public static Model Load(string name, string recipe, Func<Model> make) =>
        Shelf.Fetch(name, Seal(recipe, make), make, Model.Read, static (model, file) => model.Write(file));

    // The model stays in memory for the whole game, but its corners only until the graphics card has them.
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
