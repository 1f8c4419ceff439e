namespace Publisher;

/// <summary>The till of the test store. No real money is paid, and the player can also try out a payment that fails.</summary>
public sealed class PurchaseWindow(Product product, double moneyLeft, Action<PayResult> answered) : Window
{
    public Product Product => product;

    /// <summary>The test money left for this month, before this purchase.</summary>
    public double MoneyLeft => moneyLeft;

    public bool CanPay => product.Price <= moneyLeft;

    public void Pay()
    {
        if (CanPay) Answer(PayResult.Paid);
    }

    public void Cancel() => Answer(PayResult.Cancelled);
    public void Fail() => Answer(PayResult.Failed);

    void Answer(PayResult result)
    {
        if (Close()) answered(result);
    }
}
