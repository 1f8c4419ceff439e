/*
 * Opens the two pages of the boss window in a zoo with one boss and a stock of trophies prepared.
 */
namespace Trovano;

sealed class SpecialBossScenes : GameScenes
{
    [Scene] void BossOfTheDay() => Open(static () => SpecialBossManager.Instance.uIController.ShowSpecialBossMainUI());
    [Scene] void BossExchange() => Open(static () => SpecialBossManager.Instance.uIController.ShowExchange());

    void Open(Action open)
    {
        OpenZoo(22, 3);
        OnBoard((4, () =>
        {
            // Has to come before open, because the hunt page picks its boss from this list when it
            // is created.
            SpecialBossManager.Instance.dailyOnlineData.Animals = [new() { Id = "ostrichsp0", Hours = 24 }];
            SpecialBossManager.Instance.AddPresent(430, isIap: true);
            open();
        }));
        Seconds = 8;
    }
}
