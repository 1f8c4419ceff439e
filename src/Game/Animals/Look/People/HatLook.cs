namespace Trovano;

/// <summary>A hat and what belongs to it, measured from the place where it sits. Each is a file in content/People/Hats.</summary>
public sealed record Hat : Parts
{
    public required SkinColours Colours;

    /// <summary>Things for other places: "chest", "hip", "leftHand", "rightHand", "leftFoot", "rightFoot".</summary>
    public Dictionary<string, Parts> Props = [];

    /// <summary>The clothes that go with it, if it comes with an outfit.</summary>
    public SkinColours? Outfit;
}

public static class HatLook
{
    public static string[] All => Content.Names("People/Hats");

    /// <summary>The hat, asleep, with an object below it for each prop.</summary>
    public static GameObject Build(string name)
    {
        var hat = Read(name);
        var skin = hat.Colours.ToSkin(name);
        var look = Thing(name, name, hat, skin);
        foreach (var (place, parts) in hat.Props) look.Add(Thing(place, $"{name}-{place}", parts, skin));
        return look;
    }

    internal static Hat Read(string name) => Content.Read<Hat>("People/Hats/" + name);

    static GameObject Thing(string title, string model, Parts parts, Skin skin)
    {
        string recipe = Content.Recipe("People/Hats/" + skin.Name);
        var thing = new GameObject(title);
        thing.Add<MeshRenderer>(r =>
        {
            r.Mesh = ModelStore.Get("hat-" + model, recipe, () => Sculptor.Thing(model, parts, far: false)).Mesh;
            r.FarMesh = ModelStore.Get($"hat-{model}-far", recipe, () => Sculptor.Thing(model, parts, far: true)).Mesh;
            r.Skin = skin;
        });
        return thing;
    }
}
