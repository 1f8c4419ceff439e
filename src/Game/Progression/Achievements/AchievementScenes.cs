/*
 * Sets up the animals and the jump count before opening the page, because OpenAchievement checks
 * the achievements first.
 */
namespace Trovano;

sealed class AchievementScenes : RideScenes
{
    [Scene]
    void AchievementList() => Ride(4, static () =>
    {
        foreach (string id in (string[])["zebra0", "zebra1", "zebra2", "lion0", "elephant0"]) ZooManager.Instance.AddDatabaseAnimal(id);
        StatsManager.Instance.jumpsLanded.Value = 640;
        AchievementManager.Instance.OpenAchievement();
    });
}
