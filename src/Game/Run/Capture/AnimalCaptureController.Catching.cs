namespace Trovano;

public sealed partial class AnimalCaptureController
{
    /// <summary>Animals caught in this ride. The zoo presents them when the player is back.</summary>
    public readonly Newcomers recentlyCapturedAnimals = new("recentlyCaptured");

    /// <summary>Seconds that the celebration lasts before the player gets the camera, and seconds until the camera reacts to him.</summary>
    public float captureUIShowDuration = 1.9f, selfieInputDelay = 0.5f;

    void OnCapture(Animal animal)
    {
        Deeds.Caught(animal);
        Run(CaptureSequence(newAnimal: true));
        AudioGlobal.StopLoveCounter();
    }

    /// <summary>Takes a picture in the middle of the ride. The pause menu offers this.</summary>
    public void ForceSelfie()
    {
        // Not currentAnimal: if the player fell off the edge while he was catching it, it may run in the herd by now.
        currentAnimal = Player.Instance.steed.Live;
        Run(CaptureSequence(newAnimal: false));
    }

    Steps CaptureSequence(bool newAnimal)
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.ON_ANIMAL_CAPTURE_EVENT);
        if (currentState == CaptureState.selfieTaken)
        {
            if (SpecialBossManager.Instance.bossMissionActivated) currentState = CaptureState.none;
            yield break;
        }
        if (CapturedVariant() is not { } variant)
        {
            // Without this the ring would be full again in the next frame, and in each one after it.
            CancelCapturing();
            yield break;
        }
        var animal = currentAnimal!;
        var ridden = animal.animalVariantMeta!;
        Report.Event(CaptureAnimalConstants.EVENT_CAPTURE_ANIMAL, (ridden.area.ToString(), ridden.id));
        currentState = CaptureState.captured;
        animal.Capture();
        string nameKey = Name(variant);
        if (newAnimal && variant.genusName != GenusName.epic) TakeHome(variant, ridden, nameKey);
        ChinaShareUIManager.Instance.checkShow();
        if (IsFirstBuffalo(variant)) Report.Step(ThinkingDataTutorialConstants.STEP_TAMED_BUFFALO, ThinkingDataTutorialNewConstants.STEP_TAMED_BUFFALO);

        TimeManager.Instance.Pause();
        UIController.Instance.InvokeAnimation(UIController.animTriggerAnimalCapture);
        inputTimer = selfieInputDelay;
        if (newAnimal)
        {
            Celebrate(variant);
            inputTimer += captureUIShowDuration;
            yield return RealSeconds(captureUIShowDuration);
            ShowHearts(false);
        }
        // A crash or a fall in the very frame of the catch has cancelled the photo. He keeps the animal, but results and selfie would lock each other.
        if (IsPhotoAway || GM.Instance.gameState != GameState.Game) TimeManager.Instance.Resume();
        else BeginSelfie(variant);
    }

    static bool IsFirstBuffalo(AnimalVariantMetaBase variant) =>
        variant.id == "buffalo0" && TutorialController.Instance.activeState != eTutorialState.Inactive;

    /// <summary>The animal that comes home.</summary>
    AnimalVariantMetaBase? CapturedVariant()
    {
        if (currentAnimal.Live is not { } animal)
        {
            Log.Error("Error obtaining current animal");
            return null;
        }
        var variant = PrizeOf(animal.animalVariantMeta);
        if (variant is null) Log.Error("Error obtaining animal variant");
        return variant;
    }

    /// <summary>For a boss, which is only another animal in a costume, this may be a different variant.</summary>
    static AnimalVariantMetaBase? PrizeOf(AnimalVariantMetaBase? ridden) =>
        ridden is BossAnimalVariantMeta boss && boss.IsUsingCaptureReplacement() ? boss.GetCapturedReplacementMeta() : ridden;

    void TakeHome(AnimalVariantMetaBase variant, AnimalVariantMetaBase ridden, string nameKey)
    {
        // A boss counts as caught here, since there are several ways home.
        if (BossMissionManager.Instance.bossMissionActivated && ridden is BossAnimalVariantMeta) BossMissionManager.Instance.bossMissionCount++;
        ZooManager.Instance.AddIndividualAnimal(variant, nameKey, constructEnclosure: true);
        Deeds.TookHome(variant);
        if (ridden.id == "elephant0")
            Report.Step(ThinkingDataTutorialConstants.FTUE_TAME_ELEPHANT);
        recentlyCapturedAnimals.Add(variant);
    }

    void Celebrate(AnimalVariantMetaBase variant)
    {
        animalTitle.Live?.Value = variant.Name;
        aotdPanel.Live?.On = variant.usedInAOTD;
        AudioGlobal.FallInLove();
        ShowHearts(true);
    }
}
