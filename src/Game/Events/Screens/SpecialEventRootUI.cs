/*
 * Makes an event's pages from templates when they are asked for and passes show and hide calls on
 * to them. Initialise must come first, because each new page is given the event stored there. The
 * menu, game and info pages share one path: Show reuses or copies a page, and Hide closes it and
 * forgets it. Pausing or ending a ride hides the game page, and resuming or retrying shows it
 * again.
 */
namespace Trovano;

/// <summary>Holds an event's pages: its offers, what it shows during a ride, and its rules.</summary>
public class SpecialEventRootUI : Component
{
    public SpecialEventPageUI? menuUIPrefab, gameUIPrefab, infoUIPrefab;

    SpecialEventPageUI? menuUI, gameUI, infoUI;
    SpecialEventBase specialEvent = null!;

    public virtual void Initialise(SpecialEventBase owner)
    {
        Object.Name = "UI_" + owner.eventId;
        specialEvent = owner;
    }

    public virtual SpecialEventPageUI? ShowMenuUI(string tabName, int reminSeconds)
    {
        var page = Show(ref menuUI, menuUIPrefab, tabName, reminSeconds);
        Report.Event(ActivityConstants.EVENT_ID, (ActivityConstants.ACTIVITY_NAME, specialEvent.eventId));
        return page;
    }

    public virtual SpecialEventPageUI? ShowGameUI() => Show(ref gameUI, gameUIPrefab, "", 0);
    public virtual SpecialEventPageUI? ShowDescUI() => Show(ref infoUI, infoUIPrefab, "", 0);

    SpecialEventPageUI? Show(ref SpecialEventPageUI? page, SpecialEventPageUI? template, string param, int reminSeconds)
    {
        // A page that is gone, switched off or closing is replaced by a fresh copy. One still open
        // is kept and only gets the new param and seconds.
        if (!page.Alive || !page.Object.On || page.IsClosing)
        {
            if (template is null) return null;
            page = template.Object.Copy(parent: Object).Get<SpecialEventPageUI>()!;
            page.Initialise(specialEvent);
        }
        page.Show(param, reminSeconds);
        return page;
    }

    public virtual void HideMenuUI() => Hide(ref menuUI);
    public virtual void HideGameUI() => Hide(ref gameUI);
    public virtual void HideDescUI() => Hide(ref infoUI);

    static void Hide(ref SpecialEventPageUI? page)
    {
        // Forgetting the page makes the next Show build a new one, even while this one still
        // closes.
        page.Live?.Hide();
        page = null;
    }

    public virtual void HideAll()
    {
        HideMenuUI();
        HideGameUI();
        HideDescUI();
    }

    public virtual void OnGameEnd() => HideGameUI();
    public virtual void OnGamePaused() => HideGameUI();
    public virtual void OnGameRetry() => ShowGameUI();
    public virtual void OnGameResumed() => ShowGameUI();
}
