namespace Trovano;

/// <summary>
/// A price in coins, badges or diamonds. Its button is green as long as the player can pay it, which may change while he looks at it.
/// </summary>
public sealed class Cost : Component
{
    int price;
    Func<int> purse = null!;

    internal void Be(int price, Func<int> purse)
    {
        (this.price, this.purse) = (price, purse);
        OnUpdate();
    }

    public override void OnUpdate()
    {
        var hue = purse() >= price ? Hue.Green : Hue.Grey;
        if (Get<ButtonLook>() is { } look && look.Hue != hue) look.Hue = hue;
    }
}

static class CostParts
{
    static readonly Func<int> coins = static () => EconomyManager.Instance.CurrentMoney;

    extension(GameObject button)
    {
        /// <param name="purse">How much the player has of that currency. Coins if left out.</param>
        /// <param name="words">The button's text if it says more than the price.</param>
        public GameObject Costs(int price, Func<int>? purse = null, string? words = null)
        {
            button.Label.Value = words ?? $"{price:N0}";
            button.GetOrAdd<Cost>().Be(price, purse ?? coins);
            return button;
        }
    }
}
