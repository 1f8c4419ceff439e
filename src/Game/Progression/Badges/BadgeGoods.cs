namespace Trovano;

/// <summary>What a page of the badge shop sells.</summary>
public enum BadgeKind { animal, hat, ornament }

/// <summary>A row of the badge shop. Exclusive things can't be had anywhere else.</summary>
public sealed record BadgeGoods(string Id, BadgeKind Kind, RewardType Type, string Goods, [Large(1)] int Price, bool Exclusive = false)
{
    const string Table = "Ostrix/Config/BadgeShopConfig";

    public RewardInfo Reward => RewardInfo.Create(Type, Type == RewardType.Hat ? "hat_" + Goods : Goods, 1)!;

    /// <summary>False if the game has no such animal, hat or ornament.</summary>
    public bool Exists => Type switch
    {
        RewardType.Animal => AnimalManager.Instance.GetAnimalVariant(Goods) is not null,
        RewardType.Hat => HatManager.Instance.GetHatIndexByName(Goods) >= 0,
        _ => DecorationManager.Instance.GetDecoration(Goods, false) is not null,
    };

    public static BadgeGoods[] All => Content.Table<BadgeGoods>(Table);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<BadgeGoods>(path);
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows)
        {
            if (row.Kind == BadgeKind.animal) Content.Require("animal", row.Goods, AnimalLook.AllSkins, row);
            if (row.Kind == BadgeKind.hat) Content.Require("hat", row.Goods, HatEntry.ReadAll().Select(static hat => hat.Name), row);
        }
    }
}
