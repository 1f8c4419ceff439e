/*
 * Checks that accounts on the channels with a sign-in keep separate zoos, selfies and purchases.
 * The helpers drive the real windows: SignIn asks for an account, SignInAndArrive also confirms it
 * and waits for the start page, and SignOut leads back there. Several tests quit and open the same
 * folder again, or a copy of it, to see what has survived on disk. The tests with two accounts
 * must sign out before they change, and call Keep to have animals saved that tell the zoos apart.
 */
using static Trovano.OstrixPackage;

namespace Game.Tests.China;

/// <summary>On some channels each account has its own zoo.</summary>
public sealed class SignInTests : ChinaGame
{
    /// <summary>
    /// A folder and a counter for each test, since xUnit makes a new instance of the class for
    /// every case. The counter gives each copy a name of its own.
    /// </summary>
    readonly string home = NewFolder();
    int copies;

    [Theory]
    [InlineData("No", false), InlineData(" OFF ", false), InlineData("0", false), InlineData("", false), InlineData("false", true), InlineData("yes", true)]
    public void A_row_says_whether_the_player_signs_in_on_the_start_page(string word, bool signsIn) =>
        Assert.Equal(signsIn, LoginControllerModel.Create($"name,code,,{word},tencentqq")!.isEnableLoginUI);

    [Fact]
    public void What_a_row_lacks_is_the_usual()
    {
        // A login type that is not known becomes Channel, but a row with only four fields gives no
        // model at all.
        Assert.Equal((LoginType.TencentQQ, LoginType.Channel),
            (LoginControllerModel.Create("a,b,,on,tencentqq")!.loginType, LoginControllerModel.Create("a,b,,on,letter")!.loginType));
        Assert.Null(LoginControllerModel.Create("a,b,,on"));
        // A channel without special settings still gets a model with its own code, no sign-in on
        // the start page and the type Channel.
        Assert.Equal(("XIAOMI", false, LoginType.Channel), LoginControllerModel.Of("XIAOMI") is var usual
            ? (usual.channelCode, usual.isEnableLoginUI, usual.loginType) : default);
        Assert.IsType<TXLoginController>((LoginControllerModel.Of("TXWX") with { controller = "txlogincontroller" }).MakeController());
        Assert.IsNotType<TXLoginController>((LoginControllerModel.Of("TXWX") with { controller = "nobody" }).MakeController());
    }

    static int Animals => ZooManager.Instance.AnimalCountTotal_AlreadyGet();

    /// <summary>Copies everything that would be left after a power cut at this moment.</summary>
    string PullThePlug()
    {
        // Both the game's files and the publisher's are flushed before copying, so that pending
        // writes are in the copy. The game itself runs on, which allows several copies in one
        // change of account.
        Files.Flush();
        Publisher.Disk.Flush();
        string copy = Path.Combine(home, $"copy{copies++}");
        CopyFolder(Files.Folder, copy);
        return copy;
    }

    static bool HasPhoto(string animal) => AnimalCaptureCache.Instance.HasImageInLocal(AnimalManager.Instance.GetAnimalVariant(animal)!);

    static void SignIn(LoginType type)
    {
        ((TXLoginController)ChannelLoginManager.Instance.loginController!).TXLogin(type);
        Frames(4);
        // A dialog may come up before the sign-in goes on. It is confirmed here, and the caller
        // may have to sign in once more, as the tests do at the first start.
        if (OstrixDialogUI.HasAnyDialog()) Scene.First<OstrixDialogUI>()!.OnConfirmClick();
    }

    static void SignInAndArrive(LoginType type)
    {
        SignIn(type);
        Window<Publisher.AlertWindow>().Press(0);
        Frames(20);
        AwaitTheStartPage();
    }

    static void SignOut()
    {
        ChannelLoginManager.Instance.loginController!.Logout();
        Frames(20);
        AwaitTheStartPage();
    }

