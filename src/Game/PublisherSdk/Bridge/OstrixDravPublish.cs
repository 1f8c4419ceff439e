/*
 * Gives the game short calls for the publisher's achievements, leaderboards, cloud files and
 * links. Saving and loading pass OstrixDravSDK.Receiver, so they need a started SDK, and their
 * results come to its cloud delegates.
 */
namespace Trovano;

/// <summary>What the publisher keeps for the player: achievements, best results and cloud files.</summary>
public static class OstrixDravPublish
{
    public static void achievementsOpen() => PublisherLink.Publisher.Achievements.Open();
    public static void achievementsUnlock(string id) => PublisherLink.Publisher.Achievements.Unlock(id);
    public static void leaderboardsOpen() => PublisherLink.Publisher.Leaderboards.Open();
    public static void updateScore(string scoreId, long score) => PublisherLink.Publisher.Leaderboards.Submit(scoreId, score);

    public static void saveToCloud(string name, string value) => PublisherLink.Publisher.Cloud.Save(name, value, OstrixDravSDK.Receiver);
    /// <summary>
    /// Deleting is the same call as saving an empty text, so an empty text cannot be kept as a
    /// value of its own.
    /// </summary>
    public static void DeleteFromCloud(string name) => saveToCloud(name, "");
    public static void loadToCloud(string name) => PublisherLink.Publisher.Cloud.Load(name, OstrixDravSDK.Receiver);

    /// <summary>
    /// Tells whether there is a link to show. With an empty link ShowMoreGame does nothing, because
    /// openWebPage ignores it.
    /// </summary>
    public static bool SwitchMoreGame() => PublisherLink.Publisher.Rules.MoreGamesLink.Length > 0;
    public static void ShowMoreGame() => OstrixDravUtils.openWebPage(PublisherLink.Publisher.Rules.MoreGamesLink);
    public static void OpenCommunity() => OstrixDravUtils.openWebPage(PublisherLink.Publisher.Rules.CommunityLink);
}
