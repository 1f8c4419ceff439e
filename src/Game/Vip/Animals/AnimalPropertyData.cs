namespace Trovano;

/// <summary>What a guest of honour can, whatever the pens of its species have learned.</summary>
public sealed record AnimalPropertyData([Filled] string Animal, string[]? Descriptions, [Filled] PropertyData[] Values, GenusName Species, Area Area)
{
    const string Table = "Ostrix/Config/AnimalPropertyData", TableOfTheChain = Table + "NPS";

    /// <summary>Nobody needs energy in the progression chain, so who saves some elsewhere can something else there.</summary>
    public static AnimalPropertyData[] All => [.. ConfigTable.Rows<AnimalPropertyData>(npsManager.Instance.IsActive ? TableOfTheChain : Table)];

    [ContentCheck(Table + ".csv"), ContentCheck(TableOfTheChain + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<AnimalPropertyData>(path);
        string[] guests = [.. NamedSkins.Of(GenusName.vip).Select(static guest => guest.Name)];
        Content.RequireOnce(rows, static row => row.Animal);
        foreach (var row in rows)
        {
            Content.Require("guest of honour", row.Animal, guests, row);
            GuestSkills.Check(row);
        }
        Content.RequireAll("guest of honour", guests, rows.Select(static row => row.Animal), rows[^1]);
    }
}

/// <param name="Value">None, or 0, takes what the species learns first.</param>
public sealed record PropertyData(UpgradeKeys Key, float? Value)
{
    /// <summary>None if the species never learns it.</summary>
    public float? ValueFor(AnimalMeta? species) => Value is null or 0 ? species?.GetAnimalUpgradeModifier(Key)?.value : Value;

    [Example("rideLength_4")]
    public static PropertyData Parse(string text) =>
        text.Split('_') is [var key, .. var rest] && Enum.TryParse(key, out UpgradeKeys known) && rest.Length < 2
            ? new(known, rest is [var value] ? Written.Number(value) : null)
            : throw new FormatException($"\"{text}\" is nothing that an animal can; write it like \"rideLength_4\"");
}
