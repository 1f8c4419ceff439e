namespace Trovano;

/// <summary>A membership that the store sells: what it adds to the game while it runs, and the animal that it lends.</summary>
public sealed record SubscribeModel(
    [Filled] string SubscribeId, int Index = -1, string TitleKey = "", string DescKey = "", bool Enable = false, bool IsNeedNewUi = false,
    string KtplayDeepLink = "", string UiAction = "", string Image = "", string NotifyDesc = "", string[]? Note = null,
    string ConfirmationOfServiceDesc = "", string[]? ImageList = null, string BaseAnimalId = "", string UpgradeAnimalId = "",
    SubscribeAddModel? CoinPackage = null, SubscribeAddModel? UpgradeMapCost = null, SubscribeAddModel? UpgradeEnclosureCost = null,
    SubscribeAddModel? TicketCostOnCruise = null, SubscribeAddModel? RareAnimalRadio = null, SubscribeAddModel? CatureAnimalTime = null,
    SubscribeAddModel? AddBreedingItem = null, SubscribeAddModel? ReviveEveryGame = null, SubscribeAddModel? NoWaitRefreshMission = null,
    SubscribeAddModel? TicketCostRadio = null, string RewardType = "", string ItemBackGroundColor = "", int AddIconPositionIdentification = 0)
{
    const string Table = "Ostrix/Config/Subscribe";

    /// <summary>What it adds, in the order of the table's columns. The list of effects uses the same order.</summary>
    readonly (SubscribePlusType Type, SubscribeAddModel? Plus)[] added =
    [
        (SubscribePlusType.CoinPackage, CoinPackage), (SubscribePlusType.UpgradeMapCost, UpgradeMapCost),
        (SubscribePlusType.UpgradeEnclosureCost, UpgradeEnclosureCost),
        (SubscribePlusType.TicketCostOnCruise, TicketCostOnCruise),
        (SubscribePlusType.RareAnimalRadio, RareAnimalRadio), (SubscribePlusType.CatureAnimalTime, CatureAnimalTime),
        (SubscribePlusType.AddBreedingItem, AddBreedingItem), (SubscribePlusType.ReviveEveryGame, ReviveEveryGame),
        (SubscribePlusType.NoWaitRefreshMission, NoWaitRefreshMission),
        (SubscribePlusType.TicketCostRadio, TicketCostRadio),
    ];

    public static SubscribeModel[] All => [.. ConfigTable.Rows<SubscribeModel>(Table)];

    public string Id => SubscribeId;

    /// <summary>How many coins come with each week: as many as this pack of the shop holds on that day.</summary>
    public int GetCoinPackValue() => CoinPackage is { Text: var pack } ? EconomyManager.Instance.GetCoinPackValue(pack) : 0;

    /// <summary>What it gives, as its page shows it.</summary>
    public SubscribeRewardItemData[] RewardItems => field ??= Array.FindAll(SubscribeRewardItemData.All, item => item.RewardType == RewardType);

    internal IEnumerable<SubscribePlusType> Given => added.Where(static one => one.Plus is not null).Select(static one => one.Type);

    public SubscribeAddModel? Get(SubscribePlusType type)
    {
        foreach (var (kind, plus) in added)
            if (kind == type) return plus;
        return null;
    }

    /// <summary>Refuses effects that would be promised but that the game does not have, such as another price of tickets.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<SubscribeModel>(path);
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows)
        {
            Content.Require("product", row.Id, ProductData.Ids, row);
            foreach (string animal in (string[])[row.BaseAnimalId, row.UpgradeAnimalId])
                if (animal != "") Content.Require("epic animal", animal, NamedSkins.Of(GenusName.epic).Select(static epic => epic.Name), row);
            if (row.CoinPackage is { Text: var pack })
                Content.Require("pack of coins", pack,
                    ShopItemData.All.Where(static card => card.type == ShopUI.PageTarget.Coins).Select(static card => card.Id), row);
            if (row.KtplayDeepLink != "") Content.Require("film", row.KtplayDeepLink, FilmPlot.All.Select(static film => film.Name), row);
            if (row.TicketCostOnCruise is not null) throw Content.Wrong(row, "subscribeId", "it promises something that nobody gives");
            if (row.RareAnimalRadio is { } luck && luck.Value % 100 != 0)
                throw Content.Wrong(row, "rareAnimalRadio", "luck counts in whole hundreds; the rest would do nothing");
        }
    }
}
