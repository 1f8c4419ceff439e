namespace Trovano;

sealed class SpecialBossScenes : RideScenes
{
    [Scene] void BossOfTheDay() => Open(static () => SpecialBossManager.Instance.uIController.ShowSpecialBossMainUI());
    [Scene] void BossExchange() => Open(static () => SpecialBossManager.Instance.uIController.ShowExchange());

    void Open(Action open) => Ride(4, () =>
    {
        SpecialBossManager.Instance.dailyOnlineData.Animals = [new() { Id = "ostrichsp0", Hours = 24 }];
        SpecialBossManager.Instance.AddPresent(430, isIap: true);
        open();
    });
}
