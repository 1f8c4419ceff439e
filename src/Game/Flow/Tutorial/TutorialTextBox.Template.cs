/*
 * Builds the guide box, hidden and transparent to touches, and finds the buttons that its
 * sentences point at. Build hands the portrait, text, bar, frame and backing to the component,
 * which SwitchCharacter and ShowTextBox change later.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class TutorialTextBox
{
    // Buttons of other screens. They are looked up when a sentence needs them.
    static GameObject? BuildButton => UIController.Instance.zooAnimalInfoPanel?.Object.GetInChildren<InfoViewEnclosure>(hidden: true)?.buildButton;
    static GameObject? UpgradeMapButton => UIController.Instance.zoo?.levelSelect?.GetInChildren<ZooAirshipUpgradeMapRegular>()?.upgradeButton.Object;

    [Template("HUD/TutorialTextBox")]
    static GameObject Build()
    {
        // Stays hidden unless ShowTextBox is called with showBacking.
        var backing = Kit.Panel("Backing", Look.Rays).At(Left, -86, 0, 380, 380);
        var bar = Kit.Panel("Bar", Look.Sheet).Fill(96, 0, 0, 0);
        // The frame is 204 wide at the left edge, so an inset of 222 keeps the words 18 clear of
        // it.
        var text = Kit.Text("Text", "", Theme.Head.At(31), Left, wraps: true).Fill(222, 12, 28, 12).BestFit();
        var frame = Kit.Panel("Frame", Look.Disc, Hue.Blue).At(Left, 0, 0, 204, 204);
        var face = Kit.Icon("Portrait", "people", 196).At(Centre);
        // It may stand over the cross of a page that the player has opened meanwhile.
        return Kit.Box("TutorialTextBox").At(Centre, 0, 330, 676, 176).Hidden().And<CanvasGroup>(static group => group.BlocksRaycasts = false)
            .And<ReadsInOrder>().With(backing.Hidden(), bar, text, frame.With(face)).And<TutorialTextBox>(box =>
                (box.portrait, box.textObject, box.barObject, box.portraitFrame, box.portraitBacking) =
                (face.Get<Image>(), text.Get<Text>(), bar.Get<Panel>(), frame.Get<Panel>(), backing));
    }

    public override void OnCreate()
    {
        var zoo = UIController.Instance.zoo;
        // A button that is already set is kept. One that is still null here makes PointWhenShown
        // give up after its patience.
        cruiseButton ??= zoo?.loadShip;
        mapButton ??= zoo?.mapHolder;
        playButton ??= zoo?.playHolder;
        // The number is an index into characterDefs, so the definitions must stand in the order of
        // CharacterName.
        SwitchCharacter((int)CharacterName.Tobin);
    }
}
