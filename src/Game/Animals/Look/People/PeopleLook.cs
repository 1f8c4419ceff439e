namespace Trovano;

/// <summary>Builds what people look like: the rider, visitors and crew. Their files are in content/People.</summary>
public static class PeopleLook
{
    /// <summary>How much a face glows by itself. Under a hat or against the sun it would otherwise be a dark patch with two eyes.</summary>
    const float FaceGlow = 0.42f;

    /// <summary>
    /// The visible part of a person, to be placed in a template: a renderer with its rig, and an object for each layer that can be taken
    /// off.
    /// </summary>
    public static GameObject Build(string name, string title = "body")
    {
        var person = Read(name);
        var figure = FigureOf(person);
        var look = new GameObject(title);
        var rig = look.Add<Rig>();
        var body = look.Add<MeshRenderer>(r => (r.Rig, r.ReceivesShadow) = (rig, false));
        Dress(body, name);
        foreach (var (layer, garment) in person.Layers)
        {
            Layer(name, figure, layer, garment).Show(look.Add(new GameObject(layer))
                .Add<MeshRenderer>(r => (r.Skin, r.Rig, r.ReceivesShadow) = (body.Skin, rig, false)));
        }
        return look;
    }

    // A method of its own, because the store keeps the function that makes a model. Inside the method above, that function would keep the whole person
    // in memory.
    static Shape Layer(string name, Figure figure, string layer, Garment garment) =>
        Ask($"{name}-{layer}", Recipe(name, []), (model, far) => Sculptor.Layer(model, figure, garment, far));

    /// <summary>Gives a body the looks of another person.</summary>
    public static void Dress(MeshRenderer body, string name)
    {
        var person = Read(name);
        var shape = Body(name, []);
        shape.Show(body);
        body.Skin = Lit(person.Colours.ToSkin(name));
        body.Rig!.Skeleton = shape.Near.Result.Skeleton!;
        body.Object.LocalScale = new(person.Size * FigureOf(person).Size);
    }

    /// <summary>Prepares people in the background whose looks will soon be needed. One after another, so that the game still runs smoothly.</summary>
    public static Task Prepare(string[] names) => Task.Run(async () =>
    {
        foreach (string name in names)
        {
            var (near, far) = Body(name, []);
            await near;
            await far;
        }
    });

    /// <summary>The names of all people of a kind: "Visitors/adult" gives "Visitors/adult1", "Visitors/adult2" and so on.</summary>
    public static string[] All(string kind)
    {
        string folder = Path.GetDirectoryName(kind)!, start = Path.GetFileName(kind);
        return [.. Content.Names("People/" + folder).Where(n => n.StartsWith(start)).Select(n => $"{folder}/{n}")];
    }

    /// <summary>Two meshes that are made in the background: one for near by, one for far away.</summary>
    internal readonly record struct Shape(Task<Model> Near, Task<Model> Far)
    {
        /// <summary>Waits until the meshes are made, if they aren't yet.</summary>
        public void Show(MeshRenderer on) => (on.Mesh, on.FarMesh) = (Near.Result.Mesh, Far.Result.Mesh);
    }

    /// <summary>The mesh of a person in his usual clothes and these garments.</summary>
    internal static Shape Body(string name, string[] more)
    {
        var person = Read(name);
        Garment[] worn = [person, .. person.Wears.Concat(more).Select(GarmentOf)];
        var figure = FigureOf(person);
        return Ask(string.Join('-', [name, .. more]), Recipe(name, more), (model, far) => Sculptor.Person(model, figure, worn, [.. person.Layers.Values], far));
    }

    internal static Skin Lit(Skin skin)
    {
        foreach (var pigment in (Pigment[])[Pigment.Muzzle, Pigment.Blush, Pigment.White])
            skin.Colours[(int)pigment] = skin.Colours[(int)pigment].WithAlpha(FaceGlow);
        return skin;
    }

    // The files are kept in memory, because new visitors come all the time.
    static readonly Func<string, Person> people = Memo.UntilCleanUp(static name => Content.Read<Person>("People/" + name));
    static readonly Func<string, Figure> figures = Memo.UntilCleanUp(static name => Content.Read<Figure>("People/Figures/" + name));
    static readonly Func<string, Garment> garments = Memo.UntilCleanUp(static name => Content.Read<Garment>("People/Garments/" + name));
    static readonly Func<string, string> recipes = Memo.UntilCleanUp(static name => Content.Recipe("People/" + name));

    internal static Person Read(string name) => people(name);
    internal static Figure FigureOf(Person person) => figures(person.Figure);
    internal static Garment GarmentOf(string name) => garments(name);

    static string Recipe(string name, string[] more)
    {
        var person = Read(name);
        string[] files = [name, "Figures/" + person.Figure, .. person.Wears.Concat(more).Select(static garment => "Garments/" + garment)];
        return string.Concat(files.Select(recipes));
    }

    static Shape Ask(string name, string recipe, Func<string, bool, Model> make)
    {
        string model = name.Replace('/', '-');
        return new(ModelStore.Ask(model, recipe, () => make(model, false)), ModelStore.Ask(model + "-far", recipe, () => make(model, true)));
    }
}
