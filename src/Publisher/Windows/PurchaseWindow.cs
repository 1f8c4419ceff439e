namespace Publisher;

/// <summary>The counter of the test store: no money moves, and a failed payment can be tried too.</summary>
public sealed class PurchaseWindow(Product product, Action<PayResult> answered) : Window
{
    public Product Product => product;

    public void Pay() => Answer(PayResult.Paid);
    public void Cancel() => Answer(PayResult.Cancelled);
    public void Fail() => Answer(PayResult.Failed);

    void Answer(PayResult result)
    {
        if (Close()) answered(result);
    }
}
