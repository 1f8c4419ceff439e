/*
 * Runs the countdown to a round from the news that Show passes on. Each call stops the earlier
 * routine first, so that two never count at once; without a round within 1020 seconds the button's
 * countdown is set to 0.
 */
namespace Trovano;

// Before a round of the tournament, the clan's button shows a countdown, and a card tells the player once.
public sealed partial class ClanSystemNotification
{
    const int tournamentNotiMaxTimer = 1020, CardFrom = 900, CardUntil = 881, LongAgo = -25199;

    int lastRound = -1;
    Routine? countDown;

    internal void CheckTournamentNoti(TournamentNotiInfo? tournamentInfo)
    {
        countDown?.Stop();
        Pvp.tournamentNotiData = tournamentInfo;
        if (tournamentInfo is { secToRoundStart: <= tournamentNotiMaxTimer } && Object.Shown) countDown = Run(CountDown(tournamentInfo));
        else Scene.First<UIZoo>(hidden: true)?.ClanCountDown(0);
    }

    Steps CountDown(TournamentNotiInfo info)
    {
        int t = info.secToRoundStart;
        for (; t > CardFrom; t--) yield return RealSeconds(1);
        // Told 1000, the routine waits 100 seconds and shows the card at 900; told 880, it shows
        // none. lastRound prevents a second card when later news restarts the countdown.
        if (t >= CardUntil && info.round != lastRound)
        {
            lastRound = info.round;
            TournamentNotiItem.Show();
        }
        info.moveToMiddle = info.secToRoundStart is >= LongAgo and < CardFrom;
        if (info.moveToMiddle) OstrixEventManager.Instance.PostNotify(OstrixEventKey.EVENT_CLAN_TOURNAMENT_NOTI);
        for (; ; t--)
        {
            Scene.First<UIZoo>(hidden: true)?.ClanCountDown(t);
            if (t < 1) yield break;
            yield return RealSeconds(1);
        }
    }
}
