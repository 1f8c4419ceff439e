using static Engine.Anchor;

namespace Trovano;

/// <summary>The card of an animal that has just come aboard: its picture, its name, and what is told about it.</summary>
sealed class RecentlyCapturedPopup : Component
{
    const float PictureSize = 300;

    public GameObject? Backing, Button;
    public RawImage? Photo;

    /// <summary>Seen behind the photo, for those who took none.</summary>
    public Image? Portrait;
    public Text? Name, Rarity, VariantName, Description;

    [Template("Ostrix/Prefabs/UI/RecentlyCapturedPopup")]
    static GameObject Build()
    {
        var screen = Kit.Screen("RecentlyCapturedPopup");
        var popup = screen.Add<RecentlyCapturedPopup>();
        var portrait = Kit.Icon("Portrait", "camera", PictureSize - 40).At(Top, 0, -90);
        var photo = Kit.Box("Photo").At(Top, 0, -70, PictureSize, PictureSize).And<RawImage>(static i => i.Radius = 18);
        var (name, rarity) = (Kit.Text("Name", "", Theme.Hero.At(54)), Kit.Text("Rarity", "", Theme.Number.At(28)));
        var (variant, description) = (Kit.Text("Variant", "", Theme.Head.At(30)), Kit.Text("Description", "", Theme.Body.At(23), Top, wraps: true));
        popup.Button = Kit.Button("Welcome", Hue.Green, "").Term("captureWelcome").Main().At(Bottom, 0, 34, 330, 92).OnClick(popup, static p => p.Close());
        popup.Backing = Kit.Panel("Backing").At(Centre, 0, 10, 560, 800).With(
            Kit.Ribbon("", Hue.Gold, 420).Term("captureNewAnimal"), Kit.Panel("Frame", Look.Card).At(Top, 0, -58, PictureSize + 26, PictureSize + 26),
            portrait, photo, name.At(Top, 0, -382, 500, 64), rarity.At(Top, 0, -446, 500, 36), variant.At(Top, 0, -490, 500, 40), description.At(Top, 0, -536, 480, 120), popup.Button);
        (popup.Portrait, popup.Photo, popup.Name, popup.Rarity) = (portrait.Get<Image>(), photo.Get<RawImage>(), name.Get<Text>(), rarity.Get<Text>());
        (popup.VariantName, popup.Description) = (variant.Get<Text>(), description.Get<Text>());
        return screen.With(Kit.Box("Confetti").Fill().And<Confetti>(), popup.Backing);
    }

    /// <summary>Still empty; the airship comes first.</summary>
    public void Open()
    {
        Object.On = true;
        Button!.On = false;
        Backing!.LocalScale = Vector3.Zero;
    }

    public void Present(AnimalVariantMetaBase variant)
    {
        Name!.Value = ZooManager.Instance.GetAnimalName(variant.id);
        AnimalCaptureController.Instance.SetAnimalRarityText(variant.animalVariantRarity, Rarity);
        VariantName!.Value = (Texts.Get(variant.LocalizationTermName) ?? variant.id).ToUpperInvariant();
        Description!.Value = Texts.Get(variant.LocalizationTermDesc) ?? "";
        Photo!.Texture = null;
        Portrait!.Sprite = Portraits.Of(variant.id, () => AnimalLook.Build(variant.genusName.ToString(), variant.id));
        AnimalCaptureCache.RefreshAnimalCaptureImage(variant, ShowPhoto);
    }

    void ShowPhoto(AnimalVariantMetaBase variant)
    {
        if (Photo.Live is { } photo) photo.Texture = AnimalCaptureCache.Instance.GetSpriteByKey(variant)?.Texture;
    }

    public void AllowClosing() => Button!.On = true;
    public void Close() => Object.On = false;
}
