using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

/// <summary>The ship that the player begins with, which carries the worlds from the savannah to the arctic.</summary>
public partial class ZooAirshipRegular : ZooAirshipBase
{
    const int LevelsPerWorld = 5;

    /// <summary>Its own colours are those of the sky; each theme has a zone named after its world.</summary>
    const string OwnColours = "sky", Worn = "worn";

    /// <summary>Clouds and balloons that pass by.</summary>
    public GameObject? cloudsRoot;

    public Rigging? rigging;

    /// <summary>What carries the decorations of bow and stern.</summary>
    public GameObject? shipFrontGRPTrans, shipBackGRPTrans;

    public override bool HasBreedingEnclosure => true;

    public override void PostConstruct()
    {
        base.PostConstruct();
        rigging?.Carry(Math.Max(TotalSectionCount, 1), SHIP_SECTION_LENGTH);
    }

    /// <summary>A theme that the player chose shows the ship as it is at the end of that world, and in its colours.</summary>
    public override int ShipVisualLevel(int shipLevel) =>
        ParkManager.Instance.GetAirshipThemeOverride(airshipType) is >= 0 and var world ? Math.Max(LevelsPerWorld * world - 1, 0) : shipLevel;

    protected override void ShowColours()
    {
        var theme = ParkManager.Instance.GetAirshipThemeOverrideAsArea(airshipType);
        ShipColours.Repaint(Object, "Airship", [OwnColours, .. Place.Named("Airship").Zones.Keys.Where(static zone => zone.StartsWith(Worn))], theme == Area.None ? OwnColours : Worn + theme);
    }

    public override void OnAirshipLoaded(ZooTransitionReason reason)
    {
        base.OnAirshipLoaded(reason);
        CheckIsUseLowQualityFence();
    }

    public void CheckIsUseLowQualityFence()
    {
        if (!AutoTuneManager.Instance.LowQualityFence() || Resources.Template("Ostrix/Prefabs/fence/fence")?.Get<ZooAirShipRegularFenceOpt>() is not { } plain) return;
        fencePrefabs = [.. fencePrefabs.Select((own, level) => plain.fencePrefabs.ElementAtOrDefault(level) ?? own)];
    }

    public override Steps OnAirshipTransitionInCompleteCoroutine() => PresentNewcomers();

    public override void SelectEnclosure(ZooEnclosureSection? enclosure)
    {
        if (!enclosure.Alive) return;
        base.SelectEnclosure(enclosure);
        if (enclosure == epicEnclosure) UIController.Instance.zooAnimalInfoPanel.Live?.Show(InfoViewType.SpecialEnclosure, enclosure);
        if (enclosure.genus == GenusName.buffalo) TutorialTextBox.Hide(SelectBuffalo, BuildBuffaloEnclosure);
        else if (enclosure.genus == GenusName.zebra) TutorialTextBox.Hide(SelectZebra, BuildZebraEnclosure);
    }
}
