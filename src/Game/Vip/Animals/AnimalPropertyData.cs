namespace Trovano;

/// <summary>The abilities of a guest of honour. They don't depend on the levels of his species' pen.</summary>
public sealed record AnimalPropertyData([Filled] string Animal, string[]? Descriptions, [Filled] PropertyData[] Values, GenusName Species, Area Area)
{
    const string Table = "Ostrix/Config/AnimalPropertyData", TableOfTheChain = Table + "NPS";

    /// <summary>In the progression chain nobody needs energy, so there is another table in which guests have other abilities instead.</summary>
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

/// <param name="Value">If this is null or 0, the value of the first upgrade of the species is used.</param>
public sealed record PropertyData(UpgradeKeys Key, float? Value)
{
    /// <summary>Null if the species has no such upgrade.</summary>
    public float? ValueFor(AnimalMeta? species) => Value is null or 0 ? species?.GetAnimalUpgradeModifier(Key)?.value : Value;

    [Example("rideLength_4")]
    public static PropertyData Parse(string text) =>
        text.Split('_') is [var key, .. var rest] && Enum.TryParse(key, out UpgradeKeys known) && rest.Length < 2
            ? new(known, rest is [var value] ? Written.Number(value) : null)
            : throw new FormatException($"\"{text}\" is nothing that an animal can; write it like \"rideLength_4\"");
}
