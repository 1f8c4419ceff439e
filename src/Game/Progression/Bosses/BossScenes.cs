/*
 * Sets up rides for looking at the bosses. The Hunt scenes pass a position in BossBook.All, which
 * decides both the boss and the world of the ride, while OnItsBack seats the player on each skin
 * in turn.
 */
namespace Trovano;

/// <summary>Each boss on its own track when the player comes near.</summary>
sealed class BossScenes : RideScenes
{
    [Scene] void MarshalFeather() => Hunt(0);
    [Scene] void LandHo() => Hunt(1);
    [Scene] void Landslide() => Hunt(2);
    [Scene] void HerSpitness() => Hunt(3);
    [Scene] void BigAppetite() => Hunt(4);
    [Scene] void Gravity() => Hunt(5);

    static string[] Skins => ["ostrichBoss", "polarbearBoss", "rhinoBoss", "llamaBoss", "dropbearBoss", "giraffeBoss"];

    /// <summary>The way ahead must be in sight from there.</summary>
    [Scene(ForEach = nameof(Skins))]
    void OnItsBack(string skin) => Ride(3.5f, () => SitOn(AnimalManager.Instance.GetAnimalMeta(BossBook.Find(skin)!.Animal)!.bossVariantMeta[0]));

    void Hunt(int boss)
    {
        const float near = 24;
        // Freezes once the boss is less than 24 ahead along Z; the difference is signed, so a boss
        // already behind the player counts too.
        Ride(7, static () => FreezeWhen(static () => Scene.First<BossCall>() is { } call
            && call.boss.state != AnimalState.waitingForRecycle && call.Position.Z - Player.Instance.Position.Z < near));
        var run = Scene.First<QuickRun>()!;
        (run.boss, run.area) = (boss, BossBook.All[boss].World);
    }
}
