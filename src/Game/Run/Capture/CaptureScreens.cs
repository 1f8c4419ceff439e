/*
 * Builds the screens of a catch as templates: the cheer, the selfie screen with the editable name,
 * the photo card with its buttons, and the hidden call to touch before riding on. The first three
 * are each tied to a HUD state. Through PartsFor they hand texts, image and panels to
 * AnimalCaptureController, which holds them in its public fields. Touches go the other way and
 * call the controller's methods.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>What the player sees of a catch: a cheer, the camera in his hands, and the picture with its name.</summary>
static class CaptureScreens
{
    /// <summary>
    /// The card is 540 + 2 * 30 = 600 wide and 540 + 30 + 150 = 720 high: the photo has the rim
    /// above and beside it, and Caption is the strip left below for the three lines of text.
    /// </summary>
    const float PhotoSize = 540, PhotoRim = 30, Caption = 150, TiltDegrees = 2.5f;

    /// <summary>
    /// Looked up anew at each press or rename, so no template holds on to a controller.
    /// </summary>
    static AnimalCaptureController Capture => AnimalCaptureController.Instance;

    /// <summary>
    /// The ribbon is built empty and becomes the controller's animalTitle. The flag is built hidden
    /// and becomes aotdPanel, so it stays unseen until it is switched on.
    /// </summary>
    [Template("HUD/AnimalCapture")]
    static GameObject Cheer() => Kit.Box("AnimalCapture").Fill().ShownIn(HudStates.AnimalCapture).With(
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Centre, 0, 290, 1000, 1000).And<Entrance>(),
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 420)),
        SteedPicture.Medallion(270).At(Centre, 0, 290).And<Entrance>(static e => e.Delay = 0.08f),
        Kit.Text("Caught", "", Theme.Hero.At(104) with { Arc = 600 }).Term("captureCaught").At(Centre, 0, 490, 620, 130).And<Entrance>(),
        Kit.Ribbon("", Hue.Gold).At(Centre, 0, 130, 500, 88).And<Entrance>(static e => e.Delay = 0.2f).Is(out Text species),
        Kit.Flag("", name: "OfToday").Term("captureOfToday").At(Centre, 0, 50, 260, 44).Hidden().Is(out GameObject ofToday))
        .PartsFor<AnimalCaptureController>(c => (c.animalTitle, c.aotdPanel) = (species, ofToday));

    /// <summary>
    /// Name, rarity and dice button share one plate, so the rule at the end hides them together
    /// while the captain gives his selfie advice.
    /// </summary>
    [Template("HUD/SelfieMode")]
    static GameObject Selfie() => Kit.Box("SelfieMode").Fill().ShownIn(HudStates.SelfieMode).With(
        Kit.Box("Viewfinder").Fill().And<Viewfinder>(),
        Kit.Panel("Plate", Look.Card, radius: 34).At(Top, 0, -40, 560, 136).And<Entrance>().With(
            Kit.Panel("Line", Look.Field).At(Top, -46, -14, 396, 70), NameLine().Is(out Text name),
            Kit.Text("Rarity", "", Theme.Number.At(28)).At(Bottom, -46, 14, 370, 36).Is(out Text rarity),
            Kit.RoundButton("Rename", Hue.Blue, "dice", 84).At(Right, -18).OnClick(static () => Capture.RenameButton())).Is(out GameObject plate),
        Kit.Panel("Arrows", Look.Glass).At(Bottom, 0, 232, 420, 56).With(
            Kit.Icon("Left", "left", 34).At(Left, 20, 0), Kit.Icon("Right", "right", 34).At(Right, -20, 0),
            Kit.Text("Text", "", Theme.Body.In(Colour.White)).Term("selfieDrag").Fill(56, 0, 56, 0)).Is(out GameObject arrows),
        Kit.RoundButton("Shutter", Hue.Green, "cameraSign", 156).Main().At(Bottom, 0, 50).And<Entrance>().OnClick(static () => Capture.TakeSelfie()),
        Kit.Button("Skip", Hue.Pale, "", style: Theme.Head.At(28)).Term("selfieSkip").At(BottomRight, -30, 86, 210, 84).Leaves().OnClick(Skip))
        // First the captain says what to do. As soon as it is done he makes room for the name.
        .And<ShownWhile>(s => (s.Part, s.Rule) = (plate, static () => !TutorialTextBox.IsSaying(TutorialTextBox.TutorialKeys.Selfie)))
        .PartsFor<AnimalCaptureController>(c =>
        {
            // Added to lists and not set as fields, because the photo card adds its own name and
            // rarity too.
            c.polaroidName.Add(name);
            c.animalRarityText.Add(rarity);
            c.tutorialArrows = arrows;
        });

    /// <summary>The animal's name on its line. When touched, it becomes a text field.</summary>
    static GameObject NameLine()
    {
        var caret = Kit.Panel("Caret", Look.Plain, radius: 1.5f).Tinted(Theme.Ink).At(Centre, 0, 0, 4, 50).Hidden();
        var line = Kit.Text("Name", "", Theme.Head.At(50)).At(Top, -46, -14, 370, 70);
        // The label itself is what the player touches, so it must take touches for the text field
        // to be reached.
        line.Get<Text>()!.TakesTouches = true;
        // The field works on the same Text that shows the name, allows at most LongestName letters
        // and passes the finished name to Rename.
        line.Add<TextField>(f => (f.Label, f.Caret, f.MaxLength, f.OnlyShownLetters) = (line.Get<Text>()!, caret.Rect, NameGenerator.LongestName, true))
            .Finished.Add(static name => Capture.Rename(name));
        return line.With(caret);
    }

    /// <summary>
    /// RideOnOrHome on the big button finds its neighbour by the name "Zoo" through their common
    /// parent, so both must stay in this row and the name must not change. It also sets the big
    /// button's words at each enabling, so the term given here is only the first value.
    /// </summary>
    [Template("HUD/SelfieTaken")]
    static GameObject Picture() => Kit.Box("SelfieTaken").Fill().ShownIn(HudStates.SelfieTaken).With(
        Kit.Panel("Veil", Look.Veil, Hue.Violet).Fill().And<Entrance>(static e => e.FadesOnly = true),
        Kit.Panel("Rays", Look.Rays).At(Centre, 0, 170, 1300, 1300).And<Entrance>(),
        // In a wide window the photo takes all the room above the buttons.
        Kit.Box("Table").Fill().InWide(Centre, 111, 1212).With(Polaroid()),
        // These buttons lie above the place of the shutter, so that a second press on it does not end the ride.
        Kit.Row("Buttons", 24, Centre).At(Centre, 0, -360, 640, 128).With(
            Kit.RoundButton("Zoo", Hue.Pale, "home", 108)
                .And<Entrance>(static e => e.Delay = 0.28f).Leaves().OnClick(static () => Capture.FinishCaptureZoo()),
            Kit.Button("RideOn", Hue.Green, "", icon: "play", style: Theme.Big.At(52)).Term("captureRideOn").Main().Sized(480, 128)
                .And<Entrance>(static e => e.Delay = 0.2f).And<RideOnOrHome>().And<GoodMoment>().OnlyOnceSeen().OnClick(static () => Capture.FinishCapture())));

    /// <summary>
    /// Leaves the selfie screen without a picture: TakeSelfie is not called, and FinishCapture
    /// follows directly.
    /// </summary>
    static void Skip()
    {
        RateManager.Instance.InPauseUI = false;
        Capture.FinishCapture();
    }

    /// <summary>The photo card. It lies a little askew, like a photo that was just put down.</summary>
    static GameObject Polaroid()
    {
        var card = Kit.Panel("Polaroid", Look.Card, radius: 16).At(Centre, 0, 150, PhotoSize + 2 * PhotoRim, PhotoSize + PhotoRim + Caption).And<Entrance>();
        card.LocalEuler = new(0, 0, TiltDegrees);
        return card.With(
            Kit.Box("Photo").At(Top, 0, -PhotoRim, PhotoSize, PhotoSize).And<RawImage>(static i => i.Radius = 8).Is(out RawImage photo),
            Kit.Text("Name", "", Theme.Head.At(56)).Wide(Bottom, 76, 66, PhotoRim, PhotoRim).Is(out Text name),
            Kit.Text("Species", "", Theme.Body.At(26)).Wide(Bottom, 46, 34, PhotoRim, PhotoRim).And<SteedName>(),
            Kit.Text("Rarity", "", Theme.Number.At(27)).Wide(Bottom, 12, 34, PhotoRim, PhotoRim).Is(out Text rarity),
            Kit.Icon("Heart", "heart", 120).At(TopRight, 36, 44).And<Breathing>())
            .PartsFor<AnimalCaptureController>(c =>
            {
                c.polaroidName.Add(name);
                c.animalRarityText.Add(rarity);
                c.polaroidImg = photo;
            });
    }

    /// <summary>Appears a moment late, because it stands where the buttons under the picture are just leaving.</summary>
    [Template("HUD/TouchStart")]
    static GameObject RideOn() => Kit.Box("TouchStart").Fill().Hidden().And<Entrance>(static e => e.Delay = 0.16f).With(
        Kit.Icon("Finger", "hand", 120).And<KeyWords>().At(Centre, 0, -250).And<Breathing>(),
        Kit.Text("Text", "", Theme.Title).BestFit().Term("captureTouchToRide").And<KeyWords>().At(Centre, 0, -350, 640, 70))
        .Is(out GameObject screen).PartsFor<AnimalCaptureController>(c => c.touchStartText = screen);
}
