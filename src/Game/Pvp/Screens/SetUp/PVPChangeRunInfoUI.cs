using static Engine.Anchor;

namespace Trovano;

/// <summary>The choice of what the player rides and wears in races, and where. His own things stand above, and those from the shop of races below.</summary>
public sealed class PVPChangeRunInfoUI : WindowScreen
{
    /// <summary>With fewer animals or special hats, there would be no others to draw.</summary>
    public const int AnimalsForOthers = 11, HatsForOthers = 10;

    const float NameHeight = 28, Gap = 12;

    static readonly Purse[] purses = [Purse.Coins, Purse.Badges];

    GameObject hatSheet = null!, animalSheet = null!, mapSheet = null!;
    string currentArea = "", currentAnimal = "", currentHat = "";
    bool hasFilm;

    static PVPManager Races => PVPManager.Instance;
    static PVPDataController Data => Races.data;

    [Template("Ostrix/Prefabs/UI/PVP/PVPChangeRunInfoUI")]
    static GameObject Build() => Book<PVPChangeRunInfoUI>("PvPSetUp", Hue.Blue, purses, static ui =>
    [
        Pages.Tabs(("PvPHats", Sheet("Hats", out ui.hatSheet), null),
            ("PvPAnimals", Sheet("Animals", out ui.animalSheet), null), ("PvPTracks", Sheet("Maps", out ui.mapSheet), null)),
    ], static ui => Pages.Footer(Kit.Button("ConfirmButton", Hue.Green, "", style: Theme.Big).Term("ok").OnClick(ui, static s => s.OnConfirm())), isWide: true);

