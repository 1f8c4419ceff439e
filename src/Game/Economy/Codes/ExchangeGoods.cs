namespace Trovano;

/// <summary>
/// What a gift code of the edition for China contains. The publisher has names of his own for the goods: the first word in this
/// table that an id contains tells what it is.
/// </summary>
static class ExchangeGoods
{
    const string Source = RedeemCodeManager.Source, Coins = "coin", Revives = "relive";

    /// <param name="Give">Called with the rest of the id without the word, and with the amount.</param>
    /// <param name="IsInTheName">True if the goods are known by the whole id, including the word.</param>
    /// <param name="Name">What the player reads. Not needed for goods that open a window of their own when they arrive.</param>
    /// <param name="IsOwned">Only for goods that a player can have once.</param>
    sealed record Kind(string Word, Action<string, int> Give, bool IsInTheName = false, Func<string, string>? Name = null, Func<string, bool>? IsOwned = null)
    {
        public string Goods(string id) => IsInTheName ? id : id.Replace(Word, "");
    }

    static readonly Kind[] kinds =
    [
        new("Animal_china_", static (skin, _) => AddAnimal(skin), Name: NameOfAnimal, IsOwned: IsOwned(RewardType.Animal)),
        new("iap", RedeemCodeManager.Buy, IsInTheName: true, static product => ShopDetails.Of(product).Title),
        new("special_event_token", static (_, count) => GiveTokens(count)),
        new("kt_animal_", static (skin, _) => AddAnimal(skin), Name: NameOfAnimal, IsOwned: IsOwned(RewardType.Animal)),
        new("hat", static (hat, _) => HatManager.Instance.UnlockHat(hat), IsInTheName: true, static hat => Texts.Get("Hat/" + hat), IsOwned(RewardType.Hat)),
        new("energy", static (_, count) => EnergyManager.Instance.EarnEnergy(count, energyCapped: false), Name: static _ => Texts.Get("shopEnergy")),
        new("baby_", static (skin, _) => AddAnimalBaby(skin), Name: static skin => Texts.Format("breedingBabyTitle", NameOfAnimal(skin)),
            IsOwned: IsOwned(RewardType.BabyAnimal)),
        new("kt_random_animal", static (_, count) => Surprise(count)),
        new("vip_exp", static (_, count) => VipManager.Instance.vipUserData.AddVipExp(count)),
        new("boss_present", static (_, count) => SpecialBossManager.Instance.AddPresent(count, isIap: false)),
        new("remove_ad_", static (animal, _) => EconomyManager.Instance.PurchaseRemoveAdAnimal(animal), Name: NameOfAnimal,
            IsOwned: IsOwned(RewardType.Animal)),
        new("Decoration", static (decoration, _) => PutUp(decoration)),
        new("kt_lasso_", static (lasso, _) => LassoManager.Instance.UnlockLasso(lasso),
            Name: static lasso => LassoManager.Instance.GetLassoData(lasso)?.Name ?? "", IsOwned: static lasso => LassoManager.Instance.IsLassoUnlock(lasso)),
        new("coinx", static (coins, _) => EconomyManager.Instance.EarnMoney(OstrixNumbersUtils.ToInt(coins), Source, "Exchange Reward"),
            Name: static coins => Texts.Format("signInsCoins", $"{OstrixNumbersUtils.ToInt(coins):n0}")),
        new(Revives, static (_, count) => AdToIAP_Revive.Instance.ReviveResidualCount.Value += count),
        new("badge", static (_, count) => BadgeManager.Instance.EarnBadge(count, Source), Name: static _ => Texts.Get("shopBadges")),
    ];

    static Func<string, bool> IsOwned(RewardType type) => id => RewardInfo.Create(type, id, 1)?.IsOwn() == true;

    static Kind? KindOf(string id) => Array.Find(kinds, kind => id.Contains(kind.Word, StringComparison.Ordinal));

    public static bool Knows(string id) => id == Coins || KindOf(id) is not null;

    /// <summary>Everything by name that the player would get now, each in a line of its own.</summary>
    public static string Describe(Dictionary<string, string> goods) =>
        string.Join('\n', goods.Select(static one => Describe(one.Key, OstrixNumbersUtils.ToInt(one.Value))).Where(static words => words != ""));

    static string Describe(string id, int count)
    {
        if (id is Coins or Revives) return Texts.Format(id == Coins ? "signInsCoins" : "signInsRevives", $"{count:n0}");
        string name = KindOf(id) is { } kind && kind.IsOwned?.Invoke(kind.Goods(id)) != true ? kind.Name?.Invoke(kind.Goods(id)) ?? "" : "";
        return name != "" && count > 1 ? $"{name} x{count:n0}" : name;
    }

    static string NameOfAnimal(string skin) => AnimalManager.Instance.GetAnimalVariant(skin)?.Name ?? "";

    public static void Give(Dictionary<string, string> goods)
    {
        foreach (var (id, amount) in goods) Give(id, OstrixNumbersUtils.ToInt(amount));
    }

    /// <summary>An unknown thing is an error that the code's author has to hear of: the code may be used up by the other things in it.</summary>
    static void Give(string id, int count)
    {
        if (id == Coins) EconomyManager.Instance.EarnMoney(count, Source, "Exchange Reward");
        else if (KindOf(id) is { } kind) kind.Give(kind.Goods(id), count);
        else Log.Error($"A gift code holds \"{id}\", and nothing is called that");
    }

    /// <summary>Festival tokens go to the festival, or become coins if there is none.</summary>
    static void GiveTokens(int count) =>
        RewardManager.Instance.HandleRewards(Source, RewardManager.Instance.GetRewards($"{RewardInfoUtils.REWARD_TYPE_SPECIAL_TOKEN_PREFIX}x{count}"), null);

    static void AddAnimal(string skin)
    {
        if (AnimalManager.Instance.GetAnimalVariant(skin) is not { } animal || ZooManager.Instance.HasAnimal(animal)) return;
        bool isAtHome = AnimalManager.Instance.GetAnimalAirshipType(animal) == ZooAirshipManager.Instance.lastAirshipLoaded;
        ZooManager.Instance.AddIndividualAnimal(animal, "", constructEnclosure: isAtHome);
    }

    /// <summary>The baby stands beside its parent, if that is in its pen.</summary>
    static void AddAnimalBaby(string skin)
    {
        if (AnimalManager.Instance.GetAnimalVariant(skin) is not AnimalVariantMeta animal) return;
        animal.hasBeenBred.Value = true;
        animal.ApplyPassiveBabyUpgrades();
        if (ZooManager.Instance.GetEnclosureOfGenus(animal.genusName) is { } pen && pen.GetAnimalFromList(skin) is { } parent)
            pen.SpawnBabyAnimal(animal, parent.Get<Animal>());
    }

    static void Surprise(int count)
    {
        if (RewardManager.Instance.GetReward($"{RewardInfo.RANDOM_ANIMAL}x{count}") is { } animal) RewardManager.Instance.HandleRewards("KT", [animal], null);
    }

    static void PutUp(string decoration)
    {
        UIController.Instance.HideMenu();
        DecorationManager.Instance.UnlockDecoration(decoration);
    }
}
