/*
 * Shows the nests of the breeding pen, or a text when nothing breeds. Build makes a fixed set of
 * rows, each numbered with the nest that it asks BreedingManager about. UpdateView sets the large
 * button and the arrows, while ShowNests decides which parts and rows are on. OnUpdate calls
 * ShowNests too, so the view follows the manager while it is open, without listening for events.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab of the breeding pen: which animals have a nest in it, and how long they need.</summary>
public sealed class InfoViewBreedingEnclosure : InfoViewBase
{
    const int Nests = 2;
    /// <summary>
    /// Two busy nests take 92 + 8 + 92 = 192, and one nest with its film takes 92 + 8 + 84 = 184. A
    /// film is shown only while there is a single pair, so it doesn't add to the height of two
    /// nests.
    /// </summary>
    const float RowHeight = 92, FilmHeight = 84;

    public GameObject? breedingRoot, breedingInactiveRoot;
    GameObject nextBaby = null!;
    public InfoViewBreedingEnclosureUI[] rows = [];

    static BreedingManager Breeding => BreedingManager.Instance;

    public static InfoViewBreedingEnclosure Build()
    {
        var root = Kit.Box("BreedingView").And<ReadsInOrder>();
        var view = root.Add<InfoViewBreedingEnclosure>(static v => v.viewType = InfoViewType.BreedingEnclosure);
        view.rows = [.. Enumerable.Range(0, Nests).Select(Nest)];
        view.breedingRoot = Kit.Column("Nests", 8).Fill();
        // Each film goes in right after its own nest, so that the offer stands below the nest it
        // shortens.
        foreach (var row in view.rows) view.breedingRoot.With(row.Object, row.adOptionObj);
        // The nests need the whole view, so this text stands above it, beside the picture.
        view.nextBaby = Kit.Text("Next", "", Theme.Body.At(24), Left, wraps: true).Term("breedingNext").BestFit().Wide(Top, 76, 68, 166, 10);
        view.breedingInactiveRoot = Kit.Panel("Nobody", Look.Well).Fill().And<ReadsInOrder>().With(
            Kit.Icon("Hearts", "hearts", 110).At(Left, 28, 0),
            Kit.Text("Text", "", Theme.Body.At(27), Left, wraps: true).Term("breedingNobody").BestFit().Fill(160, 14, 22, 14));
        root.With(view.nextBaby, view.breedingRoot, view.breedingInactiveRoot);
        return view;
    }

    static InfoViewBreedingEnclosureUI Nest(int index)
    {
        const float buttonWidth = 158;
        var row = NestView.Build($"Nest{index}", buttonWidth + 12).Sized(0, RowHeight);
        var ui = row.Add<InfoViewBreedingEnclosureUI>();
        (ui.breedingIndex, ui.nest) = (index, row.Get<NestView>()!);
        row.With(ui.nest.SkipButton().At(Right, -12, 0, buttonWidth, 72).OnClick(ui, static u => u.UIResponse_SkipBreeding()));
        ui.adOptionObj = BreedingFilm.Button(isWide: true).Sized(0, FilmHeight).OnClick(ui, static u => u.UIResponse_AdReduceBreedingTime());
        return ui;
    }

    /// <summary>
    /// This pen has no species whose animals could be counted, so the head tells how many babies
    /// were collected out of all possible ones.
    /// </summary>
    public override void UpdateCruiseValue() => ShowHead("nest", Texts.Get("noticeBreedingTitle"),
        Texts.Format("breedingCollectionCount", Breeding.GetBabyCollectionCount(), Breeding.GetTotalPossibleBabyCount()));

    public override void UpdateView()
    {
        Viewer?.SwitchActionButton(ActionButtonType.Play);
        OfferOtherPens();
        ShowNests();
    }

    public override void OnUpdate() => ShowNests();

    void ShowNests()
    {
        bool any = Breeding.HasBreedingActive();
        breedingRoot?.On = any;
        breedingInactiveRoot?.On = !any;
        nextBaby.On = any;
        // The rows need no update here, as their parent has just been turned off.
        if (!any) return;
        int pairs = Breeding.breedingData.activeBreedList.Count(static nest => nest.activeBreedVariant is not null);
        foreach (var row in rows) row.Show(pairs);
    }
}
