namespace Trovano;

/// <summary>The faces of all species, as they are shown in albums and on pens.</summary>
sealed class FaceScenes : Scenes
{
    const int Columns = 10;
    const float Wide = 90;

    [Scene] void Faces()
    {
        var sheet = Kit.Panel("Sheet", Look.Plain).Tinted(Colour.Hex("bfe8f4")).Everywhere();
        var root = Kit.Box("Faces").Fill().With(sheet);
        string[] species = [.. AnimalLook.All];
        for (int i = 0; i < species.Length; i++)
        {
            string name = species[i];
            root.With(Kit.Icon(name, "paw", Wide).Set<Image>(face => face.Sprite = Portraits.Of(name, () => AnimalLook.Build(name)))
                .At(Anchor.TopLeft, i % Columns * Wide, -(i / Columns) * Wide));
        }
        Show(root);
        (Size, Seconds) = ((900, 810), 4);
    }

    // The picture of the program and its window. This makes its file anew:
    // ./play --shots out Face/Program
    // convert out/Face-Program.png -fuzz 10% -transparent "#bfe8f4" -define icon:auto-resize=256,48,32,16 content/Trovano.ico
    [Scene] void Program()
    {
        var sheet = Kit.Panel("Sheet", Look.Plain).Tinted(Colour.Hex("bfe8f4")).Everywhere();
        var face = Portraits.Of("program", static () => AnimalLook.Build("giraffe"), new(Pixels: 1024, Outline: 3, Room: 1));
        Show(Kit.Box("Program").Fill().With(sheet, Kit.Icon("Face", "paw", 1280).At(Anchor.Centre).Set<Image>(image => image.Sprite = face)));
        Size = (1024, 1024);
    }
}
