/*
 * Answers yes-or-no questions about progression rules from saved decisions, and turns to the
 * player's group only for a decision not yet made. That path runs from a Flag through Has and
 * IsFunctionEnable to InitGroupData, which draws a group or looks up the saved one before the
 * table is asked. Group, saved id and flags share one Choice, so the group must be settled before
 * activeGroupData means anything.
 */
namespace Trovano;

/// <summary>
/// Which rules of progression this player has. A new player is drawn into a group once; all others belong to none. What follows from it is decided
/// when it is first needed, and never changes again.
/// </summary>
public static class ABTesting
{
    /// <summary>
    /// Saved in place of a group id, so that a player who got no group is not drawn again later.
    /// </summary>
    const string OutsideTheTrial = "999";

    sealed class Choice
    {
        public readonly ABTestData Table = ABTestData.Create();
        public readonly CloudString GroupId = new("ostrix_swrve_nps_abtest_groupId", "", PersistenceType.Latest);
        /// <summary>
        /// The only flag that negates its function: without an active group it is saved as 1, while
        /// the other three are saved as 0.
        /// </summary>
        public readonly Flag DisableBoostedRun = new("abDisableBoostedRun", static () => !Has(NpsAbtestConstants.NSP_BOOST));
        public readonly Flag UnifiedUpgradeCost = new("abUnifiedUpgradeCost", static () => Has(NpsAbtestConstants.NPS_UNIFIED_UPGRADE));
        public readonly Flag CheaperUnifiedUpgradeCost = new("abCheaperUnifiedUpgradeCost", static () => Has(NpsAbtestConstants.NPS_CHEAPER_UNIFIED_UPGRADE));
        public readonly Flag NPSLegacyProgression = new("abNPSLegacyProgression", static () => Has(NpsAbtestConstants.NSP_LEGACY));
        public ABTestGroupData? Group;
        public bool IsGrouped;
    }

    /// <summary>A decision that is saved as 1 or 0, and as -1 until it is made.</summary>
    sealed class Flag(string key, Func<bool> decide)
    {
        readonly CloudInt saved = new(key, -1, PersistenceType.Latest);

        public bool Value
        {
            get
            {
                // A saved 0 gives false and 1 gives true without asking the group; only -1 goes on
                // to decide.
                if (saved.Value >= 0) return saved.Value == 1;
                saved.Value = decide() ? 1 : 0;
                Cloud.Provider.Storage.Save();
                return saved.Value == 1;
            }
        }
    }

    static readonly PerGame<Choice> choice = new(static () => new());

    public static bool DisableBoostedRun => choice.Value.DisableBoostedRun.Value;
    public static bool UnifiedUpgradeCost => choice.Value.UnifiedUpgradeCost.Value;
    public static bool CheaperUnifiedUpgradeCost => choice.Value.CheaperUnifiedUpgradeCost.Value;
    public static float CheaperUnifiedUpgradeCostScale => 0.7f;
    public static bool NPSLegacyProgression => choice.Value.NPSLegacyProgression.Value;

    /// <summary>The costs of the zoo's levels, by level.</summary>
    public static NPSLegacyProgressionUpgrade[] NPSLegacyProgressionUpgrades => NPSLegacyProgressionUpgrade.All;

    /// <summary>Null if the player's group switches nothing.</summary>
    public static ABTestGroupData? activeGroupData => choice.Value.Group is { } group && !group.IsEmpey() ? group : null;

    public static bool IsFunctionEnable(string funcPoint, string funcName)
    {
        InitGroupData(funcPoint);
        return activeGroupData?.IsFunctionEnable(funcPoint, funcName) == true;
    }

    public static string GetNpsLogicAbTestGroupId()
    {
        InitGroupData(NpsAbtestConstants.TEST_NAME);
        return choice.Value.GroupId.Value;
    }

    static bool Has(string function) => IsFunctionEnable(NpsAbtestConstants.TEST_NAME, function);

    static void InitGroupData(string funcPoint)
    {
        var now = choice.Value;
        // The first call settles the group for this Choice; a later call with another funcPoint
        // does not look it up again.
        if (now.IsGrouped) return;
        if (now.GroupId.Value == "")
        {
            now.Group = Draw(funcPoint, now.Table);
            // Reads the Group assigned just above, so the order matters. A drawn group that is
            // empty also counts as outside.
            now.GroupId.Value = activeGroupData?.groupId ?? OutsideTheTrial;
            Cloud.Provider.Storage.Save();
        }
        // Finds the group of a player whose id was saved earlier; a successful draw skips this.
        if (activeGroupData is null) now.Group = now.Table.GetABTestGroupData(funcPoint, now.GroupId.Value);
        now.IsGrouped = true;
    }

    /// <summary>
    /// The conditions run from left to right, so a random name is requested only once all three
    /// hold.
    /// </summary>
    static ABTestGroupData? Draw(string funcPoint, ABTestData table) =>
        OstrixGameUtils.IsNewUser() && funcPoint == NpsAbtestConstants.TEST_NAME && npsManager.onlineNpsData.IsEnable()
            ? table.GetABTestGroupData(funcPoint, npsManager.onlineNpsData.GetRandomGroupName())
            : null;
}
