namespace Trovano;

// What stands under its picture.
public partial class RewardInfo
{
    /// <param name="force">A decoration is called by its own name, not by that of its set.</param>
    public virtual string GetRewardsDesc(bool force) => Lent(force && Type == RewardType.Decoration ? NameOfDecoration(own: true) : Kind.Name(this));

    /// <summary>Beside its picture. One alone needs no number, and what lasts for a time is not counted.</summary>
    public string Amount => IsCountable() && RewardCount > 1 && Type != RewardType.Buff ? $"x{RewardCount:n0}" : "";

    /// <summary>Below it, where there is little room: how many there are, or how long it lasts.</summary>
    public string Number => Type == RewardType.Buff ? OstrixGameUtils.GetDHM(RewardCount, 1) : RewardCount > 1 ? $"{RewardCount:n0}" : "";

    internal string NameOfDecoration(bool own)
    {
        if (DecorationManager.Instance.GetDecoration(GoodsId, false) is not { } decoration) return "";
        if (decoration.GetNameKey() is { Length: > 0 } set) return Texts.Get(own ? GoodsId : set);
        return decoration.IsShip() ? decoration.OwnName : decoration.GetEnclosureDecorationDesc();
    }

    /// <summary>On a shelf: what fits every pen has a name there.</summary>
    public string ShelfName => Type == RewardType.Decoration && DecorationManager.Instance.GetDecoration(GoodsId, false) is { } decoration ? decoration.OwnName : GetRewardsDesc(false);

    string Lent(string text) => IsLent ? Texts.Format("TrialAnyDesc", Math.Max(SubscribeTryDay, TryDay), text) : text;
}
