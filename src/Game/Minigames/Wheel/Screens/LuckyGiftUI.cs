/*
 * Shows the gift beside the wheel and lets the player take it. Build makes the parts and hands
 * them to the component's fields. OnUpdate then polls the gift controller and shows either the bar
 * with its count or the button. The gift it read last stays in a field, and that is the one a
 * click pays out.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The gift for many turns: how many are still missing, or the button that opens it.</summary>
sealed class LuckyGiftUI : Component
{
    /// <summary>
    /// The icon ends at 18 + 84 = 102 from the left, so 116 leaves a gap of 14 before the words and
    /// the bar.
    /// </summary>
    const float Beside = 116;

    Image giftIcon = null!;
    Bar bar = null!;
    Text progressTxt = null!, words = null!;
    GameObject rewardBtn = null!;
    LuckyGiftData? gift;

    static LuckyGiftController Gifts => LuckyDrawManager.Instance.giftCtr;

    public static GameObject Build()
    {
        var panel = Kit.Panel("Gift", Look.Glass, radius: 34);
        var ui = panel.Add<LuckyGiftUI>();
        return panel.With(
            Kit.Icon("Icon", "gift", 84).At(Left, 18, 0).Is(out ui.giftIcon),
            Kit.Text("Words", "", Theme.Head.At(25).In(Colour.White), Left, wraps: true).BestFit().Is(out ui.words),
            Kit.Bar("Bar", 0, Hue.Green).Wide(Bottom, 16, 34, Beside, 24).Is(out ui.bar),
            Kit.Text("Progress", "", Theme.Number.At(23)).Wide(Bottom, 16, 34, Beside, 24).Is(out ui.progressTxt),
            Kit.Button("Take", Hue.Green, "", style: Theme.Label.At(30)).Term("festivalTake").At(Right, -16, 0, 170, 74).And<Breathing>()
                .OnClick(ui, static u => u.OnGiftRewardClick()).Is(out ui.rewardBtn));
    }

    public override void OnStart() => OnUpdate();

    public override void OnUpdate()
    {
        // The current turn counts only when the wheel has stopped.
        if (LuckyDrawManager.Instance.IsTurning && gift is not null) return;
        // SetLuckdrawResult calls the controller's DoRewardBuff before the wheel moves, so reading
        // here during a turn could show its outcome early. Only a panel that has no gift yet reads
        // one then.
        gift = Gifts.GetCurrentGiftData();
        bool isReady = gift?.IsArriveRewardCount() == true;
        Object.On = gift is not null;
        if (gift is null) return;
        giftIcon.Sprite = gift.icon;
        (rewardBtn.On, bar.Object.On, progressTxt.Object.On) = (isReady, !isReady, !isReady);
        words.Value = Texts.Get(isReady ? "luckGiftIsHere" : "luckGiftComes");
        // The button takes 16 + 170 = 186 at the right, so 200 leaves 14 between it and the words.
        if (isReady) words.Object.Fill(Beside, 10, 200, 10);
        else words.Object.Wide(Top, -12, 38, Beside, 24);
        progressTxt.Value = gift.GetProcessStr();
        bar.Part = gift.GetProcess();
    }

    void OnGiftRewardClick()
    {
        if (gift is null) return;
        // A player who gets his first badges here is led to their shop, so the wheel closes.
        if (gift.badges > 0 && BadgeManager.Instance is { IsTutorialComplete: false } badges && badges.IsEnable()) LuckyDrawManager.Instance.ExitLuckdrawPart();
        Gifts.DoReward(gift);
    }
}
