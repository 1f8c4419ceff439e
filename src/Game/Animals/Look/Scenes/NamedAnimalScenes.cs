/*
 * Draws one page for each group that has named skins, three animals to a row, each with a plinth,
 * a model and the English name from its skin file.
 */
namespace Trovano;

/// <summary>Animals with a name of their own, group by group.</summary>
sealed class NamedAnimalScenes : ShowcaseScenes
{
    const float FromTheFront = 148;

    static string[] Groups => [.. GenusName.Groups.Where(static group => NamedSkins.Of(group).Any()).Select(static group => group.Name)];

    [Scene(ForEach = nameof(Groups))]
    void Group(string group)
    {
        const int columns = 3;
        const float wide = 232, high = 290;
        var all = NamedSkins.Of(GenusName.Parse(group)).ToArray();
        // Rounds the rows up: 7 animals give (7 + 2) / 3 = 3 rows, so the page is 150 + 3 * 290 =
        // 1020 high.
        var page = Open(720, (int)(150 + (all.Length + columns - 1) / columns * high));
        page.Caption(group, new(360, 52), Theme.Head.At(52), wide: 680);
        for (int i = 0; i < all.Length; i++)
        {
            // The three columns lie at 128, 360 and 592.
            var at = new Vector2(360 + (i % columns - (columns - 1) / 2f) * wide, 300 + i / columns * high);
            page.Plinth(at, wide - 20, 190, colour: i);
            page.Put(AnimalLook.Build(group, all[i].Name), at + new Vector2(0, 4), FromTheFront, new(wide - 44, 180));
            page.Caption(Content.Read<AnimalSkin>(all[i].Path).Texts["en"].Name, at + new Vector2(0, 74), Theme.Head.At(23), wide - 10);
        }
    }
}
