namespace Trovano;

/// <summary>The pens of those whom one cannot catch: epic animals, guests of honour and pets. Each tells where more of them come from.</summary>
public sealed class InfoViewSpecialEnclosure : InfoViewBase
{
    public GameObject? EpicView, VIPView, evolutionView;
    public GameObject? adoptButtonObject, disableAdoptButtonObject;

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PAY_CHANGE, this, _ => OfferAdoption());
        OstrixEventManager.Instance.Register(OstrixEventKey.PAY_SUBSCRIBE_CHANGE, this, _ => OfferAdoption());
    }

    public override void OnTabPressed() => Airship?.DeselectAnimals();

    public override void UpdateView()
    {
        if (Pen is not { animalMeta: { } species } pen) return;
        title?.Value = Texts.Format("habitatAnimal", Texts.Find(species.LocalizationTermName) ?? Texts.Get(species.LocalizationTermSingular));
        ShowFace(Zoo.GetGenusUnlockedVariantsMeta(species, false, true).FirstOrDefault() ?? species.animalVariantsMeta.FirstOrDefault());
        cycleButtons?.On = Airship!.TotalEnclosureCount > 1;
        EpicView?.On = pen.genus == GenusName.epic;
        VIPView?.On = pen.genus == GenusName.vip;
        evolutionView?.On = pen.genus == GenusName.evolution;
        OfferAdoption();
        OfferRide(pen);
    }

    /// <summary>Nothing is offered to those who have bought the game free of adverts.</summary>
    void OfferAdoption()
    {
        bool bought = EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);
        bool canAdopt = SubscribeManager.Instance.epicAnimalController.HasAnimalInSubscribe()
            || AnimalManager.Instance.GetAnimalMeta(GenusName.epic)?.animalVariantsMeta.Exists(static epic => !EconomyManager.Instance.IsUnlockEpicAnimalById(epic.id)) == true;
        adoptButtonObject?.On = canAdopt && !bought;
        disableAdoptButtonObject?.On = !canAdopt && !bought;
    }

    public void OnAdopt() => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Animals, false);

    public void OnPressVip()
    {
        VipManager.Instance.vipUIMgr.ShowMainUI();
        Report.Event("vip", ("vip_click", "vip_Habitat"));
    }

    public void OnPressEvolution() => EvolutionManager.Instance.ui.ShowMenuUI();
}
