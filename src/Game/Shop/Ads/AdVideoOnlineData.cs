using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Which features may offer films of their own, and how much breeding time one film saves.</summary>
public sealed class AdVideoOnlineData
{
    const int TwoHours = 7200;

    readonly Dictionary<AdvertLogicType, OnlineDataBase> _adVideoDict = [];
    int reduceBreedingTime = TwoHours;

    public static AdVideoOnlineData Create()
    {
        var data = new AdVideoOnlineData();
        foreach (var (key, value) in Json.Object(OnlineParameter.GetAdVideoOptData()) ?? [])
        {
            if (value is not JsonObject record || OnlineAdvertLogicData.GetAdvertLogicType(key) is var type && type == AdvertLogicType.Unknown) continue;
            data._adVideoDict[type] = Json.Fill<OnlineDataBase>(Json.Write(record));
            if (type == AdvertLogicType.breeding && record.ContainsKey("reduce_time")) data.reduceBreedingTime = record.Whole("reduce_time");
        }
        return data;
    }

    public bool IsEnable(AdvertLogicType type) => _adVideoDict.GetValueOrDefault(type)?.IsEnable() == true;

    /// <summary>The breeding time that a film saves, in seconds.</summary>
    public int GetReduceBreedingTime() => reduceBreedingTime;
}
