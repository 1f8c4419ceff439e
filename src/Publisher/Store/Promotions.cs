namespace Publisher;

/// <summary>
/// The products that the store recommends on its own page: another one every thirty days. The game is told of a product until the player has
/// bought it or said no.
/// </summary>
public sealed class Promotions
{
    const int DaysBetween = 30;

    readonly LocalPublisher publisher;
    readonly Store store;
    readonly Catalogue catalogue;
    readonly Kept<PromotionBook> book;
    Product? told;

    internal Promotions(LocalPublisher publisher, Store store, Catalogue catalogue)
    {
        (this.publisher, this.store, this.catalogue) = (publisher, store, catalogue);
        book = publisher.Keep<PromotionBook>("promotions.json");
    }

    /// <summary>Tells the game what is recommended. If nothing is, there is no answer.</summary>
    public void Ask(Address to)
    {
        if (!publisher.Rules.Network || Next() is not { } product) return;
        told = product;
        publisher.Answers.Send(to, ResultType.Promotion, 1, Store.Describe(product));
    }

    /// <summary>Buys the recommended product, like any other purchase.</summary>
    public void Buy(Address to) => store.Purchase(told?.Id ?? "", "", to);

    /// <summary>Ends the recommendation, whether the player has bought the product or not.</summary>
    public void Close()
    {
        if (told is null) return;
        (book.Value.Last, book.Value.Closed) = (told.Id, publisher.Now);
        told = null;
        book.Save();
    }

    /// <summary>Sets whether a product may be recommended. One that the player already owns for good need not be.</summary>
    public void Show(string id, bool visible)
    {
        if (visible ? book.Value.Hidden.Remove(id) : book.Value.Hidden.Add(id)) book.Save();
    }

    Product? Next()
    {
        // The difference may be negative if the clock was once far ahead. That must not stop recommendations for years.
        if (publisher.PlayersDay < publisher.Rules.PromotionsFromDay
            || book.Value.Closed is { } closed && (publisher.Now - closed).Duration().TotalDays < DaysBetween)
            return null;
        string[] all = publisher.Rules.Promotions;
        int next = Array.IndexOf(all, book.Value.Last) + 1;
        return all[next..].Concat(all[..next]).Where(id => !book.Value.Hidden.Contains(id))
            .Select(catalogue.Find).FirstOrDefault(static product => product is not null);
    }

    sealed class PromotionBook
    {
        public string Last = "";
        public DateTime? Closed;
        public HashSet<string> Hidden = [];
    }
}
