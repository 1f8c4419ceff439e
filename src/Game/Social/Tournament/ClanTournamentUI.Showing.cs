/*
 * Turns the server's tournament record into what the page shows. Show stores the record, then
 * RefreshMainPageStatus colours the round tabs and picks a message and two times for the round,
 * from which SetTopAndMiddlePart chooses between entering, waiting, the leaderboard and the end.
 * Where a time is left, CheckTimer starts a countdown that finally has the panel load the
 * tournament again, which closes the circle.
 */
namespace Trovano;

// What the page shows. It depends on the server's numbers of seconds: a negative one means that the moment has passed.
public sealed partial class ClanTournamentUI
{
    const int Metres = 1, Final = 4;

    public void Show(TournamentInfoData info)
    {
        if (info.isOn == 0)
        {
            ShowNone();
            return;
        }
        info.Understand();
        infoData = Pvp.tournamentMainData = info;
        // The record must be stored before this call, because the callback reads the round from
        // infoData.
        CheckBuffData_Shop();
        RefreshMainPageStatus(info);
        tournamentTitlePartTitle_Text.Value = info.Title;
        SetSelfInfo(info);
        SetRewardBtnStatus(info.rewardsInfo);
    }

    /// <summary>
    /// The part for an ended tournament is reused here to say that it is closed. The prize button
    /// stays visible but locked until SetRewardBtnStatus unlocks it.
    /// </summary>
    void ShowNone()
    {
        (emptyPart.On, enrollPart.On, tournamentTitlePart.On, gameEndPart.On, rewardsInfoBtn.On, rewardsGetBtn.On) = (true, false, false, true, true, false);
        emptyPart_Text.Value = Texts.Get("clan_tournament_time_nostart");
        gameEndPart_title.Value = Texts.Get("clan_tournament_close");
        selfRank.Value = selfScoreTxt.Value = "--";
        rewardsInfoBtn.Get<Button>()!.Interactable = btn_shop.Get<Button>()!.Interactable = false;
    }

    /// <summary>Opens the shop before the first round and from the final on, for players who have won its discount.</summary>
    internal void CheckBuffData_Shop() => Pvp.clanNetController.GetClanTournamentEventData(sale =>
    {
        // The answer may come after the page has been destroyed.
        if (!Object.Alive) return;
        // Rounds 1 to 3 keep the shop shut; 0, 4 and a missing record open it. The cheat option
        // lifts only this condition, so the sale and the discount are still needed.
        bool opens = CheatOptions.Current.ForceClanDiscountActive || infoData?.round is not (1 or 2 or 3);
        btn_shop.Get<Button>()!.Interactable = sale is not null && opens && BuffManager.Instance.GetBuffData(BuffType.ClanDiscount) is not null;
    });

    void RefreshMainPageStatus(TournamentInfoData info)
    {
        for (int i = 0; i < rounds.Length; i++)
        {
            // In round 2 the first tab is grey, the second violet and the later ones plain; in
            // round 0 all are plain. The current round is tested first because it would also pass
            // the test for grey.
            var mark = roundTabs.Find(rounds[i])!;
            (Look look, Hue? hue) = i == info.round - 1 ? (Look.Chosen, Hue.Violet) : i < info.round ? (Look.Chosen, Hue.Grey) : (Look.Well, null);
            mark.Set<Panel>(p => (p.Look, p.Hue) = (look, hue));
            mark.Find("Text")!.Get<Text>()!.Colour = i == info.round - 1 ? Colour.White : Theme.QuietInk;
        }
        if (info.round is < 0 or > Final) return;
        // Before the first round the times are those of the whole tournament, afterwards those of
        // the round. Rounds 1 and 2 share the last case.
        var (message, from, to) = info.round switch
        {
            0 => ("clan_tournament_time_nostart", info.secToStart, info.secToEnd),
            3 => ("clan_tournament_semifinal_inprogress", info.secToRoundStart, info.secToRoundEnd),
            Final => ("clan_tournament_final_inprogress", info.secToRoundStart, info.secToRoundEnd),
            _ => ("clan_tournament_elimination_inprogress", info.secToRoundStart, info.secToRoundEnd),
        };
        SetTopAndMiddlePart(info, message, from, to);
    }

    void SetTopAndMiddlePart(TournamentInfoData info, string message, int startTime, int endTime)
    {
        rows.Rows.Refill([]);
        enrollPart.On = info.enrollInStatus == 0;
        // A clan that has not entered sees the entry part whatever the times are. Otherwise a
        // start of -100 and an end of 500 mean a running round, with its leaderboard and 500
        // seconds to count. If both are negative, secToEnd tells a finished tournament from a
        // pause after a round.
        if (info.enrollInStatus == 0) ShowEntering(info);
        else if (startTime >= 1)
        {
            Tell("clan_tournament_time_until_tostart", info.secToRoundStart);
            ShowEmpty(info.secToStart > 0 ? "clan_tournament_time_nostart" : "clan_tournament_time_round_nostart");
            CheckTimer(info.secToRoundStart);
        }
        else if (startTime < 0 && endTime > 0)
        {
            Tell(message, endTime);
            ShowBoard(info);
            CheckTimer(endTime);
        }
        else if (startTime < 0 && endTime < 0 && info.secToEnd < 0)
        {
            (gameInProgressPart.On, gameEndPart.On) = (false, true);
            gameEndPart_title.Value = Texts.Get("clan_tournament_time_end");
            ShowBoard(info);
        }
        else if (startTime < 0 && endTime < 0)
        {
            // The end is negative here, so the sum is what remains of the interval since then:
            // -100 with an interval of 600 gives 500.
            Tell("clan_tournament_time_until_tostart", endTime + timerTotalInterval);
            ShowEmpty("clan_tournament_unsettled");
        }
    }

