using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// What else each sentence does.
public sealed partial class TutorialTextBox
{
    const float CatchMoreSeconds = 6;

    /// <summary>Metres that the camera may stand beside the best place for a pen.</summary>
    const float SeenFrom = 20;

    /// <summary>From a screen 1920 high to our stage.</summary>
    const float ToStage = 1280f / 1920;

    /// <summary>In a wide window the box is as large as in a tall one, and as high up; or lower by so much.</summary>
    const float LowerEdge = 24, UpperEdge = 1256, Lower = 124;

    /// <summary>Where the box stands for sentences about something it would cover, on a screen 1920 high.</summary>
    static float? HeightFor(string key) => key switch
    {
        PvPStartGuide => 850,
        RouletteTicketGo => 790,
        BadgeShopIntroduction => 650,
        PvPAccountGuide => 350,
        PvPAvatarGuide => 200,
        PvPSelectGuideShop or PvPSelectGuideMine => 100,
        PvPIntro => -400,
        DecorationTutorial => -200,
        AreaScroll => -585,
        RouletteTicketSpin => -600,
        PvPSelectGuide or PvPSelectGuideBuy or AnimalTrial => -780,
        _ => null,
    };

    /// <summary>Some players build a pen before anybody asks for it, and are asked for the next thing. Some even come home without a zebra.</summary>
    static string StillToDo(string key) => key switch
    {
        SelectBuffalo or BuildBuffaloEnclosure when IsBuilt(GenusName.buffalo) => StillToDo(SelectZebra),
        SelectZebra or BuildZebraEnclosure when !TutorialController.Owns(GenusName.zebra) => "",
        SelectZebra or BuildZebraEnclosure when IsBuilt(GenusName.zebra) => ZooManager.Instance.cruiseCount.Value == 0 ? StillToDo(StartFirstCruise) : "",
        // The mask would leave the player nothing but a button that does not answer.
        StartFirstCruise when ZooManager.Instance.IsGateShut => "",
        _ => key,
    };

    static bool IsBuilt(GenusName genus) => AnimalManager.Instance.GetAnimalMeta(genus) is { enclosureBuilt.Value: true };

    void Guide(string key)
    {
        if (HeightFor(key) is { } height) Helper2D.SetLocalPosY(Object, height * ToStage);
        // What these two speak of stands on both sides of a wide window.
        if (key is AreaScroll or RouletteTicketSpin) Object.InWide(Anchor.Right, LowerEdge + Lower, UpperEdge + Lower);
        // In the middle of the first photo stands the player himself.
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
        // Another pen may be open, with the camera close to it, and from now on the player cannot scroll.
        if (ship.selectedEnclosure.Alive) ship.DeselectAll();
        var camera = CameraTargetZoo.Instance;
        float best = pen.Position.Z + camera.zFocusOffset;
        if (MathF.Abs(camera.Position.Z - best) > SeenFrom) Helper2D.SetPosZ(camera.Object, best);
        camera.zooScrollingFrozen = true;
        // All of it: whoever lives there wanders about, and is what the player touches.
        Mask?.BlockInputExcept(pen.Object, pen.centerPosition - pen.Position, showTutorialFinger: true, ZooEnclosureSection.Half);
    }

    /// <summary>
    /// Waits until the control has come on stage. Nothing is masked for one that stays away: the player could not go on.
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
