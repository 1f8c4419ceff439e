/*
 * Books the earnings of a cruise once the visitors have come aboard. Pay credits coins, boost
 * tickets and, through PayEnergy, the supplies of the unlocked ships, then counts the cruise and
 * restarts its timer. It returns the coins so that CruiseEnd can pour them out of the chest.
 */
using System.Globalization;
using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// Pays everything that a cruise earns, in one frame.
public partial class ZooAirshipBase
{
    const int MostCruisesTold = 1000;

    /// <returns>The number of coins.</returns>
    int Pay(int families, int times)
    {
        // CruiseEnd has already multiplied the families, so times must not be applied again: 10
        // families doubled arrive as 20, and at a price of 50 they pay 1000. Tickets and energy do
        // need times.
        int coins = families * Zoo.GetTotalTicketCost(false);
        var analytics = CustomAnalyticUtils.Instance;
        string amount = analytics.getOpenBusinessIncomAnalyticValue(coins);
        Report.CoinsEarned(GameCoinRewardAnalyticConstants.INCOME_OPEN_BUSINESS, "openForBusiness", amount);

        var boosts = BoostedRunManager.Instance;
        boosts.EarnTickets(times * boosts.ticketsFromZooTours);
        string cruise = Math.Min(Zoo.cruiseCount.Value + 1, MostCruisesTold).ToString(CultureInfo.InvariantCulture);
        EconomyManager.Instance.EarnMoney(coins, "openForBusiness", cruise, save: false, sendAnalytics: true);
        StartScreenManager.Instance.TotalFreeCoin.Value += coins;
        Deeds.WasPaidByVisitors();
        PayEnergy(times);
        analytics.addIncomeBetweenOpenBusiness(coins);
        analytics.submitCoinsBetweenOpenBusiness();

        Zoo.cruiseCount.Value++;
        // Started before the message is planned, because its delay subtracts the time since this
        // event.
        EventTimer.Instance.StartEventTimer("cruiseStarted", 0, true);
        PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_CanVisit_ID,
            Zoo.getNextVisitTime() - EventTimer.Instance.TimeSinceEvent("cruiseStarted"), "", "");
        if (Zoo.cruiseCount.Value == 1) TutorialTextBox.Show(CatchMoreAnimals, showBacking: true);
        return coins;
    }

    static void PayEnergy(int times)
    {
        if (!EnergyManager.IsNeeded) return;
        var energy = EnergyManager.Instance;
        if (Ships.IsAirshipUnlocked(ZooAirshipType.SPACE)) energy.EarnEnergy(times * energy.energyForOpenZoo, energyCapped: true);
        if (Ships.IsAirshipUnlocked(ZooAirshipType.OCEAN)) energy.EarnCannisters(times * energy.cannisterForOpenZoo, cannisterCap: true);
    }
}
