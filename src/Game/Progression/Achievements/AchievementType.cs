namespace Trovano;

/// <summary>What an achievement counts.</summary>
public enum AchievementType { AnimalCatch, SingleMapCatch, EndangeredAnimalCatch, Hatch, ZooLevel, Statistic, UnlockHat = 8, UnlockMap }
