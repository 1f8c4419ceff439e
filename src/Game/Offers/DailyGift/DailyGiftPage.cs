/*
 * Shows the state of DailyGiftManager and passes taps on to it. Build makes the fixed parts once
 * per page, and OnUpdate polls the manager: the buttons are switched on every call, while
 * pictures, texts and stands are made again only when a number built from the counts has changed.
 * After the last film of the week the present gives way to a rider with a hat. Anything new that
 * the page shows must be part of that number, or it goes stale.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The gift for the next film, with its button, and below them the way to the magician's hats.</summary>
public sealed class DailyGiftPage : WindowScreen
{
    const float DrawerHeight = 470, PresentAt = 860, ButtonAt = 530, WinnerSize = 500;

    GameObject present = null!, winner = null!, watch = null!, wait = null!, stands = null!;
    Text amount = null!, left = null!;
    /// <summary>
    /// Counts do not give -1, so this value forces the next OnUpdate to fill the page.
    /// </summary>
    int shownVideos = -1;

    static DailyGiftManager Gift => DailyGiftManager.Instance;

    [Template("Ostrix/Prefabs/UI/DailyGift/DailyGift")]
    static GameObject Build() => Stage<DailyGiftPage>(Hue.Violet, [Purse.Coins, Purse.Badges], PresentAt, static page =>
    [
        Kit.Text("Title", "", Theme.Hero.At(70)).Term("homeDailyGift").BestFit().At(Bottom, 0, 1040, 620, 84),
        Marks.Clock(static () => Gift.GetSurplusTime()).At(Bottom, 0, 996),
        Kit.Icon("Present", "gift", 230).At(Bottom, 0, PresentAt - 130).Is(out page.present),
        Kit.Box("Winner").At(Bottom, 0, ButtonAt - 40, WinnerSize, WinnerSize).Is(out page.winner),
        Kit.Text("Amount", "", Theme.Hero.At(64)).At(Bottom, 0, PresentAt - 196, 560, 76).Is(out page.amount),
        FilmButton.Build("Watch", style: Theme.Big.At(42), tells: true).Term("freeGiftWatch").Main().At(Bottom, 0, ButtonAt, 360, 112)
            .OnClick(page, static p => p.Watch()).Is(out page.watch),
        Kit.Panel("Wait", Look.Glass).At(Bottom, 0, ButtonAt + 14, 260, 72).With(
            Kit.Icon("Icon", "video", 52).At(Left, 20),
            CountdownText.Build(static () => Gift.SecondsToWait, Theme.Number.At(32)).Fill(70, 0, 16, 0)).Is(out page.wait),
        Kit.Text("Left", "", Theme.Number.At(26)).At(Bottom, 0, ButtonAt - 44, 560, 36).Is(out page.left),
    ], static page => Pages.Drawer(DrawerHeight, Kit.Row("Stands", 14, Centre).Fill(18, 30, 18, 18).Is(out page.stands)));

    public override void OnEnable() => shownVideos = -1;

    public override void OnUpdate()
    {
        // This has to come first: when a day has ended it sets today's count back to 0, and the
        // lines below read that count.
        Gift.UpdateDailyGiftData();
        // Other offers may have used up the films of the day. Then the button says so.
        bool isOn = Gift.VideoCount < DailyGiftManager.MostVideos, waits = Gift.SecondsToWait > 0;
        (watch.On, wait.On, left.Object.On) = (isOn && !waits, isOn && waits, isOn && (waits || Gift.CanWatch));
        // Packs three counts into one number: 9 films, 2 left today and 1 milestone taken give
        // 921. The last two need one digit each, as at most 3 films are left and there are three
        // milestones.
        int state = Gift.VideoCount * 100 + Gift.VideosLeftToday * 10 + Gift.Milestones.Count(static milestone => milestone.IsTaken);
        if (state == shownVideos) return;
        shownVideos = state;
        present.On = amount.Object.On = Gift.VideoCount < DailyGiftManager.MostVideos;
        winner.On = !present.On;
        // Returns before Next is read, so the page names no further gift.
        if (winner.On)
        {
            ShowTheWinner();
            return;
        }
        var next = Gift.Next;
        RewardManager.Instance.SetIconSprite(present.Get<Image>(), next);
        amount.Value = $"+{next.RewardCount:n0}";
        // This is the number of gifts that are left. There may be more films.
        left.Value = Texts.Format("Limitpurchase", Gift.VideosLeftToday);
        FillStands();
    }

    /// <summary>Shown when the player has watched all films of the week, so no other gift is promised.</summary>
    void ShowTheWinner()
    {
        // The last milestone, the one for 21 films, names the hat, whether or not it has been
        // taken yet.
        winner.Refill([Film.Of("Rider", WinnerSize, static () => OwnRider.Wearing(Gift.Milestones[^1].Hat),
            static f => (f.Podium, f.TurnedDegrees) = (Hue.Violet, 196))]);
        FillStands();
    }

    /// <summary>
    /// A stand reads its milestone only while it is built, so taking a gift shows up only through
    /// this refill.
    /// </summary>
    void FillStands() => stands.Refill(Gift.Milestones.Select(static milestone => DailyGiftStand.Build(milestone)));

    void Watch()
    {
        if (IsClosing) return;
        // The button is on whenever there is no waiting time, even if no film is loaded or the
        // week has ended. That is why CanWatch is asked again here.
        if (Gift.CanWatch) Gift.WatchVideoToCoin();
        else AdManager.TellWhyThereIsNoFilm();
    }
}
