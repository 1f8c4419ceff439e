using System.Globalization;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Puts every player into one group for good, by the shares that the publisher sends, and tells what is tried out on the groups.</summary>
public sealed class ABTestManager : Singleton<ABTestManager>
{
    public enum FunLabelType { UNKNOWN, IAP, INTERSTITIAL, MISSION }

    static readonly string[] groupNames = ["GroupA_Round7", "GroupB_Round7", "GroupC_Round7", "GroupD_Round7", "GroupE_Round7"];

    readonly List<FunLabelType> funLabels = [];

    /// <summary>The shares of the groups in percent, each added to all before it.</summary>
    readonly List<int> percentages = [];

    OnlineABTestData? abtestData;

    /// <summary>The player's group, counted from 1; 0 if it was not drawn yet.</summary>
    public CloudInt ABGroup => field ??= new("ABGroup", 0, PersistenceType.HighestAndLatest);

    /// <summary>Null for a player outside of the five groups.</summary>
    public string? currGroupName { get; private set; }

    public override void OnCreate()
    {
        if (OnlineABTestData.Create(Json.Object(OnlineParameter.GetABTestData())) is { } trial && ReadShares(trial.percentage))
        {
            abtestData = trial;
            if (trial.funLable != "") funLabels.AddRange(trial.funLable.Split(',').Select(LabelOf));
        }
        NameGroup();
    }

    public bool IsAvailable() => abtestData is { enable: true };
    public string? GetFunLabel() => IsAvailable() ? abtestData!.funLable : null;
    public bool IsSupportType(FunLabelType type) => funLabels.Contains(type);
    public bool IsGroup(ABGroupID id) => ABGroup.Value == (int)id;

    /// <summary>Draws the player's group. A player who is left over by the shares is drawn again the next time.</summary>
    public void SetABTestGroup()
    {
        const int hundred = 100;
        if (!IsAvailable() || ABGroup.Value >= 1) return;
        int drawn = World.Dice.Range(0, hundred);
        int group = percentages.FindIndex(sum => sum > drawn) + 1;
        if (group == 0) return;
        ABGroup.Value = group;
        Cloud.Provider.Storage.Save();
        NameGroup();
    }

    void NameGroup() => currGroupName = groupNames.ElementAtOrDefault(ABGroup.Value - 1);

    /// <summary>False if one of the shares is no number: then there is no trial.</summary>
    bool ReadShares(string text)
    {
        int sum = 0;
        foreach (string part in text == "" ? [] : text.Split(','))
        {
            if (!int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out int share))
            {
                Log.Warning($"The trial's shares \"{text}\" cannot be read");
                percentages.Clear();
                return false;
            }
            percentages.Add(sum += share);
        }
        return true;
    }

    static FunLabelType LabelOf(string label) => label switch
    {
        "iap" => FunLabelType.IAP,
        "interstitial" => FunLabelType.INTERSTITIAL,
        "mission" => FunLabelType.MISSION,
        _ => FunLabelType.UNKNOWN,
    };
}
