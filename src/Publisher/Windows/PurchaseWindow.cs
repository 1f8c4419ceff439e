namespace Publisher;

/// <summary>The counter of the test store: no money moves, and a failed payment can be tried too.</summary>
public sealed class PurchaseWindow(Product product, double moneyLeft, Action<PayResult> answered) : Window
{
    public Product Product => product;

    /// <summary>Of this month's play money, before this purchase.</summary>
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
