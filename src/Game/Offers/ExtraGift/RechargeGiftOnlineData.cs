using System.Globalization;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's record: for a few days, a purchase that is large enough brings an extra gift.</summary>
public sealed class RechargeGiftOnlineData : OnlineTimeDataBase
{
    const int LettersOfACurrency = 3;

    /// <summary>A row of the table and its amount, like "rewardcoinx10".</summary>
    [JsonPropertyName("data")] public List<string?> data = [];

    /// <summary>"4.99", or "4.99-INR399" with another amount for one currency.</summary>
    [JsonPropertyName("price"), JsonConverter(typeof(PlainTextJsonConverter))] public string price = "";

    [JsonIgnore] public IEnumerable<string> RewardList => data.OfType<string>().Where(static entry => entry != "");
    [JsonIgnore] public double Price => Number(price.Split('-')[0]);
    [JsonIgnore] public string SpecialCurrency => Special is { Length: >= LettersOfACurrency } ? Special[..LettersOfACurrency] : "";
    [JsonIgnore] public double SpecialPrice => Special is { Length: >= LettersOfACurrency } ? Number(Special[LettersOfACurrency..]) : 0;

    /// <summary>The name of the period.</summary>
    [JsonIgnore] public string DateValue => startTimeStr + "+" + endTimeStr;

    string? Special => price.Split('-').ElementAtOrDefault(1);

    static double Number(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out double number) ? number : 0;

    /// <summary>The record as a text. It is saved for a gift that was earned, so that the gift outlives its period.</summary>
    public string GetSaveValue() =>
        string.Create(CultureInfo.InvariantCulture, $"{startTimeStr}/{endTimeStr}/{Region}/{(IsOpen ? "on" : "off")}/{Price}/{string.Join('=', RewardList)}");

    public static RechargeGiftOnlineData LoadFormData(string text) =>
        text.Split('/') is not [var start, var end, var region, var open, var price, .. var rest] ? new() : new()
        {
            startTimeStr = start, endTimeStr = end, Region = region, IsOpen = open == "on", price = price,
            data = [.. rest.FirstOrDefault("").Split('=', StringSplitOptions.RemoveEmptyEntries)],
        };
}
