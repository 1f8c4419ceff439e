/*
 * Builds made-up answers of the server, which ClanScenes puts on the screens: a clan, its
 * missions, a tournament, messages, cards and friends. Names, faces and scores are worked out from
 * a running number, so the same arguments give the same people. Some values must agree with each
 * other: clan 1001 is the player's own in Full and in Place, and member 3 is the player in Full
 * and Young.
 */
namespace Trovano;

/// <summary>A clan as full as one can be, with the longest names, for scenes.</summary>
static class ClanSamples
{
    static readonly string[] names =
        ["[en]Barnaby Maximus", "[de]Krümel 27", "[ja]しまうま", "[en]<size=400>Ada", "[ar]فارس الغروب",
            "[ru]Весёлый Жираф", "[en]Pip", "[zh-CN]斑马骑士", "[fr]Zoé", "[ko]기린 친구 42"];

    /// <summary>
    /// Starts again after the ten names: 3 and 13 give the same one, and message type 104 gets
    /// names[4]. The number must not be negative.
    /// </summary>
    static string Name(int who) => names[who % names.Length];
    /// <summary>
    /// Gives avatar0001 to avatar0012: 11 becomes avatar0012, and 12 starts again at avatar0001.
    /// </summary>
    static string Face(int who) => $"avatar{who % 12 + 1:D4}";

    /// <summary>
    /// Member 3 is the player, with the real gameUserId as it is at the time of the call; the
    /// others get 100000 and up. The flag makes either member 3 or member 0 the leader, so there is
    /// exactly one. Contributions fall along the list by whole division: 184,200 for the first,
    /// 46,050 for member 3. The count of 20 must match the length of the list.
    /// </summary>
    public static PlayerClanInfoList Full(bool leads) => new()
    {
        isHaveClan = 1, clanId = 1001, clanName = "Savannenfüchse & Cie.",
        clanAvatar = "clanavatar0014", description = "Zebras first, homework second, and one more ride!",
        memberCount = 20, limit = 20, score = 1_245, clanRank = 7, isLeader = leads ? 1 : 0, isHaveMessage = 1,
        memberList =
        [
            .. Enumerable.Range(0, 20).Select(who => new ClanMemberItemData
            {
                name = who == 3 ? "[en]You" : Name(who), avatar = Face(who),
                gameUserId = who == 3 ? PVPManager.Instance.userData.gameUserId : $"{100_000 + who}", isLeader = who == (leads ? 3 : 0) ? 1 : 0,
                missionDistanceContribution = 184_200 / (who + 1), missionSwitchAnimalContribution = 812 / (who + 1),
                pvpScoreContribution = 96 / (who + 1), secPastSinceLastLogin = who * 9_000,
            }),
        ],
    };

    /// <summary>The same clan right after it was founded, with a single member.</summary>
    public static PlayerClanInfoList Young
    {
        // Builds a new clan at each call, so cutting down its list does not touch another sample.
        get
        {
            // The player must lead here, as the only member left is the one at index 3. The right
            // side is evaluated first, so that index still refers to the full list.
            var clan = Full(leads: true);
            (clan.memberCount, clan.memberList) = (1, [clan.memberList[3]]);
            return clan;
        }
    }

    /// <summary>
    /// The flag changes only the mission of type 3, from 410 to the full 620. Type 2 is at its goal
    /// either way, and types 1 and 5 stay below theirs. The times are in seconds: the week began 25
    /// hours ago and has three days left.
    /// </summary>
    public static ClanMissionData Missions(bool done) => new()
    {
        isHaveMission = true, eventId = 52, count = 4, rewards = "rewardcoinx8",
        distanceContribution = 48_200, switchAnimalContribution = 214, pvpScoreContribution = 36,
        startTimestamp = 1, endTimestamp = 2, timeToStart = -90_000, timeToEnd = 3 * SecondsIn.Day,
        list =
        [
            Mission(1, Area.None, 160_000, 98_400), Mission(3, Area.Savannah, 620, done ? 620 : 410),
            Mission(2, Area.None, 1_150, 1_150), Mission(5, Area.None, 120, 64, mode: 2),
        ],
    };

