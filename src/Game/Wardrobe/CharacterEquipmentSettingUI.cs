using static Engine.Anchor;

namespace Trovano;

/// <summary>The wardrobe: the rider stands alone on a stage and tries on whatever the player chooses below him.</summary>
public sealed class CharacterEquipmentSettingUI : Component
{
    /// <summary>The drawer below the rider. From the bottom up it holds the main button, a text, the row of things and the tabs.</summary>
    internal const float DrawerHeight = 470;

    const float TabsWide = 684, TabsHigh = 68, NameHigh = 112;

    StageExit? before;

    public LassoSelectUI tabs = null!;

    static UIController Hud => UIController.Instance;
    static Player Rider => Player.Instance;

    internal static GameObject Build()
    {
        var root = Kit.Box("Wardrobe").Fill().Hidden();
        var wardrobe = root.Add<CharacterEquipmentSettingUI>();
        var sheets = Kit.Box("SwitchUIRoot").Fill().With(LassoSelectionScreenUI.Build(), HatSelectionScreen.Build(), PlayerCustomisationScreen.Build());
        var tabs = Kit.Box("SelectPanel").At(Bottom, 0, DrawerHeight - TabsHigh / 2, TabsWide, TabsHigh);
        wardrobe.tabs = LassoSelectUI.Build(tabs, sheets);
        var lassos = sheets.GetInChildren<LassoSelectionScreenUI>(hidden: true)!;
        root.Add<UIBack>(b => b.hideUIEvent.Add(wardrobe, static w => w.Hide()));
        // The sheets lie over the tabs, because in Arabic the lower ends of the names reach that far.
        GameObject[] below = [Pages.Drawer(DrawerHeight), tabs, sheets, LassoFocusUI.Build(lassos).Is(out lassos.focus)];
        foreach (var part in below) part.InWide(Right, 0, DrawerHeight + NameHigh);
        return root.With(Kit.TouchArea("Turn").Everywhere().And<TurnsTheRider>(), Purse.Row(Purse.Coins)).With(below).With(
            // The player can close the wardrobe during the guide, which then begins again the next time.
            Kit.RoundButton("Close", Hue.Red, "close", 68).SaysNo().At(TopRight, -16, -14).Outermost().OnClick(wardrobe, static w => w.Hide()));
    }

    public void Show(bool isTutorial, CharacterEquipmentUIBase.UIType tab = CharacterEquipmentUIBase.UIType.Lasso)
    {
        Hud.hatRoot.Live?.On = true;
        Hud.hatSelectionCamera.Live?.Object.On = true;
        before ??= StageExit.Leave();
        StepOntoTheStage();
        FaceTheEye();
        Object.On = true;
        tabs.SelectUI(tab);
        if (isTutorial && tabs.Current is LassoSelectionScreenUI lassos) lassos.BeginTutorial();
    }

    static void StepOntoTheStage() => (Rider.Position, Rider.Object.LocalEuler) = (HatRewardScreen.Stage, HatRewardScreen.FacesTheEye);

    /// <summary>
    /// The ship may come home while the wardrobe is open and send the rider to its cannon. This remembers that place for later, and puts him back
    /// onto the stage.
    /// </summary>
    public override void OnAfterUpdate()
    {
        if (Rider.Position == HatRewardScreen.Stage) return;
        before = before!.Value with { Position = Rider.Position, Euler = Rider.Object.LocalEuler };
        StepOntoTheStage();
        tabs.Current.Show();
    }

    public void Hide()
    {
        if (!Object.On) return;
        tabs.CloseAllEquipmentUI();
        // Destroys the window at once. Otherwise it would stop in the middle of closing, and cover whatever comes next.
        if (LassoManager.Instance.getTryTimesUI.Screen is { } window)
        {
            window.On = false;
            window.Destroy();
        }
        FaceTheEye();
        before?.Restore();
        before = null;
        Object.On = false;
        Hud.hatSelectionCamera.Live?.Object.On = false;
        Hud.hatRoot.Live?.On = false;
        if (!LassoManager.Instance.IsShowingWon) UIPopupManager.Instance.ContinuePopupExecute();
    }

    /// <summary>Turns the rider back to the camera, after the player has turned him with a finger.</summary>
    static void FaceTheEye() => Rider.offset.Live?.LocalEuler = Vector3.Zero;
}
