/*
 * Offers a higher daily limit for diamonds. OnStart fills in the text and the price once; no
 * refresh is needed, because any change of the pet data closes the window. BuyLimit either makes
 * the purchase through the shared data and reports it, or leads to the diamond shop.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window in which the player raises today's limit of metres that count for his pet.</summary>
public sealed class EvolutionLimitUI : EvolutionPageUI
{
    Text desc = null!;
    GameObject btnBuy = null!;

    [Template("Ostrix/Prefabs/UI/EvolutionLimitUI")]
    static GameObject Build() => Panel<EvolutionLimitUI>("petToday", Hue.Teal, 580, 540, static ui =>
    [
        DiamondCounterUI.Build(DiamondCounterUI.AddCap).At(Top, 0, -66),
        Kit.Text("Text", "", Theme.Body.At(27), wraps: true).Wide(Top, -140, 170, 40, 40).Is(out ui.desc),
        Kit.Row("Time", 8, Centre).Wide(Top, -318, 34, 40, 40).With(
            Kit.Text("Label", "", Theme.Small.At(22), Right).Term("evolution_limit_timer").Sized(250, 34),
            CountdownText.Build(static () => EventTimer.Instance.GetSecondsTillNextDay(EvolutionManager.EVOLUTION_TIMER)).Sized(130, 34)),
        Kit.Button("Buy", Hue.Green, "", icon: "diamond", style: Theme.Big.At(40)).Spends().Main().At(Bottom, 0, 36, 380, 108)
            .OnClick(ui, static u => u.BuyLimit()).Is(out ui.btnBuy),
    ]);

    /// <summary>Closes after a purchase, and when a new day begins.</summary>
    public override void OnCreate() => OstrixEventManager.Instance.Register(EvolutionManager.EVENT_EVO_DATA_CHANGED, this, _ => Close());

    public override void OnStart()
    {
        var data = Pets.data;
        desc.Value = Texts.Format("evolution_limit_buy", $"{data.missionLimitDefault:N0}", data.missionLimitExtTimes);
        // The label holds the price and how many of today's raises are used: a cost of 30 with one
        // of three bought reads 30 (1/3).
        btnBuy.Costs(data.missionLimitExtCost, static () => Pets.Diamond, $"{data.missionLimitExtCost} ({data.DailyMissionTimes}/{data.missionLimitExtTimes})");
        // Off once all raises of the day are used, so a lack of raises doesn't send the player to
        // the shop.
        btnBuy.Get<Button>()!.Interactable = data.DailyMissionTimes < data.missionLimitExtTimes;
    }

    void BuyLimit()
    {
        // The data decides whether the purchase succeeds. Sound and reports come after it, so a
        // refused one leaves only the visit to the shop on record.
        if (!Pets.data.BuyLimit())
        {
            TellOfShop(ThinkingDataDiamondConstants.PV_ADD_CAP);
            return;
        }
        AudioGlobal.UIConfirm();
        Report.Event(ThinkingDataEvolutionConstants.EVENT_PETTING, (ThinkingDataEvolutionConstants.PK_ADD_CAP, ThinkingDataEvolutionConstants.PV_BUY));
        Report.Event(ThinkingDataDiamondConstants.EVENT_DIAMOND, (ThinkingDataDiamondConstants.PK_SPEND_LOCATION, ThinkingDataDiamondConstants.PV_SL_ADD_CAP));
    }
}
