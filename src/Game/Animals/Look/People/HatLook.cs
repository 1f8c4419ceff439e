namespace Trovano;

/// <summary>A hat with everything attached to it, measured from the place where it sits on the head. Each is a file in content/People/Hats.</summary>
public sealed record Hat : Garment
{
    public required SkinColours Colours;
}

public static class HatLook
{
    public static string[] All => Content.Names("People/Hats");

    /// <summary>Builds a hat of this shape with trims attached to it. Trims have their own colours, which the given colours can replace.</summary>
    public static GameObject Build(string title, string shape, string[] trims, SkinColours? colours)
    {
        var hat = Read(shape);
        Garment whole = hat;
        SkinColours[] below = [hat.Colours];
        string model = shape, recipe = Content.Recipe("People/Hats/" + shape);
        foreach (string name in trims)
        {
            var trim = Content.Read<Hat>("People/Trims/" + name);
            whole = whole.With(trim);
            below = [trim.Colours, .. below];
            (model, recipe) = ($"{model}-{name}", recipe + Content.Recipe("People/Trims/" + name));
        }
        return Thing(title, model, whole, (colours ?? new()).ToSkin(title, below), recipe);
    }

    /// <summary>Builds a prop for the hands, the feet, the chest or the hip.</summary>
    public static GameObject BuildProp(string name, string title)
    {
        var prop = Content.Read<Hat>("People/Props/" + name);
        return Thing(title, "prop-" + name, prop, prop.Colours.ToSkin(name), Content.Recipe("People/Props/" + name));
    }

    static Hat Read(string name) => Content.Read<Hat>("People/Hats/" + name);

    static GameObject Thing(string title, string model, Garment parts, Skin skin, string recipe)
    {
        var thing = new GameObject(title);
        thing.Add<MeshRenderer>(r =>
        {
            r.Mesh = ModelStore.Get("hat-" + model, recipe, () => Sculptor.Thing(model, parts, far: false)).Mesh;
            r.FarMesh = ModelStore.Get($"hat-{model}-far", recipe, () => Sculptor.Thing(model, parts, far: true)).Mesh;
            (r.Skin, r.ReceivesShadow) = (skin, false);
        });
        return thing;
    }
}
