using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>When the next challenge runs, its goals and their rewards.</summary>
sealed class OnlineMediumEventsData : OnlineTimeDataBase
{
    public List<Goal> events = [];

    public OnlineMediumEventsData() => useLocalTime = true;

    public sealed class Goal
    {
        /// <summary>"run&amp;30000": a row of the table and a number; or "spend&amp;few_coins": as many coins as that pack holds.</summary>
        [JsonPropertyName("event")] public string Id = "";

        /// <summary>
        /// "rewardcoinx5&amp;hat_crown|badgex5": the rewards, and after the line what the player gets in place of those that he already owns.
        /// </summary>
        public string rewards = "";

        [JsonIgnore] public string Row => Id.Split('&')[0];

        /// <summary>The number that has to be reached; 0 if the text holds none.</summary>
        [JsonIgnore] public int Target => Id.Split('&') is not [_, var much, ..] ? 0
            : int.TryParse(much, out int number) ? number
            : much.Contains("coins") ? RewardManager.Instance.GetReward(much)?.RewardCount ?? 0 : 0;

        [JsonIgnore] public List<RewardInfo> Main => Rewards(0);
        [JsonIgnore] public List<RewardInfo> InTheirPlace => Rewards(1);

        List<RewardInfo> Rewards(int place) =>
            [.. rewards.Split('&').Select(one => one.Split('|').ElementAtOrDefault(place) ?? "").Select(RewardManager.Instance.GetReward).OfType<RewardInfo>()];
    }
}
