/*
 * Builds and runs one season's tab, with the prize above and the ways to get it below. Build makes
 * the objects and stores the changing ones in the component's fields; Initialise then binds them
 * to the event and the season's animal. Fill redraws whatever depends on tokens, ownership and
 * films, and runs again when the tab is enabled or a film has paid out. Tokens belong to the event
 * and the film count to cloud storage, so neither is kept in the page.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab of a season: the animal that can be won, how many tokens the player has, and how he gets more.</summary>
sealed class SeasonSheet : SpecialEventUIBase
{
    /// <summary>
    /// The texts beside the star start at 372 - 8 = 364.
    /// </summary>
    const float StarSize = 372, PrizeHeight = 360, WordsFrom = StarSize - 8;
    const string Placement = "newplayers_event";

    /// <summary>
    /// Indexed by season, so each season needs an entry here or Build throws.
    /// </summary>
    static readonly Hue[] hues = [Hue.Green, Hue.Blue, Hue.Orange, Hue.Teal];

    /// <summary>
    /// The season's index. It must be set before WatchAdCount is first read, because that property
    /// puts it into its storage key once and keeps the result.
    /// </summary>
    public int place;
    Film star = null!;
    Text animal = null!, words = null!;
    Image token = null!;
    GameObject way = null!, bar = null!, exchange = null!, owned = null!, film = null!;

    /// <summary>How many films were watched for tokens of this season.</summary>
    CloudInt WatchAdCount => field ??= new($"NewUserSaleInterstitial_SeasonEvent_tokensCollected_{place}", 0, PersistenceType.HighestAndLatest);

    NewUserSaleSpecialEvent_SeasonEvent Event => (NewUserSaleSpecialEvent_SeasonEvent)specialEvent;
    SavannahSeason Season => Event.Seasons[place];

    public static GameObject Build(int place)
    {
        var hue = hues[place];
        var sheet = Pages.Sheet($"Season{place}");
        // The component is added before Prize and Way run, since they write the objects they make
        // into its fields.
        var s = sheet.Add<SeasonSheet>(s => s.place = place);
        return sheet.With(Pages.Spread(0, left: [0], Prize(s, hue), Way(s, hue)).Fill());
    }

    static GameObject Prize(SeasonSheet s, Hue hue) => Kit.Box("Prize").Sized(0, PrizeHeight).With(
        Kit.Panel("Banner", Look.Banner, hue, 24).Fill(6, 0, 6, 4),
        Film.Of("Star", StarSize, setup: static f => f.TurnedDegrees = 212).At(TopLeft, -6, 14).Is(out s.star),
        Kit.Text("Animal", "", Theme.Label.At(38).On(hue), Left, wraps: true).BestFit().Wide(Top, -62, 96, WordsFrom, 24).Is(out s.animal),
        Kit.Text("Words", "", Theme.Body.At(25).In(Colour.White), Left, wraps: true).BestFit().Wide(Top, -166, 130, WordsFrom, 24).Is(out s.words));

    /// <summary>
    /// The exchange button and the owned banner lie in the same box; Fill shows one or the other.
    /// </summary>
    static GameObject Way(SeasonSheet s, Hue hue) => Kit.Box("ToThePrize").Sized(0, 300).With(
        Kit.Box("Way").Fill().And<ReadsInOrder>().Is(out s.way).With(
            Kit.Text("How", "", Theme.Body.At(25), wraps: true).BestFit().Term("seasonHow").Wide(Bottom, 220, 66, 28, 28),
            Kit.Icon("Token", "gift", 72).At(BottomLeft, 24, 138).Is(out s.token),
            Kit.Bar("Bar", 0, hue).Wide(Bottom, 152, 44, 108, 28).Is(out s.bar)),
        Kit.Button("Exchange", Hue.Green, "", "gift", style: Theme.Big.At(40)).Spends().And<Shake>().At(BottomLeft, 24, 24, 280, 96)
            .OnClick(s, static s => s.OnPurchase()).Is(out s.exchange),
        Kit.Panel("Owned", Look.Banner, hue, 24).Fill(6, 8, 6, 8).Is(out s.owned)
            .With(Kit.Text("Text", "", Theme.Title.At(64).On(hue)).Term("purchased").Fill()),
        FilmButton.Build("Film", style: Theme.Label.At(28)).At(BottomRight, -24, 30, 262, 80).OnClick(s, static s => s.OnWatchAdClick()).Is(out s.film));

    public override void Initialise(SpecialEventBase owner)
    {
        // This has to come first: Season reads specialEvent, which nothing in this class sets.
        base.Initialise(owner);
        token.Sprite = Season.Token;
        exchange.Find("Face/Icon")!.Get<Image>()!.Sprite = Season.Token;
        // If no animal has this id, the name, the words and the star stay empty, but the tokens
        // and buttons are still filled in.
        if (AnimalManager.Instance.GetAnimalVariant(Season.RewardId) is { } prize)
        {
            (animal.Value, words.Value) = (prize.Name, prize.Flavour);
            star.Show(() => FestivalModels.Star(prize, Season.Prop));
        }
        Fill();
    }

    public override void OnEnable()
    {
        // The component can be enabled before Initialise has given it an event, and Fill needs
        // one.
        if (specialEvent is not null) Fill();
    }

    void Fill()
    {
        int found = Event.TokensOf(place).Value;
        bool isOwned = Event.IsWon(place);
        // The cast avoids integer division, which would give 0 until the price is reached. With a
        // cost of 20, 12 tokens fill 0.6 of the bar and 25 fill it completely.
        bar.Get<Bar>()!.Part = Math.Min(1, found / (float)Season.Cost);
        // Tokens beyond the price are not shown: 25 of 20 reads 20/20.
        bar.Find("Text")!.Get<Text>()!.Write($"{Math.Min(found, Season.Cost)}/{Season.Cost}");
        (way.On, exchange.On, owned.On) = (!isOwned, !isOwned, isOwned);
        // The balance is passed as a function, so the button can read the current number of tokens
        // later.
        exchange.Costs(Season.Cost, () => Event.TokensOf(place).Value);

        var record = Event.onlineData;
        film.On = !isOwned && record is { adCount: > 0, adReward: > 0 } && AdManager.HasFilms;
        film.Label.Value = $"+{record.adReward}  ({WatchAdCount.Value}/{record.adCount})";
        // At the limit the button stays visible but can't be pressed. With an adCount of 3, the
        // third film switches it off.
        film.Get<Button>()!.Interactable = WatchAdCount.Value < record.adCount;
    }

    void OnWatchAdClick()
    {
        if (AdManager.Instance.IsVideoAdReady()) AdManager.Instance.GiveForVideo(Placement, GiveTokens);
        else AdManager.TellWhyThereIsNoFilm();
    }

    /// <summary>The page may have been closed, or another season picked, while the film ran.</summary>
    void GiveTokens()
    {
        // Tokens and count change together before the save, and neither needs the page's objects.
        // Only the redraw at the end depends on the page still being alive.
        Event.TokensOf(place).Value += Event.onlineData.adReward;
        WatchAdCount.Value++;
        Cloud.Provider.Storage.Save();
        this.Live?.Fill();
    }

    void OnPurchase()
    {
        // The payment comes first and decides: if it fails, the card is refused and no reward is
        // given.
        if (!Event.SpendTokens(Season.Cost))
        {
            RewardCard.Refuse(Object);
            return;
        }
        RewardManager.Instance.HandleRewards("specail_event", RewardManager.Instance.GetRewards(Season.RewardId), null);
        Report.Event(ActivityConstants.EVENT_ID, (ActivityConstants.GOODS_GAIN, Season.RewardId));
        Event.AddHomeButton();
        Event.HideMenuUI();
    }
}
