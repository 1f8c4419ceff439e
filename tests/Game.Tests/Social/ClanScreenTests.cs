/*
 * Plays the clans' windows and cards as a player would: a test opens a window or hands
 * clanSystemNotification a list, presses buttons found by their path, and reads the screen, the
 * toast or the purse. Tests that talk to the server log in first, while those that only ask for a
 * text just enter the zoo. Windows take some frames to close, so one that is closing counts as
 * gone. Cards hang on the object of uiAnim and are told apart by name: "Notice", "Invitation" and
 * "JoinAnswer".
 */
namespace Game.Tests.Social;

public class ClanScreenTests : ClanGame
{
    static CreateClanPanel Open()
    {
        var panel = new GameWindow("Clan/CreateClanPanel").Open<CreateClanPanel>()!;
        panel.Show();
        Frames(2);
        return panel;
    }

    /// <summary>
    /// Sets the whole text at once, not letter by letter, so the fields have to keep their limits
    /// for a text set in this way too.
    /// </summary>
    static void Write(CreateClanPanel panel, string name, string about = "")
    {
        panel.Object.Find("Panel/Name")!.Get<TextField>()!.Value = name;
        panel.Object.Find("Panel/About")!.Get<TextField>()!.Value = about;
    }

    /// <summary>
    /// Calls the click itself, without a touch on the screen, so it proves nothing about whether
    /// something else covers the button.
    /// </summary>
    static void Press(GameObject screen, string button) => screen.Find(button)!.Get<Button>()!.Click.Invoke();

    /// <summary>
    /// The first case lies exactly on both limits. The second is over them and still founds a clan,
    /// since the fields cut the text. The third has no name and must be refused.
    /// </summary>
    [Theory]
    [InlineData(20, 50, ""), InlineData(28, 60, ""), InlineData(0, 0, "clan_msg_emptyname")]
    public void No_more_is_written_than_a_name_of_twenty_letters_and_a_description_of_fifty(int name, int about, string trouble)
    {
        LogIn();
        var panel = Open();
        // No letters means three blanks here, because a name of blanks alone has to be refused
        // like an empty one.
        Write(panel, name == 0 ? "   " : new string('a', name), new string('b', about));
        Assert.All([("Name", 20), ("About", 50)],
            field => Assert.InRange(panel.Object.Find("Panel/" + field.Item1)!.Get<TextField>()!.Value.Length, 0, field.Item2));
        Press(panel.Object, "Panel/Free");
        Frames(30);
        // The panel goes away exactly when there was no trouble. After a refusal it has to stay
        // open, so that the name can be mended.
        Assert.Equal(trouble == "", Scene.First<CreateClanPanel>() is null or { IsClosing: true });
        if (trouble != "") Assert.Equal(Texts.Get(trouble), Toast());
    }

    [Fact]
    public void The_first_clan_is_free_and_a_later_one_is_paid_when_the_server_agrees()
    {
        LogIn();
        // Enough for the second clan. The purse is read only afterwards, so this gift does not
        // disturb the sums below.
        EconomyManager.Instance.EarnMoney(1_000_000, "", "");
        int coins = EconomyManager.Instance.CurrentMoney;
        var first = Open();
        Write(first, "River Giants");
        Press(first.Object, "Panel/Free");
        // The counter moves on when a clan has been founded, to 2 with the first and to 3 with the
        // second, so waiting for it means waiting for the server's yes.
        PlayUntil(static () => CreateClanPanel.CreateClanTimers.Value == 2, atMost: 5);
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
        Ask("leaveClan");

        // The price is families times the sum of all ticket costs times 5: with 3 families and a
        // sum of 200 it is 3000, written "3,000" on the button.
        int cost = ZooManager.Instance.GetFamilyCount(ZooManager.Instance.GetPassengerCount()) * ZooManager.Instance.GetTotalTicketCost(false) * 5;
        var second = Open();
        Assert.Equal($"{cost:N0}", second.Object.Find("Panel/Cost")!.Label.Value);
        Write(second, "Lasso Legends");
        Press(second.Object, "Panel/Cost");
        Frames(60);
        // The name is taken, so the server refuses and nothing may be paid. The same panel then
        // serves for the next try.
        Assert.Equal((coins, Texts.Get("clan_msg_nameexisted")), (EconomyManager.Instance.CurrentMoney, Toast()));
        Write(second, "Lasso Giants");
        Press(second.Object, "Panel/Cost");
        PlayUntil(static () => CreateClanPanel.CreateClanTimers.Value == 3, atMost: 5);
        Assert.Equal(coins - cost, EconomyManager.Instance.CurrentMoney);
        NothingWentWrong();
    }

