/*
 * Serves three kinds of pen with one tab. Build lays three stories over each other, each a text
 * with its own buttons, and UpdateView shows the one that matches the genus of the pen.
 * OfferAdoption decides separately which adoption button appears in the epic story. It runs on
 * each update and also on the purchase and subscription events registered in OnCreate, so the
 * buttons follow a purchase without the pen being selected again.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab of pens for animals that cannot be caught: epic animals, guests of honour and pets. Each tells where more of them come from.</summary>
public sealed class InfoViewSpecialEnclosure : InfoViewBase
{
    public GameObject? EpicView, VIPView, evolutionView;
    public GameObject? adoptButtonObject, disableAdoptButtonObject;

    public static InfoViewSpecialEnclosure Build()
    {
        var root = Kit.Box("SpecialView");
        var view = root.Add<InfoViewSpecialEnclosure>(static v => v.viewType = InfoViewType.SpecialEnclosure);
        view.adoptButtonObject = Kit.Button("Adopt", Hue.Green, "", icon: "shop", style: Theme.Label.At(28)).Term("epicAdopt")
            .OnClick(view, static v => v.OnAdopt());
        // This one gets no click handler, as it only tells that nothing is left to adopt.
        view.disableAdoptButtonObject = Kit.Button("AllAdopted", Hue.Grey, "", icon: "check", style: Theme.Label.At(28)).Term("epicAllAdopted").Hidden();
        view.EpicView = Story("Epic", "epicPenWhy", view.adoptButtonObject, view.disableAdoptButtonObject);
        view.VIPView = Story("Vip", "vipPenWhy", Kit.Button("VipScreen", Hue.Gold, "", icon: "vip", style: Theme.Label.At(28)).Term("homeVip")
            .OnClick(view, static v => v.OnPressVip()));
        view.evolutionView = Story("Evolution", "petPenWhy", Kit.Button("PetScreen", Hue.Green, "", icon: "bowl", style: Theme.Label.At(28)).Term("homePet")
            .OnClick(view, static v => v.OnPressEvolution()));
        root.With(view.EpicView, view.VIPView, view.evolutionView);
        return view;
    }

    /// <summary>
    /// The text ends 96 above the lower edge, which leaves room for the row of buttons: it starts
    /// at 2 and is 84 high, so it ends at 86.
    /// </summary>
    static GameObject Story(string name, string term, params ReadOnlySpan<GameObject?> buttons) => Kit.Box(name).Fill().With(
        Kit.Panel("Well", Look.Well).Fill(0, 0, 0, 96).With(
            Kit.Text("Text", "", Theme.Body.At(26), wraps: true).Term(term).BestFit().Fill(20, 6, 20, 6)),
        Kit.Row("Ways", 12).Wide(Bottom, 2, 84).With(buttons));

    public override void OnCreate()
    {
        // What the events carry is ignored, because OfferAdoption reads the whole state again.
        OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PAY_CHANGE, this, _ => OfferAdoption());
        OstrixEventManager.Instance.Register(OstrixEventKey.PAY_SUBSCRIBE_CHANGE, this, _ => OfferAdoption());
    }

    public override void OnTabPressed() => Airship?.DeselectAnimals();

    public override void UpdateView()
    {
        if (Pen is not { animalMeta: { } species } pen) return;
        title?.Value = HabitatOf(species);
        // The face is the first variant that the player has unlocked. If there is none, the first
        // variant of the species stands in, so a pen without tamed animals still has a picture.
        ShowFace(Zoo.GetGenusUnlockedVariantsMeta(species).FirstOrDefault() ?? species.animalVariantsMeta.FirstOrDefault());
        OfferOtherPens();
        // A pen has one genus, so at most one story is on; any other genus hides all three.
        EpicView?.On = pen.genus == GenusName.epic;
        VIPView?.On = pen.genus == GenusName.vip;
        evolutionView?.On = pen.genus == GenusName.evolution;
        // This runs for every genus, but both buttons lie inside the epic story and can only be
        // seen while that is on.
        OfferAdoption();
        OfferRide(pen);
    }

    /// <summary>Offers to adopt more animals, or says that there are none left. Players who have bought the game free of adverts see neither.</summary>
    void OfferAdoption()
    {
        var economy = EconomyManager.Instance;
        bool bought = economy.GetProductPurchased(EconomyProductId.RemoveAllAds);
        // One reason is enough: an animal in the subscription, an epic animal still locked, or the
        // goldfish not yet purchased. A player who has unlocked all epic animals but lacks the
        // goldfish can therefore still adopt.
        bool canAdopt = SubscribeManager.Instance.epicAnimalController.HasAnimalInSubscribe()
            || !economy.IsUnlockAllEpicAnimal(ignoreRemoveAdIap: !EpicAnimalManager.Instance.IsEnable()) || !economy.IsPurchasedGoldfish();
        // The two conditions exclude each other, so both buttons are never on together, and the
        // purchase of RemoveAllAds turns both off.
        adoptButtonObject?.On = canAdopt && !bought;
        disableAdoptButtonObject?.On = !canAdopt && !bought;
    }

    public void OnAdopt() => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: true);

    public void OnPressVip()
    {
        VipManager.Instance.vipUIMgr.ShowMainUI();
        Report.Event(ThinkingDataVipConstants.EVENT_VIP, (ThinkingDataVipConstants.PK_CLICK, ThinkingDataVipConstants.PV_HABITAT));
    }

    public void OnPressEvolution() => EvolutionManager.Instance.ui.ShowMenuUI();
}
