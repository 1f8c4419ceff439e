namespace Trovano;

/// <summary>The kinds of buttons that the publisher can name. His list and saved keys use these names and numbers.</summary>
public enum ActivityType
{
    None = 0, Evolution = 2, MediumEvents = 3, RechargeGift = 4, SpecialEvent = 5, SpecialSale = 6, CustomPackage = 7, MapDiscount = 8,
    EpicCatAndDog = 9, GrowthFund = 10, SpecialBoss = 11, DailyGift = 12, UnlockAnimalTip = 13, DailyCheckIn = 14, DouYinPush = 15,
    ChessboardEvent = 16, WeeklyEvent = 17, Missions_DailyMission = 18, Others = 100,
}
