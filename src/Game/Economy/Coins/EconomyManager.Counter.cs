namespace Trovano;

// The counter runs after the balance, and ticks for each coin that comes in.
public sealed partial class EconomyManager
{
    float currentMoneyShown;
    int previousMoneyShown;

    public override void OnUpdate()
    {
        int balance = CurrentMoney;
        if (currentMoneyShown == balance) return;
        currentMoneyShown = RunningCounter.Follow(currentMoneyShown, balance);
        int shown = (int)MathF.Round(currentMoneyShown);
        if (currentMoneyShown < balance && shown > previousMoneyShown) AudioGlobal.UICounterMini();
        previousMoneyShown = shown;
        UpdateMoneyTexts();
    }
}
