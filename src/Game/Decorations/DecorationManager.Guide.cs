namespace Trovano;

// The guide that shows the player how to use his new decoration. The old one is put up first, and the player is led to it. The rest is done in the
// list of decorations.
public sealed partial class DecorationManager
{
    const float PauseSeconds = 0.5f;

    // How far the hole in the guide's mask is from a thing's target.
    public static readonly Vector3 besidePair = new(0, 0, 10), besideOne = new(-4, 0, 8);
    static readonly Vector3 besidePen = new(10, 0, 0);

    /// <summary>True while the player has to open the list.</summary>
    public bool isInDecorationGuide { get; set; }

    /// <summary>True while the player has to choose the new decoration in the list of a pen.</summary>
    public bool isSeleceGuideUI { get; set; }

    public DecorationData? guideDecorationData { get; private set; }

    (GameObject Target, Vector3 Beside) led;

    /// <summary>Where the guide asks the player to touch the ship; null if it does not.</summary>
    internal Vector3? GuidesTo => isInDecorationGuide && led.Target.Alive ? led.Target.Position + led.Beside : null;

    internal bool LeadsTo(ZooEnclosureSection pen) => isInDecorationGuide && led.Target == pen.Object;

    public void DecorationGuide(DecorationData decoration, bool forBadge)
    {
        guideDecorationData = decoration;
        UnlockDecoration(decoration);
        if (decoration.decorationWholeData.GetDefaultDecoration() is { } byDefault && (forBadge || isNeedGuide)) Run(Guide(byDefault));
        needGuide.Value = false;
        Cloud.Provider.Storage.Save();
    }

    Steps Guide(DecorationData byDefault)
    {
        isInDecorationGuide = true;
        if (Airship is { } here && !byDefault.config.IsShipSupport(here.airshipType) && OpenShipFor(byDefault) is { } other)
            yield return All(GM.Instance.ZooToZooCoroutine(other, ZooTransitionReason.None));
        if (Airship is not { } ship) yield break;
        ship.DeselectAll();
        var eye = CameraTargetZoo.Instance;
        eye.dragging = true;
        var (target, beside) = PlaceOf(byDefault, ship);
        if (target is null)
        {
            isInDecorationGuide = eye.dragging = false;
            yield break;
        }
        led = (target, beside);
        eye.zooScrollingFrozen = true;
        if (byDefault.IsShip())
        {
            UIController.Instance.HideShop();
            UIController.Instance.zoo?.LayerBarTop(false);
        }
        Helper2D.SetPosZ(eye.Object, target.Position.Z - ZooView.Ahead);
        yield return Seconds(PauseSeconds);
        if (isInDecorationGuide)
        {
            // The player may have opened something else meanwhile, which would cover the way.
            ship.DeselectAll();
            Helper2D.SetPosZ(eye.Object, target.Position.Z - ZooView.Ahead);
            UIController.Instance.inputBlocker?.BlockInputExcept(target, beside, showTutorialFinger: true);
            TutorialTextBox.Show(TutorialTextBox.TutorialKeys.DecorationTutorial);
        }
        eye.dragging = false;
    }

    /// <summary>Points at the button. This waits a moment, because the button has just appeared and is still growing.</summary>
    internal void PointAtReplace(GameObject button) => Run(PointAt(button));

    static Steps PointAt(GameObject button)
    {
        const float springsOpen = 0.25f;
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.DecorationSwitchTutorial);
        yield return Waits.RealSeconds(springsOpen);
        if (button is { Alive: true, Shown: true }) UIController.Instance.inputBlocker?.BlockInputExcept(button, showTutorialFinger: true);
    }

    (GameObject? Target, Vector3 Beside) PlaceOf(DecorationData byDefault, ZooAirshipBase ship)
    {
        string set = byDefault.decorationWholeData.id, id = byDefault.config.decorationConfigId;
        foreach (var spot in GetAllDecorationSelect())
        {
            if (spot.IsEquals(set, id, DecorationSelectType.none)) return (spot.target, besideOne);
            if (spot.IsEquals(set, id, DecorationSelectType.right)) return (spot.target, besidePair);
        }
        if (ship.GetFirstEnclosureBuiltedInArea(byDefault) is not { } pen) return (null, default);
        UpdateDecorationEnclosure(byDefault, pen);
        return (pen.Object, besidePen);
    }
}
