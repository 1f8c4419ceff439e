/*
 * Requires the names in a place's content file to exist, then builds the rows of its ground and
 * banks only to see whether that throws. Check walks the place and its zones, and hands rows and
 * bank colours to CheckRows and CheckColour. CheckHull makes a similar trial of a hull. What is
 * built is thrown away, and a failure shows as an exception.
 */
namespace Trovano;

/// <summary>Checks that all colours of a place exist, and that its zones can be made.</summary>
static class PlaceChecks
{
    [ContentCheck("Places/*/Place.json")]
    static void Check(string path)
    {
        string name = path.Split('/') is ["Places", var folder, _] ? folder : "Savannah";
        var file = Content.Read<Place>(path);
        // The search for props starts from this name, so it must be set before NamesIn or a
        // PropMaker uses the place.
        var place = file with { Name = name };
        if (place.Borrows is { } lender) Content.Require("place", lender, Content.Folders("Places"), file);
        foreach (string style in place.Weather) Content.Require("particles", style, Content.Names("Particles"), file);
        if (place.SkyGlow is { } glow) Content.Require("prop", glow, SceneryStore.NamesIn(place), file);
        place.Colours.CheckNames();
        // Land is checked like a zone, because zones without rows of their own take its rows.
        foreach (var zone in place.Zones.Values.Append(place.Land))
        {
            zone.Colours.CheckNames();
            if (zone.Horizon is { } horizon) Content.Require("prop", horizon, SceneryStore.NamesIn(place), zone);
            if (zone.Light is { } light) Content.Require("light", light, Content.Names("Lights"), zone);
            foreach (string style in zone.Weather ?? []) Content.Require("particles", style, Content.Names("Particles"), zone);
            CheckRows(place, zone.Ground, Litter.Variants);
            CheckRows(place, [.. zone.High.Rows, .. zone.Low.Rows], Scenery.WallVariants);
            foreach (var bank in (Bank[])[zone.High, zone.Low])
                foreach (string colour in bank.Colours.Concat(bank.Beach)) CheckColour(Paint.Land, colour, bank);
        }
    }

    static void CheckRows(Place place, PropRow[] rows, int variants)
    {
        foreach (var row in rows)
            if (row["variant"] is [var variant]) Content.RequireBetween("variant", variant.Least, 0, variants - 1, row);
        // No OnLand is set, so the maker skips no row for its variant and one pass tries them all.
        new PropMaker(place, Paint.Land, new(), new(1)).Add(rows);
    }

    [ContentCheck("Places/*/Hull.json")]
    static void CheckHull(string path) => new HullMaker(Content.Read<HullPlan>(path), HullPart.Bow, new()).Add();

    static void CheckColour(Paint paint, string colour, object record)
    {
        if (!PaintNames.Of(paint).Contains(colour)) throw Content.Unknown($"{paint} colour", colour, PaintNames.Of(paint), record);
    }
}
