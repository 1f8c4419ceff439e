namespace Trovano;

public enum AchievementType { AnimalCatch, SingleMapCatch, EndangeredAnimalCatch, Hatch, ZooLevel, UnlockHat = 8, UnlockMap }
