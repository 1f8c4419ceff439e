/*
 * Keeps the player's lifetime counters, each stored under its own key, for the progress pages to
 * read and format.
 */
namespace Trovano;

public sealed class StatsManager : Singleton<StatsManager>
{
    /// <summary>
    /// A counter starts at 0. Its key must be unique, or two counters would share a stored value.
    /// </summary>
    static CloudInt Count(string key) => new(key, 0, PersistenceType.Highest);

    public readonly CloudInt moneyEarned = Count("totalMoneyEarned");
    public readonly CloudInt animalsEaten = Count("totalAnimalsEaten");
    public readonly CloudInt animalsSmashed = Count("totalAnimalsSmashed");
    public readonly CloudInt obstaclesSmashed = Count("totalObstaclesSmashed");
    public readonly CloudInt obstaclesJumped = Count("totalObstaclesJumped");
    public readonly CloudInt jumpsLanded = Count("totalJumpsLanded");
    public readonly CloudInt cratesSmashed = Count("totalCratesSmashed");
    public readonly CloudInt coinsCollected = Count("totalCoinsCollected");

    /// <summary>
    /// Asks for the existing instance, so that reporting doesn't create one, and gives 0 if there
    /// is none.
    /// </summary>
    [Reported] static int Landings => Existing?.jumpsLanded.Value ?? 0;
}
