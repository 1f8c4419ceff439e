namespace Trovano;

/// <summary>What people look like: the rider, visitors, crew. Their files lie in content/People.</summary>
public static class PeopleLook
{
    /// <summary>
    /// The visible part of a person, asleep, to be placed in a template: a renderer with its rig, and an object for each layer
    /// that can be taken off.
    /// </summary>
    public static GameObject Build(string name, string title = "body")
    {
        var person = Read(name);
        var skin = person.Colours.ToSkin(name);
        var look = new GameObject(title) { LocalScale = new(person.Size) };
        var body = Ask(name, person, null);
        var rig = look.Add<Rig>(r => r.Skeleton = body.Near.Result.Skeleton!);
        Show(look, body, skin, rig);
        foreach (string layer in person.Layers.Keys) Show(look.Add(new GameObject(layer)), Ask(name, person, layer), skin, rig);
        return look;
    }

    /// <summary>For someone who changes clothes: the meshes and the skin of another person on the same figure.</summary>
    public static void Dress(MeshRenderer renderer, string name)
    {
        var person = Read(name);
        var (near, far) = Ask(name, person, null);
        (renderer.Mesh, renderer.FarMesh, renderer.Skin) = (near.Result.Mesh, far.Result.Mesh, person.Colours.ToSkin(name));
        renderer.Rig!.Skeleton = near.Result.Skeleton!;
    }

    /// <summary>All of a kind: "Visitors/adult" gives "Visitors/adult1", "Visitors/adult2" and so on.</summary>
    public static string[] All(string kind)
    {
        string folder = Path.GetDirectoryName(kind)!, start = Path.GetFileName(kind);
        return [.. Content.Names("People/" + folder).Where(n => n.StartsWith(start)).Select(n => $"{folder}/{n}")];
    }

    internal static Person Read(string name) => Content.Read<Person>("People/" + name);

    internal static Figure FigureOf(Person person) => Content.Read<Figure>("People/Figures/" + person.Figure);

    static void Show(GameObject on, (Task<Model> Near, Task<Model> Far) model, Skin skin, Rig rig) =>
        on.Add<MeshRenderer>(r => (r.Mesh, r.FarMesh, r.Skin, r.Rig) = (model.Near.Result.Mesh, model.Far.Result.Mesh, skin, rig));

    static (Task<Model> Near, Task<Model> Far) Ask(string name, Person person, string? layer)
    {
        string recipe = Content.Recipe("People/" + name) + Content.Recipe("People/Figures/" + person.Figure);
        string title = name.Replace('/', '-') + (layer is null ? "" : "-" + layer);
        Task<Model> Make(bool far) => ModelStore.Ask(title + (far ? "-far" : ""), recipe, () => Sculptor.Person(title, FigureOf(person), person, layer, far));
        return (Make(false), Make(true));
    }
}
