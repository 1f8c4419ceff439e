namespace Trovano;

/// <summary>What the next level asks for, with a tick at all that is done.</summary>
public sealed class MapUpgradeRequirements : Component
{
    static readonly Colour done = Colour.Hex("2f9e3a");

    /// <summary>Each row holds "Text" and "Tick".</summary>
    public GameObject[] rows = [];

    public override void OnEnable() => RefreshRequirements();

    public void RefreshRequirements()
    {
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } airship || airship.GetNextUpgrade() is not { } next) return;
        var asked = Array.FindAll(next.requirements, need => !need.AsksForNothing(airship));
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].On = i < asked.Length;
            if (!rows[i].On) continue;
            bool met = airship.CheckUpgradeRequirement(asked[i]);
            var text = rows[i].Find("Text")!.Get<Text>()!;
            text.Value = asked[i].GenerateLocalisedDescription();
            text.Colour = met ? done : Theme.Ink;
            rows[i].Find("Tick")!.On = met;
        }
    }
}
