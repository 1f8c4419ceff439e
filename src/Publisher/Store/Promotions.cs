namespace Publisher;

/// <summary>
/// What the store recommends on its own page: a product every thirty days, each in its turn. The game is told of it until the player has
/// bought it or turned it down.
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

    /// <summary>No answer while nothing is recommended.</summary>
    public void Ask(Address to)
    {
        if (!publisher.Rules.Network || Next() is not { } product) return;
        told = product;
        publisher.Answers.Send(to, ResultType.Promotion, 1, Store.Describe(product));
    }

    /// <summary>The player wants it: from here on it is a purchase like any other.</summary>
    public void Buy(Address to) => store.Purchase(told?.Id ?? "", "", to);

    /// <summary>The player is done with it, whether it was bought or not.</summary>
    public void Close()
    {
        if (told is null) return;
        (book.Value.Last, book.Value.Closed) = (told.Id, publisher.Now);
        told = null;
        book.Save();
    }

    /// <summary>What a player owns for good need not be recommended.</summary>
    public void Show(string id, bool visible)
    {
        if (visible ? book.Value.Hidden.Remove(id) : book.Value.Hidden.Add(id)) book.Save();
    }

    Product? Next()
    {
        // A clock that was once far ahead must not silence the store for years.
        if (publisher.PlayersDay < publisher.Rules.PromotionsFromDay || book.Value.Closed is { } closed && (publisher.Now - closed).Duration().TotalDays < DaysBetween) return null;
        string[] all = publisher.Rules.Promotions;
        int next = Array.IndexOf(all, book.Value.Last) + 1;
        return all[next..].Concat(all[..next]).Where(id => !book.Value.Hidden.Contains(id)).Select(catalogue.Find).FirstOrDefault(static product => product is not null);
    }

    sealed class PromotionBook
    {
        public string Last = "";
        public DateTime? Closed;
        public HashSet<string> Hidden = [];
    }
}
