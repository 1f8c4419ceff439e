using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// What else happens when a sentence is shown: the box moves, and the player is led to a button or a pen.
public sealed partial class TutorialTextBox
{
    const float CatchMoreSeconds = 6;

    /// <summary>In metres. If the camera is further from the best place to see a pen, it moves there.</summary>
    const float SeenFrom = 20;

    /// <summary>The heights below are for a screen 1920 units high; the HUD is 1280 high.</summary>
    const float ToStage = 1280f / 1920;

    /// <summary>In a wide window the box keeps its size and height. For some sentences it stands lower, by <see cref="Lower"/>.</summary>
    const float LowerEdge = 24, UpperEdge = 1256, Lower = 124;

    /// <summary>The height of the box for sentences about something that it would otherwise cover, on a screen 1920 units high.</summary>
    static float? HeightFor(string key) => key switch
    {
        // Over the first photo, in the place of the animal's name; then it comes down again.
        Selfie => 780,
        SelectBuffalo or SelectZebra => 495,
        PvPStartGuide => 850,
        BadgeShopIntroduction => 650,
        PvPAccountGuide => 350,
        PvPAvatarGuide => 200,
        PvPSelectGuideShop or PvPSelectGuideMine => 100,
        PvPIntro => -400,
        DecorationTutorial => -200,
        AreaScroll => -585,
        RouletteTicketSpin => -600,
        RouletteTicketGo => -790,
        PvPSelectGuide or PvPSelectGuideBuy or AnimalTrial => -780,
        _ => null,
    };

    /// <summary>
    /// Skips what the player has done already: some build a pen before they are asked to. Some even come home without a zebra, and cannot
    /// build a pen for it.
    /// </summary>
    static string StillToDo(string key) => key switch
    {
        SelectBuffalo or BuildBuffaloEnclosure when IsBuilt(GenusName.buffalo) => StillToDo(SelectZebra),
        SelectZebra or BuildZebraEnclosure when !TutorialController.Owns(GenusName.zebra) => "",
        SelectZebra or BuildZebraEnclosure when IsBuilt(GenusName.zebra) => ZooManager.Instance.cruiseCount.Value == 0 ? StillToDo(StartFirstCruise) : "",
        // The mask would block everything except the button that opens the gates, and that doesn't work now.
        StartFirstCruise when ZooManager.Instance.IsGateShut => "",
        _ => key,
    };

    static bool IsBuilt(GenusName genus) => AnimalManager.Instance.GetAnimalMeta(genus) is { enclosureBuilt.Value: true };

    void Guide(string key)
    {
        if (HeightFor(key) is { } height) Object.Rect.AnchoredPosition = new(0, height * ToStage);
        // These two sentences are about things that stand on both sides of a wide window.
        if (key is AreaScroll or RouletteTicketSpin) Object.InWide(Anchor.Right, LowerEdge + Lower, UpperEdge + Lower);
        // In the first photo the player's rider stands in the middle.
        else Object.InWide(key == Selfie ? Anchor.Left : Anchor.Centre, LowerEdge, UpperEdge);
        switch (key)
        {
            case SelectBuffalo: PointAtPen(GenusName.buffalo); break;
            case SelectZebra: PointAtPen(GenusName.zebra); break;
            case BuildBuffaloEnclosure or BuildZebraEnclosure: PointAt(() => buildEnclosureButton ?? BuildButton); break;
            case StartFirstCruise: PointAt(() => cruiseButton); break;
            case OpenMap or OpenMap2: PointAt(() => mapButton); break;
            case MapUpgrade or MapUpgrade2: PointAt(static () => UpgradeMapButton); break;
            case CatchMoreAnimals: Run(WaitAndFade(CatchMoreSeconds, key, null)); break;
        }
    }

    static void PointAtPen(GenusName genus)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus) is not { } species) return;
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship || ship.GetEnclosureForAnimalMeta(species) is not { } pen) return;
        // Another pen may be open, with the camera close to it, and the player cannot scroll from now on.
        if (ship.selectedEnclosure.Alive) ship.DeselectAll();
        var camera = CameraTargetZoo.Instance;
        float best = pen.Position.Z + camera.zFocusOffset;
        if (MathF.Abs(camera.Position.Z - best) > SeenFrom) Helper2D.SetPosZ(camera.Object, best);
        camera.zooScrollingFrozen = true;
        // The whole pen can be touched, because the animal walks about in it and the player will touch the animal.
        Mask?.BlockInputExcept(pen.Object, pen.centerPosition - pen.Position, showTutorialFinger: true, ZooEnclosureSection.Half);
    }

    /// <summary>
    /// Waits until the control is shown and then points at it. If it doesn't come, nothing is blocked, because the player could not go on.
    /// </summary>
    void PointAt(Func<GameObject?> control) => Run(PointWhenShown(currentKey, control));

    Steps PointWhenShown(string key, Func<GameObject?> find)
    {
        const float patience = 3, springsOpen = 0.25f;
        for (double until = Time.Real + patience; find() is not { Shown: true }; )
        {
            if (Time.Real > until)
            {
                HideTextBox(key);
                yield break;
            }
            yield return NextFrame;
        }
        yield return RealSeconds(springsOpen);
        if (key == currentKey && find() is { Shown: true } control) Mask?.BlockInputExcept(control, showTutorialFinger: true);
    }
}
