/*
 * Changes this pen's look to match a decoration picked for the selected pen: each update method
 * leaves unless Follows agrees, then replaces the shelter, the fences or the ground.
 */
namespace Trovano;

// A pen that the player decorated. All pens of the species look like the one that he selected.
public partial class ZooEnclosureSection
{
    /// <summary>The ground that the player chose, which lies over the pen's own.</summary>
    GameObject? obj;

    /// <summary>
    /// Pens are matched by LooksLike, not by genus; a decoration marked singleArea also needs the
    /// pen to be in its own area.
    /// </summary>
    bool Follows(DecorationData decoration, ZooEnclosureSection selected) =>
        LooksLike == selected.LooksLike && ZooAirshipManager.Instance.GetAirship() is not null
        && (!decoration.config.singleArea || decoration.decorationWholeData.area == areaNameEnum);

    public virtual GameObject? UpdateSelectDecoration(DecorationData decoration, ZooEnclosureSection selected) =>
        Follows(decoration, selected) ? shelterUpgrades?.ShowShelterForChristmas(Model, decoration, Level, decoration.GetHomePath()) : null;

    public virtual void UpdateSelectFences(DecorationData decoration, ZooEnclosureSection selected)
    {
        if (!IsBuilt || !Follows(decoration, selected)) return;
        DestroyFences();
        SpawnFences(FenceLevel);
    }

    public void UpdateSelectGround(DecorationData? decoration, ZooEnclosureSection selected)
    {
        if (decoration is null || !IsBuilt || !Follows(decoration, selected)) return;
        obj.Live?.Destroy();
        // IsDecorated asks DecorationManager, not the argument, so the choice must be in force
        // there first; with the default one obj becomes null.
        obj = IsDecorated && builtStuff is not null
            ? DecorationManager.Instance.SetCurrentEquipedDecorationGroundPrafeb(builtStuff, areaNameEnum, LooksLike) : null;
        // A big pen gets x scale 2 and a centre 20 from Position, a small one 1 and 10.
        if (obj is not null) (obj.Position, obj.LocalScale) = (centerPosition, new(isBig ? 2 : 1, 1, 1));
    }

    public bool IsHasEnclosureBuiltedInArea(DecorationData? decoration) =>
        decoration?.IsEnclosure() == true && IsBuilt && decoration.decorationWholeData.area == areaNameEnum;
}
