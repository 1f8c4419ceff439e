namespace Trovano;

/// <summary>The two short scenes of the lesson, and the crew that speaks in them.</summary>
public sealed partial class CutsceneManager : Singleton<CutsceneManager>
{
    const float Breath = 0.3f, ZooCameraStart = -55, ChatHeight = -440;

    readonly CloudBool hasWelcomed = new("crewHasWelcomed", false, PersistenceType.Highest);

    /// <summary>The wipe between the farm and the savannah.</summary>
    public Steps RunHelicopterCutscene()
    {
        var colour = ColorPalette.Instance.GetColor("transition");
        yield return Seconds(Breath);
        yield return All(UIController.Instance.LoadingScreenIn(colour, Breath, showMissions: false, showHint: true));
        yield return NextFrame;
    }

    /// <summary>The player sees his airship for the first time and meets its crew.</summary>
    public Steps RunShipTutorialCutscene()
    {
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship) yield break;
        yield return Seconds(Breath);
        CameraController.Instance.anim.Live?.SetTrigger(CameraController.Instance.animTriggerCamToZoo);
        ship.currentState = ZooAirshipState.INTERACTABLE;
        var camera = CameraTargetZoo.Instance.Object;
        camera.LocalPosition = camera.LocalPosition with { Z = ZooCameraStart };
        yield return Seconds(0.1f);
        yield return All(Welcome());
        yield return NextFrame;
    }

    Steps Welcome()
    {
        // Whoever closed the game before he was welcomed can pay for a level already, and has just been sent to the map.
        TutorialTextBox.Hide("all");
        // The buttons of the zoo are hidden until the crew has finished.
        UIController.Instance.InvokeAnimation(UIController.animTriggerTransitioning);
        yield return All(ManageChat(CharacterName.Tobin, "Welcome", ChatHeight));
        yield return All(ManageChat(CharacterName.Wendel, "Welcome", ChatHeight));
        UIController.Instance.InvokeAnimation(UIController.animTriggerZooOpen);
        hasWelcomed.Value = true;
        Cloud.Provider.Storage.Save();
        GuideThroughTheZoo();
    }

    /// <summary>If the player closed the game before the first visitors came, the guide goes on here, or the crew begins anew to welcome him.</summary>
    public void ResumeGuide()
    {
        if (!TutorialController.IsTaught || ZooManager.Instance.cruiseCount.Value > 0) return;
        if (hasWelcomed.Value) GuideThroughTheZoo();
        else Run(Welcome());
    }

    static void GuideThroughTheZoo()
    {
        PayForTheFirstPens();
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.SelectBuffalo);
    }

    /// <summary>The player is now asked to build two pens. If his first run has not earned enough coins for them, he gets the missing ones.</summary>
    static void PayForTheFirstPens()
    {
        int price = 0;
        foreach (var genus in (GenusName[])[GenusName.buffalo, GenusName.zebra])
            if (AnimalManager.Instance.GetAnimalMeta(genus) is { enclosureBuilt.Value: false } species) price += ZooManager.Instance.GetBuildCost(species);
        int missing = price - EconomyManager.Instance.CurrentMoney;
        if (missing > 0) EconomyManager.Instance.EarnMoney(missing, "tutorial", "firstPens");
    }
}
