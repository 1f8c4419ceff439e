namespace Trovano;

/// <summary>A purchase may arrive when its pass is over. So it is known which one it was for, and whether the next has to be golden for it.</summary>
sealed class OldPasses
{
    // One object for each value: a second one would not know what the first has not yet saved.
    static readonly PerGame<OldPasses> book = new(static () => new());

    readonly CloudString first = new("BattlePassDataController_last_" + BattlePassDataController.FirstPassProduct, PersistenceType.Latest),
        ofTheMonth = new("BattlePassDataController_last_" + BattlePassDataController.MonthsPassProduct, PersistenceType.Latest);
    readonly CloudBool goldenOwed = new("BattlePassDataController_goldenOwed", false, PersistenceType.Latest);

    CloudString For(string product) => product == BattlePassDataController.FirstPassProduct ? first : ofTheMonth;

    public static void Remember(string product, string passId) => book.Value.For(product).Value = passId;

    /// <summary>How far the player had come on the latest pass that this product opened; none if that one still runs.</summary>
    public static BattlePassProgress? LastOf(string product) => book.Value.For(product).Value is { Length: > 0 } id
        && SpecialEventManager.Instance.GetActiveEvent(id, strict: true) is null ? new(id) : null;

    public static void OweGolden()
    {
        book.Value.goldenOwed.Value = true;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>True once, if one was paid for that had nothing left to give.</summary>
    public static bool TakeGolden()
    {
        bool owed = book.Value.goldenOwed.Value;
        book.Value.goldenOwed.Value = false;
        return owed;
    }
}
