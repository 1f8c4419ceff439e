namespace Trovano;

/// <summary>The stage for won hats: the rider jumps for joy, and lands with the new hat on.</summary>
public sealed partial class HatRewardScreen : Component
{
    const float Moment = 0.3f, BarAbove = 450, EntersFrom = 10;

    /// <summary>How far the button to wear the hat is moved aside, to make room for the one to go on without it.</summary>
    const float EquipAside = 136, ButtonsAt = 60;

    static readonly (string Festival, string Term)[] festivalTitles =
        [("CNY", "CNYNewYearActivity"), ("Christmas", "XmasEventTitle"),
            ("ChildrenDay", "CNYNewYearActivity"), ("Anniversary", "oneYearAnniversaryPopupHeader")];

    /// <summary>Where the rider stands, far away from any track.</summary>
    public Vector3 playerPos = Stage;

    public UIRect? rankBar;
    public Text? rankText, newHatText;
    public GameObject? options;

    /// <summary>A heading that replaces the bar for hats without a title.</summary>
    public GameObject? heading;

    public Animator? uiAnimations;
    public Particles? confetti;
    public Graphic? flashPlane, backing;
    public float hatAppearTimer = 2.15f, barInDuration = 0.3f, animStartDelay = 0.1f;

    string _hatName = "";
    bool continuePressed, equipPressed;
    Hurry hurry = null!;

    static Player Rider => Player.Instance;
    static bool IsAway => GM.Instance is { IsOnTheWay: true } or { gameState: not GameState.Zoo, Ride.IsOver: false };
    static PlayerCustomizer Looks => PlayerCustomizer.Instance;

    /// <summary>Opens the stage for one show, and closes it afterwards.</summary>
    public static Steps OnStage(Func<HatRewardScreen, Steps> show)
    {
        var hud = UIController.Instance;
        if (hud.hatRewardRoot.Live?.Get<HatRewardScreen>() is not { } screen) yield break;
        // If the player has already left the zoo, he sees the show after his ride.
        while (IsAway || screen.Object.On) yield return NextFrame;
        // Both are shown only when they have a text, or an empty ribbon would hang over the stage.
        screen.rankBar?.Object.On = false;
        screen.heading?.On = false;
        // It still has the name of the last hat.
        screen.newHatText?.Object.On = false;
        GameObject?[] stage = [hud.hatRoot, hud.hatRewardRoot, hud.hatSelectionCamera?.Object];
        foreach (var part in stage) part.Live?.On = true;
        AudioGlobal.SwitchToPaused(0.01f);
        var before = StageExit.Leave();
        var showing = HatManager.Instance.Run(show(screen));
        try
        {
            // The show ends early if the player leaves, for example because a race was found.
            while (!showing.Done && !IsAway) yield return NextFrame;
        }
        finally
        {
            showing.Stop();
            before.Restore();
            foreach (var part in stage) part.Live?.On = false;
            AudioGlobal.SwitchToUnpaused(0.01f);
        }
    }

    /// <summary>Shows one hat for each species with which the player has reached a new rank.</summary>
    public Steps HandleMultipleRankups(List<AnimalMeta> species)
    {
        // All hats are saved before the first one is shown, because the player may close the game during the show.
        var won = new List<(AnimalMeta Species, int Hat)>();
        foreach (var friend in species)
        {
            int hat = HatManager.Instance.LevelUpAnimal(friend);
            if (hat < 0) Log.Warning("Not enough hats for animal unlock");
            else won.Add((friend, hat));
        }
        if (won.Count == 0) yield break;
        yield return All(EnterStage());
        foreach (var (friend, hat) in won) yield return All(RewardHatForAnimalRank(friend, hat));
        Cloud.Provider.Storage.SaveToDisk();
    }

    public Steps RewardHatForEvent(int[] hats) => Present(HatManager.Instance.Grant(hats));

    /// <summary>Shows hats that the player owns already.</summary>
    public Steps Present(List<int> won)
    {
        if (won.Count == 0) yield break;
        yield return All(EnterStage());
        foreach (int hat in won)
        {
            int previous = Looks.hatIndex;
            string title = FestivalTitle();
            yield return All(PreHatReward(title));
            yield return All(TurnTitle(title));
            yield return All(PerformHatReward(hat, previous));
        }
        Cloud.Provider.Storage.SaveToDisk();
    }

    static string FestivalTitle()
    {
        foreach (var (festival, term) in festivalTitles)
            if (SpecialEventManager.Instance.GetActiveEvent(festival, strict: false) is not null) return Texts.Get(term);
        return "";
    }

