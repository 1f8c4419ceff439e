using System.Globalization;

namespace Trovano;

/// <summary>A VIP level, which the player reaches by paying in the store, and its gifts.</summary>
public sealed record VipData(
    [Filled] string VipId, int VipLevel, string TitleKey = "", string DescKey = "",
    double ArrivePriceIOS = 0, double ArrivePriceGP = 0, double ArrivePriceCN = 0,
    string IconPath = "", string CoinModelPath = "", string CoinReward = "", string[]? AnimalRewards = null, string[]? HatRewards = null)
{
    internal const string Table = "Ostrix/Config/VipConfig";
    const double Unnoticed = 0.0001;

    readonly CloudInt coinNumberWhenUnlocked = new("VipReward" + CoinReward.Split('x')[0] + VipId, 0, PersistenceType.HighestAndLatest);
    readonly CloudBool claimed = new("VipUserData_" + VipId, false, PersistenceType.Highest);
    readonly ShownGifts gifts = new("VipUserData_gifts_" + VipId);

    internal static VipData[] Rows => [.. ConfigTable.Rows<VipData>(Table)];

    static VipUserData Player => VipManager.Instance.vipUserData;

    public double unlockExp => OstrixLocalization.IsChinaChannel() ? ArrivePriceCN : VipManager.Instance.vipExpData.GetVipExp(ArrivePriceGP);
    public bool IsClaimed => claimed.Value;

    /// <summary>Marks the gifts as taken, before any of them is given.</summary>
    public void Claim()
    {
        foreach (string hat in HatRewards ?? []) gifts.Take(hat, HatId(hat));
        claimed.Value = true;
    }

    public bool IsUnlockVip() => Player.GetCurrentVipExp() + Unnoticed >= unlockExp;
    public float GetProgress() => unlockExp > 0 ? (float)Math.Clamp(Player.GetCurrentVipExp() / unlockExp, 0, 1) : 1;

    /// <summary>The progress towards this level, such as "$0.99/$4.99".</summary>
    public string GetProgressStr() => $"{Worded(Math.Min(Player.GetCurrentVipExp(), unlockExp))}/{Worded(unlockExp)}";
    public string GetNeedToUnlockStr() => Worded(Math.Abs(Player.GetCurrentVipExp() - unlockExp));

    static string Worded(double amount) =>
        Money.Local(string.Format(CultureInfo.InvariantCulture, VipManager.Instance.vipExpData.GetCurrencyCharStr(), (float)Math.Round(amount, 2)));

    public string[] Guests => AnimalRewards ?? [];

    /// <summary>The guests of this level on the podium.</summary>
    internal GameObject Cast() => PodiumCast.Of(Guests.Select(Guest));
    internal static GameObject Guest(string id) => AnimalLook.Build(GenusName.vip.Name, id);

    public IEnumerable<int> Hats => (HatRewards ?? []).Select(HatManager.Instance.GetHatIndexByName).Where(static hat => hat >= 0);

    /// <summary>The hats that the player gets, or got. He may have won one of them elsewhere before.</summary>
    internal IEnumerable<RewardInfo> NewHats => (HatRewards ?? []).Select(hat => gifts.Of(hat, HatId(hat), IsClaimed)).OfType<RewardInfo>();

    static string HatId(string hat) => "hat_" + hat;

    public bool IsVipRewarded() => IsClaimed && IsHatRewarded();

    public bool IsHatRewarded()
    {
        foreach (string name in HatRewards ?? [])
            if (HatManager.Instance.GetHatIndexByName(name) is >= 0 and var hat && !HatManager.Instance.IsHatUnlocked(hat)) return false;
        return true;
    }

    /// <summary>How many coins the level gives. The number grows with the zoo until the player has reached the level, and then stays.</summary>
    public int GetCointValue()
    {
        if (coinNumberWhenUnlocked.Value != 0) return coinNumberWhenUnlocked.Value;
        return RewardInfo.Create("coin", CoinReward, 1) is { } coins && CoinReward != "" ? coins.GetCoinNumber() / 100 * 100 : 0;
    }

    public void SetCoinNumberWhenUnlockedValue()
    {
        if (coinNumberWhenUnlocked.Value == 0) coinNumberWhenUnlocked.Value = GetCointValue();
    }
}
