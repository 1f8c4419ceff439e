namespace Trovano;

public sealed class CoinCounterUI : RunningCounter
{
    const int FewestLetters = 3, MostLetters = 8;
    const float LetterWidth = 17;

    public Text? coinText;

    /// <summary>The counter grows with its number. This is the width that it needs for everything else.</summary>
    public float RoomForIcon = 66;

    int onTheirWay;

    protected override int Amount => Math.Max(EconomyManager.Instance.CurrentMoney - onTheirWay, 0);

    /// <summary>Leaves out so many coins until the player has seen them fly into the purse.</summary>
    public void WaitFor(int coins)
    {
        onTheirWay = coins;
        Jump();
    }

    public void TakeThemIn() => onTheirWay = 0;

    protected override void Refresh(double shown)
    {
        if (!coinText.Alive) return;
        int coins = (int)shown;
        coinText.Write($"{coins:n0}");
        int digits = coins < 10 ? 1 : (int)MathF.Log10(coins) + 1;
        Object.Rect.SetSize(width: RoomForIcon + Math.Clamp(digits + (digits - 1) / 3, FewestLetters, MostLetters) * LetterWidth);
    }
}
