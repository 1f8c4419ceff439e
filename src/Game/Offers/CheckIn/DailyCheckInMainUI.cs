/*
 * Shows the calendar and sets off the claim of today's gift. OnEnable fills the window from the
 * manager's data and starts TakeToday, which after a pause hands the day to the manager to ask the
 * server. When the day is marked as taken, the controller posts a change event, and Refresh
 * rebuilds the grid and the milestone rows. The window keeps no copy of the calendar, so each Fill
 * reads the controller afresh.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Four weeks of gifts, with seven in a row, and above them the gifts for players who come often. Opening this window takes today's gift.</summary>
public sealed class DailyCheckInMainUI : WindowScreen
{
    const int DaysInRow = 7;
    const float Aside = 26, Gap = 8, From = 60, Above = 344, Room = 686, StarSize = 320, SecondsUntilStamp = 0.5f;

    GameObject days = null!, milestones = null!, star = null!;
    Text count = null!;

    [Template("Ostrix/Prefabs/UI/DailyCheckIn/DailyCheckInMainUI")]
    static GameObject Build() => Book<DailyCheckInMainUI>("homeCheckIn", Hue.Blue, [Purse.Coins, Purse.Badges], static screen =>
    [
        Pages.Spread(0, left: [0], Kit.Box("Often").Sized(0, Above).And<StarAbove>().With(
                Kit.Box("Star").At(TopRight, -16, 10, StarSize, StarSize).Is(out screen.star),
                Kit.Column("Milestones", 10).At(TopLeft, Aside, -16, 314, 284).Is(out screen.milestones),
                Kit.Text("Count", "", Theme.Head.At(26)).At(TopRight, -16, -306, 320, 34).Is(out screen.count)),
            Kit.Box("Weeks").Sized(0, Room).With(Kit.Grid("Days", DaysInRow, CheckInDay.Height, Gap).Fill(Aside, 0, Aside, 0).Is(out screen.days)))
            .Fill(0, From, 0, 20).Set<Spread>(static s => s.Page = Pages.Width),
    ], isWide: true);

    /// <summary>In a wide window the last gift stands above the rows that lead to it, otherwise beside them.</summary>
    sealed class StarAbove : Component
    {
        /// <summary>
        /// Starts as false because Build lays the parts out side by side, so a narrow window needs
        /// no first move.
        /// </summary>
        bool wasAbove;

        public override void OnEnable() => OnUpdate();

        public override void OnUpdate()
        {
            bool isAbove = Canvas.Of(Object) is { IsWide: true };
            if (isAbove == wasAbove) return;
            wasAbove = isAbove;
            var (star, rows, count) = (Object.Find("Star")!, Object.Find("Milestones")!, Object.Find("Count")!);
            Object.Sized(0, isAbove ? 2 * Above : Above);
            if (isAbove)
            {
                star.At(Top, 0, 0);
                count.At(Top, 0, -StarSize - 4);
                rows.At(Top, 0, -StarSize - 60, 520);
            }
            else
            {
                // These positions repeat the ones in Build and must change together with them.
                star.At(TopRight, -16, 10);
                count.At(TopRight, -16, -306);
                rows.At(TopLeft, Aside, -16, 314);
            }
        }
    }

    static DailyCheckInManager Manager => DailyCheckInManager.Instance;
    static DailyCheckInDataController Data => Manager.data;

    public override void OnCreate()
    {
        this.HearsWhenShown(DailyCheckInDataController.DAILY_CHECK_IN_DAILY_REWARD_CHANGE, Refresh);
        this.HearsWhenShown(DailyCheckInDataController.DAILY_CHECK_IN_TOTAL_REWARD_CHANGE, Refresh);
    }

    public override void OnEnable()
    {
        // Everything below reads the calendar, which is null until the server has answered and may
        // have run out since.
        if (!Manager.IsEnable())
        {
            Close();
            return;
        }
        var last = Data.RewardOf(Data.totalRewardConfigs[^1])!;
        star.Refill([PackStar.Of([last]) is { Piece: not null } best
            ? Film.Of("Last", StarSize, best.Model, static f => (f.Podium, f.TurnedDegrees) = (Hue.Blue, 212))
            : RewardPicture.WithAmount(last, StarSize * 0.6f).At(Centre)]);
        // Draws today's card without its stamp first; the stamp comes with the Refresh after the
        // claim.
        Fill(stamped: null);
        // Not a routine of the window, because the player may close it before the stamp.
        Manager.Run(TakeToday());
    }

    static Steps TakeToday()
    {
        // GetDay gives null if the calendar is closed or has no entry for today, and then nothing
        // is claimed.
        if (Data.GetDay(-1) is not { isClaimed: false } today) yield break;
        yield return RealSeconds(SecondsUntilStamp);
        Manager.CheckInToday(today);
    }

    /// <summary>
    /// The milestone event carries a number of days and no calendar day; with null as the stamped
    /// day, no card is built as new.
    /// </summary>
    void Refresh(EventData? data) => Fill(EventDataUtils.GetValue<DailyCheckInRewardItem?>(data, null));

    /// <param name="stamped">The day whose stamp appears now.</param>
    void Fill(DailyCheckInRewardItem? stamped)
    {
        count.Value = Texts.Format("calendarDays", Data.CumulativeDays, Data.config!.checkinList.Count);
        milestones.Refill(Data.totalRewardConfigs.Select(static milestone => CheckInMilestone.Build(milestone)));
        var list = Data.config.checkinList;
        // Rounds up to whole weeks: 28 days give 4 rows, 30 give 5.
        int rows = (list.Count + DaysInRow - 1) / DaysInRow;
        // A whole month needs a fifth week, so the rows are lower.
        days.Get<Grid>()!.Cell.Y = MathF.Min(CheckInDay.Height, (Room - Gap * (rows - 1)) / rows);
        // Cards stand in the order of the list, not by their day number. With 30 days, the last
        // five cells are empty ones numbered 31 to 35.
        days.Refill(Enumerable.Range(0, rows * DaysInRow)
            .Select(i => i < list.Count ? CheckInDay.Build(list[i], isNew: list[i] == stamped) : CheckInDay.BuildEmpty(i + 1)));
    }
}
