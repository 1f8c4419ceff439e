using Trovano;

namespace Game.Tests.Lesson;

public sealed class HatStageTests : FreshGame
{
    static HatManager Hats => HatManager.Instance;
    static PlayerCustomizer Looks => PlayerCustomizer.Instance;
    static HatRewardScreen Stage => UIController.Instance.hatRewardRoot!.Get<HatRewardScreen>()!;

    [Fact]
    public void Won_hats_are_put_on_or_laid_aside()
    {
        EnterTheZoo();
        var (rider, before) = (Player.Instance, Player.Instance.Position);
        int owned = Hats.GetHatIndexByName("cap"), wizard = Hats.GetHatIndexByName("wizard"), crown = Hats.GetHatIndexByName("crown");
        Hats.UnlockSpecificHat(owned);

        // Only new hats are shown, and all of them are saved before the show begins.
        var show = Hats.Run(Hats.RewardHat([owned, wizard, crown]));
        Assert.True(Hats.hatsUnlocked[wizard].Value && Hats.hatsUnlocked[crown].Value);
        Assert.True(UIController.Instance.hatRoot!.Shown);
        PlayUntil(static () => Stage.options!.Shown, atMost: 8);
        Assert.Equal(wizard, Looks.hatIndex);
        Stage.Continue();
        PlayUntil(() => Looks.hatIndex == 0, atMost: 2);
        PlayUntil(static () => Stage.options!.Shown, atMost: 8);
        Assert.Equal(crown, Looks.hatIndex);
        Stage.Equip();
        PlayUntil(() => show.Done, atMost: 3);
        Assert.Equal((crown, before, false), (Looks.hatIndex, rider.Position, UIController.Instance.hatRewardRoot!.Shown));

        var zebra = AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!;
        zebra.hatExperience.Value = Hats.experienceRequiredForLevels[0];
        Hats.Run(Hats.RewardHat([]));
        show = Hats.Run(Hats.ShowRanks(Hats.CheckAllAnimalsForLevelUp()));
        Assert.Equal(1, zebra.hatRewardCount.Value);
        PlayUntil(static () => Stage.options!.Shown, atMost: 8);
        Assert.Contains(Texts.Get(zebra.LocalizationTermName), Stage.rankText!.Value);
        Stage.Equip();
        PlayUntil(() => show.Done, atMost: 3);
        NothingWentWrong();
    }

    /// <summary>The second show used to begin on the same stage, and was lost with the end of the first.</summary>
    [Fact]
    public void Of_two_gifts_with_a_hat_each_is_shown()
    {
        EnterTheZoo();
        foreach (string hat in (string[])["wizard", "crown"]) Hats.ExchangeHatByName(hat);
        foreach (string hat in (string[])["wizard", "crown"])
        {
            PlayUntil(static () => Stage.options!.Shown, atMost: 8);
            Assert.Equal(hat, Looks.currHatDef!.Object.Name);
            Stage.Equip();
            Frames(2);
        }
        PlayUntil(static () => !UIController.Instance.hatRoot!.Shown, atMost: 3);
        NothingWentWrong();
    }

    /// <summary>It vanishes with the stage. It used to wait for its answer all the same, and from then on no key moved the rider in any ride.</summary>
    [Fact]
    public void A_dialog_that_comes_as_the_show_ends_does_not_keep_the_keys()
    {
        EnterTheZoo();
        Hats.ExchangeHatByName("wizard");
        PlayUntil(static () => Stage.options!.Shown, atMost: 8);
        Stage.Equip();
        Frames(4);
        OstrixDialogUI.ShowDialog("Nothing was paid");
        PlayUntil(static () => !UIController.Instance.hatRoot!.Shown, atMost: 3);
        Assert.False(UIEvents.Urgent);
    }
}
