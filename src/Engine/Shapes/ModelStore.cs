using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// Models take a moment to make, mostly for their baked light. They are made behind the game and kept beside the program,
/// until what they are made from or the program itself changes.
/// </summary>
public static class ModelStore
{
    static readonly ConcurrentDictionary<string, Lazy<Task<Model>>> models = [];
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "models");

    /// <summary>Starts making it unless it is there or under way. The recipe is all the text that it is made from.</summary>
    public static Task<Model> Ask(string name, string recipe, Func<Model> make)
    {
        string key = $"{name}-{Hash(recipe, make)}";
        return models.GetOrAdd(key, _ => new(() => Task.Run(() => Fetch(name, key, make)))).Value;
    }

    /// <summary>Waits for it.</summary>
    public static Model Get(string name, string recipe, Func<Model> make) => Ask(name, recipe, make).GetAwaiter().GetResult();

    static string Hash(string recipe, Func<Model> make)
    {
        string made = $"{recipe}\n{make.Method.Module.ModuleVersionId}\n{typeof(ModelStore).Module.ModuleVersionId}{BakedLight.Off}";
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(made)).AsSpan(0, 8)).ToLowerInvariant();
    }

    static Model Fetch(string name, string key, Func<Model> make)
    {
        string path = Path.Combine(folder, key + ".model");
        try
        {
            if (File.Exists(path))
            {
                using var file = new BinaryReader(File.OpenRead(path));
                return Model.Read(file);
            }
        }
        catch (IOException) { }
        var model = make();
        try { Keep(model, name, path); }
        // A program that may not write beside itself makes its models anew each time.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        return model;
    }

    static void Keep(Model model, string name, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        foreach (string old in Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(name) + "-????????????????.model")) File.Delete(old);
        // Several tests or games may run side by side: each writes its own and the last one stays.
        string fresh = $"{path}.{System.Environment.ProcessId}";
        using (var file = new BinaryWriter(File.Create(fresh))) model.Write(file);
        File.Move(fresh, path, overwrite: true);
    }
}
