namespace Trovano;

/// <summary>The prize at the end of a round. The player has to take it himself.</summary>
sealed class ChessboardRoundRewardItemData(string prefix, ChessboardRewardItemData about, ShownGifts gifts)
{
    public readonly ChessboardRewardItemData About = about;
    public readonly BoardPrize Prize = new($"{prefix}roundreward_{about.id}_stateSave", PersistenceType.HighestAndLatest);

    readonly string name = $"{about.id}";

    /// <summary>What the player gets, or what he got.</summary>
    public RewardInfo? Reward => gifts.Of(name, About.reward, Prize.IsTaken);

    public RewardInfo? Take()
    {
        Prize.Take();
        return gifts.Take(name, About.reward);
    }
}
