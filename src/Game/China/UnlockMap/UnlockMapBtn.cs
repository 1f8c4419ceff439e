using static Engine.Anchor;

namespace Trovano;

/// <summary>A button on the ships' maps at a world in space that is still locked. It opens the shop, which sells the world.</summary>
public sealed class UnlockMapBtn : Component
{
    const float Size = 84;

    public Area area;

    /// <summary>
    /// Adds the buttons to a map. Each stands beside the stop that unlocks its world, or, on the world's own island, where the play button will be.
    /// </summary>
    public static UnlockMapBtn[] AddTo(ZooAirshipUpgradeMapBase map) =>
        [.. UnlockAreaManager.Sold.Select(area => PlaceOn(map, area) is { } place ? Build(area, place) : null).OfType<UnlockMapBtn>()];

    static (GameObject Layer, Vector2 At)? PlaceOn(ZooAirshipUpgradeMapBase map, Area area)
    {
        if (Array.Find(map.playButtons, play => play.areaToPlay == area) is { } play) return (play.Object.Parent!, play.Object.Rect.AnchoredPosition);
        if (WorldManager.Instance.GetWorldMetaByArea(area)?.opensAfter is not { } stop) return null;
        return map.mapNodes.Where(node => node.area == stop.World).ElementAtOrDefault(stop.Level - 1) is { } node
            ? (node.Object.Parent!, node.Rect.AnchoredPosition - new Vector2(112, -8)) : null;
    }

    static UnlockMapBtn Build(Area area, (GameObject Layer, Vector2 At) place)
    {
        var button = Kit.RoundButton("Unlock" + area, Hue.Violet, "lock", Size).At(Centre, place.At.X, place.At.Y, Size, Size)
            .With(Kit.Icon("Lock", "lock", 44).At(BottomRight, 12, -10)).OnClick(static () => UIController.Instance.ShowShopUnlockMap());
        button.Find("Face/Icon")!.Get<Image>()!.Sprite = WorldManager.Instance.GetWorldMetaByArea(area)?.worldIconSprite ?? "lock";
        place.Layer.Add(button);
        return button.Add<UnlockMapBtn>(own => own.area = area);
    }

    /// <summary>The map may have updated its buttons before this one existed.</summary>
    public override void OnCreate() => Refresh();

    public void Refresh() => Object.On = UIController.Instance.shopUI.Alive && !WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(area);
}
