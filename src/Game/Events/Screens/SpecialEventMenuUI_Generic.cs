namespace Trovano;

/// <summary>The page of an event, made of panels.</summary>
public class SpecialEventMenuUI_Generic : SpecialEventPageUI
{
    public List<SpecialEventUIBase> panels = [];
    public TabView? tabView;
    public Text? tokenText;

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        foreach (var panel in panels) panel.Initialise(owner);
    }

    public void OnDescUIClick() => specialEvent.ShowDescUI();
}

public class SpecialEventMenuUI_Mission : SpecialEventMenuUI_Generic;
