using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>After which rides a membership is suggested, and how often in a player's life.</summary>
public sealed class SubscribeNotificationEndGame : OnlineDataBase
{
    const int FewestAnimals = 2;

    [JsonPropertyName("iap")] public string _subscribeId = "";
    [JsonPropertyName("show_count")] public int _maxShowCount = 2;

    /// <summary>The least seconds since the last notice, or since the game began.</summary>
    [JsonPropertyName("interval_time")] public int _maxIntervalTime = 120;

    /// <summary>The notice comes after <c>game_count</c> rides in a row that were no longer than this.</summary>
    [JsonPropertyName("run_metre")] public int _maxEndRunMetre = 800;
    [JsonPropertyName("game_count")] public int _maxEndGameCount = 2;

    int _endGameCount;

    CloudInt Shown => field ??= new("SubscribeNotificationController_" + _subscribeId, 0, PersistenceType.Latest);
    string Timer => "SubscribeNotificationController_timer_" + _subscribeId;

    public void UpdateEndGameCount(int metre) => _endGameCount = metre > _maxEndRunMetre ? 0 : _endGameCount + 1;

    public void StartEventTimer() => EventTimer.Instance.StartEventTimer(Timer);

    public bool IsCanNotification() => _endGameCount >= _maxEndGameCount && IsEnable()
        && ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= FewestAnimals && !BreedingManager.Instance.IsPendingSuccessfulBreed()
        && Shown.Value < _maxShowCount && EventTimer.Instance.TimeSinceEvent(Timer) >= _maxIntervalTime;

    public void UpdateShowCount()
    {
        Shown.Value++;
        StartEventTimer();
    }
}

/// <summary>The publisher's record of all such notices. There is only one kind.</summary>
public sealed class SubscribeNotificationData : OnlineDataBase
{
    public SubscribeNotificationEndGame? end_game;
}
