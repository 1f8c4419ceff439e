using static Engine.Anchor;

namespace Trovano;

/// <summary>The wardrobe: the rider has the stage to himself, and tries on whatever is chosen below him.</summary>
public sealed class CharacterEquipmentSettingUI : Component
{
    /// <summary>Below the rider, from the lower edge up: a button, what there is to say, the row to choose from, the tabs.</summary>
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
        GameObject[] below = [Pages.Drawer(DrawerHeight), sheets, tabs, LassoFocusUI.Build(lassos).Is(out lassos.focus)];
        foreach (var part in below) part.InWide(Right, 0, DrawerHeight + NameHigh);
        return root.With(Kit.TouchArea("Turn").Everywhere().And<TurnsTheRider>(), Purse.Row(Purse.Coins)).With(below).With(
            // The guide holds nobody: it comes again next time.
            Kit.RoundButton("Close", Hue.Red, "close", 68).SaysNo().At(TopRight, -16, -14).Outermost().OnClick(wardrobe, static w => w.Hide()));
    }

    public void Show(bool isTutorial)
    {
        Hud.hatRoot.Live?.On = true;
        Hud.hatSelectionCamera.Live?.Object.On = true;
        before ??= StageExit.Leave();
        StepOntoTheStage();
        FaceTheEye();
        Object.On = true;
        tabs.SelectUI(CharacterEquipmentUIBase.UIType.Lasso);
        if (isTutorial && tabs.Current is LassoSelectionScreenUI lassos) lassos.BeginTutorial();
    }

    static void StepOntoTheStage() => (Rider.Position, Rider.Object.LocalEuler) = (HatRewardScreen.Stage, HatRewardScreen.FacesTheEye);

    /// <summary>The ship may come home meanwhile and call its rider to the cannon. That is where he goes afterwards.</summary>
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
        // A window on its way out would stand still with the wardrobe, and lie over all that comes next.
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

    /// <summary>However far the finger has turned him.</summary>
    static void FaceTheEye() => Rider.offset.Live?.LocalEuler = Vector3.Zero;
}