    void ShowEntering(TournamentInfoData info)
    {
        // Entering is still possible while the round runs; the time shown then leads to the
        // round's end instead of its start.
        bool runs = info.secToRoundStart < 1;
        enrollText.Value = Texts.Get(runs ? "clan_tournament_elimination_inprogress" : "clan_tournament_time_comingsoon");
        Tell(runs ? "clan_tournament_elimination_inprogress" : "clan_tournament_time_until_tostart", runs ? info.secToRoundEnd : info.secToRoundStart);
        (emptyPart.On, tournamentTitlePart.On) = (false, false);
        enrollBtn.Get<Button>()!.Interactable = true;
        CheckTimer(runs ? info.secToRoundEnd : info.secToStart);
    }

    void Tell(string term, int seconds)
    {
        (gameInProgressPart.On, gameEndPart.On) = (true, false);
        gameInProgressPart_title.Value = Texts.Get(term);
        gameInProgressPart_timer.Value = OstrixGameUtils.GetDHM(seconds, 2);
    }

    void ShowEmpty(string term)
    {
        (emptyPart.On, tournamentTitlePart.On) = (true, false);
        emptyPart_Text.Value = Texts.Get(term);
    }

    void ShowBoard(TournamentInfoData info)
    {
        (emptyPart.On, tournamentTitlePart.On) = (false, true);
        tournamentTitlePartRule_Text.Object.On = info.round != Final;
        tournamentTitlePartRule_Text.Value = Texts.Get(info.round == 3 ? "clan_tournament_elimination_semifinal" : "clan_tournament_elimination_desc");
        // Gold is tested before blue, so a winner of the final is gold even if it is the player's
        // own clan. A missing leaderboard gives an empty list.
        rows.Rows.Refill((info.leaderboardInfo?.list ?? []).Select(clan => ClanTournamentRankItem.Build(clan, info.type,
            info.round == Final && clan.rank == 1 ? Hue.Gold : clan.clanId == Pvp.userData.ClanId ? Hue.Blue : null)));
    }

    /// <summary>Shows the time that is left, and asks the server again when it is over.</summary>
    void CheckTimer(int seconds)
    {
        // An earlier countdown has to stop first, or two would write to the same text and each
        // reload the page.
        StopRoutines();
        if (seconds > 0 && Object.Shown) Run(CountDown(seconds));
    }

    Steps CountDown(int left)
    {
        while (true)
        {
            gameInProgressPart_timer.Value = OstrixGameUtils.GetDHM(left, 2);
            if (left <= 0) break;
            // The steps get finer towards the end: 90000 seconds wait an hour, the 86400 then left
            // go down by minutes, and the last hour by seconds. A step is never longer than the
            // time left, so the count ends at exactly 0.
            int wait = left > SecondsIn.Day ? SecondsIn.Hour : left > SecondsIn.Hour ? SecondsIn.Minute : 1;
            yield return RealSeconds(wait);
            left -= wait;
        }
        Panel?.ShowTournamentPanelUI();
    }

    void SetSelfInfo(TournamentInfoData info)
    {
        if (info.leaderboardInfo is not { } own) return;
        // Ranks from 0 down to -3 are states, not places, and get a text of their own.
        selfRank.Value = own.selfRank switch
        {
            0 => "--",
            -1 => Texts.Get("clan_tournament_noregistration"),
            -2 => Texts.Get("clan_tournament_eliminated"),
            -3 => Texts.Get("clan_tournament_finale_eliminated"),
            _ => $"{own.selfRank}",
        };
        selfTypeIcon.Sprite = ClanAims.Icon(info.typeEnum);
        selfScoreTxt.Value = own.selfScore == -1 ? "--" : info.type == Metres ? $"{own.selfScore:N0} {Texts.Get("Meter")}" : $"{own.selfScore:N0}";
    }

    void SetRewardBtnStatus(TournamentRewardInfoData? prizes)
    {
        // Without prize data both buttons stay as they were; with it exactly one is shown, to
        // claim the prize or to look at the prizes.
        if (prizes is null) return;
        rewardsInfoBtn.Get<Button>()!.Interactable = true;
        (rewardsGetBtn.On, rewardsInfoBtn.On) =
            (prizes.claimStatus == TournamentRewardInfoData.ToClaim, prizes.claimStatus != TournamentRewardInfoData.ToClaim);
    }
}
