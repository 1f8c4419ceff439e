namespace Trovano;

// What stands under its picture.
public partial class RewardInfo
{
    /// <param name="force">A decoration goes without the name of its world.</param>
    public virtual string GetRewardsDesc(bool force) => Lent(force && Type == RewardType.Decoration ? NameOfDecoration(own: true) : Kind.Name(this));

    /// <summary>0 for what does not end.</summary>
    int LastsForSeconds => Type == RewardType.Buff ? RewardCount : Type == RewardType.PvpTicket && RewardKinds.IsForDays(GoodsId) ? RewardCount * SecondsIn.Day : 0;

    /// <summary>Beside its picture. One alone needs no number, and what lasts for a time is not counted.</summary>
    public string Amount => IsCountable() && RewardCount > 1 && LastsForSeconds == 0 ? $"x{RewardCount:n0}" : "";

    /// <summary>Below it, where there is little room: how many there are, or how long it lasts.</summary>
    public string Number => LastsForSeconds > 0 ? OstrixGameUtils.GetDHM(LastsForSeconds, 1) : RewardCount > 1 ? $"{RewardCount:n0}" : "";

    internal string NameOfDecoration(bool own) => DecorationManager.Instance.GetDecoration(GoodsId, false) is not { } decoration ? "" : own ? decoration.Name : decoration.FullName;

    string Lent(string text) => IsLent ? Texts.Format("TrialAnyDesc", Math.Max(SubscribeTryDay, TryDay), text) : text;
}
