using static Engine.Anchor;

namespace Trovano;

/// <summary>One thing in the row. Its background shows how rare it is; if the player does not own it, it is a shadow on grey.</summary>
public sealed class WardrobeCell : Component
{
    public const float Width = 136, Height = 142;
    const float Rim = 8, PictureSize = 112;

    static readonly Hue?[] rarities = [null, Hue.Teal, Hue.Violet, Hue.Gold];

    Func<Sprite?>? picture;
    Image image = null!;
    Panel ground = null!;
    GameObject worn = null!;

    public string Id = "";
    public int Rarity;

    public bool IsPicked { set => Get<Panel>()!.Hue = value ? Hue.Gold : null; }

    public static WardrobeCell Of(string id, int rarity, Func<Sprite?> picture)
    {
        var cell = Kit.Panel(id, Look.Card, radius: 24).Sized(Width, Height).And<PressedSmaller>().And<Button>();
        var ground = Kit.Panel("Ground", Look.Picture, radius: 18).Fill(Rim, Rim, Rim, Rim);
        var image = Kit.Icon("Picture", "hat", PictureSize).At(Centre, 0, 2);
        var worn = Kit.Tick("Worn", 42).At(BottomRight, 2, -2).Hidden();
        cell.With(ground, image, worn);
        return cell.Add<WardrobeCell>(c => (c.Id, c.Rarity, c.picture, c.image, c.ground, c.worn) =
            (id, rarity, picture, image.Get<Image>()!, ground.Get<Panel>()!, worn));
    }

    /// <summary>The picture is taken when the cell is first seen, because a collection has well over a hundred of them.</summary>
    public override void OnEnable()
    {
        if (picture is null) return;
        image.Sprite = picture() ?? image.Sprite;
        picture = null;
    }

    public void Refresh(bool owned, bool isWorn)
    {
        ground.Hue = owned ? rarities[Math.Clamp(Rarity, 0, rarities.Length - 1)] : Hue.Grey;
        (image.Greyed, image.Colour) = owned ? (0, Colour.White) : (1, Theme.Unknown);
        worn.On = Get<Button>()!.IsFirst = isWorn;
    }
}
