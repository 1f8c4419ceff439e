namespace Trovano;

/// <summary>The pages of memberships and guests of honour, and the arrivals of animals that come with them.</summary>
sealed class VipScenes : GameScenes
{
    const string Club = "iap_subscribe_unicorn", Card = "iap_subscribe_weeklycard";

    static VipManager Vip => VipManager.Instance;
    static SubscribeManager Cards => SubscribeManager.Instance;

    [Scene] void Membership() => ClubPage(0);
    /// <summary>Farther away, because the unicorn rears and is then half as high again.</summary>
    [Scene] void MembershipGreets() => AtHome(static () => Cards.SetSubscribeViewVisiable(true, 0), -2.2f);
    [Scene] void MembershipWeeklyCard() => ClubPage(1);
    [Scene] void MembershipGerman() => ClubPage(0, "de");
    [Scene] void MembershipArabic() => ClubPage(1, "ar");
    [Scene] void MembershipTall() => ClubPage(0, "fr", (720, 1560));
    [Scene] void MembershipTablet() => ClubPage(1, "en", (960, 1280));
    [Scene] void MembershipWide() => ClubPage(0, "de", (1600, 900));
    [Scene] void MembershipRuns() => ClubPage(1, begin: static () => Cards.UnlockSubscribeById(Card));
    [Scene]
    void MembershipDetails() => ClubPage(0, "de", begin: static () => Cards.details.Open<SubsribeRewardDescribe>()!.Refresh(Cards.GetSubscribeModel(Club)!));

    /// <summary>The page during the sale of the cat and the dog, when it has a tip.</summary>
    [Scene] void MembershipTip() => AtHome(static () =>
    {
        CatAndDogScenes.OpenTheSale();
        Cards.SetSubscribeViewVisiable(true, 0);
    }, 4);

    [Scene] void MembershipTamer() => ClubPage(2);
    [Scene]
    void MembershipFilm() =>
        AtHome(static () => GamePrefabsLoader.LoadUiPrefabs(nameof(Trailer))!.Get<Trailer>()!.Play(FilmPlot.Of("Unicorn")!, "SubscribeUnicornTitle"), 4);

    [Scene] void CardInTheShop() => ShopPage("en");
    [Scene] void CardInTheShopGerman() => ShopPage("de");
    [Scene] void CardInTheShopArabic() => ShopPage("ar");

