namespace Trovano;

/// <summary>
/// The store may confirm a purchase after its pass is over. So this remembers which pass it was for, and whether the
/// next pass has to be golden instead.
/// </summary>
sealed class OldPasses
{
    // Only one object may hold these values: a second one would not know what the first has not saved yet.
    static readonly PerGame<OldPasses> book = new(static () => new());

    readonly CloudString first = new("BattlePassDataController_last_" + BattlePassDataController.FirstPassProduct, PersistenceType.Latest),
        ofTheMonth = new("BattlePassDataController_last_" + BattlePassDataController.MonthsPassProduct, PersistenceType.Latest);
    readonly CloudBool goldenOwed = new("BattlePassDataController_goldenOwed", false, PersistenceType.Latest);

    CloudString For(string product) => product == BattlePassDataController.FirstPassProduct ? first : ofTheMonth;

    /// <summary>Called when a pass begins. If the golden side of an earlier one was paid for and gave nothing, this one will be golden.</summary>
    public static void Remember(string product, string passId)
    {
        foreach (var saved in (CloudString[])[book.Value.first, book.Value.ofTheMonth])
            if (saved.Value is { Length: > 0 } id && id != passId && new BattlePassProgress(id) is { IsPurchased: true, Reached: 0 } unused)
            {
                unused.IsPurchased = false;
                OweGolden();
            }
        book.Value.For(product).Value = passId;
    }

    /// <summary>How far the player had come on the latest pass that this product opened; null if that pass still runs.</summary>
    public static BattlePassProgress? LastOf(string product) => book.Value.For(product).Value is { Length: > 0 } id
        && SpecialEventManager.Instance.GetActiveEvent(id, strict: true) is null ? new(id) : null;

    public static void OweGolden()
    {
        book.Value.goldenOwed.Value = true;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>True once, if the player has paid for a golden side that had nothing left to give.</summary>
    public static bool TakeGolden()
    {
        bool owed = book.Value.goldenOwed.Value;
        book.Value.goldenOwed.Value = false;
        return owed;
    }
}
