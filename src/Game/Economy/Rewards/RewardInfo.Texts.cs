namespace Trovano;

// The texts beside and below a reward's picture.
public partial class RewardInfo
{
    /// <param name="force">Names a decoration without its world.</param>
    public virtual string GetRewardsDesc(bool force) => Lent(force && Type == RewardType.Decoration ? NameOfDecoration(own: true) : Kind.Name(this));

    int LentForDays => Math.Max(SubscribeTryDay, TryDay);

    /// <summary>0 if it does not end.</summary>
    int LastsForSeconds => IsLent ? LentForDays * SecondsIn.Day
        : Type == RewardType.Buff ? RewardCount : Type == RewardType.PvpTicket && RewardKinds.IsForDays(GoodsId) ? RewardCount * SecondsIn.Day : 0;

    /// <summary>
    /// The text beside the picture. A single thing needs no number, nor does an effect that lasts for some time. What is only lent says for how
    /// many days, because it would look like a gift.
    /// </summary>
    public string Amount => IsLent ? Number : IsCountable() && RewardCount > 1 && LastsForSeconds == 0 ? $"x{RewardCount:n0}" : "";

    /// <summary>The short text below the picture: how many there are, or how long it lasts.</summary>
    public string Number => LastsForSeconds > 0 ? OstrixGameUtils.GetDHM(LastsForSeconds, 1) : RewardCount > 1 ? $"{RewardCount:n0}" : "";

    internal string NameOfDecoration(bool own) =>
        DecorationManager.Instance.GetDecoration(GoodsId, false) is not { } decoration ? "" : own ? decoration.Name : decoration.FullName;

    string Lent(string text) => IsLent ? Texts.Format("TrialAnyDesc", LentForDays, text) : text;
}
