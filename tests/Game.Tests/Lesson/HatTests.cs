/*
 * Covers the hats from the collection's tables to the rider's head. HatManager keeps what is
 * owned, lent or still to be drawn, and PlayerCustomizer shows the chosen hat and tints it by
 * whether it is unlocked. Experience gives an animal ranks, each rank brings a hat, and a payout
 * draws from a list that has to be filled beforehand. The tests change this state directly and
 * then read both sides.
 */
using System.Text.RegularExpressions;
using Trovano;

namespace Game.Tests.Lesson;

public sealed class HatTests : FreshGame
{
    static HatManager Hats => HatManager.Instance;
    static PlayerCustomizer Looks => PlayerCustomizer.Instance;

    [Fact]
    public void The_collection_is_whole_and_a_new_player_owns_one_hat()
    {
        EnterTheZoo();
        Assert.True(Hats.hatList.Length >= 142);
        Assert.Equal(23, Hats.hatList.Select(h => h.category).Distinct().Count());
        Assert.Single(Hats.hatList, h => h.category == HatCategory.randomHatButton);
        Assert.Equal((1, HatCategory.standard), (Hats.numberOfUnlockedHats, Hats.hatList[0].category));
        // Neither a hat that is already owned nor an index just past the end counts as newly
        // unlocked.
        Assert.False(Hats.UnlockSpecificHat(0) || Hats.UnlockSpecificHat(Hats.hatList.Length));
        Assert.Equal(HatCategory.randomHatButton, Hats.GetHatsOrderered(true)[0].category);
        Assert.DoesNotContain(Hats.hatList, h => h.hatName == "");
        NothingWentWrong();
    }

    /// <summary>The wardrobe tells the player how he can win each locked hat.</summary>
    [Fact]
    public void Every_hat_that_no_rank_brings_is_a_prize_somewhere()
    {
        string tables = string.Concat(((string[])["Ostrix/Config", "Publisher"]).SelectMany(static folder =>
            Directory.EnumerateFiles(Path.Combine(Content.Folder, folder), "*", SearchOption.AllDirectories)).Select(File.ReadAllText));
        // A name counts as a prize only after hat_, a comma or a quote, and only as a whole word:
        // "cap" is found in ",cap," but not in ",capital". The standard hats, the random button
        // and the bare head need no prize.
        Assert.Empty(HatEntry.ReadAll()
            .Where(hat => hat.Category is not (HatCategory.standard or HatCategory.randomHatButton) && hat.Name != HatManager.BareHeadName
                && !Regex.IsMatch(tables, $"(hat_|[,\"]){hat.Name}\\b")).Select(static hat => hat.Name));
    }

    [Fact]
    public void Landings_bring_ranks_and_ranks_bring_hats()
    {
        EnterTheZoo();
        var zebra = AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!;
        (Hats.experienceRequiredForLevels, Hats.totalExpRequired) = ([10, 20, 30], 60);
        // The thresholds add up to 10, 30 and 60. With 29 points the zebra has rank 1 and 29 - 10
        // = 19 of the next 20, which is 0.95. The last case has to stay last, because its 60
        // points are used below.
        foreach (var (experience, rank, within, share) in new[] { (0, 0, 0, 0f), (10, 1, 0, 0f), (29, 1, 19, 0.95f), (60, 3, 0, 1f) })
        {
            zebra.hatExperience.Value = experience;
            Assert.Equal((rank, within, share),
                (Hats.GetExperienceLevel(zebra), Hats.GetExperienceInCurrentLevel(zebra), Hats.CurrentLevelPercentageComplete(zebra)));
        }
        // The zebra is listed once although three ranks are due, and it stays due until each of
        // them has been paid out.
        Assert.Equal([zebra], Hats.CheckAllAnimalsForLevelUp());
        for (int i = 1; i <= 3; i++)
        {
            int won = Hats.LevelUpAnimal(zebra);
            Assert.True(Hats.IsHatUnlocked(won) && Hats.hatList[won].rarity == 0, "The first hats are common ones.");
            Assert.Equal(i + 1, Hats.numberOfUnlockedHats);
        }
        Assert.Empty(Hats.CheckAllAnimalsForLevelUp());
    }

