/*
 * Checks how name keys such as "M_0_0_0_2" become shown names, and how a zoo hands out new keys.
 * Shown sets the global text language and then builds a fresh generator, so each lookup uses the
 * language it was asked for.
 */
namespace Game.Tests.Animals;

public class NameTests : FreshGame
{
    static string Shown(string key, string language)
    {
        Texts.Language = language;
        return new NameGenerator().GetLocalName(key);
    }

    [Theory]
    [InlineData("M_5_0_7_-1", "Oscar")]
    [InlineData("M_0_0_0_2", "Leo II")]
    [InlineData("M_9_0_0_2", "Barnaby")]
    [InlineData("F_5_21_7_-1", "Aunt Bonnet")]
    [InlineData("xLeo", "Leo")]
    [InlineData("", "")]
    public void A_key_is_told_as_a_name(string key, string name) => Assert.Equal(name, Shown(key, "en"));

    /// <summary>
    /// Negative numbers fit no list position, yet such a key must still give some text.
    /// </summary>
    [Fact]
    public void A_name_that_a_player_wrote_like_a_key_can_be_read() => Assert.NotEqual("", Shown("m_-1_0_-2_-1", "en"));

    [Fact]
    public void Every_key_has_a_short_name_in_every_language()
    {
        foreach (string language in Languages.All)
        {
            Texts.Language = language;
            var names = new NameGenerator();
            var heard = new HashSet<string>();
            for (int i = 0; i < 400; i++)
            {
                string name = names.GetLocalName(names.GenerateName(i % 2 == 0 ? "m" : "f"));
                Assert.InRange(name.Length, 1, 16);
                heard.Add(name);
            }
            // Of 400 generated names more than 120 must differ, so short lists in one language
            // show up here.
            Assert.True(heard.Count > 120, $"{language}: {heard.Count}");
        }
    }

    [Fact]
    public void No_two_animals_of_a_zoo_are_given_the_same_name()
    {
        EnterTheZoo();
        string[] herd =
            [.. AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta).Select(static animal => animal.id).Take(60)];
        foreach (string animal in herd)
        {
            // Each key is stored before the next one is drawn, so NewNameKey can take the earlier
            // names into account.
            ZooManager.Instance.AddNameToDatabase(animal, ZooManager.Instance.NewNameKey("m"));
            ZooManager.Instance.AddDatabaseAnimal(animal);
        }
        Assert.Equal(herd.Length, herd.Select(ZooManager.Instance.GetAnimalName).Distinct().Count());
    }

    [Fact]
    public void A_name_follows_the_player_into_another_language()
    {
        // Keys that share 1003 but differ in the later numbers give the same French name.
        string french = Shown("M_1003_4_2_9", "fr");
        Assert.Equal(french, Shown("M_1003_0_0_-1", "fr"));
        Assert.NotEqual(french, Shown("M_1003_4_2_9", "en"));
    }
}
