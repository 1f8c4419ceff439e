using Publisher;

namespace Trovano;

/// <summary>Shows what is shared: the picture, which the player can open outside of the game, and a text to paste beside it.</summary>
static class ShareScreen
{
    const float Width = 620, PhotoSize = 420, Rim = 18;

    public static GameObject Build(ShareWindow window)
    {
        bool hasPicture = window.Picture != "";
        var below = Kit.Text("Copied", Texts.Get("shareCopied"), Theme.Body.At(25), wraps: true).BestFit();
        float photo = hasPicture ? PhotoSize + 2 * Rim + 20 : 0, height = 500 + photo + (hasPicture ? 90 : 0);
        return Kit.Dialog("Share", Texts.Get("Share"), Hue.Blue, Width, height,
            hasPicture ? Photo(window.Picture) : null,
            hasPicture
                ? Kit.Button("Open", Hue.Blue, Texts.Get("shareOpen"), "camera").OnClick(() => Open(window.Picture, below.Get<Text>()!))
                    .Wide(Anchor.Top, -86 - photo, 84, 130, 130) : null,
            Kit.Panel("Words", Look.Card).Wide(Anchor.Bottom, 256, 130, 44, 44)
                .With(Kit.Text("Text", window.Words, Theme.Head.At(25), wraps: true).Fill(20, 8, 20, 12)),
            below.Wide(Anchor.Bottom, 178, 70, 44, 44),
            Kit.Button("Done", Hue.Green, Texts.Get("ok")).Main().OnClick(window.Leave).Wide(Anchor.Bottom, 48, 112, 120, 120));
    }

    /// <summary>On a computer without a program for pictures the player reads where to find his own.</summary>
    static void Open(string picture, Text note)
    {
        if (!Application.ShowPicture(picture)) note.Value = Texts.Format("shareLiesIn", Path.GetDirectoryName(Path.Combine(Files.Folder, picture)));
    }

    static GameObject Photo(string file) =>
        Kit.Panel("Photo", Look.Card, radius: 14).At(Anchor.Top, 0, -84, PhotoSize + 2 * Rim, PhotoSize + 2 * Rim).And<Entrance>().With(
            Kit.Box("Picture").Fill(Rim, Rim, Rim, Rim).And<RawImage>(i => Show(file, i)));

    /// <summary>Shows the square in the middle of the picture, because some pictures show the whole screen.</summary>
    static void Show(string file, RawImage image)
    {
        image.Radius = 8;
        if (Files.Read(file) is not { } bytes) return;
        var picture = Texture.FromBytes(bytes);
        float side = Math.Min(picture.Width, picture.Height), width = side / picture.Width, height = side / picture.Height;
        (image.Texture, image.Part) = (picture, new((1 - width) / 2, (1 - height) / 2, width, height));
    }
}
