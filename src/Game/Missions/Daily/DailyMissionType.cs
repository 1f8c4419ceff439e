/*
 * The kinds by which progress finds its challenges, and a challenge the place to go.
 */
namespace Trovano;

/// <summary>What a daily challenge can count.</summary>
public enum DailyMissionType
{
    RunDistance, EnclosureUpgrade, Transfer, StartRunWithDifferentAnimal, ChangeHat, LuckDraw, SmashBoxObstacle,
    TouristCoinCollect, BreedingMatch, RunPVPGame, RunTotalTime, CaptureAnimal, MapUpgrade, StartRunWithProp, PVPWiner,
}
