/*
 * Answers what a pen looks like by asking the set of its world, and loads the matching templates.
 * Area.None has no set, so it counts as default and yields no fence or ground.
 */
namespace Trovano;

// The decorations of pens, for the code that builds them.
public sealed partial class DecorationManager
{
    /// <summary>True if the pen has its original home, fence and ground.</summary>
    public bool IsDefaultEnclosureDecoration(Area area, GenusName genus) =>
        GetDecorationWholeData(area)?.IsCurrentEquipedDefaultEnclosureDefault(genus) ?? true;

    /// <summary>
    /// Goes by LooksLike, not the pen's own genus, so a pen can show another species' decoration.
    /// </summary>
    public GameObject? ShowShelterDecoration(ZooEnclosureSection pen) =>
        GetDecoration(pen.LooksLike) is { } decoration ? pen.UpdateSelectDecoration(decoration, pen) : null;

    public string GetCurrentEquipedDecorationFencePath(Area area, GenusName genus) =>
        GetDecorationWholeData(area)?.GetCurrentEquipedDecorationFencePath(genus) ?? "";

    /// <summary>
    /// An empty path means there is no fence to load.
    /// </summary>
    public GameObject? GetCurrentEquipedDecorationFencePrafeb(Area area, GenusName genus) =>
        GetCurrentEquipedDecorationFencePath(area, genus) is { Length: > 0 } path ? Resources.Template(path) : null;

    /// <summary>
    /// The copy becomes a child of build.
    /// </summary>
    public GameObject? SetCurrentEquipedDecorationGroundPrafeb(GameObject build, Area area, GenusName genus) =>
        GetDecorationWholeData(area)?.GetCurrentEquipedDecorationGroundPath(genus) is { Length: > 0 } path
            ? Resources.Template(path)?.Copy(parent: build) : null;
}
