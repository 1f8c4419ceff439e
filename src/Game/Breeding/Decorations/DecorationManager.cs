/*
 * Answers as if there were no decorations: lookups and prefabs are null, checks for unlocked or
 * available ones are false, and updates change nothing. Callers are left with the built-in looks.
 */
namespace Trovano;

/// <summary>Looks of airships and pens beside the built-in ones.</summary>
public sealed class DecorationManager : Singleton<DecorationManager>
{
    public bool isNeedGuide => false;
    public bool isInDecorationGuide => false;
    public DecorationShipInfoUI decorationShipInfoUI { get; } = new();

    /// <summary>False would leave built pens without their shelters.</summary>
    public bool IsDefaultEnclosureDecoration(GenusName genus) => true;

    public DecorationData? GetDecoration(string id, bool lockedOnly) => null;
    public DecorationData? UnlockDecoration(string id) => null;
    public bool IsDecorationUnlock(string id) => false;
    public bool IsDecorationAvailable(string id) => false;
    public void UpdateDecoration(DecorationData? record) { }
    /// <summary>
    /// Calls back at once, before it returns, since no animation plays; a caller that waits for the
    /// end would otherwise never go on.
    /// </summary>
    public void UpdateAndSelectDecoration(DecorationData? record, Action? onAniEnd) => onAniEnd?.Invoke();
    public void UpdateCurrentEquipedDecorationShip() { }
    public GameObject? ShowShelterDecoration(ZooEnclosureSection pen) => null;
    public GameObject? GetCurrentEquipedDecorationFencePrafeb(Area area, GenusName genus) => null;
}
