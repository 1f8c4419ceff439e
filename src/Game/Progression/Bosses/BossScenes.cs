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

    void Hunt(int boss)
    {
        const float near = 24;
        Ride(7, static () => FreezeWhen(static () => Scene.First<BossCall>() is { } call && call.boss.state != AnimalState.waitingForRecycle && call.Position.Z - Player.Instance.Position.Z < near));
        var run = Scene.First<QuickRun>()!;
        (run.boss, run.area) = (boss, BossBook.All[boss].World);
    }
}
