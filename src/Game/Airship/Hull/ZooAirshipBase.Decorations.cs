namespace Trovano;

// The player's decorations, for whichever pens they are meant.
public partial class ZooAirshipBase
{
    public virtual GameObject? UpdateSelectDecoration(DecorationData decoration, ZooEnclosureSection selected) =>
        sectionGroups.Select(group => group.UpdateSelectDecoration(decoration, selected)).FirstOrDefault(static home => home is not null);

    public virtual void UpdateSelectFences(DecorationData decoration, ZooEnclosureSection selected)
    {
        foreach (var group in sectionGroups) group.UpdateSelectFences(decoration, selected);
    }

    public void UpdateSelectGround(DecorationData decoration, ZooEnclosureSection selected)
    {
        foreach (var group in sectionGroups) group.UpdateSelectGround(decoration, selected);
    }

    public bool IsHasEnclosureBuiltedInArea(DecorationData? decoration) => sectionGroups.Exists(group => group.IsHasEnclosureBuiltedInArea(decoration));

    /// <summary>Not those of the groups that belong to no world, unless there is nothing else.</summary>
    public ZooEnclosureSection? GetFirstEnclosureBuiltedInArea(DecorationData? decoration)
    {
        ZooEnclosureSection? last = null;
        foreach (var group in sectionGroups)
            if ((last = group.GetFirstEnclosureBuiltedInArea(decoration)) is { genus.IsGroup: false }) break;
        return last;
    }

    /// <summary>He is led to a new decoration: the tap on the pen opens the list where it waits.</summary>
    static void GoOnWithDecorationGuide(ZooEnclosureSection pen)
    {
        var decorations = DecorationManager.Instance;
        if (!decorations.isInDecorationGuide) return;
        (decorations.isInDecorationGuide, decorations.isSeleceGuideUI) = (false, true);
        CameraTargetZoo.Instance.zooScrollingFrozen = false;
        UIController.Instance.inputBlocker?.ReOpenInput();
        Inspector?.Show(InfoViewType.Decorations, pen);
    }
}
