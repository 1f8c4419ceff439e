namespace Trovano;

/// <summary>Reads and shapes everyone and every hat: whatever a file names wrongly shows then.</summary>
static class PeopleChecks
{
    [ContentCheck("People/*.json"), ContentCheck("People/Visitors/*.json"), ContentCheck("People/Crew/*.json")]
    static void Person(string path)
    {
        var person = Content.Read<Person>(path);
        if (Content.File("People/Figures/" + person.Figure) is null) throw Content.Unknown("figure", person.Figure, Content.Names("People/Figures"), person);
        foreach (string? layer in (string?[])[null, .. person.Layers.Keys]) Sculptor.Person("", PeopleLook.FigureOf(person), person, layer, far: true);
    }

    [ContentCheck("People/Figures/*.json")]
    static void Figure(string path) => Content.Read<Figure>(path);

    [ContentCheck("People/Hats/*.json"), ContentCheck("People/Trims/*.json"), ContentCheck("People/Props/*.json")]
    static void Hat(string path)
    {
        var hat = Content.Read<Hat>(path);
        foreach (var parts in (Parts[])[hat, .. hat.Props.Values]) Sculptor.Thing("", parts, far: true);
    }

    [ContentCheck("People/Colours/*.json")]
    static void Colours(string path) => Content.Read<SkinColours[]>(path);
}