    [Fact]
    public void One_touch_on_join_and_a_card_says_that_he_is_in()
    {
        LogInWithAPet();
        UIZoo.ShowClan();
        PlayUntil(static () => Scene.First<ClanItem>() is not null, atMost: 5);
        Press(Scene.First<ClanItem>()!.Object, "Join");
        // The leader has to say yes first. JoinAClan lets 81 seconds pass for that, so the wait
        // here must be longer.
        PlayUntil(static () => UIController.Instance.uiAnim!.Object.Find("JoinAnswer") is not null, atMost: 100);
        PlayUntil(static () => Pvp.userData.ClanId > 0 && Pvp.clanMissionController.IsMissionRunning(), atMost: 5);
        // The card about the new clan closes by itself, because he is looking at that clan already.
        PlayUntil(static () => UIController.Instance.uiAnim!.Object.Find("JoinAnswer") is null, atMost: 6);
        NothingWentWrong();
    }

    [Fact]
    public void The_enter_key_does_nothing_that_cannot_be_taken_back()
    {
        LogIn();
        bool left = false;
        // The callback belongs to the button "Yes", so left turns true only if the question was
        // really answered with yes.
        Pvp.ui.ShowConfirmUI("", "", () => left = true);
        Frames(30);
        Input.Feed(Key.Enter, true);
        Frames(1);
        Input.Feed(Key.Enter, false);
        Frames(30);
        // The enter key closes the question, but as a no.
        Assert.Equal((false, true), (left, Scene.First<ClanConfirmUI>() is null or { IsClosing: true }));
    }

    [Fact]
    public void Five_cards_at_most_and_an_invitation_only_once()
    {
        LogIn();
        var hud = UIController.Instance.uiAnim!.Object;
        int Cards(string name) => ChildrenOf(hud).Count(child => child.Name == name);
        // Type 4 becomes a "Notice" and type 5 an "Invitation". The inviteId tells whether a card
        // has been shown before.
        ClanNotificationItemData Card(int type, int id) => new() { type = type, inviteId = id, sendUserName = "Pip", clanName = "River Rangers" };
        Pvp.clanSystemNotification.Show(new() { count = 7, list = [.. Enumerable.Range(1, 7).Select(id => Card(4, id))] });
        Assert.Equal(5, Cards("Notice"));
        // The same invitation comes with each of three polls, as it would while it stays
        // unanswered, and must give one card.
        for (int poll = 0; poll < 3; poll++) Pvp.clanSystemNotification.Show(new() { count = 9, list = [Card(5, 42)] });
        Assert.Equal(1, Cards("Invitation"));
        // Once the id is forgotten, the same invitation gives a new card. The first still hangs
        // there, which makes two.
        Pvp.clanSystemNotification.RemoveItemFromDic(42);
        Pvp.clanSystemNotification.Show(new() { count = 1, list = [Card(5, 42)] });
        Assert.Equal(2, Cards("Invitation"));
    }

    /// <summary>
    /// Looked up anew at each use, so it is null as soon as the card has gone.
    /// </summary>
    static GameObject? Invitation => UIController.Instance.uiAnim!.Object.Find("Invitation");

    /// <summary>
    /// Asks seven others for friendship and lets up to 14 days pass, one at a time, until an
    /// invitation hangs on the screen. If none comes, the loop just ends, and the caller fails when
    /// it presses the missing card.
    /// </summary>
    static void WaitForAnInvitation()
    {
        LogInWithAPet();
        for (int friend = 100_033; friend < 100_040; friend++) Ask("applyForFriend", "friendGameUserId", $"{friend}");
        for (int day = 0; day < 14 && Invitation is null; day++)
        {
            Pass(TimeSpan.FromDays(1));
            Pvp.clanSystemNotification.GetNotification();
            Frames(60);
        }
    }

    /// <summary>
    /// Needs an invitation on the screen and a player whom the server knows to be without a clan.
    /// Otherwise the first touch does not join.
    /// </summary>
    static void JoinHisClan()
    {
        Press(Invitation!, "Answers/Accept");
        PlayUntil(static () => Pvp.userData.ClanId > 0, atMost: 5);
        Assert.NotNull(UIController.Instance.uiAnim!.Object.Find("JoinAnswer"));
        NothingWentWrong();
    }

    [Fact]
    public void A_friend_invites_who_has_no_clan_and_one_touch_joins_his()
    {
        WaitForAnInvitation();
        JoinHisClan();
    }

