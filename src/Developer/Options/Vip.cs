namespace Trovano;

[Option("VIP")]
static class Vip
{
    public static void ShowVipPage() => VipManager.Instance.vipUIMgr.ShowMainUI();
}

[Option("Membership")]
static class Memberships
{
    /// <summary>A week of each, as if it were bought now.</summary>
    public static void BeginAllWeeks()
    {
        foreach (var card in SubscribeManager.Instance.GetSubscribeList()) SubscribeManager.Instance.UnlockSubscribeById(card.Id);
    }

    /// <summary>Over at the next look in the zoo.</summary>
    public static void EndAllWeeks() => SubscribeManager.Instance.EndAllWeeks();

    public static void ShowMembershipPage() => SubscribeManager.Instance.SetSubscribeViewVisiable(true, 0);
}
