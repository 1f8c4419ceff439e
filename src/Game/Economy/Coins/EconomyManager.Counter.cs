namespace Trovano;

// The number of coins on the screen runs after the real one, and ticks while it grows.
public sealed partial class EconomyManager
{
    double currentMoneyShown;
    int previousMoneyShown;

    public override void OnUpdate()
    {
        int balance = CurrentMoney;
        if (currentMoneyShown == balance) return;
        currentMoneyShown = RunningCounter.Follow(currentMoneyShown, balance);
        int shown = (int)Math.Round(currentMoneyShown);
        if (currentMoneyShown < balance && shown > previousMoneyShown) AudioGlobal.UICounterMini();
        previousMoneyShown = shown;
        UpdateMoneyTexts();
    }
}
