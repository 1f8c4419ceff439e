/*
 * Turns a table of days, kinds of reward and goods into records that the sign-in page can show.
 * Read picks the source, GetRewardConfig converts a day, and Of decides whether a text is an
 * amount or an id. GetDescribe later makes the words for a gift, and Check tests the game's own
 * file.
 */
using System.Text.Json;

namespace Trovano;

/// <summary>The gifts for one of the days on which the player signs in at the store 4399.</summary>
sealed record RewardConfig(string dayName, RewardInfo[] rewardInfos)
{
    const string File = "China/SignIns", Day = "day";

    static Dictionary<string, Dictionary<string, string[]>> Ours => Content.Read<Dictionary<string, Dictionary<string, string[]>>>(File);

    /// <summary>Reads the publisher's list, or the game's own if there is none. An invalid list gives no gifts at all.</summary>
    public static RewardConfig[] Read()
    {
        try
        {
            string own = OnlineParameter.Get4399ExchangeConfig();
            var days = own == "" ? Ours : Json.Read<Dictionary<string, Dictionary<string, string[]>>>(own);
            // The spread converts all days inside the try, and a JSON null becomes an empty list.
            return [.. (days ?? []).Select(static day => GetRewardConfig(day.Key, day.Value))];
        }
        catch (JsonException error)
        {
            Log.Error("The gifts for signing in cannot be read", error);
            return [];
        }
    }

    /// <summary>
    /// A key "day3" gives the name "3". Kinds that RewardType does not know are skipped without an
    /// error, and the rest of the day is kept.
    /// </summary>
    static RewardConfig GetRewardConfig(string name, Dictionary<string, string[]> data) =>
        new(name.Replace(Day, ""), [.. from kind in data where Enum.TryParse<RewardType>(kind.Key, out _)
            from goods in kind.Value select Of(Enum.Parse<RewardType>(kind.Key), goods)]);

    /// <summary>
    /// For coins and revives the text is the amount: "200" gives a rewardCount of 200. For other
    /// types it is an id, and the count is 1.
    /// </summary>
    static RewardInfo Of(RewardType type, string goods) => type is RewardType.Coin or RewardType.Relive
        ? new() { Type = type, GoodsId = goods, rewardCount = OstrixNumbersUtils.ToInt(goods) }
        : new() { Type = type, GoodsId = goods, rewardCount = 1 };

    public static string GetDescribe(RewardInfo reward) => reward.Type switch
    {
        RewardType.Coin => Texts.Format("signInsCoins", reward.rewardCount),
        RewardType.Relive => Texts.Format("signInsRevives", reward.rewardCount),
        RewardType.Animal => (AnimalManager.Instance.GetAnimalVariant(reward.GoodsId)?.Name ?? reward.GoodsId) + " x1",
        _ => "",
    };

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        foreach (var day in Content.Read<Dictionary<string, Dictionary<string, string[]>>>(path).Values)
            foreach (var (type, goods) in day)
            {
                // Stricter than Read, which would skip an unknown kind silently.
                Content.Require("reward", type, [nameof(RewardType.Animal), nameof(RewardType.Coin), nameof(RewardType.Relive)], day);
                if (type == nameof(RewardType.Animal))
                    foreach (string skin in goods) Content.Require("animal", skin, AnimalLook.AllSkins, day);
            }
    }
}
