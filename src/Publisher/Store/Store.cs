using System.Globalization;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>A store in which no real money is paid. It remembers every order until the game has delivered it.</summary>
public sealed class Store
{
    const string File = "orders.json";

    readonly LocalPublisher publisher;
    readonly Catalogue catalogue;
    readonly Kept<OrderBook> orders;
    internal Store(LocalPublisher publisher, Catalogue catalogue)
    {
        (this.publisher, this.catalogue) = (publisher, catalogue);
        orders = publisher.Keep<OrderBook>(File);
        Promotions = new Promotions(publisher, this, catalogue);
    }

    public IReadOnlyList<Order> Orders => orders.Value.Orders;
    public Promotions Promotions { get; }

    /// <summary>How much of the player's test money for this month is left.</summary>
    public double MoneyLeft =>
        Math.Round(Math.Max(0, publisher.Rules.PlayMoneyAMonth - orders.Value.Orders.Where(IsOfThisMonth).Sum(static order => order.Price)), 2);

    bool IsOfThisMonth(Order order) => publisher.ToHere(order.Paid) is var paid && (paid.Year, paid.Month) == (publisher.Here.Year, publisher.Here.Month);

    /// <summary>Sends all products. The game may have been closed before it could deliver some orders, so those are sent again too.</summary>
    public void RequestProducts(Address to)
    {
        Offer(catalogue.All, to);
        if (!publisher.Rules.Network) return;
        foreach (var order in orders.Value.Orders)
            if (order.Delivered is null && (order.Account == "" || order.Account == publisher.Accounts.UserId))
                publisher.Answers.Send(to, ResultType.Payment, (int)PayResult.Paid, Payment(order));
    }

    public void RequestProduct(string id, Address to) => Offer(catalogue.Find(id) is { } product ? [product] : [], to);

    public void Purchase(string id, string extra, Address to)
    {
        if (catalogue.Find(id) is { } product && publisher.Rules.Network)
            publisher.Windows.Show(new PurchaseWindow(product, MoneyLeft, result => Finish(product, extra, result, to)));
        else publisher.Answers.Send(to, ResultType.Payment, (int)PayResult.Failed, Payment(new Order { ProductId = id, Extra = extra }));
    }

    /// <summary>The game reports that it has delivered these orders.</summary>
    public void Deliver(IReadOnlyList<string> ids, Address to)
    {
        string? unknown = null;
        foreach (string id in ids)
            if (orders.Value.Orders.Find(order => order.Id == id) is { } order) order.Delivered ??= publisher.Now;
            else unknown = id;
        orders.Save();
        publisher.Answers.Send(to, ResultType.GoodsDelivered, unknown is null ? 1 : 0,
            unknown is null ? null : new JsonObject { ["error"] = $"there is no order {unknown}" });
    }

    /// <summary>The game reports that it could not deliver these orders. They stay open and are sent again later.</summary>
    public void KeepOpen(IReadOnlyList<string> ids, Address to) =>
        publisher.Answers.Send(to, ResultType.GoodsFailed, ids.All(id => orders.Value.Orders.Exists(order => order.Id == id && order.Delivered is null))
            ? 1 : 0);

    void Offer(IEnumerable<Product> products, Address to)
    {
        var list = new JsonArray([.. products.Select(product => Describe(product))]);
        publisher.Answers.Send(to, ResultType.Products, publisher.Rules.Network ? 1 : 0, new JsonObject { ["data"] = list });
    }

    void Finish(Product product, string extra, PayResult result, Address to)
    {
        var order = new Order { ProductId = product.Id, Extra = extra, Price = product.Price };
        // Another window may have spent the money since this one was opened.
        if (result == PayResult.Paid && order.Price > MoneyLeft) result = PayResult.Failed;
        if (result == PayResult.Paid) Write(order);
        publisher.Answers.Send(to, () => Answers.Result(ResultType.Payment, (int)Confirm(order, result), Payment(order)));
    }

    void Write(Order order)
    {
        (order.Paid, order.Account) = (publisher.Now, publisher.Accounts.UserId);
        // The id contains the time: if this file is ever lost, the numbers begin again, and the game ignores orders whose ids it already knows.
        order.Id = $"test-{order.Paid:yyyyMMddHHmmss}-{++orders.Value.Count:0000}";
        orders.Value.Orders.Add(order);
        orders.Save();
    }

    // If the order could not be written to the disk, it would be lost in a crash. So it counts as not paid.
    PayResult Confirm(Order order, PayResult result)
    {
        if (result != PayResult.Paid || publisher.Disk.IsSafe(File)) return result;
        orders.Value.Orders.Remove(order);
        orders.Save();
        return PayResult.Failed;
    }

    JsonObject Payment(Order order)
    {
        var text = new JsonObject
        {
            ["orderId"] = order.Id,
            ["channelOrderid"] = order.Id,
            ["uniformProductId"] = order.ProductId,
            ["extra"] = order.Extra,
        };
        if (catalogue.Find(order.ProductId) is { } product) text["product"] = Describe(product, order.Id);
        return text;
    }

    internal static JsonObject Describe(Product product, string order = "") => new()
    {
        ["orderId"] = order,
        ["productId"] = product.Id,
        ["marketId"] = product.Id,
        ["priceDisplay"] = product.PriceText,
        ["price"] = product.Price.ToString(CultureInfo.InvariantCulture),
        ["currency"] = product.Currency,
        ["productName"] = product.Name,
        ["description"] = product.Description,
        ["coin"] = product.Coins,
        ["ProductType"] = (int)product.Kind,
        ["extra"] = "",
    };
}

sealed class OrderBook
{
    public int Count;
    public List<Order> Orders = [];
}
