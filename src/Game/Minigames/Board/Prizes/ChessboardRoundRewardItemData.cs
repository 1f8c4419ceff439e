namespace Trovano;

/// <summary>The prize that stands at the end of a round. The player fetches it himself.</summary>
sealed class ChessboardRoundRewardItemData(string prefix, ChessboardRewardItemData about)
{
    public readonly ChessboardRewardItemData About = about;
    public readonly BoardPrize Prize = new($"{prefix}roundreward_{about.id}_stateSave", PersistenceType.HighestAndLatest);
}
