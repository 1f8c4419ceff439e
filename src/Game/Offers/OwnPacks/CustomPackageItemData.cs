namespace Trovano;

/// <summary>How often the player has bought a pack that he fills himself, and what he has chosen for the next one: "2|A|B".</summary>
public sealed class CustomPackageItemData
{
    readonly CloudString data;
    int bought;
    List<string> chosen = [];

    public CustomPackageItemData(string campaign, string productId)
    {
        data = new($"CustomPackage_{campaign}_{productId}", PersistenceType.Latest);
        if (data.Value == "") return;
        string[] parts = data.Value.Split('|');
        (bought, chosen) = (OstrixNumbersUtils.ToInt(parts[0]), [.. parts[1..]]);
    }

    public int times
    {
        get => bought;
        set
        {
            bought = value;
            Sync();
        }
    }

    public IReadOnlyList<string> items
    {
        get => chosen;
        set
        {
            chosen = [.. value];
            Sync();
        }
    }

    /// <summary>Empty for a free place.</summary>
    public string GetItem(int index) => chosen.ElementAtOrDefault(index) ?? "";

    public void Sync()
    {
        data.Value = $"{bought}|{string.Join('|', chosen)}";
        Cloud.Provider.Storage.Save();
    }
}
