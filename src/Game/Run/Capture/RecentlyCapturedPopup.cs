using static Engine.Anchor;

namespace Trovano;

/// <summary>The card of an animal that has just come aboard: its picture, its name and a description.</summary>
sealed class RecentlyCapturedPopup : Component
{
    const float PictureSize = 420;

    public GameObject? Veil, Backing, Button;
    public RawImage? Photo;

    /// <summary>Drawn behind the photo, and seen if the player took none.</summary>
    public Image? Portrait;
    public Text? Name, Rarity, VariantName, Description;

    [Template("Ostrix/Prefabs/UI/RecentlyCapturedPopup")]
    static GameObject Build()
    {
        var screen = Kit.Screen("RecentlyCapturedPopup");
        var popup = screen.Add<RecentlyCapturedPopup>();
        var portrait = Kit.Icon("Portrait", "camera", PictureSize - 60).At(Centre);
        var photo = Kit.Box("Photo").Fill(6, 6, 6, 6).And<RawImage>(static i => i.Radius = 16);
        var (name, rarity) = (Kit.Text("Name", "", Theme.Head.At(56)), Kit.Text("Rarity", "", Theme.Number.At(28)));
        var variant = Kit.Text("Variant", "", Theme.Head.At(28).In(Theme.QuietInk));
        var description = Kit.Text("Description", "", Theme.Body.At(26), wraps: true);
        popup.Button = Kit.Button("Welcome", Hue.Green, "", style: Theme.Big).Term("captureWelcome").Main().At(Bottom, 0, 42, 400, 108)
            .OnClick(popup, static p => p.Close());
        popup.Backing = Kit.Panel("Backing").At(Centre, 0, 0, 600, 940).With(
            Kit.Ribbon("", Hue.Gold, 440).Term("captureNewAnimal"),
            Kit.Panel("Frame", Look.Picture).At(Top, 0, -72, PictureSize, PictureSize).With(portrait, photo),
            name.At(Top, 0, -502, 520, 68), variant.At(Top, 0, -570, 520, 36), rarity.At(Top, 0, -612, 520, 36),
            Kit.Panel("About", Look.Well).At(Top, 0, -660, 520, 104).With(description.Fill(16, 8, 16, 8)), popup.Button);
        (popup.Portrait, popup.Photo, popup.Name, popup.Rarity) = (portrait.Get<Image>(), photo.Get<RawImage>(), name.Get<Text>(), rarity.Get<Text>());
        (popup.VariantName, popup.Description) = (variant.Get<Text>(), description.Get<Text>());
        popup.Veil = screen.Find("Veil");
        screen.Add<UIBack>(b => b.hideUIEvent.Add(popup, static p => p.Back()));
        return screen.With(Kit.TouchArea("Wait").Fill(), Kit.Box("Confetti").Fill().And<Confetti>(), popup.Backing);
    }

    /// <summary>Shows no card yet but already stops all touches, while the airship is brought to the animal's pen.</summary>
    public void Open()
    {
        Object.On = true;
        Veil!.On = Button!.On = false;
        Backing!.LocalScale = Vector3.Zero;
    }

    public void Present(AnimalVariantMetaBase variant)
    {
        Veil!.On = true;
        Name!.Value = ZooManager.Instance.GetAnimalName(variant.id);
        AnimalCaptureController.Instance.SetAnimalRarityText(variant.animalVariantRarity, Rarity);
        VariantName!.Value = variant.Name.ToUpperInvariant();
        Description!.Value = variant.Flavour;
        Photo!.Texture = null;
        Portrait!.Sprite = AnimalFace.Of(variant);
        AnimalCaptureCache.RefreshAnimalCaptureImage(variant, ShowPhoto);
    }

    void ShowPhoto(AnimalVariantMetaBase variant)
    {
        Photo.Live?.Texture = AnimalCaptureCache.Instance.GetSpriteByKey(variant)?.Texture;
    }

    public void AllowClosing() => Button!.On = true;
    public void Close() => Object.On = false;

    /// <summary>The back key does what the button does. Until the button is there it does nothing, and nothing to what lies below either.</summary>
    void Back()
    {
        if (Button!.On) Close();
    }
}
