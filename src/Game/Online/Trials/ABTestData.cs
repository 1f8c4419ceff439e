/*
 * Turns the trial table into trials with their groups and finds a group by trial and by id or
 * name. Create loads the table once, and Read files each row under its Point, in a dictionary for
 * lookup and a list that keeps the order. Check tests the table's rows by themselves, without
 * filling an instance.
 */
namespace Trovano;

/// <summary>The game's own table of trials: the groups of each trial, and what every group switches on.</summary>
public sealed class ABTestData
{
    const string Table = "Ostrix/Config/ABTestConfig";

    readonly Dictionary<string, ABTestFuncPointData> abTestFuncPointDict = [];
    bool hasLoaded;

    /// <summary>The trials in the order of the table.</summary>
    public List<ABTestFuncPointData> abTestFunctionDatas { get; } = [];

    public static ABTestData Create()
    {
        var data = new ABTestData();
        data.LoadConfig();
        return data;
    }

    public void LoadConfig()
    {
        // Read only adds, so a second load would append every group to its trial again.
        if (hasLoaded) return;
        hasLoaded = true;
        Read(ConfigTable.Text(Table));
    }

    internal void Read(string table)
    {
        foreach (string line in table.Split('\n').Skip(1))
        {
            if (Content.Row<Row>(line) is not { } row) continue;
            // The first row of a Point creates the trial. List and dictionary hold the same
            // object, so groups added by later rows show in both.
            if (!abTestFuncPointDict.TryGetValue(row.Point, out var trial))
                abTestFunctionDatas.Add(abTestFuncPointDict[row.Point] = trial = new(row.Point));
            trial.abTestGroupDatas.Add(ABTestGroupData.Create(row.Point, row.Id, row.Name, row.Functions));
        }
    }

    /// <param name="name">The group's name or id.</param>
    public ABTestGroupData? GetABTestGroupData(string funcPoint, string name) =>
        abTestFuncPointDict.GetValueOrDefault(funcPoint)?.abTestGroupDatas.Find(group => group.groupId == name || group.groupName == name);

    public bool IsEmpey() => abTestFunctionDatas.Count == 0;

    sealed record Row(string Point, string Id, string Name, string Functions);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        // The lookup returns the first match, so a repeated id within a trial would hide the later
        // group from a search by id.
        Content.RequireOnce(rows, static row => $"{row.Point} {row.Id}");
        // ABTestFunctionData.Create splits at each underscore, so "Boost_off" gives the key
        // "Boost" and the state "off".
        string[] known = [NpsAbtestConstants.NPS, NpsAbtestConstants.NSP_LEGACY, NpsAbtestConstants.NSP_BOOST,
            NpsAbtestConstants.NPS_UNIFIED_UPGRADE, NpsAbtestConstants.NPS_CHEAPER_UNIFIED_UPGRADE];
        foreach (var row in rows)
            foreach (string function in row.Functions.Split('|'))
                Content.Require("function", function, known.SelectMany(static f => (string[])[f + "_on", f + "_off"]), row);
    }
}

/// <summary>One trial and its groups.</summary>
public sealed record ABTestFuncPointData(string funcPoint)
{
    public List<ABTestGroupData> abTestGroupDatas { get; } = [];
}
