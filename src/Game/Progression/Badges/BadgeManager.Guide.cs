/*
 * Runs the badge guide as one routine with three stages: BuyTheFirst, PutUp and
 * ShowWhereBadgesComeFrom. A stage returns no result when it ends early; Guide looks at the state
 * of the game instead, through Bought, IsUp and IsInZoo. Those same tests let a new run skip what
 * the player has already done. The tutorial flag is set and saved only at the end of Guide, so a
 * run that stops before then leaves the guide open for another time.
 */
using Names = Trovano.ThinkingDataBadgeConstants;
using GuideStep = Trovano.ThinkingDataTutorialConstants;

namespace Trovano;

// The guide to the badges: the player buys an ornament, puts it on his ship, and learns where badges come from.
public sealed partial class BadgeManager
{
    /// <summary>How many seconds the player has for a step. After that the guide stops and begins again another time.</summary>
    const float Patience = 60;

    Routine? guide;

    public bool IsGuiding => guide is { Done: false };

    static BadgeGoods[] Ornaments => [.. Instance.goods.Where(static row => row.Kind == BadgeKind.ornament && row.Exists)];

    /// <summary>
    /// The ornament that the player already owns. If the guide was interrupted it goes on with this one, and he does not have to buy another.
    /// </summary>
    static DecorationData? Bought =>
        Ornaments.Select(static row => DecorationManager.Instance.GetDecoration(row.Goods, false)).FirstOrDefault(static d => d?.IsUnlock() == true);

    static DecorationShipInfoUI? List => DecorationManager.Instance.decorationShipInfoUI;
    static InputBlocker? Mask => UIController.Instance.inputBlocker;
    static bool IsInZoo => GM.Instance.gameState == GameState.Zoo;

    /// <summary>
    /// Ornaments[0] would throw on an empty list, so its price is read last, after HasOrnaments and
    /// only if nothing is bought yet. At a price of 50, a player with 49 badges can begin only if
    /// he already owns an ornament.
    /// </summary>
    bool CanBeginGuide => IsEnable() && HasOrnaments && !tutorial.Value && !IsGuiding && CanGuide && (Bought is not null || Badges >= Ornaments[0].Price);

    /// <summary>Leads the player from the notice into the shop.</summary>
    internal void FollowNotice()
    {
        Tell(Names.PV_STEP_1_GO);
        Report.Step(GuideStep.BADGE_CLICK);
        BeginGuide();
    }

    void BeginGuide() => guide = Run(Guide());

    static void Tell(string step) => Report.Event(Names.EVENT_CURRENCY_EVENT, (Names.PK_CURRENCY_GUIDE, step));

    Steps Guide()
    {
        if (Bought is null) yield return All(BuyTheFirst());
        if (Bought is not { } ornament || !IsInZoo) yield break;
        if (!IsUp(ornament)) yield return All(PutUp(ornament));
        if (!IsUp(ornament) || !IsInZoo) yield break;
        yield return All(ShowWhereBadgesComeFrom());
        tutorial.Value = true;
        Cloud.Provider.Storage.Save();
        HomeButtons.Refresh();
    }

    /// <summary>
    /// An enclosure counts as up as soon as it is owned, so Guide skips PutUp for it.
    /// </summary>
    static bool IsUp(DecorationData ornament) =>
        ornament.IsEnclosure() || ornament.decorationWholeData.GetCurrentEquipedDecorationId() == ornament.config.decorationConfigId;

    /// <summary>
    /// Ends without a purchase if the buy button is not found or the shop is closed; Bought is then
    /// still null and Guide stops. After a purchase the default decoration is put up, because Guide
    /// would skip PutUp if the new ornament were already in place.
    /// </summary>
    Steps BuyTheFirst()
    {
        const float opening = 0.4f;
        OpenShop();
        shop.Screen?.GetInChildren<TabView>()?.SwitchTo((int)BadgeKind.ornament);
        yield return RealSeconds(opening);
        if (shop.Screen?.All<BadgeSheet>().Find(static s => s.kind == BadgeKind.ornament)?.goods.Find($"{Ornaments[0].Id}/Buy") is not { } buy) yield break;
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.BadgeShopIntroduction);
        Mask?.BlockInputExcept(buy, showTutorialFinger: true);
        while (Bought is null && shop.IsOpen) yield return NextFrame;
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.BadgeShopIntroduction);
        if (Bought is not { } ornament) yield break;
        Tell(Names.PV_STEP_2_BUY);
        // The old ornament is put back, so that the player makes the change himself.
        DecorationManager.Instance.UpdateDecoration(ornament.decorationWholeData.GetDefaultDecoration());
        // A reward screen that does not exist yet would end the next wait at once, so one frame
        // passes first. The shop is closed only when that screen is gone.
        yield return NextFrame;
        while (Scene.First<RewardUI>() is { Object.Shown: true }) yield return NextFrame;
        Tell(Names.PV_STEP_3_COLLECT);
        shop.Close();
        yield return RealSeconds(opening);
    }

    static Steps PutUp(DecorationData ornament)
    {
        DecorationManager.Instance.DecorationGuide(ornament, forBadge: true);
        // A list that does not exist yet is waited for like a closed one. If the wait begins at
        // 100 seconds of real time, it ends at 160 at the latest.
        for (double until = Time.Real + Patience; IsInZoo && List?.Object.On != true && Time.Real < until;) yield return Waits.NextFrame;
        // The wait also ends when time runs out or the player leaves the zoo, so the list is
        // tested again.
        if (List?.Object.On != true) yield break;
        Report.Step(GuideStep.BADGE_CHOOSE_DECORATION);
        while (IsInZoo && List?.Object.On == true && !IsUp(ornament)) yield return Waits.NextFrame;
        // The player may have closed the list without choosing this ornament.
        if (!IsUp(ornament)) yield break;
        Report.Step(GuideStep.BADGE_CONFIRM_DECORATION);
        while (IsInZoo && List?.Object.On == true) yield return Waits.NextFrame;
        Tell(Names.PV_STEP_4_BACK);
    }

    static Steps ShowWhereBadgesComeFrom()
    {
        if (UIController.Instance.zoo is not { mapHolder: { } map, levelSelect: { } levels }) yield break;
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.BadgeExpansionIntroduction);
        Mask?.BlockInputExcept(map, showTutorialFinger: true);
        for (double until = Time.Real + Patience; IsInZoo && !levels.On && Time.Real < until;) yield return Waits.NextFrame;
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.BadgeExpansionIntroduction);
        // Tested only after the text box is hidden, so that the text also goes away when the map
        // was not opened in time.
        if (!levels.On) yield break;
        Tell(Names.PV_STEP_5_MAP);
        Report.Step(GuideStep.BADGE_OPEN_MAP);
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.BadgeHowToGet);
        while (IsInZoo && levels.On) yield return Waits.NextFrame;
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.BadgeHowToGet);
    }
}
