namespace Trovano;

// Shows the player how to change to his new decoration: the old one is up, and he is led to it. The rest happens in the list.
public sealed partial class DecorationManager
{
    const float PauseSeconds = 0.5f;

    // Where beside a thing's target the hole in the mask is.
    public static readonly Vector3 besidePair = new(0, 0, 10), besideOne = new(-4, 0, 8);
    static readonly Vector3 besidePen = new(10, 0, 0);

    /// <summary>The player is to open the list.</summary>
    public bool isInDecorationGuide { get; set; }

    /// <summary>The list of a pen is to pick the new one.</summary>
    public bool isSeleceGuideUI { get; set; }

    public DecorationData? guideDecorationData { get; private set; }

    (GameObject Target, Vector3 Beside) led;

    /// <summary>Where the player is asked to touch the ship.</summary>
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
            // A quick finger has opened something else meanwhile, and the way there would lie out of sight.
            ship.DeselectAll();
            Helper2D.SetPosZ(eye.Object, target.Position.Z - ZooView.Ahead);
            UIController.Instance.inputBlocker?.BlockInputExcept(target, beside, showTutorialFinger: true);
            TutorialTextBox.Show(TutorialTextBox.TutorialKeys.DecorationTutorial);
        }
        eye.dragging = false;
    }

    /// <summary>The button has only just come: it gets its size with the next picture.</summary>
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
