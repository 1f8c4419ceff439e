namespace Trovano;

/// <summary>The page of an event, made of panels.</summary>
public class SpecialEventMenuUI_Generic : SpecialEventPageUI
{
    public List<SpecialEventUIBase> panels = [];
    public TabView? tabView;

    /// <summary>The player's tokens, and how long the event still lasts.</summary>
    public Text? tokenText, endText;

    int shownTokens = -1, shownSeconds = -1;

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        foreach (var panel in panels) panel.Initialise(owner);
    }

    /// <summary>Opens the page at the tab whose sheet has this name.</summary>
    public override void Show(string param, int reminSeconds)
    {
        base.Show(param, reminSeconds);
        if (param != "") Run(TurnTo(param));
    }

    /// <summary>Waits a frame, because tabs begin with their first page.</summary>
    Steps TurnTo(string sheet)
    {
        yield return NextFrame;
        int place = tabView?._tabList.FindIndex(tab => tab?.panelContent?.Name == sheet) ?? -1;
        if (place >= 0) tabView!.SwitchTo(place);
    }

    public override void OnUpdate()
    {
        if (shownTokens != specialEvent.tokensCollected.Value) tokenText.Live?.Write($"{shownTokens = specialEvent.tokensCollected.Value:N0}");
        int left = Math.Max(0, specialEvent.remindSeconds);
        if (left != shownSeconds) endText.Live?.Value = OstrixGameUtils.GetDHM(shownSeconds = left, 2);
        CloseAtTheEnd();
    }

    public void OnDescUIClick() => specialEvent.ShowDescUI();
}

public class SpecialEventMenuUI_Mission : SpecialEventMenuUI_Generic;
