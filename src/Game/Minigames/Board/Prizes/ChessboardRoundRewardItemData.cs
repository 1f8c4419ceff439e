namespace Trovano;

/// <summary>The prize at the end of a round. The player has to take it himself.</summary>
sealed class ChessboardRoundRewardItemData(string prefix, ChessboardRewardItemData about)
{
    public readonly ChessboardRewardItemData About = about;
    public readonly BoardPrize Prize = new($"{prefix}roundreward_{about.id}_stateSave", PersistenceType.HighestAndLatest);
}
