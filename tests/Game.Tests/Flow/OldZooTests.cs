/*
 * Plays the arrival of a cloud save by calling the load callback directly, and records in a field
 * what text the game hands on for merging. In the zoo the question waits for the ship and then for
 * the answer, while during the splash the text is passed on without asking.
 */
namespace Game.Tests.Flow;

/// <summary>The player has a zoo in the cloud, and has begun another one on this device.</summary>
public class OldZooTests : FreshGame
{
    string? merged;

    void HearFromTheCloud()
    {
        CloudManager.Instance.IsFirstLoadCloudData = true;
        // The manager's own callback is replaced, so nothing is really merged. The field stays
        // null until the game decides to take the copy over.
        ByName.Write(CloudManager.Instance, "mCallBack", new CloudManager.SaveCallback((_, text) => (merged = text) != ""));
        CloudManager.Instance.LoadDataCallback(true, "GameData.dat", "the old zoo");
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void It_is_taken_over_only_if_the_player_agrees_and_the_game_begins_anew(int answer, bool taken)
    {
        EnterTheZoo();
        var before = StartScreenManager.Instance;
        ZooAirshipManager.Instance.GetAirship()!.currentState = ZooAirshipState.CRUISE;
        HearFromTheCloud();
        Frames(30);
        Assert.False(OstrixDialogUI.HasAnyDialog());
        ZooAirshipManager.Instance.GetAirship()!.currentState = ZooAirshipState.INTERACTABLE;
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 1);

        if (answer == 0) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        else Scene.First<OstrixDialogUI>()!.OnCancelClick();
        Frames(60);
        // A start screen manager that is no longer alive shows that the scene was built anew.
        Assert.Equal((taken ? "the old zoo" : null, !taken), (merged, before.Alive));
        Frames(120);
        NothingWentWrong();
    }

    [Fact]
    public void During_the_splash_it_is_taken_over_at_once()
    {
        Trovano.Game.Start(new GameOptions { Seed = 1 });
        HearFromTheCloud();
        Assert.Equal("the old zoo", merged);
    }
}
