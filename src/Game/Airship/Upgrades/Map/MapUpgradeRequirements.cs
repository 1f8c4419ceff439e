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
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].On = i < next.requirements.Length;
            if (!rows[i].On) continue;
            bool met = airship.CheckUpgradeRequirement(next.requirements[i]);
            var text = rows[i].Find("Text")!.Get<Text>()!;
            text.Value = next.requirements[i].GenerateLocalisedDescription();
            text.Colour = met ? done : Theme.Ink;
            rows[i].Find("Tick")!.On = met;
        }
    }
}
