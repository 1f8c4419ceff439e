namespace Trovano;

/// <summary>The names of one language. Most languages have complete names; English ones are put together from all of these lists.</summary>
sealed record NameLists([Filled] string[] Male, [Filled] string[] Female)
{
    public string[] Surnames = [], PetMale = [], PetFemale = [], TitlesMale = [], TitlesFemale = [], Suffixes = [];

    /// <summary>A name that is in a list twice would be chosen twice as often, and an empty one would leave an animal without a name.</summary>
    [ContentCheck("Names/*.json")]
    static void Check(string path)
    {
        var lists = Content.Read<NameLists>(path);
        foreach (var (field, names) in ((string, string[])[])
            [("male", lists.Male), ("female", lists.Female), ("petMale", lists.PetMale), ("petFemale", lists.PetFemale), ("surnames", lists.Surnames)])
        {
            foreach (string name in names) LetterChecks.Check(lists, field, name, Path.GetFileNameWithoutExtension(path));
            if (Array.Find(names, static name => name.Length > NameGenerator.LongestName) is { } longest)
                throw Content.Wrong(lists, field, $"the name \"{longest}\" has more than {NameGenerator.LongestName} letters");
            if (names.GroupBy(n => n).FirstOrDefault(g => g.Count() > 1 || g.Key == "") is { } twice)
                throw Content.Wrong(lists, field, $"the name \"{twice.Key}\" stands here {twice.Count()} times");
        }
    }
}
