namespace Trovano;

// Where coins came from and what they went for, since the game was started.
public sealed partial class EconomyManager
{
    readonly Tally coinsEarned = [], coinsSpent = [];

    [Reported] static int Coins => Existing?.CurrentMoney ?? 0;
    [Reported] static Tally CoinsEarned => Existing?.coinsEarned ?? [];
    [Reported] static Tally CoinsSpent => Existing?.coinsSpent ?? [];
}
