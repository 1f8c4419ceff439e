/*
 * Holds the selected pen and at most one selected animal, adult or baby, and keeps the frame,
 * ring, camera and info panel in step with them. Selecting a pen drops the animal; selecting an
 * animal keeps the pen. DeselectAll clears everything, and the cycling arrows come in through the
 * same Select methods.
 */
namespace Trovano;

// What the player has selected: a pen, and maybe an animal in it.
public partial class ZooAirshipBase
{
    const float FrameHeight = 0.1f;

    public SelectionRing? selectionRing;
    public GameObject? enclosureSelectionBorder, enclosureBigSelectionBorder;

    public ZooEnclosureSection? selectedEnclosure;
    public ZooAnimal? selectedAdultAnimal;
    public BabyAnimal? selectedBabyAnimal;

    static AnimalInfoViewer? Inspector => UIController.Instance.zooAnimalInfoPanel.Live;

    public virtual void SelectEnclosure(ZooEnclosureSection? enclosure)
    {
        // Selecting the same pen again changes nothing, not even the panel.
        if (!enclosure.Alive || enclosure == selectedEnclosure) return;
        selectedEnclosure.Live?.OnDeselected();
        selectedEnclosure = enclosure;
        // The selected animal may stand in the former pen, so it is dropped before the new one is
        // shown.
        DeselectAnimals();
        ShowFrame(enclosure);
        foreach (var animal in enclosure.animalList) animal.zooAnimal.Live?.EnclosureSelected();
        enclosure.OnSelected();
        Inspector?.Show(enclosure == breedingEnclosure ? InfoViewType.BreedingEnclosure : InfoViewType.Enclosure, enclosure);
        // Comes last, so that the list of decorations replaces the view shown just above.
        GoOnWithDecorationGuide(enclosure);
    }

    /// <summary>Part of the guide to a new decoration: a tap on the pen opens the list that has it.</summary>
    static void GoOnWithDecorationGuide(ZooEnclosureSection pen)
    {
        var decorations = DecorationManager.Instance;
        if (!decorations.LeadsTo(pen)) return;
        (decorations.isInDecorationGuide, decorations.isSeleceGuideUI) = (false, true);
        UIController.Instance.inputBlocker?.ReOpenInput();
        Inspector?.Show(InfoViewType.Decorations, pen);
    }

    void ShowFrame(ZooEnclosureSection? enclosure)
    {
        // Null matches neither pattern, so ShowFrame(null) hides both frames. Otherwise one is on
        // and the other off.
        enclosureSelectionBorder?.On = enclosure is { isBig: false };
        enclosureBigSelectionBorder?.On = enclosure is { isBig: true };
        if (enclosure is null) return;
        var frame = enclosure.isBig ? enclosureBigSelectionBorder : enclosureSelectionBorder;
        frame?.Position = enclosure.centerPosition + new Vector3(0, FrameHeight, 0);
    }

    public virtual void SelectAdultAnimal(ZooAnimal? animal)
    {
        // A missing or destroyed animal leaves the present selection as it is.
        if (!animal.Alive) return;
        (selectedAdultAnimal, selectedBabyAnimal) = (animal, null);
        selectionRing?.Follow(animal.Object);
        animal.AcknowledgeClick();
        // The panel changes only if the animal lives in the selected pen. The ring follows it in
        // any case.
        if (animal.Get<Animal>() is { } adult && selectedEnclosure is { Alive: true } pen && pen.animalList.Contains(adult))
            Inspector?.Show(InfoViewType.Animal, pen);
    }

    public virtual void SelectBabyAnimal(BabyAnimal? baby)
    {
        if (!baby.Alive) return;
        (selectedAdultAnimal, selectedBabyAnimal) = (null, baby);
        selectionRing?.Follow(baby.Object);
        baby.AcknowledgeClick();
        if (selectedEnclosure is { Alive: true } pen && pen.babyAnimalList.Contains(baby)) Inspector?.Show(InfoViewType.BabyAnimal, pen);
    }

    /// <summary>Selects the pen again that the player had come to build or upgrade, after he was shown something else.</summary>
    public void ReturnTo(ZooEnclosureSection? pen)
    {
        if (!pen.Alive) return;
        // Needed here because SelectEnclosure returns early if this pen is still selected, and
        // would then leave the animal marked.
        DeselectAnimals();
        SelectEnclosure(pen);
        // Shown explicitly for the same reason: the panel may still have another view open for
        // this pen.
        Inspector?.Show(InfoViewType.Enclosure, pen);
    }

    public void DeselectAnimals()
    {
        selectionRing?.Object.On = false;
        (selectedAdultAnimal, selectedBabyAnimal) = (null, null);
        // Lets the camera go from the animal it was following.
        CameraTargetZoo.Instance.focusObject = null;
    }

    public virtual void DeselectAll()
    {
        Inspector?.Hide();
        DeselectAnimals();
        // The pen may have been destroyed meanwhile. Then it isn't told, but the field is cleared
        // all the same.
        if (selectedEnclosure is { Alive: true } pen)
        {
            // Has to happen before selectedEnclosure is cleared, as the animals are reached
            // through the pen.
            foreach (var animal in pen.animalList) animal.zooAnimal.Live?.EnclosureUnselected();
            pen.OnDeselected();
        }
        selectedEnclosure = null;
        var eye = CameraTargetZoo.Instance;
        (eye.focusObjectOffset, eye.focusObjectOffsetZ) = (Vector3.Zero, 0);
        ShowFrame(null);
        DecorationManager.Instance.HideShipInfo();
    }
}
