namespace Trovano;

/// <summary>Something that a membership adds, and how it is combined with what other memberships add to the same.</summary>
public sealed record SubscribeAddModel(SubscribeAddType AddType, string Text)
{
    public int Value => OstrixNumbersUtils.ToInt(Text);

    /// <summary>Reads a text like "Combine|1".</summary>
    [Example("Combine|1")]
    public static SubscribeAddModel Parse(string text) =>
        text.Split('|') is [var way, var amount] && Enum.TryParse(way, out SubscribeAddType add) && Enum.IsDefined(add)
            ? new(add, amount)
            : throw new FormatException($"\"{text}\" has to be how and how much, such as \"Combine|1\" or \"Replace|-20\"");
}
