/*
 * Starts the game with the lasso parameter changed and checks that the wardrobe opens on the hats,
 * as the leftmost tab, while the rider still has his rope. It then tries on a locked hat and
 * closes, which must bring the first hat back.
 */
namespace Game.Tests.Wardrobe;

/// <summary>The publisher can switch off all lassos. Then the wardrobe holds hats and clothes only, and the rider keeps his usual lasso.</summary>
public sealed class WithoutLassosTests : FreshGame
{
    [Fact]
    public void The_wardrobe_begins_with_the_hats_and_a_locked_one_does_not_stay_on()
    {
        EnterTheZoo();
        // The order matters: the game is restarted, the parameter is changed while no scene is
        // open yet, and only then is the scene built, so that the managers meet the new value when
        // they start.
        Restart();
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.LASSO_DATA, "");
        Scene.Open("GameScene", Resources.Build("Scenes/GameScene")!);
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
        Assert.False(LassoManager.Instance.IsEnable());
        Assert.True(Player.Instance.rope is { Object.Shown: true });

        UIController.Instance.ShowHatSelection();
        var wardrobe = UIController.Instance.characterEquipmentSettingUI!;
        var hats = Assert.IsType<HatSelectionScreen>(wardrobe.tabs.Current);
        // No left arrow means that nothing lies before the hats.
        Assert.Equal((false, true), (wardrobe.tabs.leftArrow.On, wardrobe.tabs.rightArrow.On));
        hats.row.GoTo(hats.GethatElementsIndex("viking"));
        PlayUntil(static () => PlayerCustomizer.Instance.currHatDef?.Object.Name == "viking", atMost: 5);
        wardrobe.Hide();
        Assert.Equal((0, "strawhat"), (PlayerCustomizer.Instance.hatIndex, PlayerCustomizer.Instance.currHatDef!.Object.Name));
        NothingWentWrong();
    }
}
