using System.Globalization;

namespace Trovano;

/// <summary>One thing that a subscription makes better, and how it meets what others add to the same.</summary>
public sealed record SubscribeAddModel(SubscribePlusType Type, SubscribeAddType AddType, int Value)
{
    /// <summary>None for a text that is not written like "AddBreedingItem Combine 1".</summary>
    public static SubscribeAddModel? Parse(string text) =>
        text.Split(' ') is [var type, var way, var amount] && Enum.TryParse(type, out SubscribePlusType plus) && Enum.TryParse(way, out SubscribeAddType add)
            && int.TryParse(amount, CultureInfo.InvariantCulture, out int value) ? new(plus, add, value) : null;
}
