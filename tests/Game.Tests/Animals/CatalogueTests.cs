namespace Game.Tests.Animals;

public class CatalogueTests : FreshGame
{
    public CatalogueTests() => EnterTheZoo();

    [Fact]
    public void Every_species_has_its_place_in_one_world_or_in_none()
    {
        var all = AnimalManager.Instance.GetAnimalsMeta();
        Assert.Equal(Enum.GetValues<GenusName>().Except([GenusName.none]).Order(), all.Select(s => s.genusName).Order());
        Assert.Equal(ZooAirshipType.OCEAN, AnimalManager.Instance.GetAnimalAirshipType(AnimalManager.Instance.GetAnimalMeta(GenusName.whale)));
        NothingWentWrong();
    }

    [Theory]
    [InlineData("zebra3", "Worlds/Savannah/Animals/zebra3", "Worlds/Savannah/Animals/Anims/zebra")]
    [InlineData("horse0", "Worlds/Tutorial/Animals/horse0", "Worlds/Tutorial/Animals/Anims/horse")]
    public void Templates_are_asked_for_by_world_and_skin(string skin, string template, string moves)
    {
        var variant = AnimalManager.Instance.GetAnimalVariant(skin)!;
        Assert.Equal((template, moves), (variant.bundleAnimalPrefabPath, variant.bundleAnimalAnimationPath));
    }
}
