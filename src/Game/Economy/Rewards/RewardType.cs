/*
 * Tells the kinds of reward apart; values count up from 0, but Code jumps to 1000, so UnlockLasso
 * is 1001.
 */
namespace Trovano;

public enum RewardType
{
    Coin, Animal, UnlockArea, Hat, Relive, UnlockPoint, Energy, None, BossPresent, SpeicalPresent, Decoration, LuckyTicket, Badge,
    VipExp, TryPoint, Puzzle, PvpAvatar, PvpTicket, BabyAnimal, Buff, Diamond, Chessboard, Boost, BoostTicket, Code = 1000, UnlockLasso,
}
