namespace Trovano;

/// <summary>Reads every animal file and builds its shape, which finds all wrong names in it.</summary>
static class AnimalChecks
{
    [ContentCheck("Animals/*.json")]
    static void Species(string path) => Sculptor.Shape(Content.Read<Species>(path), null, far: true);

    [ContentCheck("Animals/*/*.json")]
    static void Skin(string path)
    {
        var skin = Content.Read<AnimalSkin>(path);
        string body = skin.Species != "" ? skin.Species : Path.GetFileName(Path.GetDirectoryName(path))!;
        if (skin.HasParts || skin.Shape is not null) Sculptor.Shape(skin.BodyLike(AnimalLook.Shape(body)), skin, far: true);
    }
}