    /// <summary>The game has not yet heard that another clan has taken the player in.</summary>
    [Fact]
    public void Whoever_leaves_his_clan_for_an_invitation_still_has_it()
    {
        WaitForAnInvitation();
        // Ask goes past the game's own screens, so after 81 seconds the server has him in a clan
        // while ClanId here is still 0.
        Ask("requestToJoinClan", "clanId", (int)Ask("getPlayerClanInfo")["list"]![0]!["clanId"]!);
        Pass(TimeSpan.FromSeconds(81));
        Press(Invitation!, "Answers/Accept");
        Assert.False(Pvp.userData.ClanId > 0);
        // The server knows better and does not let him in, so the game asks whether he wants to
        // leave. After the yes the invitation must still hang there, for it is accepted a second
        // time.
        PlayUntil(static () => Scene.First<ClanConfirmUI>() is not null, atMost: 5);
        Press(Scene.First<ClanConfirmUI>()!.Object, "Panel/Buttons/Yes");
        PlayUntil(static () => Scene.First<ClanConfirmUI>() is null && Invitation is not null, atMost: 5);
        JoinHisClan();
    }

    [Fact]
    public void No_card_lies_over_a_ride()
    {
        LogIn();
        Pvp.clanSystemNotification.Show(new() { count = 1, list = [new() { type = 4, inviteId = 1, sendUserName = "Pip" }] });
        Frames(60);
        var card = UIController.Instance.uiAnim!.Object.Find("Notice")!.Get<CanvasGroup>()!;
        // Both values matter: a card that is only invisible would still catch the touches meant
        // for the ride. It is hidden and not destroyed, so the same CanvasGroup can be read again
        // below.
        Assert.Equal((1, true), (card.Alpha, card.BlocksRaycasts));
        GM.Instance.TransitionZooToGame();
        Frames(60);
        Assert.Equal((0, false), (card.Alpha, card.BlocksRaycasts));
    }

    [Fact]
    public void A_card_makes_way_for_the_menu_and_goes_once_it_was_read_but_a_question_waits_for_its_answer()
    {
        LogInWithAPet();
        ClanNotificationItemData Card(int type) => new() { type = type, inviteId = type, sendUserName = "Pip", clanName = "River Rangers" };
        static GameObject? Shown(string name) => UIController.Instance.uiAnim!.Object.Find(name);
        // Seen means fully opaque and open to touches. A card that does not exist gives null,
        // which does not match and so counts as not seen.
        static bool IsSeen(string name) => Shown(name)?.Get<CanvasGroup>() is { Alpha: 1, BlocksRaycasts: true };

        UIController.Instance.ShowMenu();
        Frames(30);
        Pvp.clanSystemNotification.Show(new() { count = 2, list = [Card(4), Card(5)] });
        // Looks after every single frame, so that even a short flash over the menu is found. The
        // notice must not use up its time there either, since it has to appear afterwards.
        for (int i = 0; i < 900; i++)
        {
            Frames(1);
            Assert.False(IsSeen("Notice") || IsSeen("Invitation"));
        }
        UIController.Instance.HideMenu();
        PlayUntil(static () => IsSeen("Notice") && IsSeen("Invitation"), atMost: 3);
        // The notice is still there after 120 frames and goes soon after that. The invitation
        // outlasts 900 more, because it waits for an answer.
        Frames(120);
        Assert.True(IsSeen("Notice"));
        PlayUntil(static () => Shown("Notice") is null, atMost: 6);
        Frames(900);
        Assert.True(IsSeen("Invitation"));
        NothingWentWrong();
    }

    /// <summary>Two windows would cover each other.</summary>
    [Theory]
    [InlineData(false, true), InlineData(true, false)]
    public void What_the_server_answers_late_is_not_opened_over_something_else(bool goesOn, bool opens)
    {
        LogIn();
        var clans = Pvp.ui.ShowClanUI()!;
        Frames(60);
        clans.ShowRankClanUI();
        // He opens another window before the answer about the ranks has arrived. That late answer
        // must then open nothing, so exactly one of the two windows is there in either case.
        if (goesOn) clans.ShowCreateClanUI("", "", "", "");
        Frames(120);
        Assert.Equal((opens, goesOn), (Scene.First<ClanTournamentRankUI>() is not null, Scene.First<CreateClanPanel>() is not null));
    }

