namespace Trovano;

/// <summary>The badge shop as a window of its own.</summary>
public sealed class BadgeShopWindow : WindowScreen
{
    [Template("Ostrix/Prefabs/UI/BadgeShop")]
    static GameObject Build() => Book<BadgeShopWindow>("badgeShop", Hue.Gold, [Purse.Badges, Purse.Coins], static _ => [BadgePage.Build()], isWide: true);
}
