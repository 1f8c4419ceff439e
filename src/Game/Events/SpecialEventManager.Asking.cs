namespace Trovano;

// What other features ask of the events.
public sealed partial class SpecialEventManager
{
    public bool IsAnimalSpecial(AnimalVariantMetaBase? variant)
    {
        if (variant is null) return false;
        foreach (var special in events)
            if (special.IsEventUnlocked() && special.IsAnimalSpecial(variant)) return true;
        return false;
    }

    /// <summary>The first event that has a rule for this animal decides.</summary>
    public bool CanCaptureAnimal(Animal? animal, out bool handled)
    {
        handled = false;
        if (animal is null) return false;
        foreach (var special in events)
        {
            bool allowed = special.IsEventUnlocked() && special.CanCaptureAnimal(animal, ref handled);
            if (handled) return allowed;
        }
        return false;
    }

    public bool IsEventStarted(string eventId) => FindEvent(static special => special.IsEventStarted(), eventId, ignoreLock: false);
    public bool CheckActiveEventNotice() => FindEvent(static special => special.CheckActiveEventNotice(), "", ignoreLock: false);

    public void EarnEventTokens(int value, string eventId) => FirstOpen(eventId)?.EarnTokens(value);
    public bool SpendEventTokens(int value, string eventId) => FirstOpen(eventId)?.SpendTokens(value) == true;
    public void CleanEventTokens() => ForEachEvent(static special => special.SpendTokens(special.tokensCollected.Value), true);

    public IReadOnlyList<OfferBarProposal> GetOfferBarProposals()
    {
        var all = new List<OfferBarProposal>();
        ForEachEvent(special => all.AddRange(special.GetOfferBarProposals()), false);
        return all;
    }

    /// <summary>Whether a film may double the coins of a ride. Not while one doubles the tokens of a festival: one such offer is enough.</summary>
    public bool EndRunDoubleCoinsAdBar() =>
        !FindEvent(static special => special is SpecialEventFestival festival && festival.IsDisplayDoubleToken(), "", ignoreLock: false);

    public void RewardVideoDoubleTokens(UIMissionViewOfferPage offerPage) => FirstOpen("")?.RewardVideoDoubleTokens(offerPage);

    public void ShowMenuUI(string tabName, string eventId) => FirstOpen(eventId)?.ShowMenuUI(tabName, 0);
    public void ShowDescUI(string eventId) => FirstOpen(eventId)?.ShowDescUI();
    public void ShowGameUI() => ForEachEvent(static special => special.ShowGameUI(), false);
    public void HideMenuUI() => ForEachEvent(static special => special.HideMenuUI(), true);
    public void HideGameUI() => ForEachEvent(static special => special.HideGameUI(), true);
    public void HideDescUI() => ForEachEvent(static special => special.HideDescUI(), true);

    /// <summary>Events show nothing between a ride and its results.</summary>
    public Steps EndGameCoroutine(GameObject? hatRoot, GameObject? hatRewardRoot) { yield break; }

    /// <summary>Greets the player with the page of an event. Without an id it shows the pages of all events, one after the other.</summary>
    public Steps PopupQueue(string eventId)
    {
        foreach (var special in events.FindAll(special => special.IsEventUnlocked() && (eventId == "" || special.eventId == eventId)))
        {
            var page = special.ShowMenuUI("", 0);
            while (page is { Alive: true, Object.Shown: true }) yield return NextFrame;
        }
    }
}