    /// <summary>
    /// The id comes from the type (type 3 gives 523), so a type may appear only once in a list.
    /// ClanAims.ModeOf turns mode 2 into PVP and the default 1 into Normal.
    /// </summary>
    static ClanMissionItemData Mission(int type, Area scene, int goal, int progress, int mode = 1) =>
        new() { missionId = 520 + type, modeValue = mode, typeValue = type, scene = scene, goal = goal, progress = progress };

    /// <summary>
    /// Round 0 has not begun: it starts in a day, and the clan has rank 0 and score -1. Later
    /// rounds began 50,000 seconds ago and put the clan second with 48,200. Round 4 lists 8 clans,
    /// the others 24. With over, the end lies an hour back and a prize can be claimed, so combine
    /// it with a round above 0.
    /// </summary>
    public static TournamentInfoData Tournament(int round, int entered = 1, bool over = false) => new()
    {
        isOn = 1, tournamentId = 52, round = round, mode = 1, type = 1, enrollInStatus = entered,
        secToStart = round == 0 ? SecondsIn.Day : -50_000, secToEnd = over ? -3_600 : 200_000,
        secToRoundStart = round == 0 ? SecondsIn.Day : -9_000, secToRoundEnd = over ? -3_600 : 31_000,
        rewardsInfo = new() { claimStatus = over ? 1 : 0, rank = over ? "second" : "", totalList = Prizes },
        leaderboardInfo = new()
        {
            selfRank = round == 0 ? 0 : 2, selfScore = round == 0 ? -1 : Place(2).score, list = [.. Enumerable.Range(1, round == 4 ? 8 : 24).Select(Place)]
        },
    };

    static TournamentTotalRewardData Prizes => new()
    {
        first = "rewardcoinx12,badgex5,buff_clandiscount",
        second = "rewardcoinx8,badgex3,buff_clandiscount",
        third = "rewardcoinx5,buff_clandiscount",
        fourth = "rewardcoinx5,buff_clandiscount"
    };

    /// <summary>
    /// Places count from 1, since 0 would divide by zero. Place 2 is the player's clan, with the id
    /// and name used in Full. The five names repeat, so place 7 has that name too, but the id 7.
    /// </summary>
    public static TournamentRankItemData Place(int place) => new()
    {
        clanId = place == 2 ? 1001 : place, rank = place, score = 96_400 / place, clanAvatar = $"clanavatar{place % 24 + 1:D4}",
        clanName = new[] { "River Rangers", "Savannenfüchse & Cie.", "空の動物園", "Les Lève-tôt", "أصدقاء الزرافة" }[(place - 1) % 5],
    };

    /// <summary>
    /// The type also serves as id and picks the name and face: 999 gives names[9] and avatar0004.
    /// </summary>
    public static ClanMessageList Messages => new()
    {
        requestJoinList = [new() { requestId = 1, name = Name(0), avatar = Face(0) }, new() { requestId = 2, name = Name(3), avatar = Face(4) }],
        applySendInvitationList = [new() { applyId = 3, applyUserName = Name(1), targetUserName = Name(5), targetUserAvatar = Face(6) }],
        normalMessageList = [.. new[] { 100, 101, 102, 103, 104, 999 }.Select(static type => new NormalMessageItemData
        {
            messageId = type, type = type, infoUserName = Name(type), infoUserAvatar = Face(type)
        })],
    };

    public static ClanNotificationItemData Card(int type) => new()
    {
        type = type, inviteId = type, sendUserName = Name(type), sendUservatar = Face(type), clanName = "Savannenfüchse & Cie.", clanAvatar = "clanavatar0014"
    };

    /// <summary>
    /// Numbers divisible by 3 have no clan: Friend(3) gets an empty clan name and clan id 0, and a
    /// score of 350.
    /// </summary>
    public static FriendItemData Friend(int who) => new()
    {
        name = Name(who),
        avatar = Face(who),
        friendGameUserId = $"{who}",
        clanName = who % 3 == 0 ? "" : "Lasso Legends",
        clanAvatar = "clanavatar0007",
        clanId = who % 3,
        score = 1_400 / (who + 1),
        secPastSinceLastLogin = who * 7_000
    };
}
