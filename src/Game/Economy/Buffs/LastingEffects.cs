namespace Trovano;

/// <summary>
/// The lasting effects of epic animals, subscriptions and the wheel. Each effect is one line of text that adds up all
/// its sources, or null if it has none.
/// </summary>
static class LastingEffects
{
    static SubscribeManager Card => SubscribeManager.Instance;

    static int Drawn(LuckyDrawBuffType type) => LuckyDrawManager.Instance.IsSetBuffValue(type) ? LuckyDrawManager.Instance.GetLuckydrawBuffValue() : 0;

    static int? OfCard(SubscribePlusType kind) => Card.IsSupportAddValueByType(kind) ? Math.Abs(Card.GetSubscribeAddValueByType(kind)) : null;

    static string? Line(SubscribePlusType kind, int percent) => percent >= 1 ? Texts.Format("Subscribe" + kind, percent) : null;

    /// <summary>A buff that does the same for some time is added. If there is only the buff, it has a line of its own in the list.</summary>
    public static string? CaptureTime()
    {
        int lasting = Together(OfCard(SubscribePlusType.CatureAnimalTime) ?? 0, Drawn(LuckyDrawBuffType.TamingTime));
        return Line(SubscribePlusType.CatureAnimalTime, lasting < 1 ? 0 : Together(lasting, BuffManager.Instance.GetBuffData(BuffType.TameTime)?.param ?? 0));
    }

    /// <summary>Adds two percentages: the second one is taken of what the first one has left.</summary>
    static int Together(int one, int other) => one + other * (100 - one) / 100;

    public static string? RareAnimals()
    {
        const int ofTheLamb = 100;
        bool cardReplaces = Card.IsSubscribeAddType(SubscribePlusType.RareAnimalRadio, SubscribeAddType.Replace);
        int lamb = EconomyManager.Instance.IsPurchasedLuckyLamb(checkAvailable: true) && !cardReplaces ? ofTheLamb : 0;
        return Line(SubscribePlusType.RareAnimalRadio,
            (OfCard(SubscribePlusType.RareAnimalRadio) ?? 0) + lamb + Drawn(LuckyDrawBuffType.RareAnimalProbability));
    }

    /// <summary>When the mule that was lent goes again. 0 if the player owns her, or if a subscription does her work.</summary>
    public static long MuleLeavesAt =>
        OfCard(SubscribePlusType.NoWaitRefreshMission) is null && !EconomyManager.Instance.IsUnlockEpicAnimalById(EconomyManager.MissionMule)
            ? BuffManager.Instance.GetBuffData(BuffType.MissionMule)?.EndsAt ?? 0 : 0;

    public static string? MissionRefresh()
    {
        if (OfCard(SubscribePlusType.NoWaitRefreshMission) is null)
        {
            // The mule does not work in the ocean.
            if (!EconomyManager.Instance.IsPurchasedMissionMule(checkAvailable: true) || ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN)
                return null;
            if (MuleLeavesAt > 0) return BuffManager.Describe(BuffType.MissionMule, 0);
            if (ShopManager.Instance.IsMissionMuleExtraEnable()) return Texts.Get("EpicAnimal_MissionMuleExt_Desc");
        }
        return Texts.Get("Subscribe" + SubscribePlusType.NoWaitRefreshMission);
    }
}
