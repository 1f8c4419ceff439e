/*
 * Writes the numbers of a cruise into text fields that UIController hands to the manager in
 * OnStart. The ticket count is kept here and redrawn by its own methods, while the other numbers
 * arrive as finished text. Plain numbers go through SetCruiseText to SetTextValue. Rewards go
 * through SetReward first, which shows or hides the text and its icon depending on what the player
 * has unlocked.
 */
namespace Trovano;

// The numbers on the display of a cruise. Numbers without a text field, or for things that the player doesn't have yet, are left out.
public sealed partial class ZooAirshipManager
{
    const float PopSize = 1.3f, PopSeconds = 0.2f;

    public Text? cruiseTicketText, cruisePassengerText, cruiseTotalCoinValueText,
        cruiseTotalEnergyValueText, cruiseTotalCannisterValueText, cruiseTotalBoostValueText;
    public GameObject? cruiseTotalEnergyValueIcon, cruiseTotalCannisterValueIcon, cruiseTotalBoostValueIcon;
    public List<GameObject> cruiseCoinRewardsMultiplierUIElements = [], cruiseCoinRewards4XMultiplierUIElements = [], cruiseEnergyRewardUIElements = [];
    public Text? boostedTicketText, parssengerTimesText;
    public GameObject? boostedTicketIcon, openGatesButton;

    /// <summary>
    /// Holds the undivided count. The display divides it by TicketRadio until
    /// ShowFinaliseTicketValue writes it in full.
    /// </summary>
    int cruiseTicketValue;
    OpenZooOnlineData? _openZooOnlineData;

    /// <summary>
    /// Looked up on first use; later reads get the same object.
    /// </summary>
    public OpenZooOnlineData openZooOnlineData => _openZooOnlineData ??= OnlineParameter.Record<OpenZooOnlineData>(OnlineParameConstants.AD_OPEN_ZOO);

    public override void OnStart() => UIController.Existing?.GivePartsTo(this);

    public int GetCruiseTicketValue() => cruiseTicketValue;

    /// <summary>
    /// Replaces the count, then passes a change of 0 so that the new value is drawn and popped by
    /// the same code as a real change.
    /// </summary>
    public void SetCruiseTicketValue(int value)
    {
        cruiseTicketValue = value;
        ModifyCruiseTicketValue(0);
    }

    /// <summary>
    /// Adds to the count and shows it in units of TicketRadio, rounded towards zero: a count of 250
    /// at a ratio of 100 shows 2, though the field still holds 250. A ratio of 0 shows 0, because
    /// an integer division by it would throw.
    /// </summary>
    public void ModifyCruiseTicketValue(int change)
    {
        cruiseTicketValue += change;
        int ratio = ZooManager.Instance.TicketRadio;
        cruiseTicketText?.Write($"{(ratio == 0 ? 0 : cruiseTicketValue / ratio):n0}");
        Pop(cruiseTicketText);
    }

    /// <summary>
    /// Leaves out the division, so the number can jump: with a ratio of 10, a count of 1500 stood
    /// as 150 and now appears in full.
    /// </summary>
    public void ShowFinaliseTicketValue()
    {
        cruiseTicketText?.Write($"{cruiseTicketValue:n0}");
        Pop(cruiseTicketText);
    }

    public void SetTextValue(Text? target, string text, bool animate, bool flash = false)
    {
        if (!target.Alive) return;
        target.Value = text;
        if (animate) Pop(target);
        if (flash) Helper2D.Flash(target.Object.GetInParents<Button>());
    }

    /// <summary>
    /// Starts the animation as a routine of its own, so callers go on at once. A hidden text gets
    /// its new value without an animation.
    /// </summary>
    void Pop(Text? target)
    {
        if (target is { Alive: true, Object.Shown: true }) Run(Auto.Pop(target.Object, PopSize, PopSeconds, EaseType.SineInOut));
    }

    public void SetCruiseText(Text? target, string text, bool animate, bool flash = false) => SetTextValue(target, text, animate, flash);
    public void SetCruiseTicketText(string text, bool animate, bool flash = false) => SetCruiseText(cruiseTicketText, text, animate, flash);
    public void SetCruisePassengerText(string text, bool animate, bool flash = false) => SetCruiseText(cruisePassengerText, text, animate, flash);
    public void SetCruiseTotalCoinValueText(string text, bool animate, bool flash = false) => SetCruiseText(cruiseTotalCoinValueText, text, animate, flash);

    /// <summary>
    /// The extra elements follow the text and the icon. If either of those is missing, SetReward
    /// returns false and the elements stay as they were.
    /// </summary>
    public void SetCruiseTotalEnergyValueText(string text, bool animate, bool flash = false)
    {
        bool visible = IsAirshipUnlocked(ZooAirshipType.SPACE) && EnergyManager.IsNeeded;
        if (!SetReward(cruiseTotalEnergyValueText, cruiseTotalEnergyValueIcon, visible, text, animate)) return;
        foreach (var element in cruiseEnergyRewardUIElements) element.Live?.On = visible;
    }

    public void SetCruiseTotalCannisterValueText(string text, bool animate, bool flash = false) =>
        SetReward(cruiseTotalCannisterValueText, cruiseTotalCannisterValueIcon,
            IsAirshipUnlocked(ZooAirshipType.OCEAN) && EnergyManager.IsNeeded, text, animate);

    public void SetCruiseTotalBoostValueText(string text, bool animate, bool flash = false) =>
        SetReward(cruiseTotalBoostValueText, cruiseTotalBoostValueIcon, BoostedRunManager.Instance.IsUnlocked() && npsManager.Instance.IsActive, text, animate);

    public void SetCruiseBoostedTicketValueText(string text, bool animate, bool flash = false) =>
        SetReward(boostedTicketText, boostedTicketIcon, BoostedRunManager.Instance.IsUnlocked(), text, animate);

    /// <summary>
    /// Returns false if the text or the icon is missing, and true otherwise, even when the reward
    /// is hidden.
    /// </summary>
    bool SetReward(Text? target, GameObject? icon, bool visible, string text, bool animate)
    {
        if (!target.Alive || !icon.Alive) return false;
        // Has to come before SetTextValue, because Pop skips a text that isn't shown. A reward
        // that appears for the first time would otherwise not pop.
        target.Object.On = icon.On = visible;
        if (visible) SetTextValue(target, text, animate);
        return true;
    }

    public void ShowCruiseCoin2XMultiplierUI(bool show)
    {
        foreach (var element in cruiseCoinRewardsMultiplierUIElements) element.Live?.On = show;
    }

    public void ShowCruiseCoin4XMultiplierUI(bool show)
    {
        foreach (var element in cruiseCoinRewards4XMultiplierUIElements) element.Live?.On = show;
    }

    /// <summary>
    /// The Google channel decides the wording first, and the online setting counts just for the
    /// other channels. The number is coloured while the multiple can still be raised.
    /// </summary>
    public void UpdatePassengerTimesText()
    {
        if (!parssengerTimesText.Alive) return;
        string term = OstrixLocalization.IsGoogleChannel() ? "doubleCustomersGP" : openZooOnlineData.IsEnable() ? "doubleCustomersNEW" : "doubleCustomers";
        var adverts = AdManager.Instance;
        string times = $"{adverts.advertLogicData.GetOpenBusinessTimes()}";
        parssengerTimesText.Value = Texts.Format(term,
            adverts.IsCanAddMultiple(AdvertLogicType.open_business) ? adverts.GetColorText(AdvertLogicType.open_business, times) : times);
    }
}
