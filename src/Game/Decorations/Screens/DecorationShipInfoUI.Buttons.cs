/*
 * Handles the buttons of the ship's decoration panel: putting up, buying, looking for tokens and
 * moving between places. Most of them work on the card in selectDecorationUI and do nothing once
 * it is gone. Putting up and buying change the state first, then save, then report the event.
 */
namespace Trovano;

public sealed partial class DecorationShipInfoUI
{
    public void OnReplaceClick()
    {
        AudioGlobal.UIConfirm();
        UpdateDecoration();
        UpdateButtonState();
        UIController.Instance.inputBlocker?.ReOpenInput();
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.DecorationSwitchTutorial);
    }

    public void UpdateDecoration()
    {
        if (selectDecorationUI.Live is not { } item) return;
        var chosen = item.decorationData;
        Decorations.UpdateAndSelectDecorationShip(chosen, item.decorationSelectType);
        Cloud.Provider.Storage.Save();
        Tell(ThinkingDataDecorationConstants.PK_TO_REPLACE, chosen);
    }

    static void Tell(string what, DecorationData decoration) =>
        Report.Event(ThinkingDataDecorationConstants.EVENT_ORNAMENT, (what, decoration.DecorationDataId));

    /// <summary>Buys the decoration for the festival's tokens. If the player has too few, he is shown where to get more.</summary>
    public void OnExchangeClick()
    {
        if (selectDecorationUI.Live is not { } item || Festival is not { } festival) return;
        // SpendTokens is called only if the balance covers the price, and it can still refuse.
        // Either way nothing is unlocked and the menu opens instead.
        if (festival.tokensCollected.Value < item.costNum || !festival.SpendTokens(item.costNum))
        {
            AudioGlobal.UIClickDisabled();
            SpecialEventManager.Instance.ShowMenuUI("GiftExchange", "");
            return;
        }
        // The unlocking comes first, because the card hides its price only for a decoration that
        // is already unlocked.
        item.SetIsUnlock();
        item.UpdateSelectState();
        UpdateTokenCount();
        Cloud.Provider.Storage.Save();
        Tell(ThinkingDataDecorationConstants.PK_TO_EXCHANGE, item.decorationData);
    }

    public void OnGetClick()
    {
        // Without a live card the left side is null, which also differs from false, so only a
        // locked decoration gets past this line.
        if (selectDecorationUI.Live?.decorationData.IsUnlock() != false || Festival is null) return;
        AudioGlobal.UIClickDisabled();
        SpecialEventManager.Instance.ShowMenuUI("", "");
    }

    public void OnTokensClick() => Decorations.decorationNoTokenUI.Open();

    public void UIResponse_CycleLeft() => CycleDecorationShip(right: false);
    public void UIResponse_CycleRight() => CycleDecorationShip(right: true);

    /// <summary>Goes on to the next place on the ship for which the player has a choice.</summary>
    void CycleDecorationShip(bool right)
    {
        Decorations.TakeOff();
        var spots = Decorations.GetNoCirculationDecorationSelect();
        if (spots.Count == 0 || decorationWholeData is not { } here || selectDecorationUI.Live is not { } item) return;
        int now = spots.FindLastIndex(spot => spot.decorationWholeData == here && spot.decorationSelectType == item.decorationSelectType);
        // If the current place is not in the list, the step starts from the index used last.
        if (now >= 0) index = now;
        // Adding Count - 1 steps left without going negative: with 5 places, left from 0 gives 4 %
        // 5 = 4, and right from 4 gives 5 % 5 = 0.
        index = (index + (right ? 1 : spots.Count - 1)) % spots.Count;
        AudioGlobal.SwitchEnclosure();
        spots[index].Selected();
    }
}
