/*
 * Shows one panel with two faces, the matched pair and the list of occupied nests, of which one is
 * visible at a time. Build creates both and fills the fields that the other methods use, so it has
 * to run before Show. Show fills in the pair and its waiting time, then calls ShowFace, which
 * swaps the faces, picks the button that fits the free nests and sets the panel's height. The
 * player's decision goes to BreedingManager as a state passed to UIResponse, from the breed button
 * or from Close.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The screen after a ride in which a partner was found. It shows the pair, or, if all nests are taken, these nests, so that the player can make
/// room.
/// </summary>
public sealed class EndGameBreedUI : WindowScreen
{
    /// <summary>
    /// NestsFrom and NestsTo are the margins above and below the list of nests. ShowFace adds them
    /// up again for the panel's height, so layout and height stay in step.
    /// </summary>
    const float Width = 672, Height = 800, PictureHeight = 380, FilmSize = 330, NestsFrom = 178, NestsTo = 160, NestGap = 16;

    public GameObject? breedUI, breedFullUI, buttonBreedBegin, buttonBreedFull;
    public Text? matchTitleText, wait;
    public Film? animalLeft, animalRight;
    public EndGamePenFullItemUI[] rows = [];

    static BreedingManager Breeding => BreedingManager.Instance;

    [Template("Ostrix/Prefabs/UI/EndGameBreedUI")]
    static GameObject Build() => Panel<EndGameBreedUI>("breedingMatch", Hue.Red, Width, Height, static ui =>
    [
        Kit.Box("Match").Fill().Is(out ui.breedUI).With(
            Kit.Showcase(Hue.Red, PictureHeight,
                Partner("Left", -140, 128).Is(out ui.animalLeft), Partner("Right", 140, 232).Is(out ui.animalRight),
                SubscribeEffectUI.Nests().At(TopLeft, 16, -16),
                Kit.Icon("Heart", "heart", 96).And<Breathing>(static b => b.Swell = 0.14f).At(Top, 0, -26)),
            Kit.Text("Name", "", Theme.Head.At(40)).BestFit().Wide(Top, -462, 52, 50, 50).Is(out ui.matchTitleText),
            Kit.Text("Wait", "", Theme.Body.At(27), wraps: true).BestFit().Wide(Top, -518, 100, 50, 50).Is(out ui.wait),
            Kit.Button("BreedDiscard", Hue.Pale, "", style: Theme.Label).Term("breedDiscard").At(BottomLeft, 36, 42, 204, 112)
                .Leaves().OnClick(ui, static u => u.Close()),
            Kit.Button("Breed", Hue.Green, "", icon: "nest", style: Theme.Big.At(38)).Term("breedBegin").Main().At(BottomRight, -40, 42, 344, 112)
                .OnClick(ui, static u => u.UIResponse_BreedBegin()).Is(out ui.buttonBreedBegin),
            Kit.Button("BreedFull", Hue.Gold, "", icon: "nest", style: Theme.Big.At(34)).Term("breedFull").Main().At(BottomRight, -40, 42, 344, 112)
                .OnClick(ui, static u => u.ShowFace(full: true)).Is(out ui.buttonBreedFull)),
        Nests(ui).Is(out ui.breedFullUI),
    ]).Set<EndGameBreedUI>(static ui => ui.Object.Find("Panel/Close")!.Leaves());

    /// <summary>
    /// The callers pass 128 and 232 degrees, which add up to 360, so the two animals are turned by
    /// mirrored angles.
    /// </summary>
    static GameObject Partner(string name, float x, float turned) =>
        Film.Of(name, FilmSize, setup: f => f.TurnedDegrees = turned).At(Bottom, x, 0);

    static GameObject Nests(EndGameBreedUI ui)
    {
        var rows = Kit.Column("Nests", NestGap, Centre).Fill(34, NestsFrom, 34, NestsTo);
        // The numbers 0 and 1 become each row's breedingIndex, with which ShowFace and the row
        // itself look up their nest.
        ui.rows = [.. Enumerable.Range(0, 2).Select(EndGamePenFullItemUI.Build)];
        return Kit.Box("PenFull").Fill().With(
            Kit.Text("Why", "", Theme.Body.At(27), wraps: true).Term("breedFullWhy").BestFit().Wide(Top, -72, 96, 50, 50),
            rows.With([.. ui.rows.Select(static row => row.Object)]),
            Kit.Button("Back", Hue.Blue, "", icon: "left").Term("breedBack").At(Bottom, 0, 42, 300, 104).OnClick(ui, static u => u.ShowFace(full: false)));
    }

    /// <summary>Shows the pair, and what the player can do for it now.</summary>
    public void Show()
    {
        // Without a captured match this returns before ShowFace, so texts, films and faces stay as
        // they were.
        if (Breeding.GetCapturedBreedVariant() is not { } match) return;
        foreach (var film in (ReadOnlySpan<Film?>)[animalLeft, animalRight]) film?.Show(() => AnimalLook.Build(match.genusName.Name, match.id).And<ShowsOff>());
        matchTitleText!.Value = match.Name;
        // A match that is no AnimalVariantMeta has no duration here and is shown with 0 minutes.
        // For a variant, 540 seconds gives 9 minutes, while a full hour already goes to GetDHM.
        int seconds = match is AnimalVariantMeta variant ? BreedingItemData.SecondsFor(variant) : 0;
        // So long a time is shown without seconds. Minutes are written out, because "9m" alone could be a distance.
        wait!.Value = Texts.Format("breedingWait", seconds < SecondsIn.Hour
            ? Texts.Format("breedingMinutes", seconds / SecondsIn.Minute) : OstrixGameUtils.GetDHM(seconds, 2));
        ShowFace(full: false);
    }

    void ShowFace(bool full)
    {
        breedUI!.On = !full;
        breedFullUI!.On = full;
        bool hasRoom = Breeding.breedingData.GetCurrentCanBreedCount() > 0;
        // Both buttons occupy the same place, so exactly one may be on.
        buttonBreedBegin!.On = hasRoom;
        buttonBreedFull!.On = !hasRoom;
        float nests = 0;
        foreach (var row in rows)
        {
            // A missing nest gives null, which is not true, so its row is hidden too.
            row.Object.On = Breeding.breedingData.GetBreedingItem(row.breedingIndex)?.IsOpen() == true;
            if (row.Object.On) nests += row.Object.Rect.SizeDelta.Y + NestGap;
        }
        // Each visible row added a gap, so one is taken off again. Two rows of 210 give 178 + 452
        // - 16 + 160 = 774.
        breedUI.Parent!.Rect.SetSize(height: full ? NestsFrom + nests - NestGap + NestsTo : Height);
    }

    public void UIResponse_BreedBegin()
    {
        Breeding.UIResponse(BreedingManager.EndGameBreedingState.BeginBreeding);
        Deeds.BroughtAPairTogether();
        if (Breeding.GetBabyCollectionCount() < 1) Report.Advertisers(CaptureAnimalConstants.FIRST_BREEDING);
    }

    /// <summary>Closing the list of nests leads back to the pair. Closing the pair lets the new partner go.</summary>
    public override void Close()
    {
        // In any other state, such as after breeding has begun, closing must not discard the
        // match.
        if (!IsClosing && Breeding.endGameBreedingState == BreedingManager.EndGameBreedingState.WaitingForResponse)
        {
            if (breedFullUI!.On)
            {
                ShowFace(full: false);
                return;
            }
            Breeding.UIResponse(BreedingManager.EndGameBreedingState.DiscardMatch);
        }
        base.Close();
    }
}
