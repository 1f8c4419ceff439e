/*
 * Loads content files as the records that the game uses and sculpts those that have a shape, so
 * that a mistake comes out as an exception; the results are thrown away. Person and Outfits hand
 * their garment names to KnowGarments, which only asks whether the files exist, because Garment
 * sculpts each garment file by itself.
 */
namespace Trovano;

/// <summary>Reads the files of all people and hats and builds their shapes, which finds all wrong names in them.</summary>
static class PeopleChecks
{
    [ContentCheck("People/*.json"), ContentCheck("People/Visitors/*.json"), ContentCheck("People/Crew/*.json")]
    static void Person(string path)
    {
        var person = Content.Read<Person>(path);
        if (Content.File("People/Figures/" + person.Figure) is null) throw Content.Unknown("figure", person.Figure, Content.Names("People/Figures"), person);
        KnowGarments(person.Wears, person);
        foreach (string layer in person.Layers.Keys) Content.Require("layer", layer, RiderLook.Layers, person.Layers);
        // Only the rider needs the full set, because RiderLook.Build expects to find his skirt and
        // cape to switch them off.
        if (path == "People/rider.json") Content.RequireAll("layer", RiderLook.Layers, person.Layers.Keys, person);
        // The layers go in as if they were worn, so their shapes are built too.
        Sculptor.Person("", PeopleLook.FigureOf(person), [person, .. person.Layers.Values], [], far: true);
    }

    [ContentCheck("People/Garments/*.json")]
    static void Garment(string path) => Sculptor.Thing("", Content.Read<Garment>(path), far: true);

    [ContentCheck("People/Choices/outfits.json")]
    static void Outfits(string path)
    {
        foreach (var outfit in Content.Read<Outfit[]>(path)) KnowGarments(outfit.Wears, outfit);
    }

    static void KnowGarments(string[] names, object wearer)
    {
        foreach (string name in names)
            if (Content.File("People/Garments/" + name) is null) throw Content.Unknown("garment", name, Content.Names("People/Garments"), wearer);
    }

    [ContentCheck("People/Figures/*.json")]
    static void Figure(string path) => Content.Read<Figure>(path);

    [ContentCheck("People/Hats/*.json"), ContentCheck("People/Trims/*.json"), ContentCheck("People/Props/*.json")]
    static void Hat(string path) => Sculptor.Thing("", Content.Read<Hat>(path), far: true);

    [ContentCheck("People/Choices/complexions.json")]
    static void Colours(string path) => Content.Read<SkinColours[]>(path);
}
