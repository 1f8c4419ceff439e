namespace Trovano;

/// <summary>The bot saves its badges for the dearest thing that the shop offers today and that it does not own yet.</summary>
sealed class SpendBadges : Errand
{
    static BadgeManager? Shop => BadgeManager.Existing;

    [Reported] static int Badges => Shop?.Badges ?? 0;

    static BadgeGoods? Wanted => Shop is { IsTutorialComplete: true } shop && shop.IsEnable()
        ? Enum.GetValues<BadgeKind>().SelectMany(shop.Offers.Of).Where(static goods => !goods.Reward.IsOwn()).MaxBy(static goods => goods.Price) : null;

    public override int Urgency => 43;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Wanted is { } goods && goods.Price <= Shop!.Badges;

    public override Wish[] Way => Wanted is not { } goods ? [] :
    [
        new($"{goods.Id}/Buy", 90), new(goods.Kind switch { BadgeKind.animal => "badgeAnimals", BadgeKind.hat => "badgeHats", _ => "badgeOrnaments" }, 75),
        new("shopBadges", 60), new("bar_bot/Shop", 40),
    ];
}
