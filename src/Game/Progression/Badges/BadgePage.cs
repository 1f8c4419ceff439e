using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The badge shop's three pages: animals, hats and ornaments. They fill their parent, so that both a window and a page of the shop can hold them.
/// </summary>
public static class BadgePage
{
    public static GameObject Build() => Pages.Tabs(
        ("badgeAnimals", Sheet(BadgeKind.animal), Marks.Count(static () => FreeGoods(BadgeKind.animal))),
        ("badgeHats", Sheet(BadgeKind.hat), Marks.Count(static () => FreeGoods(BadgeKind.hat))),
        ("badgeOrnaments", Sheet(BadgeKind.ornament), null));

    /// <summary>1 if the player can get other goods for free, else 0: the number on the page's tab.</summary>
    static int FreeGoods(BadgeKind kind) => BadgeManager.Instance.Offers.IsFree(kind) ? 1 : 0;

    static GameObject Sheet(BadgeKind kind)
    {
        var sheet = Pages.Sheet(kind.ToString());
        var page = sheet.Add<BadgeSheet>(s => s.kind = kind);
        var about = Kit.Text("About", "", Theme.Small, wraps: true).Term("badgeWhere");
        return sheet.With(
            kind == BadgeKind.ornament ? about.Wide(Top, -18, 58, 30, 30) : about.Wide(Bottom, 40, 58, 30, 30),
            RewardCard.Shelf(columns: kind == BadgeKind.ornament ? 2 : 1, below: kind == BadgeKind.ornament ? 16 : 130).Is(out page.goods),
            Kit.Box("Empty").At(Centre, 0, 20, 560, 470).Is(out page.empty).With(
                Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, 40, 420, 420), Kit.Icon("Wagon", "wagon", 260).At(Top, 0, -36),
                Kit.Text("Text", "", Theme.Head, wraps: true).Term("badgeNothing").Wide(Bottom, 0, 120)),
            // At the top, because the button that takes a purchase appears at the lower edge, and a second press there would hit this one.
            Kit.Box("Refresh").At(Top, 0, -11, 310, 64).Is(out page.refresh));
    }
}
