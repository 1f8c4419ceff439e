using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>
/// The sale of a cat and a dog who keep films between runs away. It lasts some days from a player's first start. This edition has
/// no such films, so the publisher never opens it.
/// </summary>
public sealed class EpicAnimalManager : Singleton<EpicAnimalManager>
{
    /// <summary>The day on which the game was first started.</summary>
    readonly CloudInt startTime = new("EpicCatAndDog_StartTime", 0, PersistenceType.HighestAndLatest);

    EpicAnimalOnlineData record = new();

    static int Today => EventTimer.Instance.GetCurrentDays();

    public override void OnStart()
    {
        record = OnlineParameter.Record<EpicAnimalOnlineData>(OnlineParameConstants.EPIC_ANIMAL_DATA);
        if (startTime.Value == 0) startTime.Value = Today;
    }

    public bool IsEnable() => record.IsEnable();
    public bool IsInTimeLimit() => Today - record.TimeLimit < startTime.Value;
}

public sealed class EpicAnimalOnlineData : OnlineDataBase
{
    /// <summary>In days.</summary>
    [JsonPropertyName("timeLimit")]
    public int TimeLimit;
}
