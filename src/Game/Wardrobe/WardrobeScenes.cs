/*
 * Sets up the wardrobe and its prizes as scenes, each of which is one call of Open or Win. Open
 * loads a zoo and queues three steps: the first gives the player his things and shows the
 * wardrobe, the second moves the row to the chosen thing, and the third runs an extra action if
 * there is one. The later steps work on the tab that the first has opened, so their order matters.
 * Win opens the game instead and hands out the prize on arrival.
 */
using Tab = Trovano.CharacterEquipmentUIBase.UIType;

namespace Trovano;

/// <summary>The tabs of the wardrobe in windows of all shapes, and what the player can win for it.</summary>
sealed class WardrobeScenes : GameScenes
{
    /// <summary>
    /// Unlocked in each scene that Open builds. "viking" and "pimbohood" are left out, so
    /// MissingHat and HatBehindACode choose hats that this list does not unlock.
    /// </summary>
    static readonly string[] owned = ["cowboy", "beanie", "propeller", "mushroom", "pineapple", "dragonhood", "headphones", "flowercrown", "wizard"];

    /// <summary>
    /// Read anew at each use, and only in steps that run after ShowHatSelection, because it fails
    /// while there is no wardrobe UI.
    /// </summary>
    static LassoSelectUI Tabs => UIController.Instance.characterEquipmentSettingUI!.tabs;

    [Scene] void Hats() => Open(Tab.Hat, "dragonhood");
    [Scene] void HatsSquarish() => Open(Tab.Hat, "wizard", size: (960, 1280));
    [Scene] void HatsWide() => Open(Tab.Hat, "flowercrown", size: (1600, 900));
    [Scene] void HatsGerman() => Open(Tab.Hat, "propeller", language: "de");
    [Scene] void HatsArabic() => Open(Tab.Hat, "mushroom", language: "ar");
    [Scene] void MissingHat() => Open(Tab.Hat, "viking");
    [Scene] void HatBehindACode() => Open(Tab.Hat, "pimbohood", language: "de");

    [Scene] void Lassos() => Open(Tab.Lasso, "lasso1003");
    [Scene] void LassosSquarish() => Open(Tab.Lasso, "lasso1013", size: (960, 1280));
    [Scene] void LassosWide() => Open(Tab.Lasso, "lasso1011", size: (1600, 900));
    [Scene] void LassosGerman() => Open(Tab.Lasso, "lasso1006", language: "de");
    [Scene] void GoldenLasso() => Open(Tab.Lasso, "lasso1014", language: "de");
    [Scene] void LassosArabic() => Open(Tab.Lasso, "lasso1009", language: "ar");
    [Scene] void FirstVisit() => Open(Tab.Lasso, knowsTheWay: false);
    [Scene] void WaysToALasso() => Open(Tab.Lasso, "lasso1012", then: static () => Tabs.Current.GetTryTimesOnclick());
    [Scene] void LassoOnSale() => Open(Tab.Lasso, "lasso1014", then: static () => Tabs.Current.GetTryTimesOnclick(), isSale: true);
    [Scene] void NewLasso() => Open(Tab.Lasso, then: static () => LassoManager.Instance.Give(LassoManager.Instance.GetLassoData("lasso1002")!), seconds: 15);

    [Scene] void Looks() => Open(Tab.Character);
    [Scene] void LooksSquarish() => Open(Tab.Character, size: (960, 1280));
    [Scene] void LooksWide() => Open(Tab.Character, size: (1600, 900));
    [Scene] void LooksGerman() => Open(Tab.Character, language: "de");
    [Scene] void LooksArabic() => Open(Tab.Character, language: "ar");

    [Scene] void NewHat() => Win(static () => HatManager.Instance.ExchangeHatByName("dragonhood"));

    [Scene]
    void NewRank() => Win(static () =>
    {
        var hats = HatManager.Instance;
        // The experience is put exactly on the first threshold before CheckAllAnimalsForLevelUp
        // looks at it.
        AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!.hatExperience.Value = hats.experienceRequiredForLevels[0];
        hats.Run(hats.ShowRanks(hats.CheckAllAnimalsForLevelUp()));
    });

    void Win(Action prize)
    {
        OpenGame();
        OnArrival(prize);
        Seconds = 7;
    }

    void Open(Tab tab, string chosen = "", string? language = null, (int, int)? size = null,
        bool knowsTheWay = true, Action? then = null, float seconds = 12, bool isSale = false)
    {
        Language = language;
        OpenZoo(5, 1);
        OnBoard(
            (2, () =>
            {
                foreach (string hat in owned) HatManager.Instance.UnlockHat(hat);
                foreach (string lasso in (string[])["lasso1003", "lasso1006"]) LassoManager.Instance.UnlockLasso(lasso);
                if (knowsTheWay) LassoManager.Instance.lassoTutorialController.SetLassoTutorialState(LassoTutorialState.LassoTutorialcomplete);
                EconomyManager.Instance.EarnMoney(4_820, "scene", "scene");
                AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!.hatExperience.Value = 9;
                if (isSale) SellTheGoldenOneForLess();
                UIController.Instance.ShowHatSelection();
                // Without knowsTheWay no tab is selected and the tutorial keeps its state, so the
                // tab that FirstVisit passes has no effect.
                if (knowsTheWay) Tabs.SelectUI(tab);
            }),
            (0.5f, () => Choose(chosen)),
            (1.5f, () => then?.Invoke()));
        (Size, Seconds) = (size ?? (720, 1280), seconds);
    }

    /// <summary>
    /// The offer runs from a day before the calendar's present time to a day after it, so it is
    /// current whenever the scene is played. Open calls this before it shows the wardrobe.
    /// </summary>
    static void SellTheGoldenOneForLess() => SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(new()
    {
        event_type = "normal", start_time = $"{Time.Calendar.AddDays(-1):yyyyMMddHH}", end_time = $"{Time.Calendar.AddDays(1):yyyyMMddHH}",
        package_list = [new() { item_series_id = "iap_lasso_lasso1014" }],
    });

    static void Choose(string id)
    {
        // Looks the cell up by its id, since sorting changes the indices. An unknown id gives -1
        // and the row stays put, as it does in a tab without a row. GoTo is also what a touch on a
        // cell calls.
        if (Tabs.Current.Object.GetInChildren<WardrobeRow>() is { } row && row.Cells.ToList().FindIndex(cell => cell.Id == id) is >= 0 and var place)
            row.GoTo(place);
    }
}
