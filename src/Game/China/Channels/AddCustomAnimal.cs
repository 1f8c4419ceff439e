using System.Globalization;

namespace Trovano;

/// <summary>
/// Some variants exist only in single stores in China. CustomAnimal.csv names them with their species: for that store the variant is added, and for
/// all others it is removed. This changes only the lists in memory.
/// </summary>
static class AddCustomAnimal
{
    const string Table = "Ostrix/Config/CustomAnimal";

    /// <summary>Applies the rows in their order, because a later one may undo an earlier one.</summary>
    public static void AddAnimalToSpawner()
    {
        foreach (string row in ConfigTable.Rows(Table)) HandlingAnimal(row);
    }

    public static void HandlingAnimal(string data)
    {
        if (data.Split(',') is not [var species, { Length: > 0 } skin, var channel, ..]
            || !int.TryParse(species, NumberStyles.Integer, CultureInfo.InvariantCulture, out int genus))
            return;
        foreach (var world in AnimalManager.Instance.worldAnimalsMeta)
            foreach (var known in world.animalsMeta)
                if (known.genusName.Number == genus) Change(known, skin, isHere: channel == OstrixLocalization.channelCode);
    }

    static void Change(AnimalMeta species, string skin, bool isHere)
    {
        var skins = species.animalVariantsMeta;
        int at = skins.FindIndex(known => known.id == skin);
        if (!isHere && at >= 0) skins.RemoveAt(at);
        if (isHere && at < 0)
            skins.Add(new() { id = skin, spawnChance = 0, minDistToSpawn = 0, upgradeLevelRequired = 0, objectPoolSize = 0, baseAnimalMeta = species });
    }

    sealed record Row(int Species, [Filled] string Skin, [Filled] string Channel);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<Row>(path))
        {
            Content.Require("species", $"{row.Species}",
                GenusName.All.Where(static species => species.Number >= 0).Select(static species => $"{species.Number}"), row);
            Content.Require("channel", row.Channel, Channels.All, row);
        }
    }
}
