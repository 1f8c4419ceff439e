using Names = Trovano.ThinkingDataEpicCatDogConstants;

namespace Trovano;

/// <summary>
/// The sale of a cat and a dog who keep films between rides away. For the first days of a player a window presents them to him; in the shop they stay
/// for as long as the publisher sells them.
/// </summary>
public sealed class EpicAnimalManager : Singleton<EpicAnimalManager>
{
    static readonly string[] animals = [EconomyManager.Dog, EconomyManager.Cat];

    /// <summary>The day on which the game was first started.</summary>
    readonly Beginning startTime = new("EpicCatAndDog_StartTime", PersistenceType.HighestAndLatest);

    /// <summary>The day on which their window was last shown.</summary>
    readonly CloudInt popUpTime = new("EpicCatAndDog_popUpTime", 0, PersistenceType.HighestAndLatest);

    readonly GameWindow window = new("EpicAnimal/EpicCatAndDogDetailsUI");

    EpicAnimalOnlineData epicAnimalOnlineData = new();

    static int Today => EventTimer.Instance.GetCurrentDays();

    public override void OnCreate()
    {
        epicAnimalOnlineData = OnlineParameter.Record<EpicAnimalOnlineData>(OnlineParameConstants.EPIC_ANIMAL_DATA);
        HomeButtons.Add(new("CatAndDog", HomePlace.HubYou, 7, "catAndDog")
        {
            Activity = ActivityType.EpicCatAndDog, Shown = IsShowHomeUI,
            Click = () =>
            {
                ShowDetails();
                Report.Event(Names.EVENT_CATDOG, (Names.PK_CAT_DOG_CLICK, 1));
            },
        });
    }

    public override void OnStart()
    {
        if (startTime.Moment == 0) startTime.Set(Today);
    }

    public bool IsEnable() => epicAnimalOnlineData.IsEnable();
    public bool IsInTimeLimit() => startTime.Since(Today) < epicAnimalOnlineData.TimeLimit;

    /// <summary>Only the edition for China has a button for them.</summary>
    public bool IsShowHomeUI() => OstrixLocalization.IsChinaChannel() && IsEnable() && IsInTimeLimit() && !IsHasAllAnimal();

    /// <summary>False for an animal that the game doesn't know.</summary>
    public static bool IsHasAnimal(string animalName) =>
        AnimalManager.Instance.GetAnimalVariant(animalName) is { } animal && ZooManager.Instance.HasAnimal(animal);

    public static bool IsHasAllAnimal() => Array.TrueForAll(animals, IsHasAnimal);
    public static bool IsHasAnyAnimal() => Array.Exists(animals, IsHasAnimal);

    /// <summary>False for an owner of the cat or the dog. They were sold with the promise "no film ever", so this holds after the sale has ended.</summary>
    public static bool IsPlayInterstitial() => !IsHasAnyAnimal();

    /// <summary>True only for the first call on each day.</summary>
    public bool IsNewDay()
    {
        if (popUpTime.Value == Today) return false;
        popUpTime.Value = Today;
        return true;
    }

    public void ShowDetails() => window.Open();

    /// <summary>Puts their card above all other helpers in the shop.</summary>
    public void RefreshAndSortEpicShopPanel()
    {
        if (UIController.Instance.shopUI?.ContentOf(ShopUI.PageTarget.Animals) is not { } page) return;
        var panel = page.GetInChildren<EpicCatAndDogPanel>(hidden: true)?.Object;
        if (IsEnable()) (panel ??= page.Add(EpicCatAndDogPanel.Build())).SiblingIndex = 0;
        panel?.On = IsEnable();
    }

    /// <summary>Shows their window once a day, unless the player has already been offered something else.</summary>
    public Steps PopUpMainUI()
    {
        if (!IsEnable() || !IsInTimeLimit() || IsHasAllAnimal() || !PushedPopups.CanSell || !IsNewDay() || !PushedPopups.TakeTurnToSell()) yield break;
        yield return All(window.OpenUntilClosed());
    }

    /// <summary>Reports which of the three products is looked at, asked for and bought.</summary>
    internal static void Tell(string productId, string what)
    {
        string key = PaymentUtils.IsRemoveAdCat(productId) ? Names.PK_CAT_BUY_CLICK
            : PaymentUtils.IsRemoveAdDog(productId) ? Names.PK_DOG_BUY_CLICK
            : PaymentUtils.IsRemoveAdCatAndDog(productId) ? Names.PK_CAT_DOG_BUY_CLICK : "";
        if (key != "") Report.Event(Names.EVENT_CATDOG, (key, what));
    }
}
