/*
 * Opens and closes the wardrobe around the rider. Show turns on the hat stage and its camera,
 * moves the rider there and opens the lasso tab. Hide closes the tabs, restores what Show had left
 * and lets waiting popups go on.
 */
namespace Trovano;

/// <summary>The wardrobe: the rider has the stage to himself, and tries on whatever is chosen below him.</summary>
public sealed partial class CharacterEquipmentSettingUI : Component
{
    StageExit? before;

    public LassoSelectUI tabs = null!;

    static UIController Hud => UIController.Instance;

    public void Show(bool isTutorial)
    {
        Hud.hatRoot.Live?.On = true;
        Hud.hatSelectionCamera.Live?.Object.On = true;
        // If Show runs twice, the first exit is kept, so that Hide returns to where the player was
        // before the wardrobe.
        before ??= StageExit.Leave();
        var rider = Player.Instance;
        (rider.Position, rider.Object.LocalEuler) = (HatRewardScreen.Stage, HatRewardScreen.FacesTheEye);
        FaceTheEye();
        Object.On = true;
        tabs.SelectUI(CharacterEquipmentUIBase.UIType.Lasso);
        if (isTutorial && tabs.Current is LassoSelectionScreenUI lassos) lassos.BeginTutorial();
    }

    public void Hide()
    {
        // Without this, a second Hide would set the popups going again.
        if (!Object.On) return;
        tabs.CloseAllEquipmentUI();
        FaceTheEye();
        before?.Restore();
        before = null;
        Object.On = false;
        Hud.hatSelectionCamera.Live?.Object.On = false;
        Hud.hatRoot.Live?.On = false;
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    /// <summary>However far the finger has turned him.</summary>
    static void FaceTheEye() => Player.Instance.offset.Live?.LocalEuler = Vector3.Zero;
}
