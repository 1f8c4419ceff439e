/*
 * Plays a ride in the TXWX edition, signs out from the settings of its pause menu and checks that
 * the distance ridden still counts as a record. The test first signs in and adds three animals,
 * then enters the zoo and starts the ride. SignIn and the test's end both wait with
 * AwaitTheStartPage, since signing in and signing out both lead back to that page. The steps share
 * the game's singletons, so their order matters.
 */
using static Trovano.OstrixPackage;

namespace Game.Tests.China;

public sealed class SignedOutInThePauseTests : ChinaGame
{
    /// <summary>Signing out starts the game anew, as if it had been closed.</summary>
    [Fact]
    public void Whoever_signs_out_in_the_middle_of_a_ride_keeps_what_it_has_brought()
    {
        const int metres = 3_100;
        Open("TXWX");
        SignIn();
        foreach (string animal in (string[])["buffalo0", "zebra0", "ostrich0"])
            ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(animal), "", constructEnclosure: true);
        TutorialController.Instance.activeState = eTutorialState.Inactive;
        ChinaUIManager.Instance.backMainMenu();
        Frames(20);
        // One pass may leave the game at "UI_appOpen", so the doors are gone through again until
        // another state is reached.
        do GoIn();
        while (HudState() == "UI_appOpen");
        AnswerGreetings();
        PlayUntil(static () => ZooAirshipManager.Instance.IsAtRest, atMost: 15);
        GM.Instance.StartGame();
        PlayUntil(static () =>
        {
            // The condition also acts: whenever it is evaluated with a dialog open it confirms
            // one, so a dialog cannot hold up the start of the ride.
            if (OstrixDialogUI.HasAnyDialog()) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
            return Player.Instance.state == PlayerState.riding && GM.Instance.gameState == GameState.Game;
        }, atMost: 20);

        // The area is read during the ride, because the record is looked up by it after the
        // sign-out.
        int land = (int)LevelSpawner.Instance.LoadedArea;
        Player.Instance.cannonDist = metres;
        Frames(3);
        GM.Instance.Pause();
        Frames(30);
        UIController.Instance.pauseMenu!.Get<UIPause>()!.UICallback_Settings();
        Frames(40);
        Scene.Root.All<LoginGoogleController>().First(static account => account.Object.Shown).OnLogoutClick();
        Frames(10);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(20);
        AwaitTheStartPage();
        Assert.False(IsLogin());
        // The rider goes on for a few frames after the distance is set, so up to 100 more are
        // accepted.
        Assert.InRange(LevelSpawner.Instance.bestDistances[land].Value, metres, metres + 100);
    }

    static void SignIn()
    {
        ((TXLoginController)ChannelLoginManager.Instance.loginController!).TXLogin(LoginType.TencentQQ);
        Frames(4);
        if (OstrixDialogUI.HasAnyDialog()) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(2);
        if (Publisher.Windows.Top is global::Publisher.AlertWindow question) question.Press(0);
        Frames(20);
        AwaitTheStartPage();
    }
}
