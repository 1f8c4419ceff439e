/*
 * Completes the window that FestivalRules builds, once it starts. It looks up the record by the
 * event's id, puts in the festival's token, thing and animal, then gives the injectable its texts
 * and button and injects the record. Without a record the template stays as it was built.
 */
namespace Trovano;

/// <summary>Fills a page of rules with the festival's animal and things, and with the texts and colours of its record.</summary>
sealed class FestivalRulesDress : Component
{
    const float RoomOfTheStart = 122;

    public SpecialEventPageUI page = null!;

    public override void OnStart()
    {
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(page.specialEvent.eventId) is not { } data) return;
        var parts = Get<GenericSeasonalEventInjectableRuleDescUI>()!;
        GameObject panel = Object.Parent!, start = panel.Find("Start")!;
        // Comes before the injection, so that pictures from the record replace the ones set here.
        ShowTheWay(panel, page.specialEvent, hasOwnPicture: data.RuntimeInfoUILayout is RuntimeGenericOnboardingInfoUILayout { ImageTopLeft: not null });
        parts.titleTexts = [page.Object.GetInChildren<Text>(hidden: true)];
        parts.ruleText = panel.Find("Words")!.Get<Text>();
        (parts.startGameButton, parts.startGameButtonText) = (start, start.Label);
        parts.InjectGenericSeasonalData(data);
        // The injection decides whether the button is on, so the height can only be cut after it.
        if (!start.On) panel.Rect.SizeDelta -= new Vector2(0, RoomOfTheStart);
    }

    static void ShowTheWay(GameObject panel, SpecialEventBase festival, bool hasOwnPicture)
    {
        if (festival.tokensCollectedIcon is { } token) panel.Find("Take/Icon")!.Get<Image>()!.Sprite = token;
        // A picture of the record's own goes into the Find icon, which must then stay on, so the
        // film is used only without one.
        if (!hasOwnPicture && FestivalModels.FindOf(festival) is { } find)
        {
            panel.Find("Find/Icon")!.On = false;
            panel.Find("Find/Thing")!.Get<Film>()!.Show(() => FestivalModels.Thing(find));
        }
        if ((festival as SpecialEventFestival)?.Animal is not { } star) return;
        if (RewardManager.Instance.GetReward(star.id) is { } face) RewardManager.Instance.SetIconSprite(panel.Find("Bring/Icon")!.Get<Image>(), face);
        foreach (string place in (string[])["WithRays", "WithoutRays"])
        {
            // The page in pictures has no WithoutRays.
            if (panel.Find(place) is not { } picture) continue;
            picture.Find("Picture")!.On = false;
            picture.Find("Star")!.Get<Film>()!.Show(() => FestivalModels.Star(star, festival));
        }
    }
}
