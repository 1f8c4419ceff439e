using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>What the publisher says about races, above all what their shop has.</summary>
public sealed partial class PVPOnlineData : OnlineTimeDataBase
{
    /// <summary>The five tickets that the shop sells may also be had for a film, once a day.</summary>
    public bool ad5Times;

    /// <summary>The guide takes its short way.</summary>
    public bool newTutorial;

    [JsonPropertyName("hats")] public Dictionary<string, string> _hats = [];
    [JsonPropertyName("animals")] public Dictionary<string, string> _animals = [];

    [JsonIgnore] public List<PVPShopItem> hatList = [], animalList = [];

    /// <summary>Whether this publisher holds races at all.</summary>
    static readonly PerGame<bool> hasRaces = new(static () => false);

    /// <summary>The zoo's screen asks all the time, so the record is looked for until it is there, and then no more.</summary>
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