    void ShopPage(string language) =>
        AtHome(static () => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Subscribe, false), 2.4f, language, hasStage: false);

    /// <summary>What the membership does on other screens: it makes the ship's next level and that of a pen cheaper.</summary>
    [Scene] void CheaperShip() => AtHome(static () =>
    {
        Cards.UnlockSubscribeById(Club);
        UIController.Instance.ShowLevelSelect();
    });

    const float untilSheHasArrived = 14;

    [Scene] void CheaperPen()
    {
        AtHome(static () => Cards.UnlockSubscribeById(Club), 8);
        OnBoard((untilSheHasArrived, static () =>
        {
            var ship = ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!;
            ship.SelectEnclosure(ship.FirstEnclosure!.Next);
        }));
    }

    void ClubPage(int card, string? language = null, (int, int)? size = null, Action? begin = null) => AtHome(() =>
    {
        Cards.SetSubscribeViewVisiable(true, card);
        begin?.Invoke();
    }, 2.4f, language, size);

    [Scene] void FirstLevel() => VipPage(0.99f);
    [Scene] void NotReached() => VipPage(0);
    [Scene] void TwoGuests() => VipPage(54, "en", taken: 6);
    [Scene] void FirstLevelGerman() => VipPage(5, "de", taken: 1);
    [Scene] void FirstLevelArabic() => VipPage(0.99f, "ar");
    [Scene] void LevelTall() => VipPage(9, "ru", (720, 1560), taken: 2);
    [Scene] void LevelTablet() => VipPage(0, "en", (960, 1280));
    [Scene] void LevelWide() => VipPage(5, "ar", (1600, 900), taken: 1);

    void VipPage(float paid, string? language = null, (int, int)? size = null, int taken = 0) => AtHome(() =>
    {
        Vip.vipUserData.AddVipExpDirect(paid);
        foreach (var level in Vip.vipDatas.Take(taken)) Take(level);
        Vip.vipUIMgr.ShowMainUI();
    }, 2.4f, language, size);

    static void Take(VipData level)
    {
        level.Claim();
        HatManager.Instance.Grant(level.Hats);
    }

    [Scene] void GiftsTaken() => AtHome(static () =>
    {
        Vip.vipUserData.AddVipExpDirect(0.99f);
        Vip.DoVipReward(Vip.vipDatas[0]);
    }, 2.6f);

    /// <summary>From the podium into his pen.</summary>
    [Scene] void GuestArrives() => GuestsCome("elephantVIP0");

    /// <summary>Where another one lives already.</summary>
    [Scene] void SecondGuestArrives() => GuestsCome("elephantVIP0", "boarVIP0");

    void GuestsCome(params string[] guests)
    {
        Arrival(() => Vip.ShowGuest(guests[^1]));
        OnBoard((1, () =>
        {
            Vip.CheckAndConstructVipSectionGroup(true);
            foreach (string guest in guests) ZooManager.Instance.AddAnimalByAnimalId(guest);
        }));
    }

    [Scene] void GuestPen() => Guests(5);
    [Scene] void AllGuests() => Guests(int.MaxValue);

    void Guests(int count) => AtHome(() =>
    {
        Vip.CheckAndConstructVipSectionGroup(true);
        foreach (var guest in AnimalManager.Instance.GetAnimalMeta(GenusName.vip)!.GetVariants().Take(count))
            ZooManager.Instance.AddAnimalByAnimalId(guest.id);
        ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(Vip.vipEnclosure);
    }, 30);

    [Scene] void GuestSkills() => AtHome(static () => Vip.vipUIMgr.ShowSkills(Vip.animalPropertyController.GetAnimalPropertyData("pandaVIP0")!), 2, "de");

    /// <summary>The unicorn's arrival, and her life in the zoo.</summary>
    [Scene] void UnicornArrives() => Arrival(static () => Cards.UnlockSubscribeById(Club));
    [Scene] void Unicorn() => AtHome(static () => Cards.UnlockSubscribeById(Club));
    [Scene]
    void EmptyRaft() => AtHome(static () => ZooAirshipManager.Instance.GetAirship()!
        .SelectEnclosure(ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.epicEnclosure));

    /// <summary>
    /// The animal's page has a button to the membership if the player owns the animal, and one to the shop if it is only lent to him. Both appear
    /// only if owning it twice brings a better form. No table has such a form, so these scenes name one.
    /// </summary>
    [Scene] void HerPageForGood() => HerPage(isHis: true);
    [Scene] void HerPageLent() => HerPage(isLent: true);
    [Scene] void HerPageLentArabic() => HerPage(isLent: true, language: "ar");
    [Scene] void HerPageBoth() => HerPage(isHis: true, isLent: true);

    void HerPage(bool isHis = false, bool isLent = false, string? language = null)
    {
        AtHome(() =>
        {
            if (!isHis) Cards.epicAnimalController.AddUpgradeAnimalData("unicorn", "luckyLamb");
            if (isHis) ZooManager.Instance.AddAnimalByAnimalId("unicorn");
            if (isLent) Cards.UnlockSubscribeById(Club);
        }, 9, language);
        OnBoard((untilSheHasArrived, static () =>
        {
            var ship = ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!;
            ship.SelectEnclosure(ship.epicEnclosure);
            UIController.Instance.zooAnimalInfoPanel!.TabSwitchView(InfoViewType.Animal);
        }));
    }

    /// <summary>Shows an arrival as a strip of pictures.</summary>
    void Arrival(Action begin)
    {
        AtHome(begin, 6, size: (360, 640));
        Moments = (18, 0.5f);
    }

    void AtHome(Action then, float seconds = 6, string? language = null, (int, int)? size = null, bool hasStage = true)
    {
        Language = language;
        OpenZoo(8);
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, hasStage
            ? """{"subscribe": {"open": "on"}, "subscribeNewUi": {"open": "on"}, "switch_ui": {"open": "on"}, "deeplink": [{"deeplink_id": "iap_subscribe_unicorn", "open": "on"}]}"""
            : """{"subscribe": {"open": "on"}}""");
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.VIP_DATA, """{"open": "on"}""");
        OnBoard((4, then));
        (Size, Seconds) = (size ?? (720, 1280), 10 + seconds);
    }
}
