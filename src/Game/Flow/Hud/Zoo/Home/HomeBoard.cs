using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Places the buttons of all features. The airship lies from the upper left to the lower right, so there is room in two corners: buttons of
/// limited time are at the upper right, permanent ones at the lower left, and the ways to other screens at the bottom.
/// </summary>
public sealed class HomeBoard : Component
{
    public const float BarHeight = 118, Side = 12, LiveFrom = 106, Gap = 14;
    const float SecondsBetweenLooks = 0.5f;

    readonly List<HomeUI> faces = [];
    readonly GameObject moreIsOpen = Kit.Panel("Open", Look.Chosen, Hue.Gold, 28).Fill(0, -8, 0, -6).Hidden();
    HomeUI? more;
    HomeButton? doorLeadsTo;
    (int Buttons, int ToTake, bool IsNew) behindMore;
    HomeButton? only, besidePlay;
    int changes = -1, looks;
    float untilLook;
    bool appears;

    internal GameObject live = Kit.Column("RightPanel", Gap).At(TopRight, -Side, -LiveFrom, HomeFaces.Width, 760).Outermost();
    internal GameObject own = Kit.Box("Panel").At(BottomLeft, Side, 0, HomeFaces.Width, 500).AboveTheBar(26);
    internal GameObject bubbles = Kit.Box("Bubbles").Fill();
    internal GameObject bar = Kit.Box("Row").Fill();
    internal GameObject visitors = Kit.Box("Visitors");
    internal CollectionHomeUI hub = CollectionHomeUI.Build().Get<CollectionHomeUI>()!;

    /// <summary>The button "More", which opens the panel with all other buttons.</summary>
    internal GameObject? DoorToHub => more?.Object;

    public override void OnEnable() => (untilLook, appears) = (0, true);

    public override void OnUpdate()
    {
        if (changes != HomeButtons.Changes) Rebuild();
        moreIsOpen.On = hub.IsOpen;
        untilLook -= Time.RealStep;
        if (untilLook > 0 && looks == HomeButtons.Looks || GM.Instance.gameState == GameState.Game) return;
        (untilLook, looks) = (SecondsBetweenLooks, HomeButtons.Looks);
        Refresh();
    }

    void Rebuild()
    {
        changes = HomeButtons.Changes;
        untilLook = 0;
        foreach (var face in faces) face.Object.DestroyNow();
        faces.Clear();
        foreach (var button in HomeButtons.All.OrderBy(PlaceInColumn).ThenBy(static b => b.Order)) Place(button);
        if (more is null) PlaceMore();
        // Keeps "More" at the end of its column.
        more!.Object.SiblingIndex = more.Object.Parent!.ChildCount - 1;
    }

    void PlaceMore()
    {
        var before = more;
        more = Add(live, HomeFaces.Side(More()), keep: false);
        more.Object.Add(moreIsOpen);
        moreIsOpen.SiblingIndex = 0;
        before?.Object.DestroyNow();
    }

    /// <summary>The button's place in the publisher's list. Buttons in that list come first.</summary>
    static int PlaceInColumn(HomeButton button) =>
        ActivityCollectionManager.Existing?.PlaceInList(button) is { } place and >= 0 ? place : int.MaxValue;

    void Place(HomeButton button)
    {
        var place = PlaceInColumn(button) < int.MaxValue ? HomePlace.Live : button.Place;
        switch (place)
        {
            case HomePlace.Live: Add(live, HomeFaces.Side(button)); break;
            case HomePlace.Own: Add(own, HomeFaces.Side(button).At(Bottom, 0, (button.Order - 1) * (HomeFaces.Height + Gap))); break;
            case HomePlace.Bar: Add(bar, HomeFaces.Place(button).At(Bottom, BarPlace(button.Order), 0, HomeFaces.BarWidth, BarHeight - 4)); break;
            case HomePlace.Bubble: Add(bubbles, HomeFaces.Bubble(button)); break;
            case HomePlace.Menu: break;
            default: Add(hub.Shelf(place), HomeFaces.InHub(button)); break;
        }
    }

