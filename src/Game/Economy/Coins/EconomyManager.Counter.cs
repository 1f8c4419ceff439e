namespace Trovano;

// The counter runs after the balance, faster the further it is behind, and ticks for each coin that comes in.
public sealed partial class EconomyManager
{
    const float PartPerFrame = 0.075f, LeastPerFrame = 0.15f;

    float currentMoneyShown;
    int previousMoneyShown;

    public override void OnUpdate()
    {
        int balance = CurrentMoney;
        if (currentMoneyShown == balance) return;
        float behind = balance - currentMoneyShown;
        float step = MathF.Max(MathF.Abs(behind) * PartPerFrame, LeastPerFrame);
        currentMoneyShown = MathF.Abs(behind) <= step ? balance : currentMoneyShown + MathF.CopySign(step, behind);
        int shown = (int)MathF.Round(currentMoneyShown);
        if (currentMoneyShown < balance && shown > previousMoneyShown) AudioGlobal.UICounterMini();
        previousMoneyShown = shown;
        UpdateMoneyTexts();
    }
}