    static GameObject Sheet(string name, out GameObject list) =>
        Pages.Sheet(name, Kit.List("List", Gap, Pages.NarrowestRow).Fill(14, 14, 14, 100).Is(out list));

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PAY_CHANGE, RefreshView);

    public override void OnEnable()
    {
        (currentArea, currentAnimal, currentHat) = (Data.StartingArea, Data.StartingAnimal, Data.StartingHat);
        RefreshView();
        foreach (var sheet in (GameObject[])[hatSheet, animalSheet]) PVPShopItemUI.ShowChosen(sheet);
    }

    /// <summary>Prices that are a film are grey while no film is ready.</summary>
    public override void OnUpdate()
    {
        if (hasFilm != AdManager.Instance.IsVideoAdReady()) RefreshView();
    }

    public void SetTab(int index) => Object.GetInChildren<TabView>()!.SwitchTo(index);

    void RefreshView()
    {
        hasFilm = AdManager.Instance.IsVideoAdReady();
        RefreshMapView();
        RefreshAnimalView();
        RefreshHatView();
    }

    void RefreshMapView()
    {
        const int few = 4;
        var areas = Data.GetAvalibaleAreas();
        mapSheet.Rows.Refill([Grid("Mine", areas.Count <= few ? 2 : 3, areas.Select(area =>
            Cell(area, RewardType.UnlockArea, null, area == currentArea, Texts.Get("area" + area), () => Pick(ref currentArea, area, RefreshMapView))))]);
    }

    public void RefreshAnimalView()
    {
        bool others = ZooManager.Instance.GetAvailableAnimals().Count >= AnimalsForOthers && PVPDataController.HasOtherAnimals();
        Fill(animalSheet, RewardType.Animal, Data.GetAvalibaleAnimals(), ShopAnimals(), currentAnimal, others ? Data.RefreshAnimalCost : null,
            id => Pick(ref currentAnimal, id, RefreshAnimalView), ShowSavedAnimal, "pvp_refresh_animal", Data.RefreshAnimal);
    }

    public void RefreshHatView()
    {
        bool others = PVPDataController.SpecialHats().Skip(HatsForOthers - 1).Any();
        Fill(hatSheet, RewardType.Hat, Data.OwnHats, ShopHats(), currentHat, others ? Data.RefreshHatCost : null,
            id => Pick(ref currentHat, id, RefreshHatView), ShowSavedHat, "pvp_refresh_hat", Data.RefreshHat);
    }

    /// <summary>Called after a purchase, or when others were drawn: what the player had picked before may be gone.</summary>
    void ShowSavedAnimal() => Pick(ref currentAnimal, Data.StartingAnimal, RefreshAnimalView);
    void ShowSavedHat() => Pick(ref currentHat, Data.StartingHat, RefreshHatView);

    static IEnumerable<PVPOnlineData.PVPShopItem> ShopAnimals() => Data.ForBeginners(Data.onlineData.animalList, PVPDataController.PVP_TUTORIAL_ANIMAL)
        .Where(static item => AnimalManager.Instance.GetAnimalVariant(item.rewardId) is { } animal
            && PVPDataController.IsOfThisShip(animal) && Sells(item, RewardType.Animal));

    static IEnumerable<PVPOnlineData.PVPShopItem> ShopHats() => Data.ForBeginners(Data.onlineData.hatList, PVPDataController.PVP_TUTORIAL_HAT)
        .Where(static item => HatManager.Instance.GetHatIndexByName(item.rewardId) >= 0 && Sells(item, RewardType.Hat));

    internal static bool Owns(string id, RewardType type) => RewardInfo.Create(type, id, 1)?.IsOwn() == true;

    /// <summary>
    /// What the player owns is always shown, and prizes of a season while it runs. If he has bought the game free of
    /// adverts, he sees neither films nor products.
    /// </summary>
    static bool Sells(PVPOnlineData.PVPShopItem item, RewardType type) => Owns(item.rewardId, type)
        || (!item.pvp || Races.IsSeasonRunning()) && !((item.ad || item.iap) && EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds));

    /// <param name="mine">What is offered of the player's own. What he has from the shop of races stands there, too.</param>
    void Fill(GameObject sheet, RewardType type, IEnumerable<string> mine, IEnumerable<PVPOnlineData.PVPShopItem> shop, string chosen, int? otherCost,
        Action<string> pick, Action refresh, string film, Action<bool> draw)
    {
        var shelf = shop.ToLookup(item => Owns(item.rewardId, type));
        var own = mine.Union(shelf[true].Select(static item => item.rewardId)).Select(id => Cell(id, type, null, id == chosen, null, () => pick(id)));
        if (otherCost is { } cost) own = own.Append(Others(cost, film, () =>
        {
            draw(false);
            refresh();
        }));
        var goods = shelf[false].Select(item => Cell(item.rewardId, type, item, false, null, () => item.Buy(type, refresh))).ToArray();
        var cells = own.ToArray();
        sheet.Rows.Refill([.. cells.Length > 0 ? [Under("PvPMine", "Mine", cells)] : (GameObject[])[],
            .. goods.Length > 0 ? [Under("PvPShop", "Shop", goods)] : (GameObject[])[]]);
    }

    static GameObject Under(string term, string name, GameObject[] cells) =>
        Kit.Column(term, Gap).Sized(0, 0).And<FitSize>().With(
            Kit.Text("Head", "", Theme.Head.At(26), Texts.RightToLeft ? Right : Left).Term(term).Sized(0, 38),
            Grid(name, 4, cells));

    static GameObject Grid(string name, int columns, IEnumerable<GameObject> cells) =>
        Kit.Grid(name, columns, 152, Gap).Sized(0, 0).And<FitSize>().With([.. cells]);

    static GameObject Cell(string id, RewardType type, PVPOnlineData.PVPShopItem? price, bool selected, string? name, Action click)
    {
        var cell = PVPShopItemUI.Build(id, type, price is null && name is null ? 120 : 100, price, selected, name is null ? 0 : NameHeight).OnClick(click);
        return name is null ? cell : cell.With(Kit.Text("Name", name, Theme.Head.At(21)).Wide(Bottom, 8, NameHeight, 6, 6).BestFit());
    }

    /// <summary>
    /// The last cell draws others: free at first, then for a film or coins. Its name tells them apart, so that a quick second press on the free one pays
    /// nothing.
    /// </summary>
    static GameObject Others(int cost, string film, Action draw) => Kit.Panel(cost == 0 ? "Refresh" : cost < 0 ? "RefreshByFilm" : "RefreshByCoins",
        Look.Card, Hue.Blue, 24).And<PressedSmaller>().And<Button>().Spends().With(
        Kit.Icon("Sign", "dice", 76).At(Centre, 0, 12),
        Kit.Text("Price", cost < 0 ? Texts.Get("PvPShopAdReward") : cost == 0 ? Texts.Get("PvPFree") : $"{cost:N0}", Theme.Number.At(21))
            .Wide(Bottom, 6, 30, 6, 6).BestFit())
        .OnClick(() =>
        {
            if (cost < 0 && AdManager.Instance.IsVideoAdReady()) AdManager.Instance.GiveForVideo(film, draw);
            else if (cost < 0) AdManager.TellWhyThereIsNoFilm();
            else if (cost == 0 || EconomyManager.Instance.MakePayment(cost, "PVPAnimalRefresh", "PVPAnimalRefresh")) draw();
        });

    static void Pick(ref string choice, string id, Action refresh)
    {
        choice = id;
        refresh();
    }

    public void OnConfirm()
    {
        (Data.StartingArea, Data.StartingAnimal, Data.StartingHat) = (currentArea, currentAnimal, currentHat);
        Cloud.Provider.Storage.Save();
        Close();
    }
}
