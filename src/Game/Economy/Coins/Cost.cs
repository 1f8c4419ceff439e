namespace Trovano;

/// <summary>
/// A price that was earned by play: coins, badges, diamonds. Its button is green only as long as the player can pay it, and his purse may
/// change while he looks.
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
        /// <param name="purse">What the player has of that; coins, unless it is told.</param>
        /// <param name="words">On the button, if there is more than the price.</param>
        public GameObject Costs(int price, Func<int>? purse = null, string? words = null)
        {
            button.Label.Value = words ?? $"{price:N0}";
            button.GetOrAdd<Cost>().Be(price, purse ?? coins);
            return button;
        }
    }
}
