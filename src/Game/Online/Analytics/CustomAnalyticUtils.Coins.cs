/*
 * Turns coin amounts into coarse texts for reports, and adds up what is earned between two
 * cruises. Income gathers through addIncomeBetweenOpenBusiness until
 * submitCoinsBetweenOpenBusiness reports it, clears it and raises the cruise count.
 */
using System.Globalization;

namespace Trovano;

// Coins in reports. Exact amounts are of no use there, so they are rounded up to the next step.
public sealed partial class CustomAnalyticUtils
{
    readonly CloudInt iIncomeBetweenOpenBusiness = new("iIncomeBetweenOpenBusiness", 0, PersistenceType.Latest);
    readonly CloudInt iOpenBusinessCount = new("iOpenBusinessCount", 0, PersistenceType.Highest);

    public string getRunIncomeGameCoinsValue(int coins) => coins switch
    {
        < 0 => "0",
        < 500 => StepAbove(coins, 5),
        < 8000 => StepAbove(coins, 20),
        _ => "over 8000",
    };

    public string getOpenBusinessIncomAnalyticValue(int coins) => coins switch
    {
        < 0 => "0",
        < 4000 => StepAbove(coins, 25),
        < 30000 => StepAbove(coins, 100),
        _ => "over 30000",
    };

    /// <summary>
    /// Unlike StepAbove, this leaves exact multiples alone: 50 stays 50, and 51 becomes 100.
    /// </summary>
    public string getMissionIncomeGameCoinsValue(int coins) => coins < 2500 ? Text((coins + 49) / 50 * 50) : "over 2500";

    public string getPunterDropOutCoinsValue(int coins) => coins < 10 ? Text(coins) : "over 10";

    public void addIncomeBetweenOpenBusiness(int coins) => iIncomeBetweenOpenBusiness.Value += coins;

    /// <summary>Reports after each cruise how many coins were earned since the last one. Only the first sixty cruises are reported.</summary>
    public void submitCoinsBetweenOpenBusiness()
    {
        // The count starts at 0, so the sixty reports carry 0 to 59. When either key is null, the
        // method leaves income and count as they are.
        int count = iOpenBusinessCount.Value;
        if (getOpenBusinessCountKey(count) is not { } countKey) return;
        if (getOpenBusinessCoinsKey(count, iIncomeBetweenOpenBusiness.Value) is not { } coinsKey) return;
        Report.Event(countKey, (Text(count), coinsKey));
        iIncomeBetweenOpenBusiness.Value = 0;
        iOpenBusinessCount.Value = count + 1;
    }

    /// <summary>
    /// The count is grouped by twenties: 0 to 19 end in 20, and 20 to 39 in 40.
    /// </summary>
    public string? getOpenBusinessCountKey(int count) =>
        count > 60 ? null : GameCoinRewardAnalyticConstants.INCOME_ALL + StepAbove(count, 20);

    /// <summary>
    /// From the twentieth count on, coins are rounded down to hundreds: 199 gives 150 + 50 = 200 at
    /// count 19, but 100 at count 20.
    /// </summary>
    public string? getOpenBusinessCoinsKey(int count, int coins) => count switch
    {
        < 20 => coins > 19999 ? "over 20000" : StepAbove(coins, 50),
        < 60 => coins > 39999 ? "over 40000" : Text(coins / 100 * 100),
        _ => null,
    };

    /// <summary>
    /// An exact multiple also moves up a step: with a step of 20, both 100 and 119 become 120.
    /// </summary>
    static string StepAbove(int value, int step) => Text(value / step * step + step);
    static string Text(int value) => value.ToString(CultureInfo.InvariantCulture);
}