    [Fact]
    public void No_hat_of_a_payout_is_won_twice_or_lost()
    {
        EnterTheZoo();
        int locked = Hats.numberOfAvailableHats - 1;
        Hats.UpdateRandomList();
        // ToList makes the draws at once. A lazy query would draw again each time it is read.
        var drawn = Enumerable.Range(0, locked).Select(_ => Hats.PickOneRandomHat()).ToList();
        Assert.Equal(locked, drawn.Distinct().Count());
        // The list is empty now, and -1 says so.
        Assert.Equal(-1, Hats.PickOneRandomHat());

        Hats.UpdateRandomList();
        int stale = drawn[0];
        // This hat is won after the list was filled. Drawing has to pass over it, so one hat fewer
        // can come out.
        Hats.UnlockSpecificHat(stale);
        Assert.DoesNotContain(stale, Enumerable.Range(0, locked - 1).Select(_ => Hats.PickOneRandomHat()));

        // Owned and saved before anything is shown.
        Hats.Run(Hats.RewardHat([drawn[1], drawn[2]]));
        Assert.True(Hats.hatsUnlocked[drawn[1]].Value && Hats.hatsUnlocked[drawn[2]].Value);
    }

    [Fact]
    public void A_hat_that_is_won_while_it_is_lent_stays_when_the_trial_ends()
    {
        EnterTheZoo();
        int won = Hats.GetHatIndexByName("starwizard"), onlyLent = Hats.GetHatIndexByName("bearhood");
        TryManager.Instance.SetStandaloneRewardTarget("starwizard", day: 1, isSubscribe: false);
        TryManager.Instance.SetStandaloneRewardTarget("bearhood", day: 1, isSubscribe: false);
        Assert.True(Hats.IsHatUnlocked(won) && Hats.IsHatUnlocked(onlyLent));
        // A lent hat already reads as unlocked, but Grant must still count it as new, or the
        // player would lose it with the trial.
        Assert.Equal([won], Hats.Grant([won]));

        ComeBack(daysLater: 2);
        Assert.Equal((true, false), (Hats.IsHatUnlocked(won), Hats.IsHatUnlocked(onlyLent)));
    }

    [Fact]
    public void A_hat_sparkles_only_for_its_owner()
    {
        EnterTheZoo();
        int wizard = Hats.GetHatIndexByName("starwizard");
        // The order matters: a hat that has been unlocked cannot be locked again for the other
        // case.
        foreach (bool owned in (bool[])[false, true])
        {
            if (owned) Hats.UnlockSpecificHat(wizard);
            Looks.SwitchToHat(wizard, save: false, allowRandom: false);
            Frames(2);
            Assert.Equal(owned, Looks.currHatDef!.Object.GetInChildren<Particles>(hidden: true)!.IsPlaying);
            Assert.All([Looks.currHatDef.Object, Looks.rightHandAnchor!, Looks.capeMesh!],
                part => Assert.Equal(owned ? Colour.White : Colour.Black, part.GetInChildren<MeshRenderer>(hidden: true)!.Tint));
        }
    }

    [Fact]
    public void The_rider_wears_what_the_player_chooses()
    {
        EnterTheZoo();
        (Looks.numberOfSkinColours, Looks.skinIndex) = (6, 0);
        // The skins form a ring: with six of them, one step left from 0 gives 5, and one step
        // right from 5 gives 0.
        Looks.SwitchSkin(goRight: false);
        Assert.Equal(5, Looks.skinIndex);
        Looks.SwitchSkin(goRight: true);
        Assert.Equal(0, Looks.skinIndex);

        int bear = Hats.GetHatIndexByName("bearhood");
        Looks.SwitchGender(male: false);
        Looks.SwitchToHat(bear, save: false, allowRandom: false);
        // The hat is only tried on. The model shows it, but the saved choice is still 0 until
        // EquipHat takes it over.
        Assert.Equal((0, "bearhood"), (Looks.hatIndex, Looks.currHatDef!.Object.Name));
        Looks.EquipHat();
        Assert.Equal(bear, Looks.hatIndex);
        // Equipping does not unlock, so the hat stays black.
        Assert.Equal(Colour.Black, Looks.currHatDef.Object.GetInChildren<MeshRenderer>()!.Tint);
        Assert.False(Looks.ponytailMeshRenderer!.Object.On);
        Assert.True(Looks.boobsMeshRenderer!.Object.On);

        Hats.UnlockSpecificHat(bear);
        // The model does not follow the unlock by itself here; it is built again to take the new
        // tint.
        Looks.UpdateModel();
        Assert.Equal(Colour.White, Looks.currHatDef.Object.GetInChildren<MeshRenderer>()!.Tint);
        // Counted a frame later, when the parts of the model before are gone. A second child would
        // be a leftover.
        Frames(1);
        Assert.Equal(1, Looks.hipAnchor!.ChildCount);
        Looks.DestroyCurrentHat();
        Frames(1);
        Assert.Equal(0, Looks.hipAnchor.ChildCount);
    }
}
