namespace Trovano;

// The sign above the pen: what it earns during a cruise, and an arrow when its next level can be paid.
public partial class ZooEnclosureSection
{
    public Animator? enclosureUI;
    public Text? enclosureText;
    public Image? enclosureUpgradeImage;

    void FindSign()
    {
        if (Object.GetInChildren<Canvas>(hidden: true)?.Object is not { } sign) return;
        enclosureUI = sign.Get<Animator>();
        enclosureText = sign.GetInChildren<Text>(hidden: true);
        enclosureUpgradeImage = sign.All<Image>(hidden: true).ElementAtOrDefault(1);
    }

    public virtual void ShowTicketValue()
    {
        if (animalMeta is null) return;
        if (IsBuilt)
        {
            ZooAirshipManager.Instance.ModifyCruiseTicketValue(ZooManager.Instance.GetGenusValue(genus, false));
            ShowValuePopup();
        }
        else if (HasAnimals(genus)) ShowZeroValuePopup();
    }

    public virtual void ShowValuePopup()
    {
        AudioGlobal.UICurrencyMultiplier();
        enclosureText?.Write($"+{Worth()}");
        enclosureUI?.SetTrigger("addMoney");
    }

    /// <summary>What the pen adds to the price of a ticket, as its sign and its page name it.</summary>
    internal virtual int Worth() => ZooManager.Instance.GetGenusValue(genus, !SubscribeManager.Instance.subscribeFunctionSwitch.IsIgnoreRadio());

    public virtual void ShowZeroValuePopup()
    {
        AudioGlobal.UICurrencyNoMultiplier();
        enclosureText?.Value = "+0";
        enclosureUI?.SetTrigger("addZeroMoney");
    }

    public virtual bool CanUpgrade() => animalMeta is { } species && HasAnimals(genus)
        && (BuildsByItself || !(IsBuilt && ZooManager.Instance.IsGenusMaxLevel(species)) && ZooManager.Instance.CanPayNextStep(species));

    /// <summary>Shows the arrow only where a level can be bought: not on the farther ships, where levels are earned, nor in a pen without animals.</summary>
    public void UpdateUpgradeUI() => ShowArrow(!ZooAirshipManager.Instance.IsOnFartherShip && CanUpgrade());

    public void ClearUpgradeUI() => ShowArrow(false);

    void ShowArrow(bool can)
    {
        if (enclosureUI is null) return;
        enclosureUI.ResetTrigger("canAfford");
        enclosureUI.ResetTrigger("cannotAfford");
        enclosureUpgradeImage?.Enabled = can;
        enclosureUI.SetTrigger(can ? "canAfford" : "cannotAfford");
    }

    static bool HasAnimals(GenusName genus) => ZooManager.Instance.Tamed(genus) >= 1;
}
