namespace Trovano;

[Option("VIP")]
static class Vip
{
    public static void ShowVipPage() => VipManager.Instance.vipUIMgr.ShowMainUI();
}

[Option("Membership")]
static class Memberships
{
    /// <summary>Begins a week of each membership, as if it had just been bought.</summary>
    public static void BeginAllWeeks()
    {
        foreach (var card in SubscribeManager.Instance.GetSubscribeList()) SubscribeManager.Instance.UnlockSubscribeById(card.Id);
    }

    /// <summary>Ends all memberships. The game notices it when it next checks them in the zoo.</summary>
    public static void EndAllWeeks() => SubscribeManager.Instance.EndAllWeeks();

    public static void ShowMembershipPage() => SubscribeManager.Instance.SetSubscribeViewVisiable(true, 0);
}
