/*
 * Shows the title, the zoo, and menus, dialogs and notices over it, each as one scene. Most go
 * through InTheZoo, which opens the game and hands over an action to be run once the zoo's HUD is
 * open.
 */
namespace Trovano;

/// <summary>Scenes of the game's main screens, with the whole game running behind them.</summary>
sealed class FlowScenes : GameScenes
{
    static UIController Hud => UIController.Instance;

    void InTheZoo(Action then)
    {
        OpenGame();
        OnArrival(then);
        Seconds = 3;
    }

    [Scene]
    void TouchToStart()
    {
        // Without OnArrival nobody presses start, so the title stays.
        OpenGame();
        Seconds = 3;
    }

    [Scene] void Zoo() => InTheZoo(static () => { });
    [Scene] void Menu() => InTheZoo(static () => Hud.InvokeAnimation(UIController.animTriggerMenu));
    [Scene] void Settings() => InTheZoo(static () => Hud.InvokeAnimation(UIController.animTriggerSettings));

    [Scene]
    void Languages() => InTheZoo(static () =>
    {
        Hud.InvokeAnimation(UIController.animTriggerSettings);
        // The wait lets the settings open first: their OnEnable turns back to the page of rows and
        // would hide the languages again.
        Hud.uiAnim!.Object.GetInChildren<SettingsScreen>(hidden: true)!.Later(0.3f, static () => Scene.First<SettingsScreen>()!.ShowLanguages());
    });

    [Scene]
    void Question() => InTheZoo(static () => OstrixDialogUI.ShowDialog("", Texts.Get("SecondLoad"), null, Texts.Get("dialogYes"), Texts.Get("signInLater")));

    [Scene] void Toast() => InTheZoo(static () => UIToast.ShowToast(Texts.Get("shareCopied"), 0));
    [Scene] void Waiting() => InTheZoo(static () => OstrixLoading.ShowLoading(100));
    [Scene] void NotEnoughCoins() => InTheZoo(static () => Hud.ShowShopPrompt());

    [Scene]
    void Notification() => InTheZoo(static () =>
    {
        Hud.InvokeAnimation(UIController.animTriggerGameStart);
        Hud.HideZooUI();
        // Counts 1, 2 and 3 of 3; only the last gets the check mark.
        for (int i = 1; i <= 3; i++) NotificationBar.Instance.AddNotification("Catch 3 giraffes", i, 3, showCheckmark: i == 3);
    });
}
