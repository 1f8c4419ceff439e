/*
 * Sets up scenes that bring reward screens and animal pens into view. Most go through Zoo, which
 * opens a zoo, hands over one action to run on board and sets how long the scene lasts. Give and
 * Open supply the usual actions: presents on the stage, or a window that needs badges.
 */
namespace Trovano;

/// <summary>Presents on their stage, and the screens that open afterwards.</summary>
sealed class RewardScenes : GameScenes
{
    static RewardManager Rewards => RewardManager.Instance;

    [Scene] void OneAnimal() => Zoo(9, static () => Give("animal_luckyLamb"));
    [Scene] void Coins() => Zoo(9, static () => Give("coinx500"));
    [Scene] void FourPresents() => Zoo(9, static () => Give("coinx2500", "hat_crown", "badgex20", "buff_moregold50"));
    /// <summary>
    /// Eight single presents stand in rows of three, three and two, at the size for more than four.
    /// </summary>
    [Scene]
    void ManyPresents() =>
        Zoo(9, static () => Give("coinx2500", "hat_crown", "badgex20", "buff_moregold50", "zebra3", "diamondx15", "energyx60", "baby_buffalo0"));
    [Scene] void PimbosCode() => Zoo(9, static () => Give("hat_pimbocap", "hat_pimbocake", "hat_pimbohood"));
    /// <summary>
    /// Nothing is given here: the rewards only go to the preview.
    /// </summary>
    [Scene] void PresentsToCome() => Zoo(9, static () => Rewards.ShowUncalimedRewardUI(Rewards.GetRewards("random_hat", "random_animal", "coinx800")));
    [Scene] void BadgeShop() => Zoo(9, static () => Open(static () => BadgeManager.Instance.OpenShop()));
    [Scene] void BadgeNotice() => Zoo(9, static () => Open(static () => GamePrefabsLoader.LoadUiPrefabs("BadgeNotice")!.On = true));
    [Scene] void GiftCode() => Zoo(9, static () => RedeemCodeManager.Instance.window.Open());
    /// <summary>
    /// The answer of IsCanUnlockAnimal doesn't matter here. The call makes the player the owner of
    /// each animal whose world is closed, so it has to come before the list opens.
    /// </summary>
    [Scene] void WaitingAnimals() => Zoo(9, static () =>
    {
        foreach (string skin in (string[])["tiger2", "yak0", "kangaroo3"]) Rewards.IsCanUnlockAnimal(skin);
        Rewards.ShowUnlockAnimalTips();
    });

    /// <summary>The pen of the animals with lasting effects.</summary>
    [Scene] void EpicPen() => Zoo(16, static () =>
    {
        var shop = EconomyManager.Instance;
        shop.PurchaseMissionMule(false);
        shop.PurchaseReviveBird(false);
        shop.PurchaseLuckyLamb(false);
        shop.PurchaseCashCow(true);
    });

    /// <summary>
    /// Zoo is not used, because the animal has to be added between opening the zoo and going on
    /// board.
    /// </summary>
    [Scene]
    void EpicPenFromAfar()
    {
        OpenZoo(9, 3);
        ZooManager.Instance.AddDatabaseAnimal(NamedSkins.Of(GenusName.epic).First().Name);
        OnBoard((4, static () => CameraTargetZoo.Instance.SetCameraAtBackOfShip()));
        Seconds = 16;
    }

    static void Give(params string[] ids) => Rewards.HandleRewards("scene", Rewards.GetRewards(ids), useRewardUI: true, showAni: false, null);

    /// <summary>
    /// The badges are earned first, so the window already finds them when it opens.
    /// </summary>
    static void Open(Action window)
    {
        BadgeManager.Instance.EarnBadge(160, "scene");
        window();
    }

    void Zoo(float seconds, Action then)
    {
        OpenZoo(9, 3);
        OnBoard((4, then));
        Seconds = seconds;
    }
}
