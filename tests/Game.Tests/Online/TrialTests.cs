/*
 * Tests how players are sorted into trials and what the game then switches on or off. The
 * publisher's parameters stand in for the server: Set writes a text into them, and the trial code
 * reads it afterwards, so each test sets its parameter before it asks for a group or builds the
 * screen. Other tests cover who counts as new, the table of switches, a button's size and the
 * bucket a zoo falls into.
 */
namespace Game.Tests.Online;

public class TrialTests : FreshGame
{
    static void Set(string key, string value) => PublisherLink.Publisher.Parameters.Change(key, value);

    /// <summary>Draws a group for a thousand players. Returns the share of each group in percent; 0 stands for no group.</summary>
    static Dictionary<int, int> Groups(ABTestManager trial)
    {
        var groups = new Dictionary<int, int>();
        for (int player = 0; player < 1000; player++)
        {
            // SetABTestGroup keeps a group that was drawn before, so without the reset all
            // thousand would share the first draw.
            trial.ABGroup.Reset();
            trial.SetABTestGroup();
            groups[trial.ABGroup.Value] = groups.GetValueOrDefault(trial.ABGroup.Value) + 1;
        }
        // Rounding to tens absorbs the luck of the draw: 203 players give 2.03, then 2, then 20
        // percent.
        return groups.ToDictionary(static group => group.Key, static group => (int)MathF.Round(group.Value / 100f) * 10);
    }

    [Theory]
    [InlineData("20,30,50", "1=20 2=30 3=50")]
    [InlineData("10,10", "0=80 1=10 2=10")]
    [InlineData("20,many", "0=100")]
    public void Players_are_drawn_by_the_shares_and_stay(string shares, string expected)
    {
        Set("ABTestData", $$"""{"enable":"on","percentage":"{{shares}}","fun_label":"iap,IAP,mission"}""");
        var trial = Scene.Add<ABTestManager>("ABTestManager");
        Assert.Equal(expected, string.Join(' ', Groups(trial).OrderBy(static g => g.Key).Select(static g => $"{g.Key}={g.Value}")));
        if (!trial.IsAvailable()) return;
        Assert.True(trial.IsSupportType(ABTestManager.FunLabelType.MISSION) && !trial.IsSupportType(ABTestManager.FunLabelType.INTERSTITIAL));

        // A player who already has a group is not drawn again, so he is still in group B after the
        // second call.
        trial.ABGroup.Value = 2;
        trial.SetABTestGroup();
        Assert.True(trial.IsGroup(ABGroupID.B));
    }

    const string ChainForAll = """{"open":"on","chance":100,"abtest_group":[{"chainUnified":100}]}""";

    [Theory]
    [InlineData(true, ChainForAll, "2", true, true)]
    [InlineData(false, ChainForAll, "999", false, false)]
    [InlineData(true, "", "999", false, false)]
    public void Only_new_players_are_drawn_into_the_chain_and_what_follows_is_decided_once(bool isNew, string record, string group, bool chain, bool unified)
    {
        // A saved text under this key makes the player an old one. It has to be there before
        // InitUserStatus looks.
        if (!isNew) Preferences.SetText(DataManager.DevStringKey, "played");
        OstrixGameUtils.InitUserStatus();
        Set("Nps_Data", record);
        Assert.Equal((group, chain, unified, false), (ABTesting.GetNpsLogicAbTestGroupId(),
            ABTesting.IsFunctionEnable(NpsAbtestConstants.TEST_NAME, NpsAbtestConstants.NPS), ABTesting.UnifiedUpgradeCost, ABTesting.DisableBoostedRun));

        // The stored group is overwritten after the first question. The answers stay the same, so
        // they no longer depend on it.
        new CloudString("ostrix_swrve_nps_abtest_groupId", PersistenceType.Latest).Value = "gone";
        Assert.Equal((unified, false), (ABTesting.UnifiedUpgradeCost, ABTesting.DisableBoostedRun));
    }

    [Fact]
    public void A_new_player_is_new_until_the_second_start()
    {
        EnterTheZoo();
        Assert.True(OstrixGameUtils.IsNewUser());
        ComeBack();
        Assert.False(OstrixGameUtils.IsNewUser());
    }

    [Fact]
    public void The_table_of_trials_reads_what_is_on()
    {
        var table = new ABTestData();
        // The first line is skipped as a heading. The on and off endings are read in either case,
        // and a switch without an ending counts as off. A row is found by its name or by its
        // number.
        table.Read("head\nnps,1,one,NPS_on|Boost_off|NPSLegacy_ON|odd\nnps,2,two,NPS_off|Boost_on\r\nshort,1\n");
        var one = table.GetABTestGroupData("nps", "one")!;
        Assert.Equal((true, false, true, false), (one.IsFunctionEnable("nps", "NPS"), one.IsFunctionEnable("nps", "Boost"),
            one.IsFunctionEnable("nps", "NPSLegacy"), one.IsFunctionEnable("nps", "odd")));
        Assert.False(table.GetABTestGroupData("nps", "2")!.IsFunctionEnable("nps", "Boost"));
        Assert.Null(table.GetABTestGroupData("other", "1"));
    }

    [Theory]
    [InlineData("true", 260, 106), InlineData("false", 254, 126)]
    public void The_other_home_screen_has_a_button_of_its_own_size(string tried, float width, float height)
    {
        Set(OnlineParameConstants.HOMESCREEN_BUTTON_ACTIVE, tried);
        var place = Kit.Box("Place").At(Anchor.Bottom, 0, 26, 254, 126).And<ABTestHomeBtnScale>();
        Scene.Add(new GameObject("Canvas").And<Canvas>().With(place));
        Frames(2);
        Assert.Equal((width, height), (place.Rect.Width, place.Rect.Height));
    }

    /// <summary>
    /// The key holds the highest bound that the count exceeds: 7 is above 6, but 6 itself still
    /// falls into the bucket of 0.
    /// </summary>
    [Theory]
    [InlineData(13, "AnimalCountInGenus12"), InlineData(7, "AnimalCountInGenus6"), InlineData(6, "AnimalCountInGenus0"), InlineData(31, "AnimalCountInGenus30")]
    public void A_zoo_is_measured_by_its_species(int species, string bucket) => Assert.Equal(bucket, AutoTuneManager.GetAnimalCountInGenusKey(species));
}