    Steps EnterStage()
    {
        Rider.Position = playerPos - new Vector3(EntersFrom, 0, 0);
        Rider.Object.LocalEuler = FacesTheEye;
        if (backing.Alive) Run(Auto.ColorFrom(backing, backing.Colour with { A = 0 }, Moment, unscaled: true));
        return Auto.MoveTo(Rider.Object, playerPos, Moment, Ease.SineOut, unscaled: true);
    }

    public Steps RewardHatForAnimalRank(AnimalMeta species, int hatIndex)
    {
        int previous = Looks.hatIndex, rank = HatManager.Instance.GetExperienceLevel(species);
        yield return All(PreHatReward(HatManager.RankText(species, rank - 1)));
        yield return All(TurnTitle(HatManager.RankText(species, rank)));
        yield return All(PerformHatReward(hatIndex, previous));
    }

    public Steps PreHatReward(string title)
    {
        equipPressed = continuePressed = hurry.IsOn = false;
        (rankBar!.Object.On, heading!.On) = (title != "", title == "");
        rankText!.Value = title;
        rankText.Object.LocalScale = Vector3.One;
        rankBar.AnchoredPosition = new(0, BarAbove);
        options!.On = newHatText!.Object.On = false;
        AudioGlobal.UILevelSlide();
        Run(Auto.MoveToRect(rankBar, Vector2.Zero, barInDuration, Ease.SineOut, unscaled: true));
        yield return RealSeconds(animStartDelay);
        uiAnimations.Live?.SetTrigger("Reward");
        Rider.SetAnimTrigger("isRewardJump");
        yield return RealSeconds(barInDuration - animStartDelay + Moment);
        AudioGlobal.UILevelUp();
        AudioGlobal.UIHatCharge();
    }

    /// <summary>Lets the old rank shrink, and then the new one spring out.</summary>
    Steps TurnTitle(string title)
    {
        var text = rankText!.Object;
        yield return All(Auto.ScaleTo(text, new(0.85f), 0.5f));
        text.LocalScale = new(0.3f);
        rankText.Value = title;
        yield return All(Auto.ScaleTo(text, Vector3.One, Moment, Ease.BackOut));
    }

    public Steps PerformHatReward(int unlockedHatIndex, int previousHatIndex)
    {
        if (HatManager.Instance.hatList.ElementAtOrDefault(unlockedHatIndex) is not { } hat) yield break;
        const float drumRoll = 0.3f;
        yield return All(hurry.Pause(hatAppearTimer - drumRoll));
        AudioGlobal.UIHatAppear();
        yield return RealSeconds(drumRoll);
        _hatName = hat.hatName;
        Report.Hat(HatAnalyticConstants.HAT_UNLOCK_SHOW, _hatName);
        Wear(unlockedHatIndex);
        yield return All(Reveal(_hatName, HatManager.Instance.rarityColors[hat.rarity]));
        if (continuePressed) Looks.PutBack(previousHatIndex);
        yield return All(Auto.MoveToRect(rankBar!, new(0, BarAbove), Moment, Ease.SineIn, unscaled: true));
    }

    /// <summary>Shows the hat's name with a flash and confetti, until the player goes on.</summary>
    Steps Reveal(string name, Colour colour)
    {
        (newHatText!.Value, newHatText.Colour) = (name, colour);
        newHatText.Object.On = true;
        newHatText.Object.LocalScale = new(0.3f, 0.3f, 1);
        Run(Auto.ScaleTo(newHatText.Object, Vector3.One, Moment, Ease.BackOut));
        AudioGlobal.UIUnlockHat();
        confetti.Live?.Restart();
        Run(ScreenFlash());
        yield return RealSeconds(0.2f);

        options!.On = true;
        while (!equipPressed && !continuePressed) yield return NextFrame;
        options.On = false;
    }

    static void Wear(int hat)
    {
        Looks.SwitchToHat(hat, save: false, allowRandom: true);
        Looks.EquipHat();
    }

    public Steps ScreenFlash()
    {
        if (!flashPlane.Alive) yield break;
        flashPlane.Object.On = true;
        flashPlane.Colour = Colour.White;
        yield return All(Auto.ColorTo(flashPlane, Colour.White.WithAlpha(0), 0.4f, unscaled: true));
        flashPlane.Object.On = false;
    }

    public void Equip()
    {
        equipPressed = true;
        Deeds.ChangedHats();
        Report.Hat(HatAnalyticConstants.HAT_UNLOCK_EQUIP, _hatName);
    }

    public void Continue() => continuePressed = true;

    public override void OnCreate()
    {
        if (!OnlineParameter.ShareEnable() && options?.Find("button_Share") is { } share) share.On = false;
    }

    public void Share()
    {
        if (options!.On) Run(ShareRoutine());
    }

    public Steps ShareRoutine() => ShareManager.Instance.ShareScreen("hatshare.png", _hatName, ShareManager.ShareType.Hat, [options!]);
}
