/*
 * Runs the selfie from the moment the camera swings round to the animal until its picture is saved
 * and reported. BeginSelfie prepares sound, backdrop, camera and screen; TakeSelfie answers the
 * shutter and starts SelfieSequence, which takes the picture at the end of a frame. The rig, the
 * finger control and the saving are in the other parts of this class, and ResetCamera there undoes
 * the camera's changes. The backdrop has its own RemoveBackdrop.
 */
using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// The selfie: the player turns the camera round his animal and himself, and takes the picture.
public sealed partial class AnimalCaptureController
{
    /// <summary>Degrees that the camera is turned at first, to see the animal's face; and its height, from the rider's.</summary>
    public float defaultYRotation = 152, yPosScale = 1.05f, yPosOffset = 0.55f;

    GameObject? selfieEnvironmentInstance;
    /// <summary>
    /// True while SelfieSequence is taking a picture, so that TakeSelfie ignores a second press.
    /// ResetCamera clears it too.
    /// </summary>
    bool selfieSequenceActive;

    void BeginSelfie(AnimalVariantMetaBase variant)
    {
        foreach (var text in animalRarityText) SetAnimalRarityText(variant.animalVariantRarity, text);
        AudioGlobal.SwitchToPaused(0.01f);
        SetUpBackdrop();
        Player.Instance.babyAnimal.Live?.Object.LocalScale = Vector3.One;
        WakeCompanion(false);
        CameraTarget.Instance.state = CameraTargetState.selfie;
        var rig = CameraController.Instance;
        // ResetCamera sets this trigger. It is cleared first, so that a reset still pending
        // doesn't compete with the capture.
        rig.anim?.ResetTrigger(rig.animTriggerCameraReset);
        rig.anim?.SetTrigger(rig.animTriggerCameraCapture);
        ShowRing(false);
        UIController.Instance.InvokeAnimation(UIController.animTriggerSelfieMode);
        // What is hidden here stays hidden until ResetCamera calls PutBack.
        ClearThePlace();
        TurnToFace();
        tutorialArrows.Live?.On = true;
        AnimalSpawner.Instance.HideNewIndicators();
        if (IsTaughtToTakePictures)
        {
            // ApplyTurn hides this text after more than 30 degrees of turning, counted without
            // direction: 20 to the left and 20 to the right make 40. Otherwise SelfieSequence
            // hides it.
            TutorialTextBox.Show(Selfie, showBacking: true);
            Report.Step(ThinkingDataTutorialConstants.STEP_DISPLAY_SCREENSHOT_UI, ThinkingDataTutorialNewConstants.STEP_DISPLAY_SCREENSHOT_UI);
        }
        Player.Instance.GradualRestart();
    }

    /// <summary>With the second animal of the lesson too, if the game was closed before there was a picture of the first.</summary>
    static bool IsTaughtToTakePictures => !TutorialController.Instance.IsComplete
        && AnimalManager.Instance.GetAnimalVariant("buffalo0") is { } first && !AnimalCaptureCache.Instance.HasImageInLocal(first);

    /// <summary>Adds a backdrop in worlds whose own land is not enough.</summary>
    void SetUpBackdrop()
    {
        if (LevelSpawner.Instance.currentWorld.Live?.selfieEnvironment is not { } template) return;
        var at = CameraController.Instance.Position;
        // Centres the backdrop on the track. Where there is no valid path, it keeps the camera's
        // own X.
        if (LevelSpawner.Instance.GetPathStateAt(at.Z) is { isValid: true } path) at.X = path.pathMiddle;
        selfieEnvironmentInstance = template.Copy(at with { Y = 0 });
    }

    void RemoveBackdrop()
    {
        selfieEnvironmentInstance.Live?.Destroy();
        selfieEnvironmentInstance = null;
    }

    public void TakeSelfie()
    {
        // Exactly 0 still blocks, as in UpdateCaptureCamera, so the shutter and the camera wake by
        // the same test.
        if (inputTimer >= 0 || selfieSequenceActive) return;
        AudioGlobal.UICamera();
        Run(SelfieSequence());
        currentState = CaptureState.selfieTaken;
        var lesson = TutorialController.Instance.activeState;
        if (lesson == eTutorialState.Active)
            Report.Step(ThinkingDataTutorialConstants.STEP_CLICK_TO_TAKE_SCREENSHOT, ThinkingDataTutorialNewConstants.STEP_CLICK_TO_TAKE_SCREENSHOT);
        else if (lesson == eTutorialState.Savannah)
            Report.Step(ThinkingDataTutorialConstants.STEP_CAPTURE_ZEBRA, ThinkingDataTutorialNewConstants.STEP_CAPTURE_ZEBRA);
    }

    Steps SelfieSequence()
    {
        if (CapturedVariant() is not { } variant) yield break;
        selfieSequenceActive = true;
        bool isBossRun = BossMissionManager.IsBossAbout;
        if (isBossRun && Player.Instance.steed?.animalVariantMeta is BossAnimalVariantMeta) RecordVideoManager.Instance.ShowRecordVideoThumbnail(true);
        TutorialTextBox.Hide(Selfie);
        HideArrows();
        yield return FrameEnd;
        // Must come before the animation, because it puts the new picture into the polaroid.
        // Without a camera it saves nothing, yet the steps below still run.
        SaveSelfieImage(variant);
        UIController.Instance.InvokeAnimation(UIController.animTriggerSelfieTaken);
        selfieSequenceActive = false;
        CatchReport.Send(variant);
    }

    /// <summary>
    /// Drag calls this on every frame once it holds more than three points, so it must bear being
    /// repeated.
    /// </summary>
    void HideArrows()
    {
        tutorialArrows.Live?.On = false;
    }
}
