/*
 * Sorts prizes by what they give; the kind decides how a row's effects are read.
 */
namespace Trovano;

public enum LuckyDrawBuffType { Reward, CollectGoldTimes, StartFrom, TamingTime, FreeResurrection, RareAnimalProbability, Coin, Ticket, Animal, Hat, None }
