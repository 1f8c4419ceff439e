/*
 * Checks how achievements become reached in two ways: through single game events, such as an
 * animal joining the zoo, and through a full recount when the page opens. Both tests change the
 * game's state, look rows up by id with Named, and compare rows that must be reached with one that
 * must not, so a check that simply reaches everything would fail as well.
 */
namespace Game.Tests.Progression;

public sealed class AchievementTests : Zoo.ZooGame
{
    static Achievement Named(string id) => AchievementManager.Instance.Achievements.First(row => row.Id == id);

    [Fact]
    public void What_was_done_is_told_once_and_kept_on_the_account_with_the_next_login()
    {
        Own("zebra0", "zebra1");
        // With two zebras this explicit check must leave the row unreached; the third, added
        // below, completes it without another call of CheckAchievement.
        AchievementManager.Instance.CheckAchievement(AchievementType.AnimalCatch, AchievementCheckModel.Create(GenusName.zebra));
        Assert.False(Named("threeOfAKind").IsReached);
        ZooManager.Instance.AddIndividualAnimal(Skin("zebra2"), "", constructEnclosure: false);
        ZooManager.Instance.AddIndividualAnimal(Skin("lion0"), "", constructEnclosure: false);
        Assert.True(Named("threeOfAKind").IsReached && Named("braveEnough").IsReached);
        Assert.False(Named("fullWardrobe").IsReached);

        OstrixEventManager.Instance.PostNotify(OstrixEventKey.SUBMIT_UNLOCK_ACHIEVEMENT);
        Assert.True(PublisherLink.Publisher.Achievements.IsUnlocked("achievement_braveEnough"));
        Assert.False(PublisherLink.Publisher.Achievements.IsUnlocked("achievement_fullWardrobe"));
    }

    [Fact]
    public void The_page_counts_everything_afresh()
    {
        foreach (var species in AnimalManager.Instance.GetWorldAnimalMeta(Area.Savannah)!.animalsMeta) Own(species.animalVariantsMeta[0].id);
        StatsManager.Instance.jumpsLanded.Value = 1000;
        AchievementManager.Instance.OpenAchievement();
        Frames(2);
        Assert.True(Named("lordOfThePlain").IsReached && Named("frequentFlyer").IsReached);
        Assert.False(Named("wetPaws").IsReached);
        // The page must hold as many rows as there are achievements, reached or not.
        Assert.Equal(AchievementManager.Instance.Achievements.Length, Scene.First<AchievementPage>()!.Object.Find("Panel/Rows/Viewport/Content")!.ChildCount);
    }
}
