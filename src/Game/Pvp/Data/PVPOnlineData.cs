using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's settings for races, above all what their shop sells.</summary>
public sealed partial class PVPOnlineData : OnlineTimeDataBase
{
    /// <summary>Whether the five tickets from the shop can also be had for a film, once a day.</summary>
    [JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool ad5Times;

    /// <summary>Whether the guide takes its short form.</summary>
    [JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool newTutorial;

    [JsonPropertyName("hats")] public Dictionary<string, string> _hats = [];
    [JsonPropertyName("animals")] public Dictionary<string, string> _animals = [];

    [JsonIgnore] public List<PVPShopItem> hatList = [], animalList = [];

    /// <summary>Whether this publisher holds races at all.</summary>
    static readonly PerGame<bool> hasRaces = new(static () => false);

    /// <summary>The zoo's screen asks for this all the time, so the record is only looked for until it is there.</summary>
    public static bool HasRaces => hasRaces.Value || (hasRaces.Value = OnlineParameter.GetPvpData() != "");

    public static PVPOnlineData Create()
    {
        string text = OnlineParameter.GetPvpData();
        if (text != "" && Json.Object(text) is null) Log.Error("Error PVPOnlineData");
        var data = Json.Fill<PVPOnlineData>(text);
        data.Init();
        return data;
    }

    public void Init() => (hatList, animalList) = (ParseShopItems(_hats), ParseShopItems(_animals));

    public static List<PVPShopItem> ParseShopItems(Dictionary<string, string>? data) =>
        [.. (data ?? []).Select(static item => PVPShopItem.Create(item.Key, item.Value)).OfType<PVPShopItem>()];
}
