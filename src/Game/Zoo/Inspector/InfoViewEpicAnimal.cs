using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A button beside the story of an animal that memberships lend. If the player owns the animal, the button leads to the membership. If he
/// has only borrowed it, the button leads to the shop, in case the animal gets better for players who have both.
/// </summary>
public sealed class InfoViewEpicAnimal : Component
{
    const float Size = 72;

    public Text? animalDescText;
    public GameObject? upgradeButton;
    public string currentAnimalId = "";

    static SubscribeManager Cards => SubscribeManager.Instance;
    static SubscribeEpicAnimalController Lent => Cards.epicAnimalController;

    public static GameObject Build(Text? story)
    {
        var corner = Kit.Box("Epic").Sized(Size, Size);
        var view = corner.Add<InfoViewEpicAnimal>(v => v.animalDescText = story);
        return corner.With(Kit.RoundButton("Upgrade", Hue.Gold, "card", Size).OnClick(view, static v => v.OnUpgrade()).Hidden().Is(out view.upgradeButton));
    }

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_EPIC_ANIMAL_INFO_UI, this,
            data => Show(EventDataUtils.GetValue<Animal?>(data, null)?.animalVariantMeta));
        OstrixEventManager.Instance.Register(OstrixEventKey.PAY_SUBSCRIBE_CHANGE, this, _ => Refresh());
    }

    void Show(AnimalVariantMetaBase? animal)
    {
        currentAnimalId = animal?.genusName == GenusName.epic ? animal.id : "";
        Refresh();
    }

    void Refresh()
    {
        upgradeButton?.On = LeadsOn;
        upgradeButton?.Find("Face/Icon")!.Get<Image>()!.Sprite = Lent.HasForGood(currentAnimalId) ? "card" : "shop";
        if (currentAnimalId != "") InfoViewAnimal.LeaveRoom(animalDescText, LeadsOn ? Size + 4 : 16);
    }

    bool LeadsOn =>
        Lent.IsSubscribeAnimal(currentAnimalId) && SubscribeManager.IsSubscribeUIButtonEnabled() && Cards.subscribeFunctionSwitch.IsOpenSubscribeNewUI()
        && (Lent.HasForGood(currentAnimalId) ? !Lent.HasSubscribeByAnimlaId(currentAnimalId) : Lent.HasUpgradeAnimal(currentAnimalId));

    void OnUpgrade()
    {
        if (Lent.HasForGood(currentAnimalId)) Cards.SetSubscribeViewVisiable(true, Cards.GetDataItemIndexByAnimalId(currentAnimalId));
        else if (Lent.HasSubscribeByAnimlaId(currentAnimalId)) UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: true);
    }
}
