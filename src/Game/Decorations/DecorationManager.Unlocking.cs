/*
 * Unlocks decorations by a text that contains their id, or all at once. The text leads to a table
 * row, Won picks the set, and the overload for DecorationData sets the flags and saves.
 */
namespace Trovano;

// Winning decorations.
public sealed partial class DecorationManager
{
    /// <summary>Unlocks a decoration and returns one of its sets to show to the player: one whose pens are on this ship, if possible.</summary>
    public DecorationData? UnlockDecoration(string ids)
    {
        // Null means that no row matches or that Won finds no set; then nothing is unlocked and no
        // notice is sent.
        if (GetDecorationConfig(ids) is not { } row || Won(row, ids) is not { } won) return null;
        UnlockDecoration(won);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.RECHARGE_DATA_CHANGE);
        return won;
    }

    DecorationData? Won(DecorationConfig row, string ids)
    {
        // Gives the next world still locked, so winning the same id again unlocks another world,
        // until none is left and this is null.
        if (row.singleArea) return GetDecoration(ids, lockedOnly: true);
        if (GetDecorationWholeData(ids)?.GetDecorationData(ids) is { } named) return named;
        DecorationData? first = null;
        foreach (var set in decorationWholeDatas)
        {
            if (set.GetDecorationData(ids) is not { } found) continue;
            if (first is not null && Airship is { } ship && row.IsShipSupport(ship.airshipType) && ship.IsHasEnclosureBuiltedInArea(found)) return found;
            first ??= found;
        }
        return first;
    }

    public void UnlockDecoration(DecorationData? decoration)
    {
        // A singleArea decoration is unlocked in this set only, others in every set that has them.
        if (decoration is { config.singleArea: true }) decoration.SetIsUnlock(true);
        else if (decoration is not null) SetAllAreaUnlock(decoration.config.decorationConfigId);
        Cloud.Provider.Storage.Save();
    }

    /// <summary>
    /// Does not save by itself; UnlockDecoration saves afterwards.
    /// </summary>
    public void SetAllAreaUnlock(string id)
    {
        foreach (var set in decorationWholeDatas) set.GetDecorationData(id)?.SetIsUnlock(true);
    }

    public void UnlockAllDecoration()
    {
        foreach (var set in decorationWholeDatas) set.UnlockAllDecoration();
    }

    public void ClearAllDecoration()
    {
        foreach (var set in decorationWholeDatas) set.ClearAllDecoration();
        Cloud.Provider.Storage.Save();
    }
}