    static void Keep(string animal)
    {
        // The lesson is switched off before saving, so that the saved zoo does not open in the
        // tutorial the next time.
        ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(animal), "", constructEnclosure: true);
        TutorialController.Instance.activeState = eTutorialState.Inactive;
        Cloud.Provider.Storage.Save();
        Frames(3);
    }

    [Fact]
    public void Two_accounts_have_two_zoos_whenever_the_game_ends()
    {
        Open("TXWX", folder: Path.Combine(home, "game"));
        SignIn(LoginType.TencentQQ);
        // The first attempt opens no window of the publisher. Only the second one, after the
        // dialog is confirmed, leads to the account.
        Assert.Null(Publisher.Windows.Top);
        SignInAndArrive(LoginType.TencentQQ);
        Assert.True(StartPage.startGameButton.Shown);
        Keep("zebra0");
        Keep("buffalo0");
        // Three bytes are enough, because only the presence of the selfie is checked and not the
        // picture.
        Files.Write(AnimalCaptureController.AnimalSelfieFile(AnimalManager.Instance.GetAnimalVariant("zebra0")!), [1, 2, 3]);
        SignOut();
        SignInAndArrive(LoginType.TencentWechat);
        Assert.Equal((0, false), (Animals, HasPhoto("zebra0")));
        Keep("lion0");
        SignOut();

        // Changes from one account to the other, with a copy after each step, as if the game had ended there.
        var ends = new List<string> { PullThePlug() };
        SignIn(LoginType.TencentQQ);
        ends.Add(PullThePlug());
        Window<Publisher.AlertWindow>().Press(0);
        // Eight frames with a copy after every second one give four copies in the middle of the
        // change. With the two before it and the one after it, seven possible ends are tried.
        for (int frame = 0; frame < 8; frame++)
        {
            Loop.Frame();
            if (frame % 2 == 1) ends.Add(PullThePlug());
        }
        AwaitTheStartPage();
        Assert.Equal((2, true), (Animals, HasPhoto("zebra0")));
        ends.Add(PullThePlug());

        foreach (string end in ends)
        {
            Loop.Quit();
            Open("TXWX", folder: end, at: Time.Calendar);
            // A copy may have been taken before or after the account was stored, so the game may
            // open signed in or not. Signing out first brings both to the same start.
            if (LoginManager.Instance.IsLogin()) SignOut();
            SignInAndArrive(LoginType.TencentWechat);
            // The folder stands on both sides only so that a failure names the copy. The second
            // account must have its one lion, and the first its zebra and buffalo.
            Assert.Equal((end, 1), (end, Animals));
            SignOut();
            SignInAndArrive(LoginType.TencentQQ);
            Assert.Equal((end, 2), (end, Animals));
        }
        NothingWentWrong();
    }

    /// <summary>The game ends before the goods come, and somebody else plays next.</summary>
    [Fact]
    public void What_one_account_has_paid_for_is_kept_for_it()
    {
        string game = Path.Combine(home, "paid");
        Open("TXWX", folder: game);
        SignIn(LoginType.TencentQQ);
        SignInAndArrive(LoginType.TencentQQ);
        Keep("zebra0");
        Keep("buffalo0");
        PaymentManager.Instance.Purchase("iap_gifts_2", OfferPackType.None);
        PlayUntil(static () => Publisher.Windows.Top is Publisher.PurchaseWindow, atMost: 2);
        // The answer is put off so far that the game ends with the order paid but not delivered.
        Publisher.Rules.AnswerSeconds = 1_000_000;
        Window<Publisher.PurchaseWindow>().Pay();
        Frames(3);
        Loop.Quit();

        Open("TXWX", folder: game, at: Monday.AddHours(1));
        SignOut();
        // The other account comes first and must get none of the 10 revives. Its visit must not
        // use up the order either, since the owner signs in only afterwards.
        foreach (var (type, comes) in ((LoginType, int)[])[(LoginType.TencentWechat, 0), (LoginType.TencentQQ, 10)])
        {
            SignInAndArrive(type);
            Keep("zebra0");
            Keep("buffalo0");
            GoIn();
            CloseAll();
            CloseAll();
            Assert.Equal((type, comes), (type, AdToIAP_Revive.Instance.ReviveResidualCount.Value));
            SignOut();
        }
    }

    [Theory, InlineData("TXWX"), InlineData("TXWXYXDT")]
    public void Who_signs_out_and_in_again_can_go_on(string channel)
    {
        Open(channel);
        SignIn(LoginType.TencentQQ);
        SignInAndArrive(LoginType.TencentQQ);
        SignOut();
        // The two buttons exclude each other: signed out, only the channel login is shown, and
        // signed in, only the start button.
        Assert.Equal((false, true), (StartPage.startGameButton.Shown, StartPage.channelLogin.Shown));
        SignInAndArrive(LoginType.TencentQQ);
        Assert.Equal((true, false), (StartPage.startGameButton.Shown, StartPage.channelLogin.Shown));
    }

    [Fact]
    public void Who_has_switched_the_sounds_off_hears_none_at_the_next_start()
    {
        string game = Path.Combine(home, "silent");
        Open("TXWX", folder: game);
        SignIn(LoginType.TencentQQ);
        SignInAndArrive(LoginType.TencentQQ);
        SettingsManager.Instance.SetSFX(false);
        Loop.Quit();
        // The game is started directly, so that the splash can be examined as it is at the very
        // start, before any frame is asked for.
        Trovano.Game.Start(new GameOptions { Seed = 1, Channel = "TXWX", Calendar = Monday, Save = game });
        Assert.False(Scene.First<Splash>()!.audioActive);
    }

    [Fact]
    public void Who_leaves_his_older_zoo_alone_is_not_asked_again()
    {
        string game = Path.Combine(home, "older");
        Open("TXYYB", "zoo", folder: game);
        PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy = true;
        StartPage.StartGame();
        Frames(5);
        Window<Publisher.AlertWindow>().Press(0);
        PlayUntil(static () => OstrixDialogUI.HasAnyDialog(), atMost: 20);
        // Declining has to be remembered. After the restart the new account still has no animals,
        // and no dialog asks again.
        Scene.First<OstrixDialogUI>()!.OnCancelClick();
        Frames(5);
        Loop.Quit();
        Open("TXYYB", folder: game);
        Frames(60);
        Assert.Equal((0, false), (Animals, OstrixDialogUI.HasAnyDialog()));
    }

    [Fact]
    public void Who_has_played_without_an_account_may_take_that_zoo_along()
    {
        Open("TXYYB", "zoo");
        int before = Animals;
        // More than one animal is needed here, or the counts below could not tell the older zoo
        // from an empty one.
        Assert.True(before > 1);
        Files.Write("Selfies/zebra0.jpg", [1, 2, 3]);
        PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy = true;
        StartPage.StartGame();
        Frames(5);
        Window<Publisher.AlertWindow>().Press(0);
        PlayUntil(static () => OstrixDialogUI.HasAnyDialog(), atMost: 20);
        // Until the player agrees, the account shows its own empty zoo. The older animals and the
        // selfie appear only after the dialog is confirmed.
        Assert.Equal(0, Animals);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(5);
        AwaitTheStartPage();
        Assert.Equal(before, Animals);
        Assert.True(HasPhoto("zebra0"));
        Assert.False(OstrixDialogUI.HasAnyDialog());
        Assert.Equal(["age"], GoIn());
        NothingWentWrong();
    }
}
