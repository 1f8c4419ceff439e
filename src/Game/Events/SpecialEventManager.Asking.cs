namespace Trovano;

// What others want to know of the events, or want them to do.
public sealed partial class SpecialEventManager
{
    public bool IsAnimalSpecial(AnimalVariantMetaBase? variant)
    {
        if (variant is null) return false;
        foreach (var special in events)
            if (special.IsEventUnlocked() && special.IsAnimalSpecial(variant)) return true;
        return false;
    }

    /// <summary>The first event that has a rule for it decides.</summary>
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

    /// <summary>One double is enough: while an event offers its tokens twice, the coins are not offered.</summary>
    public bool EndRunDoubleCoinsAdBar() => !FindEvent(static special => special is SpecialEventFestival festival && festival.IsDisplayDoubleToken(), "", ignoreLock: false);

    public void RewardVideoDoubleTokens(UIMissionViewOfferPage offerPage) => FirstOpen("")?.RewardVideoDoubleTokens(offerPage);

    public void ShowMenuUI(string tabName, string eventId) => FirstOpen(eventId)?.ShowMenuUI(tabName, 0);
    public void ShowDescUI(string eventId) => FirstOpen(eventId)?.ShowDescUI();
    public void ShowGameUI() => ForEachEvent(static special => special.ShowGameUI(), false);
    public void HideMenuUI() => ForEachEvent(static special => special.HideMenuUI(), true);
    public void HideGameUI() => ForEachEvent(static special => special.HideGameUI(), true);
    public void HideDescUI() => ForEachEvent(static special => special.HideDescUI(), true);

    /// <summary>Nothing of an event waits between a run and its results.</summary>
    public Steps EndGameCoroutine(GameObject? hatRoot, GameObject? hatRewardRoot) { yield break; }

    /// <summary>Greets the player with an event's page; without an id all of them, one after the other.</summary>
    public Steps PopupQueue(string eventId)
    {
        foreach (var special in events.FindAll(special => special.IsEventUnlocked() && (eventId == "" || special.eventId == eventId)))
        {
            var page = special.ShowMenuUI("", 0);
            while (page is { Alive: true, Object.Shown: true }) yield return NextFrame;
        }
    }
}
