using System.Text.RegularExpressions;
using Publisher;

namespace Game.Tests.Showing;

/// <summary>Whether the store's counter names the same goods as the page that led there.</summary>
static partial class Prices
{
    [GeneratedRegex("[0-9][0-9,]*")]
    private static partial Regex Number { get; }

    public static string? Trouble()
    {
        var prices = Scene.Root.All<ShopRefresh>()
            .Where(static price => price is { Object.Shown: true, purchaseId: not "", buyButton: { Object.Shown: true, Interactable: true } }).ToArray();
        foreach (var price in prices)
        {
            var told = Around(price.Object);
            price.buyButton!.Click.Invoke();
            for (int frame = 0; frame < 5; frame++) Loop.Frame();
            // A product that the store recommends is paid for on a page of its own, which no scene shows.
            if (PublisherLink.Publisher.Windows.Top is not PurchaseWindow counter) continue;
            var panel = PublisherScreens.Instance.Object.Find("Canvas/Purchase/Panel")!;
            string name = panel.Find("Name")!.Get<Text>()!.Value;
            string[] amounts = [.. panel.Find("Ware/Goods")!.All<Text>().Select(static text => text.Value).Where(static words => Number.IsMatch(words))];
            counter.Cancel();
            for (int frame = 0; frame < 5; frame++) Loop.Frame();
            if (told.Any(static words => !Number.IsMatch(words)) && !told.Any(words => words.Contains(name, StringComparison.Ordinal)))
                return $"the counter calls {price.purchaseId} \"{name}\", and its page {Quoted(told)}";
            if (amounts.FirstOrDefault(one => !told.Any(words => IsTold(one, words)) && !IsABonus(one, price.purchaseId)) is { } silent)
                return $"the counter promises \"{silent}\" with {price.purchaseId}, and its page {Quoted(told)}";
        }
        return null;
    }

    /// <summary>The counter may write "x1,500" where the page writes "+1,500".</summary>
    static bool IsTold(string amount, string words) => Number.Matches(words).Any(other => other.Value == Number.Match(amount).Value);

    /// <summary>Not every page has room for the badges that come with each purchase.</summary>
    static bool IsABonus(string amount, string product) => amount == $"x{BadgeManager.Instance.ShownWith(product)}";

    static string Quoted(IEnumerable<string> words) => string.Join(", ", words.Select(static one => $"\"{one}\""));

    /// <summary>All texts on the card of a price, or on the whole page if it sells one thing only.</summary>
    static List<string> Around(GameObject price)
    {
        for (var card = price.Parent; card is not null; card = card.Parent)
        {
            var told = card.All<Text>().Where(text => text is { Object.Shown: true, Value: not "" } && !text.Object.IsIn(price))
                .Select(static text => text.Value).ToList();
            if (told.Count > 0) return told;
        }
        return [];
    }

    static bool IsIn(this GameObject part, GameObject whole)
    {
        for (var at = part; at is not null; at = at.Parent)
            if (at == whole) return true;
        return false;
    }
}