    /// <summary>How far from the middle of the bar a button is. Play stands in the middle.</summary>
    internal static float BarPlace(int order) => MathF.CopySign(102 + HomeFaces.BarWidth * Math.Abs(order), order);

    HomeUI Add(GameObject parent, GameObject face, bool keep = true)
    {
        parent.Add(face);
        var ui = face.Get<HomeUI>()!;
        if (keep) faces.Add(ui);
        return ui;
    }

    void Refresh()
    {
        foreach (var face in faces) face.Refresh();
        GiveEachPlaceToOne();
        KeepThePlaceBesidePlay();
        LookBehindMore();
        more!.Refresh();
        DressTheDoor(AloneBehindMore?.Button ?? more.Button);
        if (hub.IsOpen) hub.SetPanelWidthAndHeight();
    }

    void KeepThePlaceBesidePlay()
    {
        // Only when all of them appear, or two buttons would change places under the player's finger.
        if (appears)
            besidePlay = faces.Find(static face => face is { Object.On: true, Button: { Place: HomePlace.Bar, BesidePlay: { } isBeside } } && isBeside())?.Button;
        appears = false;
        foreach (var face in faces)
            if (face.Button is { Place: HomePlace.Bar, BesidePlay: not null } button)
                face.Object.At(Bottom, BarPlace(button == besidePlay ? 1 : button.Order));
        visitors.At(Bottom, BarPlace(besidePlay?.Order ?? 1));
    }

    /// <summary>
    /// Some features share a place in the column, such as festival and board, or the week's bonus and the offers. Only the first one that
    /// is active is shown.
    /// </summary>
    void GiveEachPlaceToOne()
    {
        for (int i = 0; i < faces.Count; i++)
            if (faces[i] is { Object.On: true, Button: { Place: HomePlace.Live } first })
                for (int k = i + 1; k < faces.Count; k++)
                    if (faces[k].Button is { Place: HomePlace.Live } other && other.Order == first.Order) faces[k].Object.On = false;
    }

    /// <summary>Counts the buttons behind "More" in one loop, because this happens twice a second while the zoo is open.</summary>
    void LookBehindMore()
    {
        (int buttons, int toTake, bool isNew) = (0, 0, false);
        HomeButton? last = null;
        foreach (var face in faces)
        {
            if (!face.Object.On || !face.IsInHub) continue;
            buttons++;
            last = face.Button;
            toTake += face.ToTake;
            isNew |= face.IsNew;
        }
        behindMore = (buttons, toTake, isNew);
        if (buttons > 1) last = null;
        // Not while a guide points at the button.
        if (only == last || UIController.Instance.inputBlocker is { Object.Shown: true }) return;
        only = last;
        PlaceMore();
    }

    /// <summary>The button "More". It shows how much can be taken behind it. If there is only one button behind it, it has that one's name.</summary>
    HomeButton More() => new("More", HomePlace.Live, 0, only?.Icon ?? "tent")
    {
        Caption = only?.Term, Picture = only?.Picture,
        Shown = () => behindMore.Buttons > 0,
        ToTake = () => behindMore.ToTake,
        IsNew = () => behindMore.IsNew,
        Click = OpenMore,
    };

    HomeUI? AloneBehindMore => behindMore.Buttons == 1 ? faces.Find(static face => face is { IsInHub: true, Object.On: true }) : null;

    /// <summary>Gives "More" the picture and name of what it opens.</summary>
    void DressTheDoor(HomeButton button)
    {
        if (doorLeadsTo == button) return;
        doorLeadsTo = button;
        more!.Object.Find("Icon")!.Get<Image>()!.Sprite = button.Face;
        more.label!.Get<Text>()!.Term = button.Term;
    }

    /// <summary>If there is only one button behind "More", it is pressed directly, unless a guide points into the panel.</summary>
    void OpenMore()
    {
        bool isGuided = UIController.Instance.inputBlocker is { Object.Shown: true };
        if (!isGuided && AloneBehindMore is { } only) only.OnButtonClick();
        else hub.OnButtonClick();
    }
}
