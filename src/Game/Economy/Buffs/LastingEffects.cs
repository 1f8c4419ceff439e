namespace Trovano;

/// <summary>What epic animals, subscriptions and the wheel do together. Each effect is one line, with all that adds to it; none when nothing does.</summary>
static class LastingEffects
{
    static SubscribeManager Card => SubscribeManager.Instance;

    static int Drawn(LuckyDrawBuffType type) => LuckyDrawManager.Instance.IsSetBuffValue(type) ? LuckyDrawManager.Instance.GetLuckydrawBuffValue() : 0;

    static int? OfCard(SubscribePlusType kind) => Card.IsSupportAddValueByType(kind) ? Math.Abs(Card.GetSubscribeAddValueByType(kind)) : null;

    static string? Line(SubscribePlusType kind, int percent) => percent >= 1 ? Texts.Format("Subscribe" + kind, percent) : null;

    /// <summary>A gift that does the same for a while adds to it. By itself it has a line of its own.</summary>
    public static string? CaptureTime()
    {
        int lasting = Together(OfCard(SubscribePlusType.CatureAnimalTime) ?? 0, Drawn(LuckyDrawBuffType.TamingTime));
        return Line(SubscribePlusType.CatureAnimalTime, lasting < 1 ? 0 : Together(lasting, BuffManager.Instance.GetBuffData(BuffType.TameTime)?.param ?? 0));
    }

    /// <summary>Each takes its part of what the other has left.</summary>
    static int Together(int one, int other) => one + other * (100 - one) / 100;

    public static string? RareAnimals()
    {
        const int ofTheLamb = 100;
        bool cardReplaces = Card.IsSubscribeAddType(SubscribePlusType.RareAnimalRadio, SubscribeAddType.Replace);
        int lamb = EconomyManager.Instance.IsPurchasedLuckyLamb(checkAvailable: true) && !cardReplaces ? ofTheLamb : 0;
        return Line(SubscribePlusType.RareAnimalRadio, (OfCard(SubscribePlusType.RareAnimalRadio) ?? 0) + lamb + Drawn(LuckyDrawBuffType.RareAnimalProbability));
    }

    /// <summary>0 for who has her for good, or a card that does her work.</summary>
    public static long MuleLeavesAt => OfCard(SubscribePlusType.NoWaitRefreshMission) is null && !EconomyManager.Instance.IsUnlockEpicAnimalById(EconomyManager.MissionMule)
        ? BuffManager.Instance.GetBuffData(BuffType.MissionMule)?.EndsAt ?? 0 : 0;

    public static string? MissionRefresh()
    {
        if (OfCard(SubscribePlusType.NoWaitRefreshMission) is null)
        {
            // Nobody rides a mule under the sea.
            if (!EconomyManager.Instance.IsPurchasedMissionMule(checkAvailable: true) || ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN) return null;
            if (MuleLeavesAt > 0) return BuffManager.Describe(BuffType.MissionMule, 0);
            if (ShopManager.Instance.IsMissionMuleExtraEnable()) return Texts.Get("EpicAnimal_MissionMuleExt_Desc");
        }
        return Texts.Get("Subscribe" + SubscribePlusType.NoWaitRefreshMission);
    }
}
