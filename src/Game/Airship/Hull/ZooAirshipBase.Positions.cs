namespace Trovano;

// Puts all parts of the airship in their places after it has changed.
public partial class ZooAirshipBase
{
    const float AnimationDelay = 0.05f;

    public virtual void PostConstruct()
    {
        AdjustSectionPositions();
        AdjustSidePositions();
        RefreshShipAnimations();
        if (currentState != ZooAirshipState.UNLOADED) WelcomeRider();
        if (ZooManager.Instance.TimeLeftOnCruise > 0) VisitorPathManager.Instance.SetupPunters(ZooAirshipManager.Instance.currentPunterCount.Value);
        else ZooAirshipManager.Instance.ForgetTours();
    }

    protected void AdjustSectionPositions()
    {
        if (airshipFront is null || airshipBack is null) return;
        int sections = 0;
        foreach (var group in sectionGroups)
        {
            group.LocalPosition = new(0, 0, SHIP_SECTION_LENGTH * sections);
            group.PositionSections();
            sections += group.SectionCount;
        }
        // Without any pens a bare deck is shown, so that the bow doesn't hang in the air.
        bareDeck?.On = sections == 0;
        airshipFront.LocalPosition = new(0, 0, SHIP_SECTION_LENGTH * Math.Max(sections - 1, 0));
        Helper2D.SetPosZ(Object, (airshipBack.Position.Z - airshipFront.Position.Z) * 0.5f);
        CameraTargetZoo.Instance.FitTo(this);
    }

    protected void AdjustSidePositions()
    {
        int worlds = 0;
        for (var group = FirstSectionGroup; group is not null; group = group.Next)
            if (group is ZooAirshipWorldSectionGroup) worlds++;
        if (worlds == 0) return;
        if (shipSides.Count < worlds) AddSide();
        float spacing = (float)TotalSectionCount * SHIP_SECTION_LENGTH / worlds;
        for (int i = 0; i < shipSides.Count; i++) shipSides[i].LocalPosition = new(0, 0, spacing / 3 + spacing * i);
    }

    /// <summary>The level whose looks the ship has. A theme may choose another than the real level.</summary>
    public virtual int ShipVisualLevel(int shipLevel) => shipLevel;

    public void RefreshShipAnimations()
    {
        int level = Math.Max(ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.GetAirshipUpgradeLevel() ?? 0, 0);
        string trigger = "lvl" + ShipVisualLevel(level);
        foreach (var side in shipSides) side.GetInChildren<Animator>(hidden: true)?.SetTrigger(trigger);
        for (var section = FirstSection; section is not null; section = section.Next)
            section.Object.GetInChildren<Animator>(hidden: true)?.SetTrigger(trigger);
        if (zooAnim is { } anim) Later(AnimationDelay, () => anim.SetTrigger(trigger));
        ShowColours();
    }

    /// <summary>For airships whose colours can change.</summary>
    protected virtual void ShowColours() { }
}
