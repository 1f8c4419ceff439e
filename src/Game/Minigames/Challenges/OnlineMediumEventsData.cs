using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>When the next challenge runs, its goals, and what they bring.</summary>
sealed class OnlineMediumEventsData : OnlineTimeDataBase
{
    public List<Goal> events = [];

    public OnlineMediumEventsData() => useLocalTime = true;

    public sealed class Goal
    {
        /// <summary>"run&amp;30000": a row of the table, and how much of it; or "spend&amp;few_coins", as many as that pack holds.</summary>
        [JsonPropertyName("event")] public string Id = "";

        /// <summary>"rewardcoinx5&amp;hat_crown|badgex5": all of them, and what comes in place of those that the player has.</summary>
        public string rewards = "";

        [JsonIgnore] public string Row => Id.Split('&')[0];

        /// <summary>0 if nobody knows how much.</summary>
        [JsonIgnore] public int Target => Id.Split('&') is not [_, var much, ..] ? 0
            : int.TryParse(much, out int number) ? number
            : much.Contains("coins") ? RewardManager.Instance.GetReward(much)?.RewardCount ?? 0 : 0;

        [JsonIgnore] public List<RewardInfo> Main => Rewards(0);
        [JsonIgnore] public List<RewardInfo> InTheirPlace => Rewards(1);

        List<RewardInfo> Rewards(int place) =>
            [.. rewards.Split('&').Select(one => one.Split('|').ElementAtOrDefault(place) ?? "").Select(RewardManager.Instance.GetReward).OfType<RewardInfo>()];
    }
}