    [Fact]
    public void Members_are_written_to_every_eight_seconds()
    {
        LogIn();
        JoinAClan();
        Pvp.ui.ShowClanUI();
        PlayUntil(static () => Pvp.ui.clanPanelUI?.GetClanInfoUI() is { clanInfoData.isHaveClan: 1 }, atMost: 5);
        var info = Pvp.ui.clanPanelUI!.GetClanInfoUI()!;
        var fellow = info.clanInfoData.InOrder.First(static member => member.gameUserId != Pvp.userData.gameUserId);
        Thank();
        PlayUntil(static () => Toast() == Texts.Get("clan_noti_alreadysend"), atMost: 2);
        Thank();
        Assert.Equal(Texts.Get("clan_noti_actiontoofast"), Toast());
        // The lock after a message lifts by itself, which can_sendNoti shows. Until then a second
        // message gets only the toast about being too fast.
        PlayUntil(static () => Pvp.clanSystemNotification.can_sendNoti, atMost: 9);
        NothingWentWrong();

        // The row has to be clicked first, because that opens the buttons for this member, "Thank"
        // among them.
        void Thank()
        {
            info.Click(fellow);
            info.Object.Parent!.FindDescendant("Thank")!.Get<Button>()!.Click.Invoke();
        }
    }

    /// <summary>In a wide window the buttons for one member used to open under another one.</summary>
    [Theory]
    [InlineData(720, 1280), InlineData(1280, 720)]
    public void What_can_be_done_with_somebody_opens_under_his_own_row(int width, int height)
    {
        LogIn();
        Screen.Resize(width, height);
        Pvp.ui.ShowClanUI();
        var friends = Pvp.ui.GetFriendListUI()!;
        // The server does not know these members, and must have said so before they are shown.
        Frames(120);
        var members = ClanSamples.Full(leads: false);
        var clan = Pvp.ui.clanPanelUI!;
        clan.Show(members);
        foreach (var member in members.InOrder.Where(static member => member.gameUserId != Pvp.userData.gameUserId).Take(4))
        {
            clan.GetClanInfoUI()!.Click(member);
            OpensUnder(RiderRow.NameOf(member.name), clan.Object);
        }

        FriendItemData[] known = [.. Enumerable.Range(0, 4).Select(ClanSamples.Friend)];
        friends.Show([.. known]);
        foreach (var friend in known)
        {
            friends.FriendItemOnClick(friend);
            OpensUnder(RiderRow.NameOf(friend.name), friends.Object);
        }

        // Corners 0 and 2 lie opposite each other, so their X are the left and right edges, which
        // must be the same for row and bar. Corner 0 of the row is at its bottom and corner 1 of
        // the bar at its top: with 400 and 392 the gap is 8, and 0 to 20 is allowed.
        static void OpensUnder(string name, GameObject page)
        {
            Frames(3);
            var row = page.All<Text>().First(text => text.Object is { Name: "Name", Shown: true } && text.Value == name).Object.Parent!;
            Span<Vector3> his = stackalloc Vector3[4], bar = stackalloc Vector3[4];
            row.Rect.Corners(his);
            page.FindDescendant("Actions")!.Rect.Corners(bar);
            Assert.Equal((his[0].X, his[2].X), (bar[0].X, bar[2].X));
            Assert.InRange(his[0].Y - bar[1].Y, 0, 20);
        }
    }

    /// <summary>
    /// Places 1 and 50 are the ends of what is told, and 51 is the first beyond. Zero and less mean
    /// no place and give the same text as 51.
    /// </summary>
    [Theory]
    [InlineData(1, true), InlineData(50, true), InlineData(51, false), InlineData(0, false), InlineData(-1, false)]
    public void Fifty_places_are_told(int rank, bool told)
    {
        EnterTheZoo();
        Assert.Equal(told ? $"{rank}" : Texts.Get("clan_tournament_noleaderboard"), new PlayerClanInfoList { clanRank = rank }.PlaceText);
    }

    /// <summary>Somebody else's server might not refuse such a name.</summary>
    [Fact]
    public void A_name_enlarges_nothing()
    {
        EnterTheZoo();
        const string name = "<size=400>Ada";
        // The mark "[en]" is cut off, and "<" becomes "‹", so the text is shown as written and not
        // obeyed as a tag.
        Assert.Equal("‹size=400>Ada", RiderRow.NameOf("[en]" + name));
        Assert.Equal("‹size=400>Ada", ClanRow.NameOf(name));
        float Wide(string shown) => Kit.Text("Name", shown, Theme.Head).Get<Text>()!.PreferredWidth;
        // A tag that worked would draw the letters at size 400, far more than twice as wide as the
        // same name without its signs.
        Assert.True(Wide(RiderRow.NameOf(name)) < 2 * Wide("size400Ada"));
    }
}
